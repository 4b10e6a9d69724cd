import { remarkFor } from '../ledger';
import { bankOn, phoneOf } from '../testPhone';

const sum = (rows: Record<string, number>[], field: string) => rows.reduce((all, row) => all + row[field]!, 0);

test('what a bond pays adds up, to the dong and to the day', async () => {
  const { ask } = phoneOf('thuha', bankOn('2026-01-05'));
  const [bond] = (await ask('getBondBalance')).data.dataObject;
  const { data, cashfollow } = (await ask('inqCashFollow', { ownCode: bond.OWNCODE })).data;
  expect(sum(cashfollow, 'amountValue1BondAfterTax')).toBe(data.totalAmount);
  expect(data.totalAmount - data.totalInterest).toBe(Number(bond.SUM_VALUES));
  expect(cashfollow[0].issueDate).toBe(bond.BUYDATE);
  expect(cashfollow.at(-1).realSettleDate).toBe(bond.PRO_EXPIRE_DATE);
  // A year of 365 days at 7.2%, whichever days its quarters have; each quarter may be off by half a dong.
  expect(Math.abs(sum(cashfollow.slice(0, -1), 'amountValue1Bond') - 7_200_000)).toBeLessThanOrEqual(2);
  for (const { amountValue1Bond, dayOfPrid } of cashfollow.slice(0, -1))
    expect(amountValue1Bond).toBe(Math.round((100_000_000 * 0.072 * dayOfPrid) / 365));

  const { ask: other } = phoneOf('minhquan');
  expect((await other('inqCashFollow', { ownCode: bond.OWNCODE })).status).toBe(400);
});

test('an order is paid once, as it stands in the books, by its buyer and with its own proof', async () => {
  const { bank, ask, code } = phoneOf('thuha');
  const seller = phoneOf('minhquan', bank);
  const balances = () => ['1001886601', '1002886601'].map((no) => bank.ledger.find(no)!.balance);
  const [mine, theirs] = balances() as [number, number];
  const orders = async () => (await ask('getListBondPayment')).data.data;
  const [first, second] = await orders();
  expect((await seller.ask('holdOrder', { exorderId: first.exorderId })).status).toBe(400);

  const hold = async (exorderId: string) => {
    const { tokenTransaction } = (await ask('holdOrder', { exorderId })).data.data;
    return { exorderId, tokenTransaction, otpInput: code() };
  };
  const proof = await hold(first.exorderId);
  const again = await hold(first.exorderId);
  const other = await hold(second.exorderId);
  expect((await ask('confirmBondPayment', { ...other, exorderId: first.exorderId })).status).toBe(400);
  expect((await ask('confirmBondPayment', { ...proof, otpInput: '1' })).status).toBe(230);
  expect((await ask('confirmBondPayment', proof)).data.message).toBe('SUCCESS');
  expect((await ask('confirmBondPayment', proof)).status).toBe(400);
  expect((await ask('confirmBondPayment', again)).status).toBe(400);

  // 0.1% and its 10% of tax from the buyer; 0.1% of tax from the seller, who also gets what 60 days have earned at 7.2%.
  expect(first.PaymentInfo.totalAmountofBuyer).toBe(50_055_000);
  expect(balances()).toEqual([mine - 50_055_000, theirs + 49_950_000 + 591_781 - 29_589]);
  expect((await ask('confirmBondPayment', other)).data.message).toBe('SUCCESS');
  expect(balances()[0]).toBe(mine - 50_055_000 - 30_030_000);
  expect(await orders()).toHaveLength(2);
  expect((await ask('getBondBalance')).data.dataObject).toHaveLength(5);
  expect(bank.ledger.total('VND')).toBe(0);
});

test('an order ends with the bonds that it is for', async () => {
  const { bank, ask } = phoneOf('thuha');
  const orders = async () => (await ask('getListBondPayment')).data.data;
  const [first] = await orders();
  bank.clock.forward(370 * 86_400_000);
  expect((await orders()).map(({ symbol }: { symbol: string }) => symbol)).toEqual(['QZB12502', 'QZB12502']);
  expect((await ask('holdOrder', { exorderId: first.exorderId })).code).toBe('BD-002');
});

test("a bond pays into its holder's account when it is due, and is gone once it has ended", async () => {
  const { bank, ask } = phoneOf('thuha');
  const bonds = async () => (await ask('getBondBalance')).data.dataObject;
  const [{ OWNCODE: ownCode }] = (await bonds()).slice(-1);
  const { data, cashfollow } = (await ask('inqCashFollow', { ownCode })).data;
  const account = bank.ledger.find('1001886601')!;
  const paid = () => {
    bank.catchUp();
    return account.bookings
      .filter((booking) => remarkFor({ english: true }, booking)?.endsWith(ownCode))
      .map(({ legs }) => legs.find(([no]) => no === account.no)![1]);
  };
  expect(paid()).toEqual([]);
  bank.clock.forward(40 * 86_400_000);
  expect(paid()).toEqual([cashfollow[0].amountValue1BondAfterTax]);
  expect((await ask('inqCashFollow', { ownCode })).data).toEqual({ data, cashfollow });
  bank.clock.forward(100 * 86_400_000);
  expect(paid().reduce((sum, units) => sum + units, 0)).toBe(data.totalAmount);
  expect(await bonds()).toHaveLength(2);
  expect(bank.ledger.total('VND')).toBe(0);
});

test('investment bonds come page by page, and only to who holds them', async () => {
  const { bank, ask } = phoneOf('duclong');
  const page = async (number: number) => (await ask('getBondAsset', { page: number, pageSize: 20 })).data;
  expect((await Promise.all([1, 2, 3, 4].map(page))).map((rows) => rows.length)).toEqual([20, 20, 5, 0]);
  const [{ symbol, tsSeAcctId: seAcctId }] = await page(1);
  const [detail] = (await ask('getBondDetail', { symbol, seAcctId })).data;
  const flows = (await ask('getCashHistory', { symbol, seAcctId })).data;
  const details = [];
  for (const { issueDate, realSettleDate, flowType: flowtype } of flows)
    details.push(
      (await ask('getCashHistoryDetail', { symbol, seAcctId, issueDate, realSettleDate, flowtype })).data[0],
    );
  expect(sum(details, 'amountValue1BondAfterTax')).toBe(detail.totalAmount);
  expect((await phoneOf('thuha', bank).ask('getBondDetail', { symbol, seAcctId })).status).toBe(400);
});
