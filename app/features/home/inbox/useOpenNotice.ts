import { useAsk } from '#/core/ask';
import { queryOf } from '#/core/deepLinks/handler';
import { push } from '#/core/navigation';
import { signInFirst } from '#/core/signInFirst';
import { dispatch, useSelector } from '#/core/store';
import { loanStaffOperations } from '#/features/overdrafts/loans/state';
import { recordOf } from './record';
import { type NotificationItem, notificationOperations } from './state';

const LOAN_APPROVED = 'Thông báo Hạn mức đã được phê duyệt';

/** Shows a notice, or what it is about where that has a screen of its own. */
export function useOpenNotice(detail: 'NotificationDetail' | 'NotificationAuthDetail') {
  const activeCode = useSelector(({ user }) => user.activeCode);
  const [ask, busy] = useAsk();
  /** The notice's own page does this by itself; a page that opens in its place knows nothing of notices. */
  const markRead = ({ messageId, status }: NotificationItem) => {
    if (status === 'NEWR')
      void dispatch(notificationOperations.readNotification({ messageId, activeCode }, { hideError: true }));
  };
  /** A staff loan's contract opens once the bank has said that it may be confirmed. */
  const openLoanContract = async (acf: string) => {
    const request = loanStaffOperations.checkContact({ acfProductCode: acf });
    const { ok } = await ask(request, { repeatable: true, leadsOn: true });
    if (ok) push('LoanStaffContract', { acf });
  };
  const open = (notice: NotificationItem) => {
    const { title, description, dataJson } = notice;
    const link = String(recordOf(dataJson).deepLink ?? '');
    const isGift = link.includes('lixi_tet');
    const contract = title === LOAN_APPROVED && description;
    if (isGift || contract) markRead(notice);
    if (isGift) push('LuckyMoneyNotifyDetail', { notificationId: queryOf(link).etId });
    else if (contract) signInFirst(() => void openLoanContract(contract));
    else push(detail, { notification: notice });
  };
  return [open, busy] as const;
}
