import { askBank } from '#/core/ask';
import { slice } from '#/core/slice';
import { dispatch } from '#/core/store';

export type Rate = { currencyCode: string; ccyBuyRate: number; ccySellRate: number };

const initial = { exchangeRateList: [] as Rate[] | undefined };

/** The bank's rates. The list is absent while a new one is on its way. */
export const exchangeRate = slice(
  'exchangeRate',
  initial,
  {
    getExchangeRate: { type: 'GET_EXCHANGE_RATE', request: 'exChangeRate', flags: { body: { newMB: true } } },
  },
  {
    'exchangeRate/GET_EXCHANGE_RATE': (_, { payload }) => ({ exchangeRateList: payload as Rate[] | undefined }),
    'application/REACTIVE': () => ({}),
  },
);

const saveExchangeRates = (payload: Rate[]) => ({ type: 'exchangeRate/GET_EXCHANGE_RATE', payload });

export const exchangeRateOperations = {
  ...exchangeRate.operations,
  saveExchangeRates,
  /** Resolves with whether there are rates to show. */
  async getAllExchangeRate() {
    const answer = await askBank(exchangeRate.operations.getExchangeRate(), { repeatable: true });
    if (answer.ok && answer.data) dispatch(saveExchangeRates(answer.data as Rate[]));
    return answer.ok && !!answer.data;
  },
};
