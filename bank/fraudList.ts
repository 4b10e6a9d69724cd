import { Refusal, refuse, type Words } from './call';

/** What others have said of somebody who gets money: whoever pays them is warned, or stopped. */
export type Report = 'WARNING' | 'BLOCK';

export const REPORTED: Record<Report, Words> = {
  WARNING: [
    'Tài khoản thụ hưởng đã bị phản ánh có dấu hiệu bất thường. Quý khách vui lòng kiểm tra kỹ trước khi chuyển tiền.',
    'Others have reported this account. Please make sure that you know who you are paying.',
  ],
  BLOCK: [
    'Tài khoản thụ hưởng nằm trong danh sách nghi ngờ gian lận. Giao dịch không thể thực hiện.',
    'This account is suspected of fraud. The transfer cannot be made.',
  ],
};

/** Accounts and cards elsewhere are reported by their numbers: those that end in 0911 warn, those that end in 0999 stop. */
export const reportElsewhere = (no: string): Report | undefined =>
  no.endsWith('0999') ? 'BLOCK' : no.endsWith('0911') ? 'WARNING' : undefined;

const SUSPECTED = 'TR-014';

/** Asked at the moment when money leaves, however long ago that was agreed. */
export function stopSuspected(report?: Report) {
  if (report === 'BLOCK') throw refuse(400, REPORTED.BLOCK, SUSPECTED);
}
export const isSuspicion = (failure: unknown) => failure instanceof Refusal && failure.code === SUSPECTED;
