import { ModalApplePay } from '#/components/basics/FloatingPicture';
import { useSelector } from '#/core/store';
import { checkSupportedDevice } from './applePay';
import { useIsAllowApplePay } from './useWalletLists';

/** An offer on the home where the phone can pay with cards. */
export default function HomeOffer() {
  const isLocked = useSelector(({ application }) => application.isTimeout);
  return !isLocked && checkSupportedDevice() && <Offer />;
}

const Offer = () => useIsAllowApplePay() && <ModalApplePay />;
