import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import type { ShareContent } from './content';
import type { ShareAction } from './routes';
import { type ShareNotiEntry, shareNotiOperation } from './state';

/** Asks the bank how a change of a share is to be proved, and goes on to that if the share is still as the customer saw it. */
export function useShareChange() {
  const [ask, busy] = useAsk();
  const start = async (action: ShareAction, sharedData: ShareNotiEntry, content?: ShareContent) => {
    const now = await ask(shareNotiOperation.notificationSharing(), { repeatable: true });
    if (!now.ok) return;
    const shares = [...(now.data?.sharingList ?? []), ...(now.data?.sharedList ?? [])];
    if (!shares.some(({ id, status }) => id === sharedData.id && status === sharedData.status)) {
      const isInvitation = action === 'accept' || action === 'reject';
      return Utils.showAlertClose(t(isInvitation ? 'share_noti.withdrawn' : 'share_noti.changed'));
    }
    const answer = await ask(shareNotiOperation.makeAuthTransaction(), { repeatable: true });
    if (answer.ok) push('ShareNotiVerify', { action, sharedData, transData: answer.data ?? null, content });
  };
  return [start, busy] as const;
}
