import { slice } from '#/core/slice';

/** A picture that goes with a transfer. */
export type LuckyMoneyCard = { cardId: string; cardImageUrl: string };

/** A transfer that a picture went with. */
export type LuckyMoneyRecord = {
  urlImg?: string;
  toBenefitAccount?: string;
  customerName?: string;
  amount?: number | string;
  createTime?: number | string;
  remark?: string;
};

export type LuckyMoneyState = {
  listLuckyMoneyComplete: { luckyMoneyHistory?: LuckyMoneyRecord[] } | null;
  listLuckyMoneyError: unknown;
  listLuckyImg: LuckyMoneyCard[] | null;
  listLuckyImgError: unknown;
};

const initial: LuckyMoneyState = {
  listLuckyMoneyComplete: null,
  listLuckyMoneyError: null,
  listLuckyImg: null,
  listLuckyImgError: null,
};

export const luckyMoney = slice('luckyMoney', initial, {
  getListLuckyMoney: {
    type: 'GET_LIST_LUCKYMONEY',
    request: 'getListLuckyMoney',
    keeps: (_, { payload }) => ({
      listLuckyMoneyComplete: (payload ?? {}) as LuckyMoneyState['listLuckyMoneyComplete'],
    }),
    fails: 'listLuckyMoneyError',
  },
  getListImgLuckyMoney: {
    type: 'GET_LIST_IMG_LUCKYMONEY',
    request: 'getListImgLuckyMoney',
    keeps: (_, { payload }) => ({
      listLuckyImg: (payload as { listImgLucky?: LuckyMoneyCard[] } | null)?.listImgLucky ?? [],
    }),
    fails: 'listLuckyImgError',
  },
  updateLuckyMoney: { type: 'UPDATE_LUCKYMONEY', request: 'updateLuckyMoney' },
});

export const luckyMoneyOperations = luckyMoney.operations;
