import type { ApiAction } from '#/core/api/types';
import { pop } from '#/core/navigation';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { useEnding } from '#/flows/verification/useEnding';

/** Sends a new PIN. The bank's refusal leaves the form as it is; without an answer either PIN may be the right one. */
export function usePinChange() {
  const { complete, busy } = useEnding();
  const change = (request: () => ApiAction<unknown>) =>
    complete(
      { request },
      {
        words: { refused: t('outcome.not_changed') },
        leave: pop,
        result: () => Utils.toast(t('softtoken.change_pin_succ')),
        takesRefusal: ({ message }) => {
          Utils.toast(message);
          return true;
        },
        open: { at: 'nowhere', unknown: t('softtoken.change_unknown') },
      },
    );
  return { change, busy };
}
