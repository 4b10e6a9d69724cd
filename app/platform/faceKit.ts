import { NativeModules } from 'react-native';
import { inVendorCamera } from './vendorCamera';

export type FaceKitSettings = {
  languageCode: string;
  flowId: string;
  endpoint: string;
  accessKeyId: string;
  accessKeySecret: string;
  xRequestId: string;
  xRequestId2: string;
};

export type FaceCapture = {
  selfieImages?: { frontal_image?: { image_id?: string } }[];
  livenessFrameBatchIds?: string[];
};

/** What the app expects of the identity vendor's capture kit; it comes with the vendor's contract. */
type Kit = {
  initializeWithConfig(settings: FaceKitSettings): Promise<void>;
  startFaceAuthentication(options: object): Promise<FaceCapture>;
};

/** Captures a face with a liveness check. Fails with a `code` of the kit. */
export async function captureFace(settings: FaceKitSettings, options: object): Promise<FaceCapture> {
  const kit = NativeModules.FaceCaptureKit as Kit | undefined;
  if (!kit) throw Object.assign(new Error('The identity kit is not part of this build'), { code: 'setupSDK' });
  await kit.initializeWithConfig(settings);
  return inVendorCamera(() => kit.startFaceAuthentication(options));
}
