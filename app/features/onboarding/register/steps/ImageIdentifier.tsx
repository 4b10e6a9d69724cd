import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { Bullets } from '#/components/basics/Bullets';
import { Text } from '#/components/basics/Text';
import { usePause } from '#/components/hooks/usePause';
import { useAsk } from '#/core/ask';
import { Config } from '#/core/config';
import { dispatch, getState } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { openAppSettings } from '#/platform/links';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import {
  type Captured,
  CaptureFailure,
  type CaptureStep,
  captureIdentity,
  NEWCOMER,
  openCapture,
  requestIdsOf,
} from '../../capture/captureIdentity';
import { screenOf, tellCapture, tellGuide } from '../../capture/captureViews';
import { timed } from '../../capture/timed';
import { isUnsaid, loggedStep, verdictText } from '../../capture/verdicts';
import { RegisterPage } from '../components/RegisterPage';
import { ekycOperations } from '../state/ekyc';
import type { RegisterStepProps } from '../step';

const GUIDE = [
  ['ekyc_identifier', 'ekyc.step1', 'ekyc.step1_1', 'ekyc.step1_2'],
  ['ekyc_face', 'ekyc.step2', 'ekyc.step2_1', 'ekyc.step2_2'],
] as const;

/** The identity card and the face beside it, pictured by the vendor's kit. */
export function ImageIdentifier({ gathered: { numberPhone, isRetaken }, onDone, page }: RegisterStepProps) {
  const [ask] = useAsk();
  const [busy, setBusy] = useState(false);
  const pause = usePause();
  const captured = useRef<Captured>({});
  const { token = '', xRequest = '' } = getState().ekyc.dataOtpVerified ?? {};

  const factsOf = (step: CaptureStep) => ({
    customer_info: { mobile_no: numberPhone },
    screen_name: screenOf(step),
  });

  /** The bank's log learns which step ended how, and nothing of what was pictured. */
  const log = (step: CaptureStep | '', requestId = 'null', code = '', errorDesc = '') =>
    dispatch(
      ekycOperations.saveLogError({
        token,
        errorCode: `${step}|${code}`,
        errorDesc,
        logContent: 'EKYC_Log',
        phoneNumber: [numberPhone, requestId, xRequest].join('|'),
      }),
    );

  const passed = (step: CaptureStep, requestId?: string) => {
    log(step, requestId);
    if (step === 'FRON' || step === 'BACK')
      AppsflyerTracker.logBizEvent('ONBOARDING_OCR_SUCCESS', { ...factsOf(step), is_front: step === 'FRON' });
  };

  const openKit = async () => {
    const access = await timed('getTSToken', () => ask(ekycOperations.getTSToken(token), { repeatable: true }));
    const { accessKey, secret } = (access.ok && access.data) || {};
    if (!accessKey || !secret) return false;
    const endpoint = Config.URL_TRUSTING;
    const config = { languageCode: 'vi', endpoint, accessKeyId: accessKey, accessKeySecret: secret };
    await openCapture((kit) => kit.initializeWithConfig({ ...config, xRequestId: xRequest }), pause);
    return true;
  };
  const tell = (failure: CaptureFailure) => {
    const { step, of, code, toldAs } = failure;
    tellGuide(failure);
    if (code === 'permission_missing_error')
      return Utils.confirm(t('ekyc.alert'), t('ekyc.Allow_access_cammera'), openAppSettings);
    if (isUnsaid(code)) return;
    const message = verdictText(of, toldAs);
    log(loggedStep(failure), undefined, code, message);
    AppsflyerTracker.logBizEvent(of === 'card' ? 'ONBOARDING_OCR_FAIL' : 'ONBOARDING_EKYC_FAIL', {
      ...(of === 'card' && { is_front: step === 'FRON' }),
      ...factsOf(step),
      error_info: { error_data: code, error_message: message },
    });
    Utils.showActionAlert({
      message,
      actionTex1: t('ekyc.customer_info.re_action'),
      action1: () => void start(),
      actionTex2: t('ekyc.action_close'),
    });
  };
  async function start() {
    setBusy(true);
    try {
      if (!(await openKit())) return;
      await captureIdentity(captured.current, NEWCOMER, passed, tellCapture, pause);
      AppsflyerTracker.logBizEvent('ONBOARDING_EKYC_SUCCESS', factsOf('MATC'));
      dispatch(ekycOperations.updateRequestId(requestIdsOf(captured.current)));
      // Another card may be another person's: nothing of the one before counts for it.
      onDone({
        resultEkycSdk: captured.current,
        isRetaken: false,
        customerInfoForm: undefined,
        additionInfoForm: undefined,
      });
    } catch (error) {
      tell(error instanceof CaptureFailure ? error : new CaptureFailure('FRON', 'kit', 'system_error'));
    } finally {
      setBusy(false);
    }
  }
  const open = useEffectEvent(() => isRetaken && void start());
  useEffect(() => void open(), []);

  const begin = () => {
    AppsflyerTracker.logGestureEvent('ONBOARDING_EKYC_GUIDANCE_TAP_BUTTON_START');
    void start();
  };
  return (
    <RegisterPage page={page} busy={busy} button={t('ekyc.start')} onContinue={begin}>
      {GUIDE.map(([picture, title, ...points]) => (
        <View key={picture} style={styles.card}>
          <Image source={Images[picture]} style={styles.picture} resizeMode="contain" />
          <View style={styles.facts}>
            <Text accessibilityRole="header" style={styles.title}>
              {t(title)}
            </Text>
            <Bullets items={points.map((point) => t(point))} />
          </View>
        </View>
      ))}
    </RegisterPage>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(16),
    margin: scaled(20),
    marginBottom: 0,
    padding: scaled(16),
    borderRadius: Corners.card,
    backgroundColor: Colors.ground,
  },
  picture: { width: scaled(84), height: scaled(84) },
  facts: { flex: 1, gap: scaled(8) },
  title: { fontSize: 16, fontWeight: 'bold' },
});
