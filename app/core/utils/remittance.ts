import { type TextKey, Translator, t } from '#/core/translator';

const CURRENCIES: Record<string, readonly [vi: string, en: string]> = {
  USD: ['đô la Mỹ', 'United States dollars'],
  EUR: ['Euro', 'euros'],
  CAD: ['đô la Canada', 'Canadian dollars'],
  SGD: ['đô la Singapore', 'Singapore dollars'],
  GBP: ['Bảng Anh', 'British pounds sterling'],
  AUD: ['đô la Úc', 'Australian dollars'],
  JPY: ['Yên Nhật', 'Japanese yen'],
  VND: ['Việt Nam Đồng', 'Vietnamese dong'],
};

/** By category: its own title, then those of its two details. */
const PURPOSES: Record<string, readonly [whole: TextKey, first: TextKey, second: TextKey]> = {
  CTO1: ['ttr.tuition', 'ttr.deposit', 'ttr.paySchoolFee'],
  CTO2: ['ttr.transfer_subsistence', 'ttr.receive_is_student', 'ttr.receive_is_sponsor'],
  CTO3: ['ttr.relativeAllowance', 'ttr.less12Months', 'ttr.over12Months'],
};

type Code = string | null | undefined;

/** A purpose code, such as "CTO2.01.05", names category and detail itself. */
function getTTRPurpose(category: Code, subCategory: Code, purpose: Code, detailed = false): string {
  const [head, detail] = purpose?.includes('.') ? purpose.split('.') : [category, subCategory?.split('.')[1]];
  const titles = PURPOSES[head ?? ''];
  if (!titles) return ' ';
  if (detailed && detail === '01') return t(titles[1]);
  return t(detailed && detail === '02' ? titles[2] : titles[0]);
}

type Account = { status?: string | null; currencyCode?: string | null };

export const remittance = {
  /** The name of what an amount is in; English tells one from several. */
  convertCurrency: (code: Code, isOne = false) => {
    const name = CURRENCIES[code ?? '']?.[Translator.locale === 'en' ? 1 : 0] ?? '';
    return isOne ? name.replace(/(dollar|euro|pound)s/, '$1') : name;
  },
  getTTRPurpose,
  ttrSubmitNotice: () => t('ttr.submit_notice'),
  /** Accounts that can pay now. */
  filterPaymentAccount: <Item extends Account>(accounts?: readonly Item[] | null): Item[] =>
    (accounts ?? []).filter(({ status, currencyCode }) => status === 'ACTV' && (currencyCode ?? 'VND') === 'VND'),
};
