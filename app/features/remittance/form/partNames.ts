import type { TextKey } from '#/core/translator';
import { ERROR_CODE, type ErrorCode } from '../codes';

/** What customers call the parts of a file. */
export const PART_NAMES: Record<ErrorCode, TextKey> = {
  [ERROR_CODE.MONEY_AMOUNT]: 'ttr.money_amount_error',
  [ERROR_CODE.REMITTERS]: 'ttr.wrong_remitters',
  [ERROR_CODE.INTERMEDIARY_BANK]: 'ttr.wrong_intermediary_bank',
  [ERROR_CODE.BENEFITS_BANK]: 'ttr.wrong_benefits_bank',
  [ERROR_CODE.BENEFITS_ACCOUNT]: 'ttr.wrong_benefits_account',
  [ERROR_CODE.TRANSFER_CONTENT]: 'ttr.transfer_content_error',
};
