import { navigationRef } from '#/core/navigation';
import { getState } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { AuthVerification, type AuthVerificationOpenConfig, closeVerification } from './AuthVerification';
import { REJECT_CODE, RESOLVE_CODE, type RejectCode } from './codes';

/**
 * - done: every step passed; the asking screen is on top again and may complete its operation.
 * - left: the customer went back; nothing may be completed.
 * - interrupted: a notice was opened over a step. Nothing may be completed; the asking screen is on top again, as it was.
 * - refused: a step failed for good; the customer has read why.
 * - notPossible: there was nothing to verify with; the customer has been told.
 */
export type VerificationEnd = 'done' | 'left' | 'interrupted' | 'refused' | 'notPossible';

const ENDS: Partial<Record<RejectCode, VerificationEnd>> = {
  BACK_SCREEN: 'left',
  SERVICE_GET_VERIFIES_ERROR: 'notPossible',
};

const current = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined);

/** Whoever left a step for a notice finds the asking screen behind it. Where that is closed, nobody waits any more. */
const backAt = (asking?: string) =>
  new Promise<'left' | 'interrupted'>((resolve) => {
    const isOpen = () => navigationRef.getRootState()?.routes.some(({ key }) => key === asking);
    if (!asking || current() === asking || !isOpen() || getState().application.isTimeout) return resolve('left');
    const end = navigationRef.addListener('state', () => {
      if (current() === asking) resolve('interrupted');
      if (current() === asking || !isOpen()) end();
    });
  });

type Settings = Omit<AuthVerificationOpenConfig, 'authVerificationId' | 'config'>;

/** Has an operation confirmed by the customer. Stays open when the customer is led to settings or the soft token. */
export function confirmOperation(authVerificationId: string | null | undefined, settings: Settings = {}) {
  const asking = current();
  return new Promise<VerificationEnd>((resolve) => {
    const end = (how: VerificationEnd, message?: string) => {
      closeVerification();
      if (how === 'notPossible') Utils.toast(message || t('common-authen.messageErrorDefault'));
      resolve(how === 'left' ? backAt(asking) : how);
    };
    AuthVerification.open({
      ...settings,
      authVerificationId,
      config: {
        callbackSuccess: () => end('done'),
        callbackError: ({ code, message }) => end(ENDS[code] ?? 'refused', message),
      },
    }).then(
      // A list without steps is no proof of anything.
      ({ code }) => code === RESOLVE_CODE.SERVICE_VERIFIES_EMPTY && end('notPossible'),
      ({ code }) => code === REJECT_CODE.authVerificationId_NULL && end('notPossible'),
    );
  });
}
