import { askBank } from '#/core/ask';
import { popDownTo } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import { ChallengePage } from '#/flows/verification/ChallengePage';
import { useEnding } from '#/flows/verification/useEnding';
import { contentFields } from '../content';
import { proofFields } from '../proof';
import type { ShareNotiVerifyParams } from '../routes';
import { type ShareNotiAuthTransaction, shareNotiOperation } from '../state';

/** Where a change of a share is proved and made. Whatever comes of it, the manager shows. */
export default function ShareNotiVerify({ route }: ScreenProps<ShareNotiVerifyParams>) {
  const { action, sharedData, transData, content } = route.params;
  const { complete, busy } = useEnding();

  const change = (asked: ShareNotiAuthTransaction | null, code?: string) => {
    const body = {
      ...(content && { ...contentFields(content), status: sharedData.status }),
      ...proofFields(asked, code),
      action,
      shareId: sharedData.id,
    };
    return complete(
      { request: () => shareNotiOperation.updateNotificationSharing(body) },
      {
        words: { refused: t('share_noti.not_changed') },
        // The manager underneath shows what has come of it.
        result: () => {},
        open: { at: 'sharing' },
        leave() {
          dispatch(shareNotiOperation.resetUpdateNotiState());
          popDownTo('ShareNotiManager');
        },
        changed: () =>
          void askBank(shareNotiOperation.notificationSharing(), { tellsTimeout: true, tellsRefusal: true }),
      },
    );
  };
  return (
    <ChallengePage challenge={transData} again={shareNotiOperation.makeAuthTransaction} busy={busy} onProof={change} />
  );
}
