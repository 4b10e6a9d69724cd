import { ModalApplePay } from '#/components/basics/FloatingPicture';
import { useSelector } from '#/core/store';
import { LUCKY_MONEY, runningOf } from '#/features/campaigns/switches';
import { useCampaignsOfToday } from '#/features/campaigns/useCampaignsOfToday';
import { checkSupportedDevice } from './applePay';
import { useIsAllowApplePay } from './useWalletLists';

/** Floats over the home where the phone can pay with cards. */
export default function HomeOffer() {
  const isLocked = useSelector(({ application }) => application.isTimeout);
  return !isLocked && checkSupportedDevice() && <Offer />;
}

/** The corner belongs to a campaign while one runs. */
function Offer() {
  const isBeside = !!runningOf(useCampaignsOfToday(), LUCKY_MONEY);
  return useIsAllowApplePay() && <ModalApplePay isBeside={isBeside} />;
}
