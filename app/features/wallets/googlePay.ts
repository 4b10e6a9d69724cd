import { dispatch, getState } from '#/core/store';
import { accountOperations } from '#/features/accounts/state/account';
import { type WalletCardKitStatus, walletKit } from '#/platform/walletKit';
import { inTime, signInToKit, type WalletCard } from './applePay';

const LOWEST_SYSTEM = 28;
const SIGNED_OUT = 'ERROR_NOT_LOGGED_IN';

/** An Android phone whose build has the wallet's kit. */
export const hasGooglePay = () => walletKit.phone().system === 'android' && walletKit.isThere();

/** Whether the phone can pay with cards. A probe that is missing or fails is a no. */
export async function checkDevicesGooglePay(): Promise<boolean> {
  if (!hasGooglePay() || Number(walletKit.phone().version) < LOWEST_SYSTEM) return false;
  return walletKit.playsCards().catch(() => false);
}

/** The kit stays signed in for a while. Once that has lapsed, it is signed in anew and asked once more. */
async function signedIn<Result>(card: WalletCard, act: () => Promise<Result>, isSecond = false): Promise<Result> {
  try {
    if (!getState().account.isLoginSdk) await signInToKit(card);
    const result = await act();
    dispatch(accountOperations.setIsLoginSdk());
    return result;
  } catch (error) {
    dispatch(accountOperations.resetLoginSdk());
    if (isSecond || !String(error).includes(SIGNED_OUT)) throw error;
    return signedIn(card, act, true);
  }
}

export const checkCardStatusGooglePay = (card: WalletCard): Promise<WalletCardKitStatus | undefined> =>
  signedIn(card, () => inTime(walletKit.statusOf(card.cardIdRaw))).catch(() => undefined);
export const D1AddCardGgPay = (card: WalletCard) => signedIn(card, () => walletKit.add(card.cardIdRaw));
export const D1ActiveCardGgPay = (card: WalletCard) => signedIn(card, () => walletKit.activate(card.cardIdRaw));
