import { useAsk } from '#/core/ask';
import { queryOf } from '#/core/deepLinks/handler';
import { push } from '#/core/navigation';
import { signInFirst } from '#/core/signInFirst';
import { loanStaffOperations } from '#/features/overdrafts/loans/state';
import { recordOf } from './record';
import type { NotificationItem } from './state';

const LOAN_APPROVED = 'Thông báo Hạn mức đã được phê duyệt';

/** Shows a notice, or what it is about where that has a screen of its own. */
export function useOpenNotice(detail: 'NotificationDetail' | 'NotificationAuthDetail') {
  const [ask, busy] = useAsk();
  /** A staff loan's contract opens once the bank has said that it may be confirmed. */
  const openLoanContract = async (acf: string) => {
    const request = loanStaffOperations.checkContact({ acfProductCode: acf });
    const { ok } = await ask(request, { repeatable: true, leadsOn: true });
    if (ok) push('LoanStaffContract', { acf });
  };
  const open = (notice: NotificationItem) => {
    const { title, description, dataJson } = notice;
    const link = String(recordOf(dataJson).deepLink ?? '');
    if (link.includes('lixi_tet')) push('LuckyMoneyNotifyDetail', { notificationId: queryOf(link).etId });
    else if (title === LOAN_APPROVED && description) signInFirst(() => void openLoanContract(description));
    else push(detail, { notification: notice });
  };
  return [open, busy] as const;
}
