/*
 * Pays money from a customer's account into an account at a securities company. A client lists the
 * companies, asks who holds an account, prepares the transfer and completes it with a code. The
 * prepared transfer carries the order in a closure, so the last step needs only the token and the
 * code, and the order cannot be altered in between.
 */
import { answers, Reply, refuse, type SignedInCall } from '../call';
import { written } from '../clock';
import { available, type Booking, shown, unitsOf } from '../ledger';
import { COMPANIES, numberHere, securitiesHolder } from '../securitiesCompanies';
import { carryOut, checkOrders, type Order, prepareTransfer, rememberReceiver, warningAbout } from './transfers';

/**
 * The suffix is joined to the holder's number: 123 gives 12301 for cash and 12306 for margin. The
 * lookup and the check in prepare share this list, so what is offered is what is accepted.
 */
const subAccountsOf = (no: string, { say }: Pick<SignedInCall, 'say'>) => [
  { acctNo: `${no}01`, acctName: say(['Thường', 'Cash']) },
  { acctNo: `${no}06`, acctName: say(['Ký quỹ', 'Margin']) },
];

function prepare(call: SignedInCall) {
  const { bank, customer, text } = call;
  const from = bank.payingAccountOf(customer, text('fromAcc'));
  const units = unitsOf(text('amount'));
  const no = text('stockAcc');
  const { company, name } = securitiesHolder(text('stockCode'), no);
  const sub = text('subStockAcc');
  // A company without sub-accounts gets a list holding one empty string, so an empty field passes
  // and a filled one is refused. With sub-accounts it is the other way round: the customer must
  // name one of the two.
  const subAccounts = company.hasSubAccounts ? subAccountsOf(no, call).map(({ acctNo }) => acctNo) : [''];
  // The name that the client shows is compared with a fresh lookup, so an order never goes on
  // under a holder's name that no longer matches.
  if (name !== text('stockAccName') || !subAccounts.includes(sub))
    throw refuse(
      400,
      [
        'Thông tin tài khoản chứng khoán đã thay đổi, vui lòng kiểm tra lại',
        'Please check the securities account again',
      ],
      'ST-003',
    );
  const remark = text('purpose').slice(0, 150);
  const to = { no: sub || no, name, bank: company.fullName };
  const order: Order = { kind: 'N', from, to, units, remark, isOwn: false };
  checkOrders(bank, customer, from, [order]);

  // carryOut is only handed over here, not called; checkOrders has run before, so a refused order
  // never gets a token.
  const prepared = prepareTransfer(call, 'securities', order, () => carryOut(bank, customer, order));
  // Saved, it can be paid like any account of this bank.
  rememberReceiver(bank, prepared.tokenTransaction, customer, {
    ...order,
    to: { ...to, no: numberHere(company.stockCode, to.no) },
  });
  return {
    ...prepared,
    fee: 0,
    availableBalance: shown(available(from), from.currency),
    lblAmount: shown(units, from.currency),
    lblFromAcc: from.no,
    lblBenefitAcc: to.no,
    lblBenefitName: name,
    lblBenefitBankName: company.fullName,
    lblRemark: remark,
    ...warningAbout(call, [order]),
  };
}

export const securitiesAnswers = answers({
  bankGetListStock: () => COMPANIES.map(({ stockCode, stockName }) => ({ stockCode, stockName })),
  transferGetBenefitStock: (call) => {
    const { text } = call;
    const no = text('stockAcc');
    const { company, name } = securitiesHolder(text('stockCode'), no);
    return {
      customername: name,
      stockAcc: company.stockAcc,
      lstAcc: company.hasSubAccounts ? subAccountsOf(no, call) : [],
    };
  },
  transferSendOTPStock: prepare,
  transferCompleleStock: ({ bank, customer, text, say }) => {
    const verification = bank.verifications.find(text('tokenTransaction'), customer);
    const [code, type] = [text('authStr'), text('type') || undefined];
    // Without a result the reply holds the remaining state alone; the message, booking number and
    // time come only once there is a booking.
    const { result, ...state } = bank.verifications.complete<Booking>('securities', verification, code, type);
    return new Reply({
      status: 202,
      message: result && say(['Giao dịch thành công', 'Your transfer was successful']),
      data: { ...state, ...(result && { coreSn: result.sn, transferTime: written(result.at, 'HH:mm DD-MM-YYYY') }) },
    });
  },
});
