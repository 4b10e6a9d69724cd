import { useFocusEffect, useNavigation } from '@react-navigation/native';
import {
  type ComponentType,
  Fragment,
  type ReactNode,
  useCallback,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { LottieLoadingOverlay } from '#/components/basics/Loading';
import { onNativeThread } from '#/components/basics/motion';
import { Text } from '#/components/basics/Text';
import { usePause } from '#/components/hooks/usePause';
import { MessageBox } from '#/components/messages/MessageBox';
import { Page } from '#/components/pages/Page';
import { TopbarSpacer } from '#/components/pages/Topbar';
import { appOperations } from '#/core/application/state';
import { Config } from '#/core/config';
import { resetToParam } from '#/core/navigation';
import { dispatch } from '#/core/store';
import { type TextKey, t } from '#/core/translator';
import { rememberCustomer } from '#/features/auth/firstLogin';
import { onBackKey } from '#/platform/backKey';
import { osName } from '#/platform/device';
import { openLink } from '#/platform/links';
import { window } from '#/themes/scale';
import { backOutOfOpening, leaveOpening } from '../../identity/leave';
import { checkNfcInit } from '../checkNfcInit';
import type { NewEkycCacheData, NewEkycStepError, NewEkycStepProps } from '../step';
import { NewEkycAddDataInfo } from '../steps/NewEkycAddDataInfo';
import { NewEkycCustomerData } from '../steps/NewEkycCustomerData';
import { NewEkycInfo } from '../steps/NewEkycInfo';
import { NewEkycPhoneInput } from '../steps/NewEkycPhoneInput';
import { NewEkycSetupDataInfo } from '../steps/NewEkycSetupDataInfo';
import { NewEkycTnc } from '../steps/NewEkycTnc';
import { NewEkycVerifyFaceAuth } from '../steps/NewEkycVerifyFaceAuth';
import { NewEkycVerifyOtp } from '../steps/NewEkycVerifyOtp';

type Step = {
  Screen: ComponentType<NewEkycStepProps>;
  /** In analytics. */
  idScreen: string;
  topBar: TextKey;
  /** The way back leads to the step before, out of the opening where it is not said, or nowhere. */
  back?: 'step' | 'none';
};

const NEW_EKYC_STEP: Record<string, Step | undefined> = {
  TNC: { Screen: NewEkycTnc, idScreen: 'NewEkycTnc', topBar: 'newEkyc.tnc.topBar' },
  PHONE_CHECK: {
    Screen: NewEkycPhoneInput,
    idScreen: 'NewEkycPhoneInput',
    topBar: 'newEkyc.phoneInput.topBar',
    back: 'step',
  },
  VERIFY_OTP: {
    Screen: NewEkycVerifyOtp,
    idScreen: 'NewEkycVerifyOtp',
    topBar: 'newEkyc.verifyOtp.topBar',
    back: 'step',
  },
  CUSTOMER_GUIDELINE: {
    Screen: NewEkycInfo,
    idScreen: 'NewEkycInfo',
    topBar: 'newEkyc.verifyInfo.topBar',
    back: 'none',
  },
  VERIFY_CUSTOMER_DATA: {
    Screen: NewEkycCustomerData,
    idScreen: 'NewEkycCustomerData',
    topBar: 'newEkyc.verifyCustomer.topBar',
    back: 'none',
  },
  VERIFY_FACE_AUTH: {
    Screen: NewEkycVerifyFaceAuth,
    idScreen: 'NewEkycVerifyFaceAuth',
    topBar: 'common-authen.face-authen.introduce.title',
  },
  CUSTOMER_ADDITIONAL: {
    Screen: NewEkycAddDataInfo,
    idScreen: 'NewEkycAddDataInfo',
    topBar: 'newEkyc.addData.topBar',
    back: 'none',
  },
  FIRST_CHANGE_PASS: {
    Screen: NewEkycSetupDataInfo,
    idScreen: 'NewEkycSetupDataInfo',
    topBar: 'newEkyc.setupDataInfo.topBar',
    back: 'none',
  },
};
/** What comes first for everybody; the bank says what follows. */
const NEW_EKYC_STEPS_DEFAULT = ['TNC', 'PHONE_CHECK'];

const STATUS_END_FLOW =
  'OB-064 OB-065 OB-066 OB-067 OB-069 OB-070 OB-071 OB-072 OB-090 OB-091 OB-092 OB-093 OB-111 OB-112 AT-005'.split(' ');
/** The app is too old for the bank's new steps. */
const STATUS_OUT_APP_LINK_STORE = 'OB-094';

const openStore = () => {
  const { ios, android } = Config.appsflyerIdApp;
  return openLink(
    osName === 'ios'
      ? `https://apps.apple.com/app/id${ios}`
      : `https://play.google.com/store/apps/details?id=${android}`,
  );
};

/** What follows comes in from the right. */
function Arriving({ children }: { children: ReactNode }) {
  const [away] = useState(() => new Animated.Value(window.width));
  useEffect(() => Animated.timing(away, { toValue: 0, duration: 300, ...onNativeThread }).start(), []);
  return <Animated.View style={[styles.fill, { transform: [{ translateX: away }] }]}>{children}</Animated.View>;
}

/** Opens an account from afar: one step after the other, each of which only says how it ended. */
export default function NewEkyc() {
  const navigation = useNavigation();
  const pause = usePause();
  const [place, setPlace] = useState(-1);
  const [cacheData, setCacheData] = useState<NewEkycCacheData>({ id: '', token: '' });
  const [isLoading, setLoading] = useState(false);
  const [failure, setFailure] = useState<NewEkycStepError>({});
  const [isTold, setTold] = useState(true);
  const isOver = useRef(false);

  useEffect(() => {
    // Where the phone cannot say, the reading of the card asks again.
    checkNfcInit()
      .catch(() => true)
      .then((canRead) => canRead && setPlace(0));
  }, []);

  const codes = [...NEW_EKYC_STEPS_DEFAULT, ...(cacheData.steps ?? [])];
  const Place = place ? Arriving : Fragment;
  const { Screen, topBar, back } = NEW_EKYC_STEP[codes[place] ?? ''] ?? {};
  const isFixed = back === 'none' || isLoading;

  const stepBack = () => setPlace(place - 1);
  const goBack = useEffectEvent(() => {
    if (isFixed || !isTold) return;
    if (back === 'step') stepBack();
    else backOutOfOpening();
  });
  useFocusEffect(useCallback(() => onBackKey(() => goBack()), []));
  // A swipe would close everything, whatever the step.
  const isFirst = place <= 0;
  useEffect(() => navigation.setOptions({ gestureEnabled: isFirst }), [isFirst]);

  const keep = (gathered: Partial<NewEkycCacheData> = {}) => setCacheData((known) => ({ ...known, ...gathered }));
  const finishOnboarding = async (known: NewEkycCacheData) => {
    if (isOver.current) return;
    isOver.current = true;
    // Links lead here past the welcome.
    dispatch(appOperations.introComplete());
    rememberCustomer();
    await pause(300);
    const lastStep = NEW_EKYC_STEP[codes.at(-1) ?? '']?.idScreen;
    resetToParam('PreOpenAccountScreen', { isEkyc: true, cacheData: known, previous_screen_name: lastStep });
  };
  const onCompleted = (gathered?: Partial<NewEkycCacheData>) => {
    keep(gathered);
    const { length } = gathered?.steps ? [...NEW_EKYC_STEPS_DEFAULT, ...gathered.steps] : codes;
    if (place + 1 < length) setPlace(place + 1);
    else void finishOnboarding({ ...cacheData, ...gathered });
  };

  const routeStepError = ({ isBackStep, isEndFlow, code = '' }: NewEkycStepError) => {
    setTold(true);
    if (isBackStep) stepBack();
    else if (isEndFlow || STATUS_END_FLOW.includes(String(code))) leaveOpening();
    else if (code === STATUS_OUT_APP_LINK_STORE) void openStore();
  };
  const showStepError = (error: NewEkycStepError | null) => {
    if (error?.notShowMess) return routeStepError(error);
    setFailure(error ?? {});
    setTold(false);
  };

  return (
    <Page
      title={topBar && t(topBar)}
      disableLeftIcon={back === 'none'}
      onBack={goBack}
      disableRightIcon
      customRightWidget={<TopbarSpacer />}
    >
      <View style={styles.body}>
        {Screen && (
          <Place key={place}>
            <Screen
              preScreen={NEW_EKYC_STEP[codes[place - 1] ?? '']?.idScreen}
              {...{ cacheData, keep, setLoading, onCompleted }}
              onFailed={showStepError}
              onBackStep={stepBack}
            />
          </Place>
        )}
      </View>
      {isLoading && <LottieLoadingOverlay />}
      <MessageBox
        visible={!isTold}
        title={t('common-authen.notify')}
        buttons={[{ text: t('common-authen.close'), onPress: () => routeStepError(failure) }]}
      >
        <Text style={styles.message}>
          {failure.message || failure.statusText || `${t('common-authen.messageErrorDefault2')} (F-004)`}
        </Text>
      </MessageBox>
    </Page>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, overflow: 'hidden' },
  fill: { flex: 1 },
  message: { lineHeight: 22, textAlign: 'center' },
});
