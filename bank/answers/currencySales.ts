import type { Bank } from '../bank';
import { answers, openServices, refuse, type SignedInCall, type Words } from '../call';
import { exchanged, foreign, inDong, rates } from '../exchange';
import { available, NO_MONEY, unitsOf } from '../ledger';
import { stepsFor } from '../verification';
import { accountRecord } from './accounts';
import { FREE, page } from './chosenNumbers';

const PURPOSE = 'currency sale';

/** Where the money comes from. Phones know the last entry by its name: it wants a word more. */
const FUNDS: [code: string, name: Words][] = [
  ['LUONG', ['Lương, thưởng', 'Salary']],
  ['KIEUHOI', ['Kiều hối', 'Money from family abroad']],
  ['KINHDOANH', ['Kinh doanh', 'Business']],
  ['KHAC', ['Nguồn khác', 'Nguồn khác']],
];

const buyingRates = (bank: Bank) =>
  Object.entries(rates(bank)).map(([currency, { buy }]) => ({ pair: `${currency}/VND`, giaQzbMua: buy }));

const accountsToSell = ({ bank, customer, say }: SignedInCall) => {
  const accounts = bank.ledger.ownedBy(customer.cif).filter(({ kind }) => kind === 'CA' || kind === 'SA');
  const fromAccounts = accounts.filter(({ currency, status }) => currency in rates(bank) && status === 'ACTV');
  if (!fromAccounts.length) return null;
  return {
    fromAccounts: fromAccounts.map((account) => accountRecord(account, customer)),
    toAccounts: accounts
      .filter(({ currency }) => currency === 'VND')
      .map((account) => accountRecord(account, customer)),
    rate: buyingRates(bank),
    listFunds: FUNDS.map(([fundsCode, name]) => ({ fundsCode, fundsName: say(name) })),
  };
};

/** Settles what is sold at which rate. The customer is asked again when it is not the one that they have seen. */
function prepare({ bank, customer, text }: SignedInCall) {
  const from = bank.payingAccountOf(customer, text('fromAccount'));
  const to = bank.payingAccountOf(customer, text('toAccount'));
  const currency = foreign(from.currency);
  if (to.currency !== 'VND')
    throw refuse(400, ['Tài khoản nhận phải là tài khoản VND', 'The money can only go to a VND account'], 'FX-002');
  const { buy } = rates(bank)[currency];
  const seen = Number(text('rate'));
  if (seen !== buy)
    throw refuse(400, ['Tỷ giá đã thay đổi', 'The rate has changed'], 'FX-003', { oldRate: seen, newRate: buy });
  const units = unitsOf(text('amount'), currency);
  const dong = inDong(units, currency, buy);
  if (available(from) < units) throw refuse(400, NO_MONEY, 'LG-003');
  const sell = () => {
    const legs = exchanged(bank, to, -dong, -units, currency, from.no);
    return bank.ledger.book(legs, {
      remark: text('description').slice(0, 150) || [`Ban ngoai te ${currency}`, `Sale of ${currency}`],
    });
  };
  return bank.verifications.challenge(bank.verifications.prepare(customer, PURPOSE, stepsFor(customer), sell));
}

export const currencySalesAnswers = answers({
  exChangeRate: ({ bank }) =>
    Object.entries(rates(bank)).map(([currencyCode, { buy, sell }]) => ({
      currencyCode,
      ccyBuyRate: buy,
      ccySellRate: sell,
    })),
  checkRate: ({ bank }) => ({ rate: buyingRates(bank) }),
  crossExchangeInit: accountsToSell,
  crossExchangePrepare: prepare,
  crossExchangeCompleted: ({ bank, customer, text }) => {
    const verification = bank.verifications.find(text('tokenTransaction'), customer);
    const { sn } = bank.verifications.settle<{ sn: string }>(PURPOSE, verification, text('otpInput'));
    return { transactionId: sn };
  },
});

export const currencySalesPages = openServices({
  'GET QzbRetail/static/v2/fx-terms.html': () =>
    page(
      ['Điều khoản bán ngoại tệ', 'Terms of selling foreign currency'],
      [
        [
          ['Tỷ giá', 'Exchange rate'],
          ['Giá mua chuyển khoản khi Quý khách xác nhận', 'Our buying rate when you confirm'],
        ],
        [
          ['Tài khoản nhận', 'Receiving account'],
          ['Tài khoản VND của chính Quý khách', 'Your own VND account'],
        ],
        [['Phí giao dịch', 'Fee'], FREE],
        [
          ['Huỷ giao dịch', 'Cancelling'],
          ['Không thể huỷ sau khi xác nhận', 'Not possible once confirmed'],
        ],
      ],
    ),
});
