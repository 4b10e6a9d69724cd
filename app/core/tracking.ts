import type { InstallEvent } from '#/platform/attribution';

type Provider = string | { serviceName?: string } | null;

/** What a failed flow says of itself, for analytics only. */
export type FailureFacts = {
  redoTransaction?: string;
  isQRTransfer?: boolean;
  serviceTypeCode?: string;
  isPrudential?: boolean;
  isVerifyPrudential?: boolean;
  titleServices?: string;
  selectedService?: Provider;
  contractNo?: string;
  accountNo?: string;
  amount?: number | string;
  transDate?: string | Date;
  tranDate?: string | Date;
  isSchedule?: boolean;
  email?: string;
  mobile?: string;
  error_info?: { error_message?: string; error_data?: unknown };
  rolloutAccountNo?: string;
  pRolloutAccountNo?: string;
  methodTranfer?: unknown;
  typeQr?: unknown;
};

/** The moments of a run that analytics wants to know of. It lays its listeners in when it loads. */
export type Tracking = {
  started: () => void;
  attributionStarted: () => void;
  installed: (event: InstallEvent) => void;
  locationAllowed: () => void;
  screenChanged: (name: string) => void;
  protectedScreenShown: (name: string) => void;
  cameToFront: () => void;
  sessionExpired: () => void;
  signedOut: () => void;
  splashShown: (since: number) => void;
  splashClosed: () => void;
  failureShown: (facts: FailureFacts) => void;
};

export const tracking: Partial<Tracking> = {};
