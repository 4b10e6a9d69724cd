import { lunarDateOf } from '#/core/lunar';
import { push } from '#/core/navigation';
import { type TextKey, t } from '#/core/translator';
import { Utils } from '#/core/utils';
import type { PaymentAccount } from '#/features/accounts/state/records';
import { Colors } from '#/themes/colors';
import { getChi, zodiac_sign } from './birth';
import { checkTVeskFormat } from './nickname';

export const TYPE_FENGSHUI = 'P';
export const TYPE_TVESK = 'N';
export const TYPE_NUMBER = 'M';
export const STATUS = { ACTIVE: 'ACTIVE', INACTIVE: 'INACTIVE' } as const;
export const MASTER = { YES: 'Y', NO: 'N' } as const;

type Label = 'short' | 'full' | 'inSentence' | 'ofNumber';

/** What a kind of virtual account is called in lists, on its own page, within a sentence, and beside its number. */
const KINDS: Record<string, Record<Label, TextKey>> = {
  [TYPE_FENGSHUI]: {
    short: 'manager_va.type_2',
    full: 'fengshui.fengshui',
    inSentence: 'manager_va.result_type_2',
    ofNumber: 'fengshui.fengshui_number',
  },
  [TYPE_TVESK]: {
    short: 'manager_va.type_1',
    full: 'fengshui.tvesk',
    inSentence: 'manager_va.result_type_1',
    ofNumber: 'fengshui.result_tvesk',
  },
  [TYPE_NUMBER]: {
    short: 'manager_va.type_3',
    full: 'fengshui.phone_number',
    inSentence: 'manager_va.result_type_3',
    ofNumber: 'fengshui.result_phone_number',
  },
};
const label = (which: Label) => (vaType?: string) => t(KINDS[vaType ?? '']?.[which] ?? 'fengshui.title_style_account');

export const VIRTUAL_ACCOUNTS = 5;
/** So many current accounts a customer may hold. */
const ACCOUNTS = 3;

/** Whether an account can have one more. Empty, the bank says that it has none; missing, nobody knows. */
export const hasRoom =
  (quota: number) =>
  ({ virtualAccounts: held }: PaymentAccount) =>
    held !== undefined && (held?.length ?? 0) < quota;

/** Whether one more virtual account can be opened; if not, the customer reads what else is possible. */
function validateVa(accounts: readonly PaymentAccount[] | null | undefined, quota = VIRTUAL_ACCOUNTS) {
  if (!accounts?.length) return true;
  const active = accounts.filter(({ status }) => status === 'ACTV');
  if (active.some(hasRoom(quota))) return true;
  const canOpen = active.length < ACCOUNTS;
  Utils.showActionAlert({
    message: t('fengshui.va_limit', { quota }),
    actionTex1: t(canOpen ? 'account.open_perfect_number' : 'manager_va.title'),
    action1: () =>
      canOpen ? push('AccountPerfectNumber') : push('ManagerVaScreen', { listVA: active[0]?.virtualAccounts || [] }),
    actionTex2: t('action.action_close'),
  });
  return false;
}

export const fengshuiSelectors = {
  getAccountType: label('short'),
  getAccountTypeDetail: label('full'),
  getAccountTypeMess: label('inSentence'),
  getAccountTypeTitle: label('ofNumber'),
  getStatus: (status: string) => t(status === STATUS.ACTIVE ? 'manager_va.active' : 'manager_va.inactive'),
  getStatusColor: (status: string) => (status === STATUS.INACTIVE ? Colors.gray300 : Colors.Accessible_Success_Dark),

  getChi,
  zodiac_sign,
  date2Lunar: (date: Date) => {
    const { year, month, day } = lunarDateOf(date);
    return new Date(year, month - 1, day);
  },

  checkTVeskFormat,
  validateVa,
};
