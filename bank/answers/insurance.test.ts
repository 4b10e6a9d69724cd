import type { Body } from '../call';
import { phoneOf } from '../testPhone';

type Phone = ReturnType<typeof phoneOf>;

/** With an advance of 1,200,000, a loan of 8,000,000 and a premium due. */
const INDEBTED = '12345676';
const LAPSED = '12345678';

const policyAt = async ({ ask }: Phone, contactNo: string) =>
  (await ask('checkBillPru', { serviceId: '820001', contactNo })).data[0].partnerInfo;

async function pays({ ask, code }: Phone, contractNo: string, body: Body) {
  const order = { contractNo, rolloutAccountNo: '1001886601', premiumAmount: 0, othersAmount: 0, ...body };
  const prepared = await ask('payBillPru', order);
  if (prepared.status !== 200) return prepared;
  await ask('sendOTPOnly', prepared.data);
  return ask('payBillPruComplete', { ...prepared.data, authStr: code(), type: 'VERIFY' });
}

test.each([
  ['all of the loan', 8_000_000, { apl: 1_200_000, opl: 0 }],
  ['all of the advance', 1_200_000, { apl: 0, opl: 8_000_000 }],
  ['some other sum', 3_000_000, { apl: 0, opl: 6_200_000 }],
])('who pays back %s owes the rest', async (_, amount, left) => {
  const phone = phoneOf('thuha');
  await pays(phone, INDEBTED, { amount });
  expect(await policyAt(phone, INDEBTED)).toMatchObject(left);
});

test('a lapsed policy is taken up again with one premium, not with two', async () => {
  const phone = phoneOf('thuha');
  const { premiumAmount: due } = await policyAt(phone, LAPSED);
  const again = { amount: due, othersAmount: due, otherFeeCode: 'CR' };
  expect(await pays(phone, LAPSED, { ...again, amount: 2 * due, premiumAmount: due })).toMatchObject({ status: 400 });
  await pays(phone, LAPSED, again);
  const { policyStatus, otherFees } = await policyAt(phone, LAPSED);
  expect([policyStatus, otherFees.map(({ code }: { code: string }) => code)]).toEqual(['IF', ['TU', 'RI']]);
  expect(await pays(phone, LAPSED, again)).toMatchObject({ code: 'PR-002' });
});
