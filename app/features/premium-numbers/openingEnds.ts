import type { Failure } from '#/core/api/types';
import { appOperations, SECURITY_TYPE } from '#/core/application/state';
import { callHotline } from '#/core/hotline';
import { getScreenName, pop, push, replace } from '#/core/navigation';
import { dispatch, getState } from '#/core/store';
import { reasonOf, tell, type Way } from './notices';

const SIGN_IN = ['AuthByPin', 'AuthScreen'];

/** The login data are there already; the rest is done by whoever signs in with them. */
function toSignIn() {
  if (SIGN_IN.includes(getScreenName() ?? '')) return;
  replace('Welcome');
  const isByPin = getState()?.user.loginSecurityType === SECURITY_TYPE.PIN;
  push(isByPin ? 'AuthByPin' : 'AuthScreen', { name: 'MainScreen' });
}

function toStart() {
  void dispatch(appOperations.resetDataAndLogout());
  replace('Welcome');
}

type Own = {
  isEkyc?: boolean;
  /** Sends the same opening again; absent once that was tried often enough. */
  retry?: () => void;
  /** The customer chooses another number. */
  otherNumber?: () => void;
};

/** What the customer of a first account can do after the bank has refused to open it, or has not answered. */
export function showRefusedOpening(failure: Failure, { isEkyc, retry, otherNumber }: Own) {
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
  const { answered, code, status } = failure;
  const known = answered ? ways[code] : undefined;
  if (known) return tell(reasonOf(failure), known);
  const isOpen = !answered || Number(status) >= 500 || code === 'AC-018';
  replace('OpenAccountResult', { resultType: isOpen ? 'Fail018' : isEkyc ? 'EkycFail' : 'failure' });
}
