import type { AnyAction } from '#/core/api/types';
import { answer, slice } from '#/core/slice';
import { Utils } from '#/core/utils';
import {
  type CashbackVoucher,
  type EvoucherRecord,
  isUsable,
  type PaymentVoucher,
  type SentCashback,
  type SentVoucher,
  VOUCHER_STATUS,
} from './records';

type Lists = { listEvoucherActive?: SentCashback[]; listEvoucherUsed?: SentCashback[] } | null;
type Page = { content?: SentVoucher[] } | null;

const initial = {
  listEvoucherActive: [] as EvoucherRecord[],
  listEvoucherUsed: [] as EvoucherRecord[],
  /** What waits behind the floating button. */
  listEvoucherCount: [] as SentCashback[],
  loadData: false,
  isVoucherValidate: false as boolean | null,
  isVoucherValidateFail: false as unknown,
  /** The payments that the open screen shows vouchers for; answers for any others come too late. */
  services: null as unknown,
};
type State = typeof initial;

const endOf = (voucher: EvoucherRecord) =>
  Utils.stringToDate(voucher.isQrVoucher ? voucher.expiredDate : voucher.expireTime).getTime() || 0;

/** Puts what has come in the place of what was there of its kind; what lasts longest stands first. */
const renewed = (held: EvoucherRecord[], come: EvoucherRecord[], isQrVoucher: boolean) =>
  [...held.filter((one) => one.isQrVoucher !== isQrVoucher), ...come].sort((a, b) => endOf(b) - endOf(a));

const usableFirst = (vouchers: EvoucherRecord[]) => [
  ...vouchers.filter(isUsable),
  ...vouchers.filter((voucher) => !isUsable(voucher)),
];

const cashback = (sent: SentCashback[] = [], isUsed: boolean): CashbackVoucher[] =>
  sent.map((voucher) => ({
    ...voucher,
    expiredDateDisplay: Utils.toStringServerDate(voucher.expireTime),
    applyFromDateDisplay: Utils.toStringServerDate(voucher.createdTime),
    isQrVoucher: false,
    isUsed,
  }));

const forPayments = (sent: SentVoucher[] = [], isUsed: boolean): PaymentVoucher[] =>
  sent.map((voucher) => ({
    ...voucher,
    expiredDateDisplay: Utils.toStringServerDate(voucher.expiredDate),
    applyFromDateDisplay: Utils.toStringServerDate(voucher.effectiveDate),
    isQrVoucher: true,
    isUsed,
  }));

const asked = ({ meta }: AnyAction) => (meta?.body ?? {}) as { status?: string; services?: string };
const granted = ({ payload }: AnyAction) => (payload as Lists)?.listEvoucherActive ?? [];
const waiting = (action: AnyAction) => granted(action).filter(({ status }) => status !== 'EXPI');

export const evoucher = slice('evoucher', initial, {
  getEvocuherCashback: {
    type: 'GET_EVOUCHER_CASHBACK',
    request: 'getEvocuherCashback',
    busy: 'loadData',
    keeps: (state: State, action: AnyAction) => ({
      listEvoucherActive: usableFirst(renewed(state.listEvoucherActive, cashback(granted(action), false), false)),
      listEvoucherUsed: renewed(
        state.listEvoucherUsed,
        cashback((action.payload as Lists)?.listEvoucherUsed, true),
        false,
      ),
      listEvoucherCount: waiting(action),
    }),
  },
  getCountEvocuherCashback: {
    type: 'GET_EVOUCHER_CASHBACK_COUNT',
    request: 'getEvocuherCashback',
    keeps: (_: State, action: AnyAction) => ({ listEvoucherCount: waiting(action) }),
  },
  getEvoucherQR: {
    type: 'GET_EVOUCHER_QR',
    request: 'getEvoucherQR',
    takes: (_: State, action: AnyAction) => ({ services: asked(action).services }),
    keeps: (state: State, action: AnyAction): Partial<State> => {
      const { status, services } = asked(action);
      if (services !== state.services) return {};
      const isUsed = status !== VOUCHER_STATUS.NOT_USE;
      const come = forPayments((action.payload as Page)?.content, isUsed);
      if (isUsed) return { listEvoucherUsed: renewed(state.listEvoucherUsed, come, true) };
      return { listEvoucherActive: usableFirst(renewed(state.listEvoucherActive, come, true)) };
    },
  },
  checkEvoucherQR: {
    type: 'CHECK_EVOUCHER_QR',
    request: 'checkEvoucherQR',
    clears: ['isVoucherValidate', 'isVoucherValidateFail'],
    keeps: () => ({ isVoucherValidate: true }),
    fails: (_: State, { payload }: AnyAction) => ({ isVoucherValidate: null, isVoucherValidateFail: payload }),
  },
  transferEvocuherCashback: {
    type: 'TRANSFER_EVOUCHER_CASHBACK',
    request: 'transferEvocuherCashback',
    // Its envelope says that the money has moved; there may be nothing in it.
    flags: { isGetFullResponse: true },
    gives: answer<{ status?: number | string; data?: { status?: number | string } | null }>(),
  },
  resetVoucher: {
    type: 'RESET_VOUCHER',
    clears: [
      ...(['listEvoucherActive', 'listEvoucherUsed', 'services'] as const),
      ...(['loadData', 'isVoucherValidate', 'isVoucherValidateFail'] as const),
    ],
  },
});

export const evoucherOperations = evoucher.operations;
