/*
 * Activates the phone with the SMS code and then picks the next screen from the bank's answer.
 * activate sends the code, brings the stored keys and PIN setting in line with the customer who
 * has just signed in, and starts some loading that nothing waits for; goOn then chooses between a
 * face check, onboarding, a new password and the PIN setup. The local data must be settled before
 * goOn, since its branches reset the navigation.
 */
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { askBank } from '#/core/ask';
import { FirstLoginType, OnOffSTH } from '#/core/constants';
import { useCommand } from '#/core/hold';
import { pop, resetTo, resetToParam, resetToStack } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { storeService } from '#/core/storage/storeService';
import { dispatch, getState } from '#/core/store';
import { t } from '#/core/translator';
import { userOperations } from '#/core/user/state';
import { settingOperations } from '#/features/settings/state';
import { CodePage } from '#/flows/verification/CodePage';
import { useNewCode } from '#/flows/verification/useNewCode';
import { vendorId } from '#/platform/device';
import { abandonFirstLogin, checkFirstLoginFace, endFirstLogin, rememberCustomer, saveActiveUser } from '../firstLogin';
import type { AuthRoutes } from '../routes';
import { logFirstSignIn } from '../signInEvents';
import { type ActiveUserResponse, loginOperations } from '../state';

const WEAK = 'W';

/** Makes the phone the customer's own by an SMS code, and leads on to what the bank still wants at a first sign-in. */
export default function LoginOTPScreen({ route }: ScreenProps<AuthRoutes['LoginOTPScreen']>) {
  const [, resend] = useNewCode(null, route.params.again);
  const [send] = useCommand();

  const activate = async (otpInput: string, start_timestamp: number) => {
    const { tranId, deviceID, isPasswordStrong } = getState().login ?? {};
    const body = {
      otpInput,
      tranId,
      uiid: deviceID,
      playID: await storeService.getPushId(),
      fireBaseToken: await storeService.getFireBaseId(),
      vendorId: await vendorId(),
    };
    // Taken before the request, so that the comparison below is with the customer the store held
    // until now, whatever the activation puts there.
    const former = getState().user.cif;
    const activated = await send(loginOperations.active(body), { repeatable: true });
    const times = { start_timestamp, otp_active_time: Date.now() };
    // The code is still good.
    if (!activated.ok && activated.failure.unsent) return;
    if (!activated.ok) {
      const reason = AppsflyerTracker.createErrorInfo(activated.failure);
      AppsflyerTracker.logBizEvent('LOGIN_FIRST_ACTIVE_OTP_FAIL', { ...times, ...reason });
      return pop();
    }
    const { userInfo } = activated.data;
    // A former cif of 1 and a new one of 2 means another customer, who goes through
    // saveActiveUser. The same cif, or no former one, only loses the stored sign-in keys and the
    // login PIN setting.
    if (former && former !== userInfo?.cif) await saveActiveUser(activated.data, String(userInfo?.userName));
    else {
      await storeService.forgetSignInKeys();
      dispatch(settingOperations.turnOffLoginPin());
    }
    AppsflyerTracker.logBizEvent('LOGIN_FIRST_ACTIVE_OTP_SUCCESS', times);
    // Runs beside the navigation; the first sign-in is logged only if the user info arrives.
    void askBank(userOperations.getInfoUser(), { tellsTimeout: true }).then(({ ok }) => ok && logFirstSignIn());
    dispatch(settingOperations.checkEkycVideoCall());
    void storeService.setVisibleUpgradeLimitBtn('');
    await goOn(activated.data, isPasswordStrong === WEAK);
  };

  /** The steps that follow stand alone: the way back would lead to a code that is used up. */
  const goOn = async (answer: ActiveUserResponse, isWeak: boolean) => {
    const { userInfo, isPwdExpired, isEkycNotSettingAuthen, isFirstLoginEnabled } = answer;
    // String makes a loginCount of 0 and of '0' count alike, while a missing one becomes
    // 'undefined' and does not match.
    const needsPassword = String(userInfo?.loginCount) === '0' || isPwdExpired === true || isWeak;
    // Undefined stands for first-login steps that are switched off, which is different from an
    // empty list.
    const steps = isFirstLoginEnabled === OnOffSTH.enabled ? (answer.firstLoginSteps ?? []) : undefined;

    if (steps?.length === 1) {
      // With a single step the face check comes first. Its id goes along to FirstChangePass, which
      // completes the login after the change; if no password is needed, endFirstLogin gets the id
      // at once.
      const { end, id: authVerificationId } = await checkFirstLoginFace();
      if (end !== 'done') return abandonFirstLogin();
      if (needsPassword) return resetToParam('FirstChangePass', { isEkycNotSettingAuthen, authVerificationId });
      return endFirstLogin(authVerificationId, 'SetupPinFirstLogin');
    }
    // LoginScreen lies under the onboarding page, so going back from there ends at the sign-in.
    if (steps && steps.length > 1) {
      rememberCustomer(FirstLoginType.activeSms);
      return resetToStack([
        { name: 'LoginScreen' },
        { name: 'OnboardingUpdateInfo2345', params: { isFromType: 'firstLogin' } },
      ]);
    }
    if (!steps && needsPassword) return resetToParam('FirstChangePass', { isEkycNotSettingAuthen });
    rememberCustomer(FirstLoginType.other);
    resetTo('SetupPinNew');
  };

  return (
    <CodePage
      title={t('active_login.title')}
      text={`${t('active_login.desc1')} <b>${t('active_login.desc2')}</b> ${t('active_login.desc3')}`}
      hideHome
      resend={resend}
      onCode={activate}
    />
  );
}
