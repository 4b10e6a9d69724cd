import { Secret } from '#/components/basics/Secret';
import { Utils } from '#/core/utils';
import { isWaiting } from '../codes';
import { type CashCodeRecord, HIDDEN } from '../state';

/** A code that can still be used shows only when the customer wants it to. */
export function CodeText({ code }: { code: CashCodeRecord }) {
  if (!isWaiting(code)) return code.cashCode;
  if (!code.isShowEyes || !code.cashCodeDecryption) return HIDDEN;
  return <Secret>{Utils.fomartCode(code.cashCodeDecryption)}</Secret>;
}
