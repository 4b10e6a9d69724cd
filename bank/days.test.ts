/*
 * Runs a bank on a clock that the tests move by hand and checks what has to happen merely because
 * time passes: interest, schedules, automatic payments, deadlines and prizes. The clock moves
 * first and the due work follows, either through a direct call of catchUp or through the next
 * request, which catches up before it is answered. The tests then read the ledger, the texts sent
 * and the customer's own answers. Work that falls due between two looks must come out as if it had
 * been done on time.
 */
import { openBills, pay, payFuture, sourceOf, total } from './answers/bills';
import { carryOut } from './answers/transfers';
import { autoPaymentsOf, payEachMonth } from './autopay';
import type { SignedInCall } from './call';
import { DAY, dayOf, written } from './clock';
import { pigGame } from './pigGame';
import { keepSchedule } from './schedules';
import { SUPPLIERS } from './suppliers';
import { bankOn, phoneOf } from './testPhone';

const [MAIN, SECOND, OTHER] = ['1001886601', '1001886602', '1002886601'] as const;

/** A customer who leaves the bank much to do. */
async function busyCustomer() {
  const phone = phoneOf('thuha', bankOn('2027-01-28'));
  const { bank, ask, code } = phone;
  const customer = bank.customerNamed('thuha')!;
  const [from, second] = [MAIN, SECOND].map((no) => bank.ledger.find(no)!);
  // The two legs cancel out, as the total at the end of the test requires. The sum is meant to
  // last: three deposits of 36.5 million and eight transfers of 45 million take 469.5 of the 600
  // million and leave 130.5 for the small monthly payments.
  const salary = [
    [bank.ledger.own('banks'), -600_000_000],
    [MAIN, 600_000_000],
  ] as const;
  bank.ledger.book(salary, { remark: 'Thuong' });

  const saves = async (category: string, productType: string, more = {}) => {
    // With this amount a night's interest is a whole number: 36,500,000 / (10,000 × 365) is 10
    // dong for each basis point of the rate.
    const wish = { category, productType, fromAcc: MAIN, amount: 36_500_000, ...more };
    const { data } = await ask('savingCompleteSavingOnline', (await ask('savingCreateSavingOnline', wish)).data);
    // The standing order below needs the plain account number, so 1001-8888-01 becomes 1001888801.
    return data.lblReceiptNo.replaceAll('-', '') as string;
  };
  await saves('FS', 'FSRM006', { renewMatter: 'N' });
  // keepTerm pays this category month by month and the other two when their term ends, so the year
  // covers both paths.
  await saves('FSDK', 'FSRM012DK');
  const fed = await saves('FSOV', 'FSRM012OV');
  const dates = { freqCode: 'M', freq: 1, startedTime: '2027-02-10', expiredTime: '2027-12-10' };
  const { data } = await ask('savingCreateCAtoFD', { fromAcc: MAIN, toAcc: fed, amount: 50_000, ...dates });
  await ask('savingCompleteCAtoFDSchedule', data);

  // The fields are evaluated in order, so the code is read only after the preparation has been
  // answered.
  const { status } = await ask('overdraftCompleteRegisterNN', {
    ...(await ask('overdraftPrepareRegisterNN', { odLimitAmount: 30_000_000, rolloutAcctNo: SECOND })).data,
    otpInput: code(),
  });
  expect(status).toBe(202);
  // Whatever is on the account, this takes it to exactly 10 million below zero, inside the limit
  // of 30 million: a balance of 5 million is debited with 15.
  bank.ledger.book(
    [
      [SECOND, -second!.balance - 10_000_000],
      [bank.ledger.own('shops'), second!.balance + 10_000_000],
    ],
    { remark: 'Mua sam' },
  );

  const order = {
    kind: 'N',
    from: from!,
    to: { no: OTHER, name: '' },
    units: 45_000_000,
    remark: '',
    isOwn: false,
  } as const;
  const daily = { hisType: 'H', from: MAIN, to: order.to, units: order.units, first: dayOf('2027-01-29') } as const;
  // Eight daily runs from 29 January, the last on 5 February.
  keepSchedule(bank, customer, { ...daily, step: 'D', times: 8 }, () => carryOut(bank, customer, order));
  const toll = { family: 'TOLL', service: ['', ''], provider: '', customerCode: 'V1', amount: 70_000 } as const;
  // A first day on the 31st brings in the months that have no such day.
  payEachMonth(bank, customer, toll, dayOf('2027-01-31'), () => {
    carryOut(bank, customer, { ...order, units: toll.amount });
    return toll.amount;
  });
  Object.assign(customer.cards[1]!, { payment: 'MINPAYMENT' });
  return phone;
}

test('after a quiet year the books look as if somebody had been there every day', async () => {
  const [busy, quiet] = [await busyCustomer(), await busyCustomer()];
  // One bank catches up after each of 400 days, the other once after a single jump. The span ends
  // on 3 March 2028, so it also crosses a 29 February.
  for (let day = 0; day < 400; day++) {
    busy.bank.clock.forward(DAY);
    busy.bank.catchUp();
  }
  quiet.bank.clock.forward(400 * DAY);
  await quiet.ask('accountList');

  const history = ({ bank }: typeof busy) =>
    bank.ledger.all().flatMap(({ no, bookings }) => bookings.map(({ at, legs, remark }) => ({ no, at, remark, legs })));
  // The times are compared too: a booking must carry the moment it was due, not the moment the
  // bank caught up.
  expect(history(quiet)).toEqual(history(busy));
  // Only the first run of eight digits is blanked in each text; the rest, the times and the order
  // have to agree.
  expect(quiet.bank.sms.map(({ at, text }) => [at, text.replace(/\d{8}/, '')])).toEqual(
    busy.bank.sms.map(({ at, text }) => [at, text.replace(/\d{8}/, '')]),
  );
  const { bookings } = quiet.bank.ledger.find(OTHER)!;
  expect(bookings.filter(({ legs }) => legs[0]![1] === -45_000_000)).toHaveLength(8);
  expect(quiet.bank.ledger.total('VND')).toBe(0);
});

type Ask = ReturnType<typeof phoneOf>['ask'];
/** The day that a customer reads, and whether what was promised until then still holds. */
type Promised = (ask: Ask) => Promise<[day: string, holds: boolean]>;

/**
 * The amount picks the file out of the list. A file that is no longer listed counts as a promise
 * that has ended.
 */
const fileFrom = (code: string, wanted: number): Promised => {
  return async (ask) => {
    const { data } = await ask('applicationSearch', { code });
    const file = data.items.find(({ amount }: { amount: number }) => amount === wanted);
    return [file?.limitEndDate ?? file?.deadlineForSubmission, !!file && !file.expiredApprove];
  };
};
const certificate = async (ask: Ask, place: number) => (await ask('getListCD')).data.currentCDList[place];

test.each<[what: string, whose: string, promised: Promised]>([
  [
    'an e-voucher',
    'thuha',
    async (ask) => {
      const { data } = await ask('getEvoucherQR', { status: 'NOT_USE', services: 'BILL' });
      return [written(data.content[0].expiredDate, 'YYYY-MM-DD'), data.content[0].status === 'ACTV'];
    },
  ],
  [
    'Kerno',
    'thuha',
    async (ask) => {
      // The default keeps replace from failing once no date is given. Of the digits only the first
      // eight count: 20271231 and whatever follows becomes 2027-12-31.
      const { expiredDate = '', expiredPointBalance } = (await ask('getMyPoint')).data;
      return [expiredDate.replace(/^(....)(..)(..).*/, '$1-$2-$3'), expiredPointBalance === 1_500];
    },
  ],
  [
    'the early sale of a certificate',
    'thuha',
    async (ask) => {
      const { enablePrepayTdate, enablePrepay } = await certificate(ask, 0);
      return [enablePrepayTdate, enablePrepay === 'Y'];
    },
  ],
  [
    'a proposal on a certificate',
    'thuha',
    async (ask) => {
      // A proposal that has lapsed may be absent, so its mere presence is the answer.
      const { changePayDate } = await certificate(ask, 2);
      return [changePayDate?.dueDate, !!changePayDate];
    },
  ],
  [
    'the draw for gifts of lucky money',
    'thuha',
    async (ask) => {
      const [{ eventTimeFrameConfigList }] = (await ask('getConfigFloatButton')).data;
      const { toDate, status } = eventTimeFrameConfigList[0];
      return [toDate.slice(0, 10), status];
    },
  ],
  ['an approved remittance', 'thanhmai', fileFrom('APPLICATION_APPROVE', 1_800)],
  ['a remittance to be corrected', 'thanhmai', fileFrom('APPLICATION_UPDATE', 3_200)],
  ['an identity card', 'minhquan', async (ask) => ['2036-06-15', (await ask('quillaValidate')).code !== 'AC-023']],
  [
    "a staff member's credit",
    'hoainam',
    async (ask) => {
      const [contract] = (await ask('getAvailableContract')).data;
      return [contract?.withdrawalExpiredDate, !!contract];
    },
  ],
])('%s holds to the end of the day that the customer reads', async (_, whose, promised) => {
  const { ask, bank } = phoneOf(whose, bankOn('2027-01-28'));
  const [day] = await promised(ask);
  // The clock takes a distance, not a date, hence the subtraction. It lands at 23:59 on the
  // promised day; the two minutes added below lead to 00:01 on the next.
  bank.clock.forward(dayOf(day) + DAY - 60_000 - bank.clock.now());
  expect(await promised(ask)).toEqual([day, true]);
  bank.clock.forward(120_000);
  // The day is not compared here, because some answers no longer carry one after the deadline.
  expect((await promised(ask))[1]).toBe(false);
});

test('a bill that its customer has paid needs no automatic payment, and no word about it; a lost card makes none', () => {
  const bank = bankOn('2027-01-28');
  const customer = bank.customerNamed('thuha')!;
  const supplier = SUPPLIERS.find(({ categoryCode }) => categoryCode === 'BP_ELE')!;
  const goesTo = (day: string) => {
    bank.clock.forward(dayOf(day) - bank.clock.now());
    bank.catchUp();
  };
  // Pays whatever is open at the moment and hands back the order, which also serves as the pattern
  // for the automatic payment.
  const paysAll = () => {
    const bills = openBills(bank, supplier, 'PE0100012').open;
    const order = { from: bank.ledger.find(MAIN)!, supplier, contractNo: 'PE0100012', bills, amount: total(bills) };
    pay(bank, customer, { ...order, discount: 0 });
    return { ...order, discount: 0 };
  };
  const [, card] = customer.cards;
  const byCard = { paymentMethod: 'CREDIT', cardNumber: card!.contractNumber };
  // Gives an empty string for a field that is absent, as the real call does; sourceOf gets nothing
  // beyond bank, customer and this.
  const text = (field: string) => byCard[field as keyof typeof byCard] ?? '';
  // The open bills are paid while the arguments are evaluated, before the automatic payment
  // exists. The source is passed as a function, so it can be worked out anew when the card's
  // status has changed.
  payFuture(bank, customer, paysAll(), () => sourceOf({ bank, customer, text } as SignedInCall));
  goesTo('2027-02-03');
  paysAll();
  const runs = () => autoPaymentsOf(bank, customer)[0]!.runs.map(({ at }) => written(at, 'HH:mm DD/MM'));
  goesTo('2027-02-06');
  // The bill was paid by hand on 3 February, so the 5th passes without a run or a text.
  expect([runs(), bank.sms]).toEqual([[], []]);
  goesTo('2027-03-06');
  // The run is dated 08:00 on the 5th although the bank catches up only on the 6th.
  expect(runs()).toEqual(['08:00 05/03']);
  card!.status = 'LOST';
  goesTo('2027-04-06');
  // The lost card adds no run, and one text is all that was sent since the start.
  expect([runs(), bank.sms.length]).toEqual([['08:00 05/03'], 1]);
});

test('the game ends when its prizes are paid', () => {
  const bank = bankOn('2027-01-28');
  const [customer, account] = [bank.customerNamed('thuha')!, bank.ledger.find(MAIN)!];
  const before = account.balance;
  expect(pigGame(bank).smash(customer, 6)).toEqual([20_000, 100_000]);
  bank.clock.forward(60 * DAY);
  bank.catchUp();
  // 20,000 and 100,000 make the 120,000; the comparison is exact, so no other net change may reach
  // this account in the 60 days.
  expect(account.balance).toBe(before + 120_000);
  expect(pigGame(bank).turnsLeft(customer)).toBe(0);
  expect(() => pigGame(bank).smash(customer, 1)).toThrow(/over/);
});
