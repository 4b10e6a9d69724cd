import type { Whole } from '#/core/answers';
import type { AnyAction, ApiAction, Body } from '#/core/api/types';
import { answer, slice } from '#/core/slice';
import { useSelector } from '#/core/store';
import type { TermContent, Terms } from '../records';
import { consentAt, firstTerms, inLanguage } from '../terms';

export type HaldenInfo = { haldenStatus?: string | null; isPriority?: number | string | boolean };
export type HaldenRuleConfig = { numberQuestionRegister?: number };
export type SecretQuestion = { id?: string | number; code?: string; question?: string };
export type QuestionAnswer = SecretQuestion & { questionCode?: string; answer?: string; note?: string };
export type RegisterPrepare = { termMappingId?: string };
export type HaldenSaving = {
  receiptNo: string;
  alias?: string;
  principal?: number;
  term?: number;
  termCode?: string;
  haldenStatus?: boolean;
};
export type TurnOffPrepare = { transactionHistoryId: string; questionAttributes?: SecretQuestion[] };

export type HaldenState = {
  listQuestion: SecretQuestion[];
  configData: HaldenRuleConfig;
  /** Empty until the bank has said how the customer stands. */
  privateInfor: HaldenInfo;
  termContents: TermContent;
};
const initial: HaldenState = { listQuestion: [], configData: {}, privateInfor: {}, termContents: {} };

const dataOf = <Data>({ payload }: AnyAction) => (payload as Whole<Data> | null)?.data;

const edge = { usingEdge: true, method: 'POST', isHalden: true, hideError: true, isGetFullResponse: true } as const;
const asked = { ...edge, method: 'GET' } as const;

export const halden = slice('halden', initial, {
  getHaldenInfo: {
    type: 'GET_HALDEN_INFO',
    request: 'getHaldenInfo',
    flags: asked,
    // Who is no member may be told so by leaving the status out; an answer that does not say yes tells nothing.
    keeps: (_, action) =>
      Number((action.payload as Whole | null)?.status) === 200
        ? { privateInfor: { haldenStatus: null, ...dataOf<HaldenInfo>(action) } }
        : {},
  },
  getListQuestion: {
    type: 'GET_LIST_QUESTION',
    request: 'getListQuestion',
    flags: asked,
    keeps: (_, action) => ({ listQuestion: dataOf<SecretQuestion[]>(action) ?? [] }),
  },
  getConfigHalden: {
    type: 'GET_CONFIG_HALDEN',
    request: 'getConfigHalden',
    flags: { ...asked, isGetFullResponse: false },
    keeps: (_, { payload }) => ({ configData: (payload ?? {}) as HaldenRuleConfig }),
    gives: answer<HaldenRuleConfig | null | undefined>(),
  },
  getTncContent: {
    type: 'GET_TNC_CONTENT',
    request: 'getTncContent',
    flags: edge,
    keeps: (_, action) => ({ termContents: firstTerms(action) }),
  },
  prepareRegisterHalden: { type: 'PREPARE_REGISTER_HALDEN', request: 'prepareRegisterHalden', flags: edge },
  tncConfirm: { type: 'TNC_CONFIRM', request: 'tncConfirm', flags: edge },
  completeRegisterHalden: { type: 'COMPLETE_REGISTER_HALDEN', request: 'completeRegisterHalden', flags: edge },
  getListSaving: {
    type: 'GET_LIST_SAVING',
    request: 'getListSavingHalden',
    flags: { method: 'GET', isParams: true, isHalden: true, hideError: true, isGetFullResponse: true },
  },
  turnOnHalden: { type: 'TURN_ON_HALDEN', request: 'turnOnHalden', flags: edge },
  prepareTurnOffHalden: { type: 'PREPARE_TURN_OFF_HALDEN', request: 'prepareTurnOffHalden', flags: edge },
  answerQuestion: { type: 'ANSWER_RANDOM_QUESTION', request: 'answerQuestionHalden', flags: edge },
  completeTurnOffHalden: { type: 'COMPLETE_TURN_OFF_HALDEN', request: 'completeTurnOffHalden', flags: edge },
  resetHalden: { type: 'RESET_HALDEN', clears: ['listQuestion', 'configData', 'privateInfor', 'termContents'] },
});

export const useHaldenStore = () => useSelector((state) => state.halden);

const { operations } = halden;
type Ask<Data> = ApiAction<Whole<Data>>;

export const haldenOperations = {
  resetHalden: operations.resetHalden,
  getHaldenInfo: () => operations.getHaldenInfo() as Ask<HaldenInfo>,
  getListQuestion: () => operations.getListQuestion() as Ask<SecretQuestion[]>,
  getConfigHalden: () => operations.getConfigHalden({ serviceCode: 'HALDEN' }),
  getTncContent: () =>
    operations.getTncContent({ termCodes: ['HALDEN_SERVICE_REGISTER'], language: inLanguage('en_EN') }) as Ask<Terms>,
  prepareRegisterHalden: () => operations.prepareRegisterHalden() as Ask<RegisterPrepare>,
  tncConfirm: (termMappingId?: string) =>
    operations.tncConfirm({ status: 'AGREED', data: '' }, consentAt(termMappingId)) as Ask<Body>,
  completeRegisterHalden: (body: RegisterPrepare & { qaMaps: QuestionAnswer[] }) =>
    operations.completeRegisterHalden(body) as Ask<Body>,
  getListSaving: () => operations.getListSaving() as Ask<HaldenSaving[]>,
  turnOnHalden: (receiptNos: string[]) => operations.turnOnHalden({ receiptNos }) as Ask<Body>,
  prepareTurnOffHalden: (receiptNos: string[]) =>
    operations.prepareTurnOffHalden({ receiptNos }) as Ask<TurnOffPrepare>,
  answerQuestion: (transactionHistoryId: string, answers: QuestionAnswer[]) =>
    operations.answerQuestion({ transactionHistoryId, answers }) as Ask<Body>,
  completeTurnOffHalden: (transactionHistoryId: string) =>
    operations.completeTurnOffHalden({ transactionHistoryId }) as Ask<Body>,
};
