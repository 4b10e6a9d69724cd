import { useRef, useState } from 'react';
import { usePause } from '#/components/hooks/usePause';
import type { NoticeHandle } from '#/components/messages/NoticePopup';
import { isOnlyWords, isUndone } from '#/core/api/outcomes';
import type { Body } from '#/core/api/types';
import { type Away, useCommand } from '#/core/hold';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { sendOnce } from '#/flows/keptForms';
import type { Filed } from '../records';
import { isDeclined, ttrOperations } from '../state';
import type { FileErrors } from './FileFields';
import { errorsOf, tellDeclined } from './fileForm';

/** It neither has the application nor says anything of it. */
const saysNothing = (saved: Filed | null) => isOnlyWords(saved) && (saved?.code ?? saved?.message) === undefined;

const ofFile = () => ({ done: t('ttr.doc_received'), unknown: t('ttr.file_unknown') });

/**
 * Hands an application to the bank. The same one can be sent again without harm, so the form stays as it is until the bank has
 * said that it has it.
 */
export function useSending(away: Pick<Away, 'done' | 'unknown'> = ofFile(), onTaken?: () => void) {
  const [command, sending] = useCommand();
  const [making, setMaking] = useState(false);
  const pause = usePause();
  const notice = useRef<NoticeHandle>(null);
  const [errors, setErrors] = useState<FileErrors>({});
  /** `requestCode` may have to make the application first: pressed again meanwhile, there would be two. */
  const send = async (body: () => Body, requestCode: () => Promise<string | undefined>) => {
    setErrors({});
    setMaking(true);
    const code = await requestCode();
    setMaking(false);
    if (!code) return undefined;
    const isNo = (saved: Filed | null) => !!saved && isDeclined(saved);
    const answer = await sendOnce(
      command(ttrOperations.saveDraftDocument(body(), code), {
        tellsTimeout: true,
        away,
        isDeclined: isNo,
        heard: (outcome) => outcome.ok && !saysNothing(outcome.data) && !isNo(outcome.data) && onTaken?.(),
      }),
      isNo,
    );
    if (!answer.ok || !answer.data || saysNothing(answer.data)) {
      if (answer.ok || !isUndone(answer.failure)) Utils.showAlertClose(away.unknown);
      return undefined;
    }
    if (isDeclined(answer.data)) {
      setErrors(errorsOf(answer.data));
      tellDeclined(answer.data);
      return undefined;
    }
    void pause(500).then(() => notice.current?.setVisible(true));
    return answer.data;
  };
  return { send, busy: making || sending, notice, errors, setErrors };
}
