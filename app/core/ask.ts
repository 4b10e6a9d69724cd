import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useEffect, useRef, useState } from 'react';
import { isOnline } from '#/platform/network';
import { outcomeOf } from './api/outcomes';
import type { ApiAction, Failure, Outcome } from './api/types';
import { appOperations } from './application/state';
import { dispatch } from './store';
import { t } from './translator';
import { Utils } from './utils';

type Options = {
  /** The screen itself tells the customer that no answer came; otherwise a plain message does. */
  tellsTimeout?: boolean;
  /** The screen itself shows why the bank refuses; otherwise a short message does. */
  tellsRefusal?: boolean;
  /** Asking again does no harm, and the customer is told so when no answer comes. */
  repeatable?: boolean;
  /** Money may move: what the customer reads at the next start if the app is closed before the answer. */
  unheard?: string;
  /** The answer leads to another screen: whoever has gone elsewhere meanwhile is not called back. */
  leadsOn?: boolean;
};

/** A phone without a network has been told so; a connection that broke off has not. */
const brokeOff = async ({ code, message }: Failure) =>
  code === 'ECONNABORTED' || (message.toLowerCase() === 'network error' && (await isOnline()));

const tell = async (outcome: Outcome<unknown>, { tellsTimeout, repeatable }: Options) => {
  if (outcome.ok || tellsTimeout || !(await brokeOff(outcome.failure))) return;
  Utils.toast(t(repeatable ? 'application.interrupted' : 'application.mess_timeout'));
};

/**
 * Sends a request of a slice and resolves when the slice holds the answer to this very request, or its failure. An
 * empty success is `ok` with no data. For flows that outlive a screen; screens use `useAsk`.
 */
export async function askBank<Answer>(action: ApiAction<Answer>, options: Options = {}): Promise<Outcome<Answer>> {
  const { unheard } = options;
  if (unheard) dispatch(appOperations.keepUnheard(unheard));
  const outcome = await started(action, options);
  if (unheard) dispatch(appOperations.keepUnheard(null));
  tell(outcome, options);
  return outcome;
}

function started<Answer>(action: ApiAction<Answer>, { tellsTimeout, tellsRefusal }: Options) {
  const meta = { ...action.meta, tellsTimeout, tellsRefusal };
  const outcome = outcomeOf<Answer>(meta);
  dispatch({ ...action, meta });
  return outcome;
}

/** `askBank` for a screen, with whether something is under way. Once the screen has closed it hears nothing more. */
export function useAsk() {
  const [running, setRunning] = useState(0);
  const open = useRef(true);
  const navigation = use(NavigationContext);
  useEffect(() => {
    open.current = true;
    return () => {
      open.current = false;
    };
  }, []);
  const ask = useCallback(
    <Answer>(action: ApiAction<Answer>, options: Options = {}) =>
      new Promise<Outcome<Answer>>((resolve) => {
        setRunning((count) => count + 1);
        started(action, options).then((outcome) => {
          if (!open.current) return;
          setRunning((count) => count - 1);
          if (options.leadsOn && navigation?.isFocused() === false) return;
          tell(outcome, options);
          resolve(outcome);
        });
      }),
    [navigation],
  );
  return [ask, running > 0] as const;
}
