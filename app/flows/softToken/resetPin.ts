import { askBank } from '#/core/ask';
import { getScreenName, popToPop, push } from '#/core/navigation';
import { getState } from '#/core/store';
import { Utils } from '#/core/utils';
import { softTokenOperations } from './state';

/** Asks the bank to send the code for a new soft-token PIN. */
export async function startPinReset(): Promise<boolean> {
  Utils.showLoading();
  const { ok } = await askBank(softTokenOperations.resetPin(), { repeatable: true });
  Utils.hideLoading();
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
