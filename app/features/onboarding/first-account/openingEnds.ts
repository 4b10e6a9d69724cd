import { isRefusal } from '#/core/api/outcomes';
import type { Failure } from '#/core/api/types';
import { appOperations, SECURITY_TYPE } from '#/core/application/state';
import { callHotline } from '#/core/hotline';
import { getScreenName, pop, push, replace } from '#/core/navigation';
import { dispatch, getState } from '#/core/store';
import { isSignedOut, reasonOf, tell, type Way } from '#/features/premium-numbers/notices';

const SIGN_IN = ['AuthByPin', 'AuthScreen'];

/** The login data are there already; the rest is done by whoever signs in with them. */
export function toSignIn() {
  if (SIGN_IN.includes(getScreenName() ?? '')) return;
  replace('Welcome');
  const isByPin = getState().user.loginSecurityType === SECURITY_TYPE.PIN;
  push(isByPin ? 'AuthByPin' : 'AuthScreen', { name: 'MainScreen' });
}

function toStart() {
  replace('Welcome');
  void dispatch(appOperations.resetDataAndLogout());
}

type Own = {
  isEkyc?: boolean;
  /** Sends the same opening again; absent once that was tried often enough. */
  retry?: () => void;
  /** The customer chooses another number. */
  otherNumber?: () => void;
};

/** Says what the bank has against this customer, this phone or this number, with the ways on. False for all else. */
export function tellRefusedCustomer(failure: Failure, { retry, otherNumber }: Own = {}) {
  const ways: Partial<Record<string, readonly Way[]>> = {
    'AC-015': [['openAccount.close', toStart]],
    'AC-016': [['openAccount.close', toStart]],
    'AC-017': [
      ['openAccount.login', toSignIn],
      ['openAccount.hotline', () => void callHotline()],
    ],
    'AC-018': retry && [['openAccount.retry', retry]],
    'AC-045': [['openAccount.close', pop]],
    'AC-046': otherNumber && [['quilla.otherNumber', otherNumber]],
  };
  const known = failure.answered ? ways[failure.code] : undefined;
  if (known) tell(reasonOf(failure), known);
  return !!known || isSignedOut(failure);
}

/** What the customer of a first account can do after the bank has refused to open it, or has not answered. */
export function showRefusedOpening(failure: Failure | undefined, { isEkyc, ...own }: Own) {
  if (failure?.unsent || (failure && tellRefusedCustomer(failure, own))) return;
  const isOpen = !failure || !isRefusal(failure) || failure?.code === 'AC-018';
  replace('OpenAccountResult', { resultType: isOpen ? 'Fail018' : isEkyc ? 'EkycFail' : 'failure' });
}
