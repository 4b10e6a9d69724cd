import { answers, refuse } from '../call';
import { written } from '../clock';
import { benefitOf, collect, moneyFor, vouchersFor } from '../vouchers';

/** Money of vouchers is paid from 8:00 to 21:30. */
const isOpen = (now: number) => {
  const time = written(now, 'HH:mm');
  return time >= '08:00' && time < '21:30';
};

export const vouchersAnswers = answers({
  getEvoucherQR: (call) => ({
    content: vouchersFor(call, call.customer, call.text('services'), call.text('status') === 'USED'),
  }),
  checkEvoucherQR: ({ bank, customer, text }) => {
    bank.payingAccountOf(customer, text('fromAcc'));
    benefitOf(bank, customer, text('voucherCode'), text('services'), Number(text('paymentAmount')));
    return {};
  },
  getEvocuherCashback: (call) => ({
    listEvoucherActive: moneyFor(call, call.customer, false),
    listEvoucherUsed: moneyFor(call, call.customer, true),
  }),
  transferEvocuherCashback: ({ bank, customer, text }) => {
    if (!isOpen(bank.clock.now()))
      throw refuse(
        400,
        ['E-voucher chỉ đổi được từ 8h đến 21h30', 'E-vouchers can be redeemed from 8:00 to 21:30'],
        'EV-003',
      );
    const account = bank.payingAccountOf(customer, text('creditAccount'));
    if (account.currency !== 'VND')
      throw refuse(400, ['Vui lòng chọn tài khoản VND', 'Please choose a VND account'], 'TR-008');
    collect(bank, customer, text('evoucherName'), Number(text('amount')), account);
    return null;
  },
});
