import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { AuthVerification, type AuthVerificationOpenConfig, closeVerification } from './AuthVerification';
import { REJECT_CODE, RESOLVE_CODE, type RejectCode } from './codes';

/**
 * - done: every step passed; the asking screen is on top again and may complete its operation.
 * - left: the customer went back; nothing may be completed.
 * - refused: a step failed for good; the customer has read why.
 * - notPossible: there was nothing to verify with; the customer has been told.
 */
export type VerificationEnd = 'done' | 'left' | 'refused' | 'notPossible';

const ENDS: Partial<Record<RejectCode, VerificationEnd>> = {
  BACK_SCREEN: 'left',
  SERVICE_GET_VERIFIES_ERROR: 'notPossible',
};

type Settings = Omit<AuthVerificationOpenConfig, 'authVerificationId' | 'config'>;

/** Has an operation confirmed by the customer. Stays open when the customer is led to settings or the soft token. */
export function confirmOperation(authVerificationId: string | null | undefined, settings: Settings = {}) {
  return new Promise<VerificationEnd>((resolve) => {
    const end = (how: VerificationEnd) => {
      closeVerification();
      if (how === 'notPossible') Utils.toast(t('common-authen.messageErrorDefault'));
      resolve(how);
    };
    AuthVerification.open({
      ...settings,
      authVerificationId,
      config: { callbackSuccess: () => end('done'), callbackError: ({ code }) => end(ENDS[code] ?? 'refused') },
    }).then(
      // A list without steps is no proof of anything.
      ({ code }) => code === RESOLVE_CODE.SERVICE_VERIFIES_EMPTY && end('notPossible'),
      ({ code }) => code === REJECT_CODE.authVerificationId_NULL && end('notPossible'),
    );
  });
}
