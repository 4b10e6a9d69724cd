import type { TermsDocument } from '#/components/documents/TermsContentViewer';
import type { Body } from '#/core/api/types';
import { Config } from '#/core/config';
import type { ActiveUserResponse } from '#/features/auth/state';
import { AuthApiClient, AuthTransactionService, accepted, type ServiceAnswer } from '#/flows/verification/client';

/** What the chip of a newcomer's identity card says. */
export type NfcCardData = {
  fullName?: string;
  dob?: string;
  gender?: string;
  nationality?: string;
  icNumber?: string;
  icIssueDate?: string;
  icExpirationDate?: string;
  address?: string;
};

export type NewEkycOption = { optionValue: string; optionName?: { vi_VN?: string; en_US?: string } };
/** An office of the bank. */
export type NewEkycBranch = { branchNo?: string; hubCode?: string; hubName?: string; hubAddress?: string };
/** Whom the bank has registered. */
export type NewEkycUserData = { cifNumber?: string; email?: string; icNumber?: string };

type Fields<Name extends string> = { [Field in Name]: string };
type Device = Fields<'deviceId' | 'deviceName' | 'applicationName' | 'applicationVersion'>;
type NewEkycCreateBody = Device & { tncCodes: readonly string[] } & Fields<
    'phoneNumber' | 'deviceOsName' | 'osVersion' | 'deviceBrand' | 'deviceCarrier' | 'network'
  >;
/** What the chip-reading kit has read, as it was sealed. */
type NewEkycReadCardBody = Device & { requestId: string } & Partial<
    Fields<'encryptedData' | 'requestTimeStamp' | 'requestSession' | 'requestRound'>
  >;
type NewEkycAddDataBody = { email: string } & Partial<
  Fields<
    | 'incomeCode'
    | 'incomeValue'
    | 'referralCode'
    | 'programCode'
    | 'occupationCode'
    | 'occupationPosition'
    | 'branchNo'
    | 'hubCode'
  >
>;
type NewEkycSettingBody = Fields<'userName' | 'password' | 'deviceName' | 'deviceId'>;
type Started = {
  id?: string;
  authVerificationId?: string;
  accessToken?: string;
  step?: { steps?: { step: string }[] };
};

/** What the next step needs is named: a success without it is as good as no answer, and an empty list wants any record at all. */
async function answered<Data>(call: Promise<ServiceAnswer<Data>>, needs?: readonly (keyof Data)[]) {
  const answer = await call;
  const { data } = accepted(answer) ?? {};
  if (needs && !(data && needs.every((field) => data[field]))) throw {};
  return answer;
}

const root = () => `${Config.API_URL_EDGE}onboarding-service/client-api/v1/ekyc`;
const at = (id: string, what: string) => `${root()}/${encodeURIComponent(id)}/${what}`;
const holding = (token: string) => ({ 'Ekyc-Token': token });
/** Some steps ask other authorities too. */
const PUBLIC = { isUrlOnboarding: true };
const STRANGER = { isStranger: true, limit: 60_000 };

function post<Data>(id: string, what: string, token: string, body: Body = {}, needs?: readonly (keyof Data)[]) {
  return answered(AuthApiClient.post<Data>(at(id, what), body, holding(token), STRANGER), needs);
}
function get<Data>(url: string, token?: string) {
  return answered(AuthApiClient.get<Data>(url, token ? holding(token) : {}, STRANGER));
}

/** The service that opens an account from afar. Each call fails with the service's own answer. */
export const NewEkycService = {
  createEkycRequest: (body: NewEkycCreateBody) =>
    answered(AuthApiClient.post<Started>(root(), body, {}, STRANGER), ['id', 'accessToken', 'authVerificationId']),
  /** Which step of the phone's check the code belongs to. */
  getCodeStep: async (checkId: string) => {
    const answer = await answered(AuthTransactionService.getAuthTypeList(checkId, PUBLIC), ['verifies']);
    const step = answer?.data?.verifies?.[0];
    if (!step) throw {};
    return step;
  },
  sendCode: (checkId: string, stepId: string) => answered(AuthTransactionService.sendOtp(checkId, stepId, {}, PUBLIC)),
  confirmCode: (checkId: string, stepId: string, code: string) =>
    answered(AuthTransactionService.confirm(checkId, stepId, code, PUBLIC)),
  completeVerifyPhone: (id: string, token: string) => post(id, 'complete-verify-phone', token),
  verifyNfcReadCard: (id: string, body: NewEkycReadCardBody, token: string) =>
    post<NfcCardData>(id, 'read-card', token, body, ['icNumber']),
  verifyCustomerData: (id: string, token: string) => post(id, 'complete-customer-data', token),
  initFaceAuth: (id: string, token: string) => post<{ authVerificationId?: string }>(id, 'init-face-auth', token),
  completeFaceAuth: (id: string, token: string) => post(id, 'complete-face-auth', token),
  addData: (id: string, body: NewEkycAddDataBody, token: string) => post(id, 'additional-data', token, body),
  completeRegister: (id: string, token: string) => post<NewEkycUserData>(id, 'complete-register', token, {}, []),
  completeSetting: (id: string, body: NewEkycSettingBody, token: string) =>
    post<ActiveUserResponse>(id, 'complete-setting', token, body, ['userInfo']),
  getCategory: (name: string) => get<{ name?: string; value?: NewEkycOption[] }>(`${root()}/config/${name}`),
  getListBranch: (token: string, id: string) => get<{ branches?: NewEkycBranch[] }>(at(id, 'branches'), token),
  getBranchByReferalCode: (code: string, token: string, id: string) =>
    get<NewEkycBranch | null>(at(id, `branch?referralCode=${encodeURIComponent(code)}`), token),
  getTncByTermCodes: (termCodes: string[]) =>
    answered(
      AuthApiClient.post<{ termContents?: TermsDocument[] }>(
        `${Config.API_URL_EDGE}tnc/client-api/v1/ekyc/term-contents`,
        { termCodes, language: 'vi_VN' },
        {},
        STRANGER,
      ),
    ),
};
