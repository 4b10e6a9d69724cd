import { ModalApplePay } from '#/components/basics/FloatingPicture';
import { useCampaignsOfToday } from '#/core/application/useCampaignsOfToday';
import { useSelector } from '#/core/store';
import { floatingOf } from '#/features/campaigns/switches';
import { checkSupportedDevice } from './applePay';
import { useIsAllowApplePay } from './useWalletLists';

/** Floats over the home where the phone can pay with cards. */
export default function HomeOffer() {
  const isLocked = useSelector(({ application }) => application.isTimeout);
  return !isLocked && checkSupportedDevice() && <Offer />;
}

/** The corner belongs to the campaigns that run. */
function Offer() {
  const beside = floatingOf(useCampaignsOfToday()).length;
  return useIsAllowApplePay() && <ModalApplePay beside={beside} />;
}
