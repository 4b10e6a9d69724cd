import { askBank, inView } from '#/core/ask';
import { getScreenName, navigationRef, popToPop, push } from '#/core/navigation';
import { getState } from '#/core/store';
import { Utils } from '#/core/utils';
import { softTokenOperations } from './state';

/** The screen that the customer asks on: every pad for the PIN does, whatever it is drawn in. */
function placeInFront() {
  const inFront = () => navigationRef.getCurrentRoute()?.key;
  const own = inFront();
  const isFocused = () => inFront() === own;
  return {
    isFocused,
    addListener: (_: 'focus', listener: () => void) =>
      navigationRef.addListener('state', () => isFocused() && listener()),
  };
}

/** Asks the bank to send the code for a new soft-token PIN. Whoever reads a notice meanwhile goes on when they are back. */
export async function startPinReset(): Promise<boolean> {
  const place = placeInFront();
  Utils.showLoading();
  const { ok } = await askBank(softTokenOperations.resetPin(), { repeatable: true }, place);
  Utils.hideLoading();
  await inView(place);
  return ok;
}

/** Where that code is typed; whatever the customer was confirming is over. */
export function showPinReset() {
  if (getScreenName() === 'SoftTokenResetPinOTP') return;
  popToPop();
  push('SoftTokenResetPinOTP', getState().softtoken.resetPinComplete ?? undefined);
}

/** What every "forgotten PIN" does: the customer stays where they are when the bank refuses. */
export async function resetSoftTokenPin() {
  if (await startPinReset()) showPinReset();
}
