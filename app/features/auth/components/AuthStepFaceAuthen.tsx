import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { Platform } from 'react-native';
import { TrackingDispatcher } from '#/analytics/TrackingDispatcher';
import { LOG_TYPE } from '#/analytics/vocabularies';
import { AnimatedLoadingScreen } from '#/components/basics/Loading';
import { Config } from '#/core/config';
import { storeService } from '#/core/storage/storeService';
import { Translator, t } from '#/core/translator';
import { AuthTransactionService, type FaceKitAccess } from '#/flows/verification/client';
import {
  type AuthStepError,
  SDK_MAPPING_ERROR,
  SDK_MESSAGE_COMMON,
  type StepError,
  VERIFICATION_TYPE,
} from '#/flows/verification/codes';
import { captureFace } from '#/platform/faceKit';
import { AuthFaceIntroduce } from './AuthFaceIntroduce';
import { failure, type StepProps, useStep } from './step';

const CAPTURE = {
  authType: 'AUTH',
  authMode: Platform.OS === 'android' ? 'FLASH_16' : 'FLASH_8',
  isEnableFaceAuthentication: false,
  isEnableFaceRegistration: false,
  selfieConfig: {
    cameraOption: 'FRONT',
    livenessMode: 'FLASH_ADVANCED',
    skipConfirmScreen: false,
    isEnableSound: true,
  },
};

const START = { status: 'SUCCESS', object_type: 'BUTTON', object_name: 'Bat dau chup', screen_name: 'FaceAuthen' };

/** The capture kit's codes in the app's words. */
function captureError(error: unknown): StepError {
  const code = SDK_MAPPING_ERROR[(error as StepError).code ?? ''] ?? 'TS-DEFAULT';
  const key = `common-authen.face-authen.errorSDK.${SDK_MESSAGE_COMMON.includes(code) ? 'TS-000' : code}`;
  return { code, message: Translator.find(key) ?? t('common-authen.face-authen.errorSDK.TS-000') };
}

export function AuthStepFaceAuthen(props: StepProps) {
  const { flow, authVerificationDetailId } = props;
  const tell = (name: 'face_authen_tap_button_start' | 'face_check_error', data: object) => {
    const { type = LOG_TYPE.APPSFLYER, logEventName } = flow.given.stepConfig?.FACE_AUTHEN ?? {};
    const eventName = logEventName?.[name] ?? name;
    TrackingDispatcher.logBizEventSuccess({ type, eventName, data: { timestamp: Date.now(), ...data } });
  };
  const onFailed = (error: AuthStepError) => {
    tell('face_check_error', { status: 'ERROR', error_info: TrackingDispatcher.getErrorData(error.e) });
    props.onFailed(error);
  };
  const step = useStep(VERIFICATION_TYPE.FACE_AUTHEN, 0, { ...props, onFailed });
  const [introduced, setIntroduced] = useState(true);
  const focused = useIsFocused();

  const capture = async (access: FaceKitAccess) => {
    tell('face_authen_tap_button_start', START);
    const { accessKey: accessKeyId, secretKey: accessKeySecret, xRequestId, xRequestId2 } = access;
    const settings = { languageCode: Translator.locale, flowId: 'face_authen', endpoint: Config.URL_TRUSTING };
    const kit = { ...settings, accessKeyId, accessKeySecret, xRequestId, xRequestId2 };
    const taken = await captureFace(kit, CAPTURE).catch((error) => void step.fail(captureError(error), 'SDK'));
    if (!taken) return;
    const faceIds = (taken.selfieImages ?? []).flatMap(({ frontal_image: front }) => front?.image_id ?? []);
    try {
      await step.start({ faceAuth: { faceIds, frameIds: taken.livenessFrameBatchIds ?? [] } }, false);
      await step.confirm('', false);
    } catch (error) {
      step.fail(error);
    }
  };

  const askForAccess = async () => {
    try {
      const answer = await AuthTransactionService.getTSToken(
        flow.authVerificationId,
        authVerificationDetailId,
        flow.options,
      );
      const access = Number(answer?.status) === 200 ? answer?.data : undefined;
      if (!access) return step.fail(failure('ATF-05', 'common-authen.challengeNull'));
      flow.cache.faceKit = access;
      await capture(access);
    } catch (error) {
      step.fail(error);
    }
  };

  const open = useEffectEvent(async () => {
    if (flow.cache.faceKit) return capture(flow.cache.faceKit);
    if ((await storeService.getHideIntroduceFaceAuthen()) === 'true') return askForAccess();
    setIntroduced(false);
  });
  useEffect(() => void open(), []);

  return (
    <>
      <AnimatedLoadingScreen />
      <AuthFaceIntroduce
        visible={!introduced && focused}
        hideHome={flow.given.hideBackHome}
        onStart={(hideNextTime) => {
          storeService.setHideIntroduceFaceAuthen(String(hideNextTime));
          setIntroduced(true);
          void askForAccess();
        }}
        onBack={() => {
          setIntroduced(true);
          onFailed({
            step: 'INTRODUCE_BACK',
            type: 'FE',
            e: { code: 'INTRODUCE_BACK', message: 'INTRODUCE_BACK' },
          });
        }}
      />
    </>
  );
}
