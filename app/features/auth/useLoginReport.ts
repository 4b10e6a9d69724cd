import { useEffect } from 'react';
import { dispatch, getState, useSelector } from '#/core/store';
import { loginOperations } from './state';

/** Tells the business how the last sign-in went, by whatever screen it came. */
export function useLoginReport() {
  const isIn = useSelector(({ login }) => login.trackingAuthUser);
  const failure = useSelector(({ login }) => login.authErrorMsg);
  useEffect(() => {
    async function reportLoginResult(success: boolean) {
      const type = getState().login.typeLogin ?? '';
      dispatch(loginOperations.reset());
      const message = failure && 'message' in failure ? String(failure.message || 'undefine') : undefined;
      if (!success && !message) return;
      const { loginAppsflyerEvent } = await import('#/analytics/businessEvents');
      loginAppsflyerEvent.customEvent({ type, error: success ? '' : message });
    }
    if (isIn || failure) reportLoginResult(Boolean(isIn)).catch(() => {});
  }, [isIn, failure]);
}
