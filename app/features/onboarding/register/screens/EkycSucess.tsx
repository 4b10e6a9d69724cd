import { useState } from 'react';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { trackingDataCache } from '#/analytics/trackingDataCache';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { useNoWayBack } from '#/components/hooks/useNoWayBack';
import { ResultMessage, ResultRow } from '#/components/results/ResultFrame';
import { Success } from '#/components/results/Success';
import { AppStateWatcher } from '#/core/AppStateWatcher';
import { appOperations } from '#/core/application/state';
import { useAsk } from '#/core/ask';
import { resetTo } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { storeService } from '#/core/storage/storeService';
import { dispatch, getState } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { accountText } from '#/core/utils/figures';
import { rememberCustomer, saveActiveUser } from '#/features/auth/firstLogin';
import { ekycOperations } from '../state/ekyc';

const toSignIn = () => resetTo('LoginScreen');

/** The account is open; the newcomer makes this phone their own, or signs in later. */
export default function EkycSucess({ route }: ScreenProps<undefined>) {
  const [{ token, registered, login }] = useState(() => {
    const { dataOtpVerified, resultRegister, formRegister } = getState()!.ekyc;
    return { token: dataOtpVerified?.token, registered: resultRegister, login: formRegister };
  });
  const { userName = '', password = '' } = login ?? {};
  const { acctNo, limitAmount = 0 } = registered ?? {};
  const [ask, busy] = useAsk();
  const [isLeaving, setLeaving] = useState(false);
  useNoWayBack();

  const opened = () => {
    const { mobile_no, email_id } = trackingDataCache.ON_BOARDING_DATA;
    AppsflyerTracker.logBizEvent('ONBOARDING_CREATE_ACCOUNT_SUCCESS', {
      customer_info: { user_name: userName, account_no: acctNo, mobile_no, email_id },
    });
  };
  const activate = async () => {
    AppsflyerTracker.logGestureEvent('ONBOARDING_ACCOUNT_SUCCESS_TAP_BUTTON_EXPERIENCE_NOW');
    const codes = [await storeService.getVoucherRef(), await storeService.getEventCode()];
    const urlPublisher = codes.map((code) => code ?? '').join('|');
    const answer = await ask(await ekycOperations.activeEKYC({ token, userName, password, urlPublisher }), {
      repeatable: true,
    });
    const user = answer.ok ? answer.data : undefined;
    if (!user?.userInfo) return;
    setLeaving(true);
    await saveActiveUser(user, userName);
    dispatch(appOperations.introComplete());
    rememberCustomer();
    resetTo('OpenNewAccount');
  };
  return (
    <>
      <AppStateWatcher onBackground={() => !isLeaving && toSignIn()} />
      <Success
        route={route}
        onOpen={opened}
        disableLeftIcon
        hideEmail
        hideSaveInfo
        showButton={false}
        message={t('ekyc.success.open_acc_success')}
        onRightPress={toSignIn}
        buttonComfirm={
          <ConfirmButton text={t('ekyc.success.experience')} loading={busy || isLeaving} onPress={activate} />
        }
      >
        <ResultRow label={t('ekyc.success.username')} value={userName} />
        <ResultRow label={t('ekyc.success.num_acc')} value={accountText(acctNo)} />
        <ResultRow label={t('ekyc.success.limit_trans')} value={`${Utils.formatAmountText(limitAmount)} VND/tháng`} />
        <ResultMessage>{t('ekyc.success.limit_note')}</ResultMessage>
      </Success>
    </>
  );
}
