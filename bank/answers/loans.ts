import type { Bank } from '../bank';
import { answers, books, notYours, refuse, type SignedInCall, type Words } from '../call';
import { DAY, endOfDay, written } from '../clock';
import { interestOf, monthsAfter, newNumber } from '../deposits';
import { type Account, unitsOf } from '../ledger';
import type { Customer } from '../people';
import { stepsFor } from '../verification';
import { accountRecord } from './accounts';

/** A credit line for one of the bank's own people. Money can be had under it once they have confirmed it. */
type Contract = {
  acf: string;
  no: string;
  /** Dong. */
  limit: number;
  /** Hundredths of a percent a year. */
  rate: number;
  isPreferred: boolean;
  confirmed: boolean;
  /** The last day on which money can be had. */
  until: number;
  loans: Account[];
};

/** The app knows the rate without preference by this title, in any language. */
const RATE_TITLES = { ordinary: 'Không ưu đãi', preferred: ['Ưu đãi nhân viên', 'For our staff'] } as const;
const MONTHS = 12;
const TERMS = 'https://www.bank.example/vay-nhan-vien';

const contracts = books(({ customers, clock }) => {
  const until = endOfDay(clock.now() + 180 * DAY);
  const made = (): Contract[] => [
    {
      acf: 'ACF0417',
      no: 'HDTD-0417',
      limit: 150_000_000,
      rate: 690,
      until,
      loans: [],
      isPreferred: true,
      confirmed: true,
    },
    {
      acf: 'ACF0682',
      no: 'HDTD-0682',
      limit: 300_000_000,
      rate: 890,
      until,
      loans: [],
      isPreferred: false,
      confirmed: false,
    },
  ];
  return new Map([...customers.values()].map(({ cif, staffCode }) => [cif, staffCode ? made() : []]));
});
/** The contract that each customer has been given to read. */
const shown = books(() => new Map<string, Contract>());

const contractsOf = ({ bank, customer }: SignedInCall, confirmed: boolean) =>
  (contracts(bank).get(customer.cif) ?? []).filter(
    (contract) => contract.confirmed === confirmed && bank.clock.now() <= contract.until,
  );

function waitingContract(call: SignedInCall, acf: string) {
  const contract = contractsOf(call, false).find((one) => one.acf === acf);
  if (contract) return contract;
  throw refuse(
    400,
    ['Hợp đồng này không còn chờ xác nhận', 'This contract is not waiting to be confirmed any more'],
    'SL-001',
  );
}

const dong = (units: number) => units.toLocaleString('en-US');
const textOf = ({ no, limit, rate, until }: Contract, fullName: string): Words => {
  const day = written(until, 'DD/MM/YYYY');
  return [
    `<h3>HỢP ĐỒNG TÍN DỤNG ${no}</h3>
    <p>Bên vay: <b>${fullName}</b></p>
    <p>1. Ngân hàng cấp cho bên vay hạn mức tín dụng <b>${dong(limit)} VND</b> để phục vụ đời sống. Bên vay có thể đề nghị giải ngân một hoặc nhiều lần đến hết ngày ${day}.</p>
    <p>2. Lãi suất ${rate / 100}%/năm, tính trên số tiền vay theo số ngày vay thực tế.</p>
    <p>3. Mỗi khoản vay có thời hạn ${MONTHS} tháng. Gốc và lãi được thu một lần từ tài khoản thanh toán chính khi đến hạn.</p>
    <p>4. Hợp đồng có hiệu lực kể từ khi bên vay xác nhận trên ứng dụng.</p>`,
    `<h3>CREDIT CONTRACT ${no}</h3>
    <p>Borrower: <b>${fullName}</b></p>
    <p>1. The bank grants the borrower a credit limit of <b>${dong(limit)} VND</b> for personal needs. Money can be had under it in one or several loans, up to and including ${day}.</p>
    <p>2. The interest rate is ${rate / 100}% a year, on the loan and for the days on which the borrower has it.</p>
    <p>3. Each loan runs for ${MONTHS} months. It is taken back with its interest from the main payment account when it is due.</p>
    <p>4. The contract holds from the moment when the borrower confirms it in the app.</p>`,
  ];
};

/** A proof is worth something only for the contract, or the loan, that the phone names again at the end. */
const agreement = (acf: string, no: string) => `staff contract ${acf} ${no}`;
const request = ({ text }: SignedInCall) =>
  `staff loan ${['creditContractNumber', 'disbursedAmount', 'rateTitle', 'rateValue'].map(text).join(' ')}`;

const complete = (call: SignedInCall, purpose: string) => {
  const { bank, customer, text } = call;
  return bank.verifications.settle(
    purpose,
    bank.verifications.find(text('tokenTransaction'), customer),
    text('otpInput'),
  );
};

const leftOf = ({ limit, loans }: Contract) => limit + loans.reduce((sum, { balance }) => sum + balance, 0);

/** Checked when the loan is asked for, and once more when it is paid out: much can happen between the two. */
function order(call: SignedInCall) {
  const { text } = call;
  const contract = contractsOf(call, true).find(({ no }) => no === text('creditContractNumber'));
  if (!contract) throw notYours();
  const units = unitsOf(text('disbursedAmount'));
  if (units > leftOf(contract))
    throw refuse(400, ['Số tiền vượt quá hạn mức còn lại', 'This is more than your available limit'], 'SL-002');
  if (text('rateTitle') !== (contract.isPreferred ? 'Y' : 'N') || Number(text('rateValue')) !== contract.rate / 100)
    throw refuse(
      400,
      ['Lãi suất đã thay đổi. Vui lòng thực hiện lại từ đầu.', 'The rate has changed. Please start again.'],
      'SL-003',
    );
  return { contract, units };
}

/** Takes a loan back with its interest when it is due, or on the first day after that with enough money. */
function collect(
  bank: Bank,
  customer: Customer,
  loan: Account,
  payer: Account,
  rate: number,
  due: number,
  isLate = false,
) {
  bank.later(due, () => {
    const owed = -loan.balance;
    const interest = interestOf([{ units: owed, since: loan.opened }], rate, due);
    if (payer.balance < owed + interest) {
      if (!isLate) {
        const missing = dong(owed + interest - payer.balance);
        bank.sendSms(customer, [
          `Khoan vay ${loan.no} den han hom nay nhung tai khoan ${payer.no} khong du tien. Quy khach vui long nop them ${missing} VND trong hom nay.`,
          `Loan ${loan.no} is due today, but account ${payer.no} does not hold enough to repay it. Please pay in another ${missing} VND today.`,
        ]);
      }
      return collect(bank, customer, loan, payer, rate, due + DAY, true);
    }
    bank.ledger.book(
      [
        [payer.no, -owed - interest],
        [loan.no, owed],
        [bank.ledger.own('interest'), interest],
      ],
      { remark: ['Thu no khoan vay nhan vien', 'Staff loan repaid'] },
    );
    loan.status = 'CLOS';
  });
}

function payOut(call: SignedInCall) {
  const { bank, customer, say } = call;
  const { contract, units } = order(call);
  const now = bank.clock.now();
  const due = monthsAfter(now, MONTHS);
  const main = bank.ledger.ownedBy(customer.cif).find(({ facts }) => facts.isMaster === 'Y')!;
  const loan = bank.ledger.open({
    no: newNumber(bank, main.no, 77),
    kind: 'LN',
    currency: 'VND',
    owner: customer.cif,
    floor: -units,
    alias: 'Vay nhân viên',
    facts: { originalBalance: units, interestRate: contract.rate / 10_000, months: MONTHS },
  });
  bank.ledger.book(
    [
      [loan.no, -units],
      [main.no, units],
    ],
    { remark: ['Giai ngan khoan vay nhan vien', 'Staff loan paid out'] },
  );
  contract.loans.push(loan);
  collect(bank, customer, loan, main, contract.rate, due);
  return {
    accNo: accountRecord(loan, customer).accountInString,
    loanAmount: units,
    loanTime: MONTHS,
    loanReleaseDay: written(now, 'DD/MM/YYYY'),
    loanExpireDay: written(due, 'DD/MM/YYYY'),
    rate: contract.rate / 100,
    payMethod: say(['Gốc và lãi một lần khi đến hạn', 'All at once, with interest, when it is due']),
  };
}

export const loansAnswers = answers({
  getAvailableContract: (call) =>
    contractsOf(call, false).map(({ acf, until }) => ({
      acfDisbursement: acf,
      withdrawalExpiredDate: written(until, 'YYYY-MM-DD'),
    })),
  checkContract: (call) => ({ acfProductCode: waitingContract(call, call.text('acfProductCode')).acf }),
  confirmContractInit: (call) => {
    const { bank, customer, say, text } = call;
    const contract = waitingContract(call, text('acfProductCode'));
    shown(bank).set(customer.cif, contract);
    return {
      templateContent: say(textOf(contract, customer.fullName)),
      creditContractNumber: contract.no,
      acfProductCode: contract.acf,
      loanTermUrl: TERMS,
    };
  },
  confirmContractPrepare: (call) => {
    const { bank, customer } = call;
    const { acf, no } = waitingContract(call, shown(bank).get(customer.cif)?.acf ?? '');
    const verification = bank.verifications.prepare(customer, agreement(acf, no), stepsFor(customer), () => {
      waitingContract(call, acf).confirmed = true;
      return {};
    });
    return bank.verifications.challenge(verification);
  },
  confirmContractComplete: (call) =>
    complete(call, agreement(call.text('acfProductCode'), call.text('creditContractNumber'))),
  loanSuggestInit: (call) => {
    const now = call.bank.clock.now();
    return {
      loanContracts: contractsOf(call, true).map((contract) => ({
        creditContractNumber: contract.no,
        availableCreditLimit: leftOf(contract),
        disbursementDate: written(now, 'DD/MM/YYYY'),
        paymentDueDate: written(monthsAfter(now, MONTHS), 'DD/MM/YYYY'),
        rates: [
          {
            title: contract.isPreferred ? call.say(RATE_TITLES.preferred) : RATE_TITLES.ordinary,
            value: contract.rate / 100,
          },
        ],
      })),
    };
  },
  loanSuggestPrepare: (call) => {
    const { bank, customer } = call;
    order(call);
    return bank.verifications.challenge(
      bank.verifications.prepare(customer, request(call), stepsFor(customer), () => payOut(call)),
    );
  },
  loanSuggestComplete: (call) => complete(call, request(call)),
});
