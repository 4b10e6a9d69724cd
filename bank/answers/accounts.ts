import { answers, type Call, notYours, refuse, type Words } from '../call';
import { DAY, dayOf, written } from '../clock';
import { monthsAfter } from '../deposits';
import { type Account, available, type Booking, effectOn, remarkFor, shown } from '../ledger';
import { bankNameFor } from '../otherBanks';
import { owedOn } from '../overdrafts';
import type { Customer } from '../people';
import { virtualFacts } from './virtualAccounts';

/** "'CA','SA'" as the app writes a list of codes. */
const codes = (list: string) => list.split(',').map((code) => code.trim().replace(/^'|'$/g, ''));

/** A number that was chosen for its digits is of another length, and stays as it was chosen. */
const inGroups = (no: string) => no.replace(/^(\d{4})(\d{4})(\d{2})$/, '$1-$2-$3');

export const accountRecord = (account: Account, { fullName }: Customer) => ({
  productType: `${account.kind}STD1`,
  ...account.facts,
  acctNo: account.no,
  acctType: account.kind,
  status: account.status,
  acctName: fullName,
  alias: account.alias,
  accountInString: inGroups(account.no),
  availableBalance: shown(available(account), account.currency),
  ledgerBalance: shown(account.balance, account.currency),
  osPrincipal: account.kind === 'LN' ? shown(-account.balance, account.currency) : undefined,
  overdraftLimit: shown(-(account.floor ?? 0), account.currency),
  accuredInterest: 0,
  currencyCode: account.currency,
  issuedDate: written(account.opened, 'YYYY-MM-DD'),
  maturityDate: account.facts.months
    ? written(monthsAfter(account.opened, Number(account.facts.months)), 'YYYY-MM-DD')
    : undefined,
});

const SERVICES: Record<NonNullable<Booking['service']>, Words> = {
  N: ['Chuyển khoản trong ngân hàng', 'Transfer within the bank'],
  Y: ['Chuyển khoản liên ngân hàng', 'Transfer to another bank'],
  S: ['Giao dịch khác', 'Other transaction'],
};
const CHANNELS: Record<string, Words> = {
  MBA: ['Mobile Banking', 'Mobile Banking'],
  IBS: ['Internet Banking', 'Internet Banking'],
  ATM: ['ATM', 'ATM'],
  POS: ['Thẻ', 'Card'],
  BRN: ['Quầy giao dịch', 'Branch'],
};

export function historyRow({ bank, say, english }: Call, account: Account, booking: Booking) {
  const { sn, at, service = 'S', channel = '', to } = booking;
  const units = effectOn(account, booking);
  const holder = () => ({ no: account.no, name: bank.customers.get(account.owner ?? '')?.fullName });
  /** Fees and the like say nothing of whose account they leave. */
  const from = booking.from ?? (units < 0 ? holder() : undefined);
  return {
    coreSn: sn,
    transferDate: written(at, 'DD/MM/YYYY'),
    transferTime: written(at, 'HH:mm:ss'),
    postTime: written(at, 'YYYY-MM-DDTHH:mm:ss'),
    remark: remarkFor({ english }, booking),
    dcSign: units < 0 ? 'D' : 'C',
    amount: shown(Math.abs(units), account.currency),
    currencyCode: account.currency,
    channel,
    channelName: say(CHANNELS[channel] ?? [channel, channel]),
    tranType: say(SERVICES[service]),
    tranServiceCode: service === 'N' ? 'IB' : service,
    rolloutAcctNo: from?.no,
    rolloutAcctName: from?.name,
    beneficiaryAcctNo: to?.no,
    beneficiaryAcctName: to?.name,
    beneficiaryAcctBank: to && bankNameFor({ english }, to.bank ?? 'QZB'),
  };
}

/** The list leaves the receiver out where another bank has to be asked for it; the detail has it. */
const listRow = (call: Call, account: Account, booking: Booking) => {
  const row = historyRow(call, account, booking);
  const isAbroad = row.dcSign === 'D' && booking.to?.bank;
  return isAbroad ? { ...row, beneficiaryAcctName: undefined, beneficiaryAcctBank: undefined } : row;
};

export const accountsAnswers = answers({
  accountList: ({ bank, customer, text }) => {
    const kinds = codes(text('acctType') || "'CA','SA','LN'").filter((kind) =>
      ['CA', 'SA', 'LN', 'PPC'].includes(kind),
    );
    const states = codes(text('status') || "'ACTV'");
    const currency = text('currencyCode');
    return bank.ledger
      .ownedBy(customer.cif)
      .filter(({ kind, status }) => kinds.includes(kind) && states.includes(status))
      .filter((account) => !currency || account.currency === currency)
      .map((account) => ({ ...accountRecord(account, customer), ...virtualFacts(bank, account) }));
  },
  getAccountPackage: ({ customer }) => ({ inquiry: Boolean(customer.looksOnly), ekyc: Boolean(customer.isEkyc) }),
  caSaDetail: ({ bank, customer, text }) => {
    const account = bank.accountOf(customer, text('accNo'));
    const { used, interest, total } = owedOn(bank, account);
    const [duNoGoc, laiThauChi, tongTienThanhToan] = [used, interest, total].map((units) =>
      shown(units, account.currency),
    );
    return { accNo: account.no, laiThauChi, duNoGoc, laiPhatThauChi: 0, tongTienThanhToan };
  },
  changeAliasAccount: ({ bank, customer, text }) => {
    const alias = text('alias').trim();
    if (!alias || alias.length > 50)
      throw refuse(400, ['Tên tài khoản không hợp lệ', 'This name cannot be used'], 'AC-021');
    bank.accountOf(customer, text('accNo').replace(/\D/g, '')).alias = alias;
    return { alias };
  },
  historyByAccount: (call) => {
    const { bank, customer, text } = call;
    const account = bank.accountOf(customer, text('acctNo'));
    const first = text('fromDate') ? dayOf(text('fromDate')) : 0;
    const last = text('toDate') ? dayOf(text('toDate')) + DAY : Number.POSITIVE_INFINITY;
    const least = Number(text('fromAmount') || 0);
    const most = Number(text('toAmount') || Number.POSITIVE_INFINITY);
    const service = text('transType');
    const history = account.bookings
      .filter(({ at }) => at >= first && at < last)
      .filter((booking) => !service || (booking.service ?? 'S') === service)
      .map((booking) => listRow(call, account, booking))
      .filter(({ amount }) => amount >= least && amount <= most)
      .reverse();
    return { accNo: account.no, history };
  },
  getExchangeDetail: (call) => {
    const { bank, customer, text } = call;
    for (const account of bank.ledger.ownedBy(customer.cif)) {
      const booking = account.bookings.find(({ sn }) => sn === text('coreSn'));
      if (booking) return historyRow(call, account, booking);
    }
    throw notYours();
  },
});
