import type { ReactNode } from 'react';
import type { Captured } from '../capture/captureIdentity';
import type { Branch, Named, SentCode } from './state/ekyc';

/** The card's data as the newcomer has confirmed them. */
export type CustomerInfoForm = { address: string; gender?: 'M' | 'F' };
export type AdditionInfoForm = { currentAddress: string; email: string; mapRef: string };
export type ChoiceBranchForm = { province?: Named; district?: Named; branch?: Branch };

/** What the steps have gathered. It lives only while the account is being opened. */
export type Gathered = {
  numberPhone: string;
  dataOtpVerify?: SentCode;
  resultEkycSdk?: Captured;
  /** The pictures are to be taken anew at once. */
  isRetaken?: boolean;
  customerInfoForm?: CustomerInfoForm;
  additionInfoForm?: AdditionInfoForm;
  choiceBranchForm?: ChoiceBranchForm;
  /** The account shall have a number of the newcomer's choice. */
  isEnableAccBT?: boolean;
};

/** In their order. */
export const STEP_NAMES = ['phone', 'code', 'capture', 'card', 'details', 'package', 'branch', 'login'] as const;
export type StepName = (typeof STEP_NAMES)[number];

export type RegisterStepProps = {
  gathered: Gathered;
  keep: (more: Partial<Gathered>) => void;
  /** Leads to the next step, or to another one. */
  onDone: (more?: Partial<Gathered>, to?: StepName) => void;
  onBack: () => void;
  page: {
    title: string;
    header: ReactNode;
    /** Nothing leads back while the bank is at work. */
    hold: (isBusy: boolean) => void;
  };
};
