import { useRef } from 'react';
import { usePause } from '#/components/hooks/usePause';
import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { type QuillaNoticeHandle, QuillaNoticeModal } from './components/QuillaNoticeModal';
import { isSignedOut } from './notices';
import { quillaOperations } from './state';

/** Time for the waiting window to close before the next one opens. */
const CLOSING = 350;

/**
 * Asks whether the customer may choose an account number, then opens the numbers or says why not. The screen draws the
 * notice, which is the third thing that comes back.
 */
export function useLuckyNumbers() {
  const [ask, isChecking] = useAsk();
  const notice = useRef<QuillaNoticeHandle>(null);
  const pause = usePause();

  /** True when the numbers are open to this customer. */
  const openLuckyNumbers = async () => {
    const answer = await ask(quillaOperations.quillaValidate(), { tellsTimeout: true, leadsOn: true });
    if (answer.ok) {
      push('QuillaCategoriesScreen');
      return true;
    }
    const { answered, code, message } = answer.failure;
    if (isSignedOut(answer.failure)) return false;
    void pause(CLOSING).then(() => {
      if (answered && code) notice.current?.show({ code, message });
      else
        Utils.showActionAlert({
          message: t('quilla.api_error'),
          actionTex1: t('openAccount.close'),
          showAction2: false,
        });
    });
    return false;
  };
  return [openLuckyNumbers, isChecking, <QuillaNoticeModal key="notice" ref={notice} onBackdropPress />] as const;
}
