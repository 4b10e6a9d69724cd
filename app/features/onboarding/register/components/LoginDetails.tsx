/*
 * Asks for the sign-in name, the password and two optional codes, then hands them to
 * useRegistration along with the registration its caller has passed in. On mount, stored codes
 * fill the two code fields. The fields carry the rules through missing and error, while submit
 * sends the state as it stands. After success the referral code is stored and the caller's
 * onRegistered leads on.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { FieldInput } from '#/components/fields/FieldInput';
import { storeService } from '#/core/storage/storeService';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { bareCode } from '#/core/utils/bare';
import type { RegisterStepProps } from '../step';
import { type Registration, useRegistration } from '../useRegistration';
import { RegisterPage } from './RegisterPage';

type Props = Registration &
  Pick<RegisterStepProps, 'page'> & {
    numberPhone: string;
    /** Stands in for a referral code that was not typed. */
    referral?: string;
  };

/** The future user name and password. With the consent that follows, the bank opens the account. */
export function LoginDetails({ page, numberPhone, referral = '', onRegistered, ...registration }: Props) {
  // The phone number is read on the first render alone; a later change of numberPhone leaves the
  // field as it is.
  const [userName, setUserName] = useState(numberPhone);
  const [password, setPassword] = useState('');
  const [confirmPassword, setConfirmPassword] = useState('');
  const [referralCode, setReferralCode] = useState('');
  const [programCode, setProgramCode] = useState('');
  const { begin, checkName, isTaken, busy } = useRegistration({
    ...registration,
    onRegistered: () => {
      void storeService.setVoucherRef(referralCode);
      onRegistered();
    },
  });

  const open = useEffectEvent(async () => {
    setReferralCode((await storeService.getVoucherRef()) ?? '');
    setProgramCode((await storeService.getEventCode()) ?? '');
  });
  // void keeps the promise from React, which takes an effect's return value for a cleanup
  // function.
  useEffect(() => void open(), []);

  const submit = () => {
    // The event gets the name and the codes as they stand in the fields, but not the password.
    const customer_info = { user_name: userName, referral_code: referralCode, program_code: programCode };
    AppsflyerTracker.logBizEvent('ONBOARDING_REGISTER_INFO_LOGIN', { customer_info });
    void begin({ userName, password, saleCode: `${referralCode || referral}|${programCode}` });
  };

  const isName = Utils.getUsernameRegex().test(userName);
  const isPassword = Utils.getPasswordRegex().test(password);
  // A malformed name is told first; isTaken is asked just for a well-formed one. The result is a
  // text key or false.
  const nameFault = !isName ? 'ekyc.login_info.error_username' : isTaken(userName) && 'ekyc.login_info.exist_username';
  // Shared by both password fields. as const keeps the literal types, which would otherwise widen
  // to string.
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
        onBlur={() => isName && !isTaken(userName) && checkName(userName)}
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
        placeholder={t('ekyc.login_info.optional')}
        value={referralCode}
        onChange={setReferralCode}
        maxLength={15}
        read={bareCode}
      />
      <FieldInput
        title={t('ekyc.login_info.program')}
        placeholder={t('ekyc.login_info.optional')}
        value={programCode}
        onChange={setProgramCode}
        read={bareCode}
        maxLength={50}
      />
    </RegisterPage>
  );
}
