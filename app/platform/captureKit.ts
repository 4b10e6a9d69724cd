import { NativeModules } from 'react-native';

export type CaptureAccess = {
  languageCode: string;
  endpoint: string;
  accessKeyId: string;
  accessKeySecret: string;
  xRequestId?: string;
};

/** Whether something is good, and the kit's word for what is not. */
type Verdict = { isGood?: boolean; error?: string };
export type CardField = { field: string; value?: string; confidenceScore?: number; confidenceVerdict?: string };
type Picture = { image_id?: string; raw_image_base64?: string };

/** One side of an identity card. */
export type CardCapture = {
  idSanityResult?: Verdict;
  idTamperingResult?: Verdict;
  cardInfoResult?: { requestId?: string; infos?: CardField[] };
  idFrontImage?: Picture;
  idBackImage?: Picture;
};
export type SelfieCapture = {
  selfieSanityResult?: Verdict;
  livenessResult?: { isLive?: boolean; requestId?: string };
  selfieImages?: { frontal_image?: Picture }[];
};
type Match = { score?: number; matchResult?: string };
/** Android's kit puts the verdict one level deeper. */
export type FaceMatch = Match & { requestId?: string; faceCompareResult?: Match };

/** What the app expects of the vendor's kit for cards and faces; it comes with the contract. Failures have a `code`. */
export type CaptureKit = {
  initializeWithConfig(access: CaptureAccess): Promise<void>;
  /** The older way in, for the service that looks at cards and faces of known customers. */
  initialize(
    accessKeyId: string,
    accessKeySecret: string,
    endpoint: string,
    requestId: string,
    on: true,
  ): Promise<void>;
  getCardTypes(): Promise<unknown>;
  startIdCapturing(options: { cardSide: 'front' | 'back' } & Record<string, unknown>): Promise<CardCapture>;
  startSelfieCapturing(options: object): Promise<SelfieCapture>;
  matchFace(selfieId: string, cardId: string): Promise<FaceMatch>;
};

const missing = async () => {
  throw Object.assign(new Error('The identity kit is not part of this build'), { code: 'system_error' });
};

export const captureKit: CaptureKit = (NativeModules.IdentityCaptureKit as CaptureKit | undefined) ?? {
  initialize: missing,
  initializeWithConfig: missing,
  getCardTypes: missing,
  startIdCapturing: missing,
  startSelfieCapturing: missing,
  matchFace: missing,
};
