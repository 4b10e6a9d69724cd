import type { NewEkycUserData, NfcCardData } from './service';

/** What has been gathered of a newcomer so far. It lives only while the account is being opened. */
export type NewEkycCacheData = {
  id: string;
  token: string;
  /** The terms that were agreed to. */
  tncCodes?: string[];
  /** The phone number as typed. */
  sdt?: string;
  /** Proves that the number is theirs. */
  authVerificationId?: string;
  /** What the bank wants of this newcomer after the phone number. */
  steps?: string[];
  /** The bank wants the chip of the identity card. */
  isVerifyNfc?: boolean;
  dataNfc?: NfcCardData;
  /** As typed. */
  email?: string;
  userData?: NewEkycUserData;
};

export type NewEkycStepError = {
  code?: string | number;
  message?: string;
  statusText?: string;
  /** The step before this one has to be done again. */
  isBackStep?: boolean;
  /** The opening ends with this. */
  isEndFlow?: boolean;
  /** The customer knows why. */
  notShowMess?: boolean;
};

/** A step shows itself, and says how it ended; it never decides what comes next. */
export type NewEkycStepProps = {
  setLoading: (isLoading: boolean) => void;
  cacheData: NewEkycCacheData;
  /** With what the step has learnt. */
  onCompleted: (gathered?: Partial<NewEkycCacheData>) => void;
  /** Keeps what is being typed for when the step shows again. */
  keep: (typed: Partial<NewEkycCacheData>) => void;
  onFailed: (failure: NewEkycStepError) => void;
  /** Leads to the step before this one. */
  onBackStep: () => void;
  /** What the step before this one is called in analytics. */
  preScreen?: string;
};
