import type { ApiResponseEnvelope, Body, Failure } from '#/core/api/types';
import { answer, slice } from '#/core/slice';

/** What the bank has read from the chip of an identity card. */
export type IdentityData = {
  /** Names the collection that is to be confirmed. */
  id: string;
  name?: string;
  dateOfBirth?: string;
  gender?: string;
  nationality?: string;
  idCard?: string;
  dateOfIssuance?: string;
  dateOfExpiry?: string;
  /** The fields that differ from the bank's records. */
  keyModifies?: string[];
};

export type Decree2345State = {
  loading: boolean;
  statusCollectionComplete: Body | null;
  statusCollectionError: Failure | null;
  initCollectionComplete: { id: string } | null;
  initCollectionError: Failure | null;
  collectionReadCardError: Failure | null;
  collectionConfirmComplete: ApiResponseEnvelope | null;
  collectionConfirmError: Failure | null;
  initFaceAuthenCompleted: { authVerificationId?: string } | null;
  initFaceAuthenError: Failure | null;
  faceAuthenCompleted: boolean | null;
  faceAuthenError: boolean | null;
};

const initial: Decree2345State = {
  loading: false,
  statusCollectionComplete: null,
  statusCollectionError: null,
  initCollectionComplete: null,
  initCollectionError: null,
  collectionReadCardError: null,
  collectionConfirmComplete: null,
  collectionConfirmError: null,
  initFaceAuthenCompleted: null,
  initFaceAuthenError: null,
  faceAuthenCompleted: null,
  faceAuthenError: null,
};

/** The screens say themselves what went wrong with a collection. */
const COLLECTION = { decree2345: true, hideError: true } as const;

export const decree2345 = slice(
  'decree2345',
  initial,
  {
    getStatusDecree2345: {
      type: 'GET_STATUS_DECREE_2345',
      request: 'biometricsCollectionStatus',
      flags: { decree2345: true, method: 'GET' },
      busy: 'loading',
      keeps: 'statusCollectionComplete',
      fails: 'statusCollectionError',
    },
    initBiometricCollection: {
      type: 'INIT_BIOMETRIC_COLLECTION',
      request: 'biometricsCollection',
      flags: { ...COLLECTION, isShowLoading: false },
      busy: 'loading',
      keeps: 'initCollectionComplete',
      fails: 'initCollectionError',
    },
    biometricCollectionReadCard: {
      type: 'BIOMETRIC_COLLECTION_READ_CARD',
      request: 'biometricsCollection',
      flags: { ...COLLECTION, isShowLoading: true },
      busy: 'loading',
      gives: answer<IdentityData>(),
      fails: 'collectionReadCardError',
    },
    biometricCollectionConfirm: {
      type: 'BIOMETRIC_COLLECTION_CONFIRM',
      request: 'biometricsCollectionConfirm',
      flags: { ...COLLECTION, isShowLoading: true, isGetFullResponse: true },
      keeps: 'collectionConfirmComplete',
      fails: 'collectionConfirmError',
    },
    initFaceAuthen: {
      type: 'INIT_FACE_AUTHEN',
      request: 'initFaceAuth',
      busy: 'loading',
      keeps: 'initFaceAuthenCompleted',
      fails: 'initFaceAuthenError',
    },
    completeFirstLogin: {
      type: 'COMPLETE_FIRST_LOGIN',
      request: 'completeFirstLogin',
      busy: 'loading',
      keeps: () => ({ faceAuthenCompleted: true }),
      fails: () => ({ faceAuthenError: true }),
    },
  },
  { 'decree2345/RESET': () => initial },
);

const { operations } = decree2345;
const stepOf = (id: string, step: string) => ({
  uri: `onboarding-service/client-api/v1/biometrics-collection/${encodeURIComponent(id)}/${step}`,
});

export const decree2345Operations = {
  ...operations,
  biometricCollectionReadCard: (body: Body & { id: string }) =>
    operations.biometricCollectionReadCard(body, stepOf(body.id, 'read-card')),
  biometricCollectionConfirm: ({ id }: { id: string }) =>
    operations.biometricCollectionConfirm(undefined, stepOf(id, 'confirm')),
};
