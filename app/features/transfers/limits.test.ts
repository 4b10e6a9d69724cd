import { limitFault, numberTrans } from './limits';

test('limits speak in their order, and an amount that equals one passes', () => {
  const limits = {
    leftLimitAmount: 300,
    leftMaxLimitAmount: 400,
    isAllowUpgradeLimit: true,
    maxLimit247: 200,
    perTimeMaxLimitAmount: 150,
    perTimeMaxAmount: 100,
  };
  const fixed = { ...limits, isAllowUpgradeLimit: false };
  const cases = [
    [1001, limits, { refused: 'transfer.exceed_available_balance' }],
    [401, limits, { upgrade: 'transfer.exceed_limit_day' }],
    [401, fixed, { refused: 'transfer.exceed_limit_day' }],
    [301, limits, { refused: 'transfer.exceed_limit_day' }],
    [300, limits, { split: true }],
    [200, limits, { upgrade: 'transfer.exceed_limit_deal' }],
    [200, fixed, { refused: 'transfer.exceed_limit_deal' }],
    [100, limits, undefined],
    [9999, null, undefined],
    [250, JSON.parse('{ "leftLimitAmount": 300, "maxLimit247": null }'), undefined],
  ] as const;
  for (const [amount, info, fault] of cases) expect([amount, limitFault(amount, 1000, info)]).toEqual([amount, fault]);
});

test('an amount is split into as many transfers as the bank will make of it', () => {
  const count = (amount: number, maxLimit247: number) => numberTrans(amount, { maxLimit247, splitAmount: 500 });
  expect([count(1050, 600), count(1050, 520), count(1000, 600), count(400, 600)]).toEqual([2, 3, 2, 1]);
});
