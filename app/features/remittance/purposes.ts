import type { TextKey } from '#/core/translator';
import { ALLOWANCE, SUBSISTENCE } from './codes';

type BeginRoute = 'DepositIntroScreen' | 'PaySchoolFeeScreen' | 'SubsistenceIntroScreen' | 'AllowanceIntroScreen';
type FormRoute = 'DepositScreen' | 'PaySchoolCreateScreen' | 'SubsistenceCreateScreen' | 'AllowanceCreateScreen';
type Choice = { key: number; title: TextKey; suffix: string };
type Type = number | undefined;

export type Purpose = {
  begin: BeginRoute;
  form: FormRoute;
  title: TextKey;
  subTitle: (accountType: Type, recipientType?: Type) => TextKey;
  /** The papers state an amount, and the file does too. */
  hasAmount: boolean;
  /** Who sends or receives, where the papers depend on it. */
  question?: TextKey;
  choices?: (accountType: Type) => readonly Choice[];
  /** The place of the choice that holds until another one is made; the first unless told otherwise. */
  chosen?: number;
  /** Under which name the form is given its papers. */
  papers: 'uploadImage' | 'filePrepare';
};

const PARENT = { key: 2, title: 'ttr.parrentTranfer', suffix: '.002' } as const;
const STUDENT = { key: 1, title: 'ttr.seftTranfer', suffix: '.001' } as const;
const VIETNAMESE = { key: ALLOWANCE.ABOVE_12_VN, title: 'ttr.recipient_vn', suffix: '.001' } as const;
const OTHERS = { key: ALLOWANCE.ABOVE_12_OTHER, title: 'ttr.recipient_other', suffix: '.002' } as const;

const PURPOSES: readonly Purpose[] = [
  {
    begin: 'DepositIntroScreen',
    form: 'DepositScreen',
    title: 'ttr.tuition',
    subTitle: () => 'ttr.deposit',
    hasAmount: true,
    question: 'ttr.objTranfer',
    choices: () => [STUDENT, PARENT],
    chosen: 1,
    papers: 'uploadImage',
  },
  {
    begin: 'PaySchoolFeeScreen',
    form: 'PaySchoolCreateScreen',
    title: 'ttr.tuition',
    subTitle: () => 'ttr.paySchoolFee',
    hasAmount: true,
    question: 'ttr.objTranfer',
    choices: () => [{ ...PARENT, suffix: '' }],
    papers: 'uploadImage',
  },
  {
    begin: 'SubsistenceIntroScreen',
    form: 'SubsistenceCreateScreen',
    title: 'ttr.transfer_subsistence',
    subTitle: (type) => (type === SUBSISTENCE.IS_STUDENT ? 'ttr.receive_is_student' : 'ttr.receive_is_sponsor'),
    hasAmount: false,
    papers: 'filePrepare',
  },
  {
    begin: 'AllowanceIntroScreen',
    form: 'AllowanceCreateScreen',
    title: 'ttr.relativeAllowance',
    subTitle: (type, recipient) => {
      if (type === ALLOWANCE.BELOW_12) return 'ttr.less12Months';
      if (!recipient) return 'ttr.over12Months';
      return recipient === ALLOWANCE.ABOVE_12_VN ? 'ttr.recipient_vn' : 'ttr.recipient_other';
    },
    hasAmount: false,
    question: 'ttr.recipient',
    choices: (type) => (type === ALLOWANCE.BELOW_12 ? [] : [VIETNAMESE, OTHERS]),
    papers: 'filePrepare',
  },
];

export const purposeAt = (route: string) => PURPOSES.find(({ begin, form }) => begin === route || form === route)!;

/** The bank files its lists of papers under the purpose, written with underscores. */
export const checklistKey = (code: string, suffix = '') =>
  `INT_PAY_CL_${code}`.replace('.', '_') + suffix.replace('.', '_');
