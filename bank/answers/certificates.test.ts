/*
 * Plays customers buying, selling back, extending and changing certificates of deposit through the
 * calls of their phones. A preview or proposal opens an order, the terms are agreed to, the order
 * is made, its verification is proved and the order is completed. The tests break off or repeat
 * this path at different points, move the bank's clock forward, and compare balances and records
 * with what was offered.
 */
import type { Bank } from '../bank';
import { DAY, dayOf, written } from '../clock';
import { effectOn, remarkFor } from '../ledger';
import { bankOn, phoneOf } from '../testPhone';

const HOUR = 3_600_000;

/** A customer's phone, up to the proof that the bank asks for. */
function investor(userName: string, known?: Bank) {
  // Passing a known bank puts a second customer on the same books, for tests in which one meddles
  // with the other's orders.
  const { bank, ask } = phoneOf(userName, known, true);
  const customer = bank.customerNamed(userName)!;
  // The ledger's own account object, not a copy: its balance moves as the bank books, so tests
  // note the number beforehand.
  const main = bank.ledger.ownedBy(customer.cif)[0]!;
  const prove = (id: string) => {
    const verification = bank.verifications.find(id, customer);
    // Takes the code of each step straight from the verification, after starting it, in place of a
    // message to the phone.
    for (const step of verification.steps) {
      bank.verifications.start(verification, step);
      bank.verifications.check(verification, step, step.code!);
    }
  };
  const confirm = async (
    { orderId, tncTermMappingId }: { orderId: string; tncTermMappingId: string },
    ids: string[] = [],
  ) => {
    await ask('tncConfirm', { status: 'AGREED' }, tncTermMappingId);
    const { data } = await ask('makeTrans', { orderId, dsbOrderIds: ids.map((id) => ({ id })) });
    // No data means that `makeTrans` refused the order, which callers see as undefined.
    if (!data) return undefined;
    const { authVerificationId } = data;
    // Proving and completing are kept apart so that a test can complete too early, or keep two
    // proved orders open at once.
    return {
      prove: () => prove(authVerificationId),
      done: () => ask('orderComplete', { orderId, authVerificationId }),
    };
  };
  // Undefined tells of a refusal when the order was made; a refusal at completion comes back as an
  // answer with its code.
  const carryOut = async (order: { data?: { orderId: string; tncTermMappingId: string } }, ids?: string[]) => {
    const proof = await confirm(order.data!, ids);
    proof?.prove();
    return proof?.done();
  };
  const own = async () =>
    (await ask('getListCD')).data.currentCDList as { seacctId: string; investmentValue: number }[];
  return { bank, ask, main, confirm, carryOut, own };
}
const purchase = (bankAccount: string, more = {}) => ({
  bankAccount,
  amount: '20099999',
  productId: 'CD12MN',
  ...more,
});

test('a purchase costs what was shown, is made once, and is paid out with its interest', async () => {
  // Starts on a fixed day, so that the term and the expected profit come out the same on every
  // run.
  const { bank, ask, main, confirm, own } = investor('thuha', bankOn('2026-01-05'));
  const before = main.balance;
  const { data } = await ask('previewMatch', purchase(main.no));
  // The odd amount is cut to 20,000,000, and the profit shown is 6.3 percent of that.
  expect(data).toMatchObject({ payVal: 20_000_000, expectedProfit: 1_260_000 });

  // One preview, confirmed twice: both verifications belong to the same order.
  const [first, second] = [await confirm(data), await confirm(data)];
  expect((await first!.done()).status).toBe(400);
  // Both are proved, so the second refusal below cannot come from a missing proof, but from the
  // order being done already.
  for (const one of [first!, second!]) one.prove();
  expect((await first!.done()).status).toBe(200);
  expect((await second!.done()).status).toBe(400);
  expect(main.balance).toBe(before - 20_000_000);

  const held = await own();
  const bought = held.at(-1)!;
  expect(bought.investmentValue).toBe(20_000_000);
  // One day more than a year, enough for a term of twelve months to end.
  bank.clock.forward(366 * DAY);
  expect((await own()).some(({ seacctId }) => seacctId === bought.seacctId)).toBe(false);
  // More than, not equal to: the customer's other certificates may pay in the same year.
  expect(main.balance).toBeGreaterThan(before + 1_260_000);
  expect(bank.ledger.total('VND')).toBe(0);
});

test('the bank takes no order that it did not offer, whatever the phone says', async () => {
  const { bank, ask, main, carryOut, own } = investor('thuha');
  const other = investor('minhquan', bank);
  // In turn: too little, too much, an unknown product, and an account of somebody else.
  for (const wrong of [
    { amount: '10999999' },
    { amount: '900000000' },
    { productId: 'CD99MN' },
    { bankAccount: other.main.no },
  ])
    expect((await ask('previewMatch', purchase(main.no, wrong))).status).toBe(400);

  const { data } = await ask('previewMatch', purchase(main.no));
  const customer = bank.customerNamed('thuha')!;
  customer.faceRegistered = false;
  expect((await ask('previewMatch', purchase(main.no))).code).toBe('CD-008');
  customer.faceRegistered = true;
  // Gives the account agreed credit, which is enough for a refusal.
  main.floor = -500_000_000;
  expect((await ask('previewMatch', purchase(main.no))).code).toBe('CD-009');
  // This order was previewed while all was well. It gets through `makeTrans` and is refused at
  // completion, so the condition is looked at again there.
  expect((await carryOut({ data }))?.code).toBe('CD-009');
  delete main.floor;
  const next = (await ask('previewMatch', purchase(main.no))).data;
  expect((await ask('makeTrans', { orderId: next.orderId })).code).toBe('CD-005');
  // Agreement from another customer's phone does not count for this order.
  await other.ask('tncConfirm', { status: 'AGREED' }, next.tncTermMappingId);
  expect((await ask('makeTrans', { orderId: next.orderId })).code).toBe('CD-005');

  // Relies on the order in which the bank lists this customer's certificates.
  const [flexible, bound] = await own();
  expect((await other.ask('getListCDById', {}, flexible!.seacctId)).status).toBe(400);
  expect((await ask('prePayment', { seAcctId: bound!.seacctId, bankAccount: main.no })).code).toBe('CD-007');
  expect((await ask('termExtension', { productId: 'CD6MN' }, flexible!.seacctId)).code).toBe('CD-006');
  const change = await ask('prePare3P', { orderType: 'CHGPAYDAY' });
  // Preparing succeeds because the ids come later, with `makeTrans`. There the certificate has no
  // proposal of this kind, and the order is refused.
  expect(await carryOut(change, [flexible!.seacctId])).toBeUndefined();
});

test('sold back early a certificate brings what was offered; extended it pays its interest and goes on', async () => {
  const { bank, ask, main, carryOut, own } = investor('thuha');
  const [flexible, ending] = await own();
  const resale = await ask('prePayment', { seAcctId: flexible!.seacctId, bankAccount: main.no });
  // Taken after the offer and before the sale, so what is added later is compared with the offered
  // amount.
  const before = main.balance;
  expect((await carryOut(resale))?.status).toBe(200);
  expect((await ask('prePayment', { seAcctId: flexible!.seacctId, bankAccount: main.no })).code).toBe('CD-007');
  expect((await carryOut(await ask('termExtension', { productId: 'CD6MN' }, ending!.seacctId)))?.status).toBe(200);
  bank.clock.forward(2 * HOUR);
  expect((await ask('getListCDById', {}, flexible!.seacctId)).data.prePayDetail.status).toBe('DT');
  bank.clock.forward(2 * DAY);
  await own();
  const received = resale.data.prepaymentDSBRes.prePayAmount;
  // Exact, so the extension agreed to above has not yet moved any money.
  expect(main.balance).toBe(before + received);
  // Kept from before the first term ends, to be held against what is really paid at the new due
  // date.
  const goesOn = (await ask('getListCDById', {}, ending!.seacctId)).data;

  bank.clock.forward(40 * DAY);
  expect((await own()).some(({ seacctId }) => seacctId === ending!.seacctId)).toBe(true);
  // The first term's interest has come in while the principal stayed: the rise is far below the
  // value of a certificate.
  expect(main.balance - before - received).toBeGreaterThan(800_000);
  expect(main.balance - before - received).toBeLessThan(900_000);
  // What it says of its new due date is what comes then.
  bank.clock.forward(dayOf(goesOn.payDate) - bank.clock.now());
  await own();
  // The last booking whose remark ends in the certificate's own code, as the earlier interest may
  // carry that code too.
  const paid = main.bookings.findLast((one) => remarkFor({ english: false }, one).endsWith(goesOn.ownCode))!;
  expect(written(paid.at, 'YYYY-MM-DD')).toBe(goesOn.payDate);
  expect(effectOn(main, paid)).toBe(goesOn.realValue);
  expect(goesOn.expectedProfit + goesOn.investmentValue).toBe(goesOn.realValue);
  expect(bank.ledger.total('VND')).toBe(0);
});

test('a proposal that nobody has answered in time is off, and leaves the certificate as it was', async () => {
  const { bank, ask, carryOut, own } = investor('thuha');
  // The third certificate is the one with a proposal waiting for an answer.
  const { seacctId } = (await own())[2]!;
  const about = async () => (await ask('getListCDById', {}, seacctId)).data;
  const { payDate } = await about();
  // Opened while the proposal still stands, so the refusal below comes from the days that pass in
  // between.
  const late = await ask('prePare3P', { orderType: 'CHGPAYDAY' });
  bank.clock.forward(6 * DAY);
  expect(await carryOut(late, [seacctId])).toBeUndefined();
  expect((await ask('getListCD')).data.certDepositPending).toBe(0);
  // Moves to 20 days before the due date, counted from wherever the clock stands now.
  bank.clock.forward(dayOf(payDate) - 20 * DAY - bank.clock.now());
  expect(await about()).toMatchObject({ payDate, butiOnNextEnd: 1 });
});
