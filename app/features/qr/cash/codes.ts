import { useSelector } from '#/core/store';
import type { TextKey } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import type { CashCodeRecord } from './state';

type Look = { text: TextKey; color: string; dateText: TextKey; date: 'dateTo' | 'ngay' };

const WAITS: Look = {
  text: 'cash_by_code.status_pending',
  color: Colors.chart1,
  dateText: 'cash_by_code.trans_date_expired',
  date: 'dateTo',
};
const WITHDRAWN: Look = {
  text: 'cash_by_code.status_done',
  color: Colors.qzbSuccess,
  dateText: 'cash_by_code.trans_date',
  date: 'ngay',
};
const CANCELLED: Look = {
  text: 'cash_by_code.status_cancel',
  color: Colors.gray300,
  dateText: 'cash_by_code.trans_date_cancel',
  date: 'ngay',
};

export const isWaiting = ({ status }: CashCodeRecord) => status === '0';
export const isCancelled = ({ status }: CashCodeRecord) => status !== '0' && status !== '1';

/** What a code's state is called, its colour, and the moment that matters in it. */
export function lookOf(code: CashCodeRecord) {
  const look = isWaiting(code) ? WAITS : isCancelled(code) ? CANCELLED : WITHDRAWN;
  return { ...look, date: Utils.toDisplayStringDateWithTime(code[look.date]) };
}

/** A code as it is now: another screen may have opened or hidden it since. */
export const useCode = (code: CashCodeRecord): CashCodeRecord =>
  useSelector(({ cashByCode }) => cashByCode.lstCashByCode?.find(({ rrn }) => rrn === code.rrn)) ?? code;
