import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { onboardingEventHelper } from '#/analytics/businessEvents';
import { FieldInput } from '#/components/fields/FieldInput';
import { isRefusal } from '#/core/api/outcomes';
import type { ApiAction, Body, Failure } from '#/core/api/types';
import { useAsk } from '#/core/ask';
import { ActionDecree, FlowDecree } from '#/core/constants';
import { push, resetTo } from '#/core/navigation';
import { storeService } from '#/core/storage/storeService';
import { dispatch, getState } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { bareCode } from '#/core/utils/bare';
import { accountBTOperations } from '#/features/accounts/state/accountBT';
import { reportFailedOpening } from '../reportFailedOpening';
import { ekycOperations, type Registered } from '../state/ekyc';
import type { RegisterStepProps } from '../step';
import { RegisterPage } from './RegisterPage';

type Props = Pick<RegisterStepProps, 'page'> & {
  numberPhone: string;
  /** Stands in for a referral code that was not typed. */
  referral?: string;
  /** What this way of opening adds to the registration. */
  more: Body;
  register: (form: Body) => ApiAction<Registered | null>;
  onRegistered: () => void;
};

type Login = { userName: string; password: string; saleCode: string };

/** The opening cannot go on: its session is over, or nobody knows what became of it. */
const leave = (message: string) =>
  Utils.showActionAlert({
    message,
    actionTex1: t('ekyc.action_close'),
    action1: () => resetTo('Welcome'),
    showAction2: false,
    disableTouchOutSide: true,
  });
const ENDED = ['408', '401'];

/** The future user name and password. With the consent that follows, the bank opens the account. */
export function LoginDetails({ page, numberPhone, referral = '', more, register, onRegistered }: Props) {
  const [userName, setUserName] = useState(numberPhone);
  const [password, setPassword] = useState('');
  const [confirmPassword, setConfirmPassword] = useState('');
  const [referralCode, setReferralCode] = useState('');
  const [programCode, setProgramCode] = useState('');
  const [taken, setTaken] = useState('');
  const [ask, busy] = useAsk();
  const [askAside] = useAsk();
  /** Waits for the consent that was asked for it, and for no other. */
  const asked = useRef<Login>(undefined);
  const refused = useRef<Body>({});

  const open = useEffectEvent(async () => {
    setReferralCode((await storeService.getVoucherRef()) ?? '');
    setProgramCode((await storeService.getEventCode()) ?? '');
  });
  useEffect(() => void open(), []);

  /** Whoever leaves the name hears at once that somebody has it; the form stays theirs meanwhile. */
  const checkName = async (asking: typeof ask) => {
    const { token } = getState().ekyc.dataOtpVerified ?? {};
    const options = { tellsRefusal: true, tellsTimeout: true };
    const answer = await asking(ekycOperations.checkUsername({ username: userName, token }), options);
    if (!answer.ok && isRefusal(answer.failure)) setTaken(userName);
    return answer;
  };
  const submit = async () => {
    const customer_info = { user_name: userName, referral_code: referralCode, program_code: programCode };
    AppsflyerTracker.logBizEvent('ONBOARDING_REGISTER_INFO_LOGIN', { customer_info });
    const free = await checkName(ask);
    if (!free.ok) return isRefusal(free.failure) || Utils.toast(t('application.interrupted'));
    asked.current = { userName, password, saleCode: `${referralCode || referral}|${programCode}` };
    dispatch(accountBTOperations.confirmDecree(null));
    push('Decree13', { flowDecree13: FlowDecree.ekyc });
  };

  const tell = (failure: Failure) => {
    const { status, message, data } = failure;
    reportFailedOpening(failure);
    if (!isRefusal(failure)) return leave(t('ekyc.login_info.unknown'));
    if (ENDED.includes(status)) return leave(message);
    const { retryId, retryStep } = (data ?? {}) as Body;
    refused.current = { retryId, retryStep };
    Utils.showAlert({ message, actionTex1: t('ekyc.action_close') });
  };
  const send = async (login: Login) => {
    const { dataOtpVerified, choiceCombo, choiceBranch } = getState().ekyc;
    const { token, xRequest } = dataOtpVerified ?? {};
    const codes = { comboCode: choiceCombo?.code, branchCode: choiceBranch?.code };
    const form = { token, xRequest, ...codes, ...login, ...refused.current, ...more };
    const answer = await ask(register(form), { tellsTimeout: true, tellsRefusal: true });
    if (answer.ok && !answer.data?.acctNo) return leave(t('ekyc.login_info.unknown'));
    const error = answer.ok ? '' : answer.failure.message || 'undefine';
    onboardingEventHelper.customEvent({ mobile: login.userName, error });
    if (!answer.ok) return tell(answer.failure);
    void storeService.setVoucherRef(referralCode);
    onRegistered();
  };
  const back = useEffectEvent(() => {
    const login = asked.current;
    asked.current = undefined;
    const consent = getState().accountBT.isConfirmDecree;
    if (login && consent === ActionDecree.accept) void send(login);
  });
  useFocusEffect(useCallback(() => back(), []));

  const isName = Utils.getUsernameRegex().test(userName);
  const isPassword = Utils.getPasswordRegex().test(password);
  const nameFault = !isName ? 'ekyc.login_info.error_username' : userName === taken && 'ekyc.login_info.exist_username';
  const secret = {
    secureTextEntry: true,
    autoComplete: 'new-password',
    autoCapitalize: 'none',
    maxLength: 100,
  } as const;
  return (
    <RegisterPage page={page} busy={busy} button={t('ekyc.continue')} onContinue={submit}>
      <FieldInput
        title={t('ekyc.login_info.username')}
        value={userName}
        onChange={setUserName}
        onBlur={() => isName && userName !== taken && void checkName(askAside)}
        selectTextOnFocus={userName === numberPhone}
        autoCapitalize="none"
        maxLength={100}
        missing={!userName}
        error={!!userName && nameFault && t(nameFault)}
      />
      <FieldInput
        {...secret}
        title={t('ekyc.login_info.password')}
        value={password}
        onChange={setPassword}
        missing={!password}
        error={!!password && !isPassword && t('ekyc.login_info.error_password')}
      />
      <FieldInput
        {...secret}
        title={t('ekyc.login_info.re_password')}
        value={confirmPassword}
        onChange={setConfirmPassword}
        missing={!confirmPassword}
        error={!!confirmPassword && confirmPassword !== password && t('ekyc.login_info.password_not_match')}
      />
      <FieldInput
        title={t('ekyc.login_info.referral')}
        value={referralCode}
        onChange={setReferralCode}
        maxLength={15}
        read={bareCode}
      />
      <FieldInput
        title={t('ekyc.login_info.program')}
        value={programCode}
        onChange={setProgramCode}
        read={bareCode}
        maxLength={50}
      />
    </RegisterPage>
  );
}
