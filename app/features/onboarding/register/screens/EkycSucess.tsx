/*
 * Shows the new account and turns the registration into an active user on this phone. What the
 * earlier steps left in the ekyc state is copied on mount and feeds the result rows, the analytics
 * and the activation. activate sends the token, name, password and codes, saves the user that
 * comes back and goes on to OpenNewAccount. The right-hand button, or putting the app in the
 * background before the activation has succeeded, leads to the sign-in screen instead.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { trackingDataCache } from '#/analytics/trackingDataCache';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { CheckBox } from '#/components/fields/CheckBox';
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
import { FireBaseEvent } from '#/core/utils';
import { group } from '#/core/utils/amounts';
import { accountText } from '#/core/utils/figures';
import { rememberCustomer, saveActiveUser } from '#/features/auth/firstLogin';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { ekycOperations } from '../state/ekyc';

/** What else the bank can do for somebody new. */
const WISHES = ['ekyc.success.rent', 'ekyc.success.card'] as const;

const toSignIn = () => resetTo('LoginScreen');

/** The account is open; the newcomer makes this phone their own, or signs in later. */
export default function EkycSucess({ route }: ScreenProps<undefined>) {
  // The copy holds for this mount: a later change of the ekyc state neither alters the rows nor
  // takes the password away from activate.
  const [{ token, registered, login }] = useState(() => {
    const { dataOtpVerified, resultRegister, formRegister } = getState().ekyc;
    return { token: dataOtpVerified?.token, registered: resultRegister, login: formRegister };
  });
  const { userName = '', password = '' } = login ?? {};
  const { acctNo, limitAmount = 0 } = registered ?? {};
  const [ask, busy] = useAsk();
  // Set once the activation has succeeded, so that going to the background during the saving no
  // longer sends the newcomer off to sign in.
  const [isLeaving, setLeaving] = useState(false);
  const [wishes, setWishes] = useState<readonly string[]>([]);
  useNoWayBack();

  const opened = () => {
    // SuccessAccBTEKYC shows this same screen, but this screen view is logged for EkycSucess
    // alone.
    if (route.name === 'EkycSucess') FireBaseEvent.logScreenView('EkycSuccess');
    const { mobile_no, email_id } = trackingDataCache.ON_BOARDING_DATA;
    AppsflyerTracker.logBizEvent('ONBOARDING_CREATE_ACCOUNT_SUCCESS', {
      account_created_time: Date.now(),
      customer_info: { user_name: userName, account_no: acctNo, txn_limit: limitAmount, mobile_no, email_id },
    });
  };
  const activate = async () => {
    // Wishes are numbered by their place in WISHES, whatever the order of ticking: card ticked
    // before rent still gives '1,2', and no wish gives '0'.
    const answer_code = WISHES.flatMap((wish, place) => (wishes.includes(wish) ? place + 1 : [])).join() || '0';
    AppsflyerTracker.logGestureEvent('ONBOARDING_ACCOUNT_SUCCESS_TAP_BUTTON_EXPERIENCE_NOW', {
      customer_info: { answer_code },
    });
    const codes = [await storeService.getVoucherRef(), await storeService.getEventCode()];
    // A missing code leaves its place empty, so the referral code 'AB' without an event code gives
    // 'AB|'.
    const urlPublisher = codes.map((code) => code ?? '').join('|');
    const answer = await ask(await ekycOperations.activeEKYC({ token, userName, password, urlPublisher }), {
      repeatable: true,
    });
    const user = answer.ok ? answer.data : undefined;
    // A failure, or an answer without userInfo, ends here with nothing saved and isLeaving still
    // false, so the button can be pressed again.
    if (!user?.userInfo) return;
    setLeaving(true);
    // Waited for, because the reset below replaces this screen and the next one should find the
    // user saved.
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
        tint={Colors.success}
        hideEmail
        hideSaveInfo
        showButton={false}
        message={t('ekyc.success.open_acc_success')}
        onRightPress={toSignIn}
        below={
          <View style={styles.question}>
            <Text>{t('ekyc.success.question')}</Text>
            <View style={styles.wishes}>
              {WISHES.map((wish) => (
                <CheckBox
                  key={wish}
                  isCheckNew
                  text={t(wish)}
                  checked={wishes.includes(wish)}
                  onPress={() =>
                    setWishes(wishes.includes(wish) ? wishes.filter((one) => one !== wish) : [...wishes, wish])
                  }
                />
              ))}
            </View>
          </View>
        }
        buttonComfirm={
          <ConfirmButton text={t('ekyc.success.experience')} loading={busy || isLeaving} onPress={activate} />
        }
      >
        <ResultRow label={t('ekyc.success.username')} value={userName} />
        <ResultRow label={t('ekyc.success.num_acc')} value={accountText(acctNo)} />
        <ResultRow
          label={t('ekyc.success.limit_trans')}
          value={t('ekyc.success.limit_month', { amount: group(limitAmount) })}
        />
        <View style={styles.note}>
          <ResultMessage>{t('ekyc.success.limit_note')}</ResultMessage>
        </View>
      </Success>
    </>
  );
}

/**
 * flexWrap lets a wish drop to a second row where the screen is too narrow for both.
 */
const styles = StyleSheet.create({
  note: { marginTop: scaled(16) },
  question: { gap: scaled(12), padding: scaled(20) },
  wishes: { flexDirection: 'row', flexWrap: 'wrap', columnGap: scaled(24), rowGap: scaled(12) },
});
