/*
 * Runs the steps of an opening inside one screen: STEPS says what each shows, where back leads and
 * what is then forgotten, while Register holds the current step and what has been gathered. A step
 * reports through onDone, which merges its results and moves to the step it names or to the next
 * in STEP_NAMES. Going back to phone, or out of the flow, drops what was gathered except the phone
 * number and dispatches reActive. While a step holds the page, back and the right-hand button do
 * nothing.
 */
import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import type { AppsflyerEvent } from '#/analytics/AppsflyerEventName';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import type { ScreenName } from '#/analytics/screenViews';
import { useBackKey } from '#/components/hooks/useNoWayBack';
import { useVisit } from '#/components/hooks/useVisit';
import { Topbar } from '#/components/pages/Topbar';
import { Config } from '#/core/config';
import { pop, resetTo } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch } from '#/core/store';
import { type TextKey, t } from '#/core/translator';
import { useEvent } from '#/core/useEvent';
import { FireBaseEvent, Utils } from '#/core/utils';
import { EkycStepDots } from '../components/EkycStepDots';
import type { RegisterRoutes } from '../routes';
import { ekycOperations } from '../state/ekyc';
import { type Gathered, type RegisterStepProps, STEP_NAMES, type StepName } from '../step';
import { ChoiceComboEkyc } from '../steps/ChoiceComboEkyc';
import { CustomerInfo2 } from '../steps/CustomerInfo2';
import { CustomerInfo3 } from '../steps/CustomerInfo3';
import { CustomerInfoEkyc } from '../steps/CustomerInfoEkyc';
import { EkycOTP } from '../steps/EkycOTP';
import { ImageIdentifier } from '../steps/ImageIdentifier';
import { InputNumberPhone } from '../steps/InputNumberPhone';
import { LoginInfoEkyc } from '../steps/LoginInfoEkyc';

type Step = {
  Screen: ComponentType<RegisterStepProps>;
  /** As the screen-analytics service knows it. */
  name?: string;
  title: TextKey;
  /** Which dot stands for it. */
  dot?: number;
  /** Where the way back leads, if not out, and what does not count any more after it. */
  back?: StepName;
  /**
   * Merged into gathered on the way back; a key set to undefined overwrites the value kept so far.
   */
  forgets?: Partial<Gathered>;
  view: AppsflyerEvent;
  screen_name: ScreenName;
  /** What the customer sees last of it, where that is not the step itself. */
  ends?: ScreenName;
};

/**
 * A new StepName does not compile until it has an entry here; the order of STEP_NAMES, not of this
 * table, decides what comes next. branch has no dot, so its header shows no dots at all; login has
 * no name, so it skips the Firebase screen view.
 */
const STEPS: Record<StepName, Step> = {
  phone: {
    Screen: InputNumberPhone,
    name: 'InputNumberPhone',
    title: 'ekyc.inputPhone',
    dot: 0,
    view: 'ONBOARDING_SCREENVIEW_PHONE_NUMBER_INPUT',
    screen_name: 'phone_number_input',
  },
  code: {
    Screen: EkycOTP,
    name: 'EkycOTP',
    title: 'ekyc.inputOtp',
    dot: 0,
    back: 'phone',
    view: 'ONBOARDING_SCREENVIEW_OTP_INPUT',
    screen_name: 'otp_input',
  },
  capture: {
    Screen: ImageIdentifier,
    name: 'ImageIdentifier',
    title: 'ekyc.inputDocs',
    dot: 1,
    back: 'phone',
    view: 'ONBOARDING_SCREENVIEW_EKYC_GUIDANCE',
    screen_name: 'ekyc_guidance',
    ends: 'face_id_verify',
  },
  card: {
    Screen: CustomerInfoEkyc,
    name: 'CustomerInfoEkyc',
    title: 'ekyc.cusInfo',
    dot: 2,
    back: 'capture',
    forgets: { isRetaken: true },
    view: 'ONBOARDING_SCREENVIEW_PERSONAL_INFO_CONFIRM',
    screen_name: 'personal_info_confirm',
  },
  details: {
    Screen: CustomerInfo2,
    name: 'CustomerInfo2',
    title: 'ekyc.customer_info.addition_cus_info',
    dot: 3,
    back: 'card',
    view: 'ONBOARDING_SCREENVIEW_PERSONAL_INFO_ADD',
    screen_name: 'personal_info_add',
  },
  package: {
    Screen: ChoiceComboEkyc,
    name: 'ChoiceComboEkyc',
    title: 'ekyc.select_acc.title',
    dot: 4,
    back: 'details',
    forgets: { choiceBranchForm: undefined, isEnableAccBT: false },
    view: 'ONBOARDING_SCREENVIEW_ACCOUNT_BRANCH_SELECTION',
    screen_name: 'account_branch_selection',
  },
  branch: {
    Screen: CustomerInfo3,
    name: 'CustomerInfo3',
    title: 'ekyc.combo',
    back: 'package',
    view: 'ONBOARDING_SCREENVIEW_BRANCH_REGISTER',
    screen_name: 'branch_register',
  },
  login: {
    Screen: LoginInfoEkyc,
    title: 'ekyc.service',
    dot: 5,
    back: 'package',
    view: 'ONBOARDING_SCREENVIEW_INFO_LOGIN_REGISTER',
    screen_name: 'info_login_register',
  },
};

/** Opens an account by pictures of the identity card, one step after the other. Each moves only itself. */
export default function Register({ route }: ScreenProps<RegisterRoutes['Register']>) {
  // from is what the coming view reports as previous_screen_name; the first view names 'welcome'.
  const [{ step, from }, setStep] = useState<{ step: StepName; from: ScreenName }>({ step: 'phone', from: 'welcome' });
  const [gathered, setGathered] = useState<Gathered>({ numberPhone: '' });
  const [isHeld, hold] = useState(false);
  const { Screen, name, title, dot, back, forgets, view, screen_name, ends } = STEPS[step];
  const place = STEP_NAMES.indexOf(step);
  const keep = (more: Partial<Gathered> = {}) => setGathered((known) => ({ ...known, ...more }));
  // A step with ends reports that on the way forward: leaving capture for card gives
  // 'face_id_verify', going back from it to phone gives 'ekyc_guidance'.
  const move = (to: StepName) => setStep({ step: to, from: (STEP_NAMES.indexOf(to) > place && ends) || screen_name });

  useVisit(route.key, undefined, () => void dispatch(ekycOperations.reActive()));
  // As an effect event it reads the current values without being a dependency, so other state
  // changes do not log the same view again.
  const seen = useEffectEvent(() => {
    AppsflyerTracker.logScreenViewEvent(view, { screen_name, previous_screen_name: from });
    if (name) FireBaseEvent.logScreenView(name);
  });
  useEffect(() => seen(), [step]);

  const goBack = () => {
    // RegisterPage holds while its step is busy; moving away then would unmount the step in the
    // middle of its call.
    if (isHeld) return;
    // Whoever resumes an earlier attempt has taken no pictures in this one.
    const isResumed = back === 'capture' && !gathered.resultEkycSdk;
    // From card, a resumed attempt goes to phone; one with pictures goes to capture, and keep then
    // sets isRetaken.
    const to = isResumed ? 'phone' : back;
    // Queued before the reset further down, which replaces the whole object, so on the way to
    // phone or out these values do not outlast it.
    keep(forgets);
    if (to && to !== 'phone') return move(to);
    // Another number has to be proved anew.
    dispatch(ekycOperations.reActive());
    setGathered({ numberPhone: gathered.numberPhone });
    if (to) move(to);
    else if (route.params?.allow_back) pop();
    else resetTo('Welcome');
  };
  useBackKey(goBack);
  useEvent<{ message?: string } | undefined>(Config.EVENT_NAMES.user_signout, (failure) =>
    Utils.showActionAlert({
      message: failure?.message || t('ekyc.sdk_error.system_error'),
      actionTex1: t('ekyc.action_close'),
      // The one action on offer, so the newcomer starts again from Welcome. The text above it
      // comes from the event, or is the general one when the event brings none or an empty one.
      action1: () => resetTo('Welcome'),
      showAction2: false,
      disableTouchOutSide: true,
    }),
  );

  const header = (
    <View>
      <Topbar
        title={t('ekyc.title')}
        subTitle={t(title)}
        onBack={goBack}
        onRightPress={() => isHeld || resetTo('Welcome')}
      />
      {dot !== undefined && <EkycStepDots isActive={dot} />}
    </View>
  );
  return (
    <Screen
      key={step}
      {...{ gathered, keep }}
      page={{ title: t(title), header, hold }}
      onBack={goBack}
      onDone={(more, to = STEP_NAMES[place + 1]) => {
        // Results are kept even if no step follows: after the last of STEP_NAMES the default is
        // undefined, and the screen stays where it is.
        keep(more);
        if (to) move(to);
      }}
    />
  );
}
