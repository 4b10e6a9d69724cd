import { slice } from '#/core/slice';

export type Rate = { currencyCode: string; ccyBuyRate: number; ccySellRate: number };

/** The bank's rates for foreign currency. They are the same for everybody, so they outlive a sign-out. */
export const exchangeRate = slice(
  'exchangeRate',
  { exchangeRateList: [] as Rate[] },
  {
    getExchangeRate: {
      type: 'GET_EXCHANGE_RATE',
      request: 'exChangeRate',
      flags: { body: { newMB: true } },
      keeps: 'exchangeRateList',
    },
  },
  {},
  { outlivesSignOut: true },
);

export const exchangeRateOperations = exchangeRate.operations;
