import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventTracker } from '#/analytics/EventTracker';
import { Bullets } from '#/components/basics/Bullets';
import { Text } from '#/components/basics/Text';
import { useNoWayBack } from '#/components/hooks/useNoWayBack';
import { usePause } from '#/components/hooks/usePause';
import { useVisit } from '#/components/hooks/useVisit';
import { InfoRows } from '#/components/lists/InfoRows';
import { Config } from '#/core/config';
import { resetTo, resetToStack } from '#/core/navigation';
import { quietly } from '#/core/quietly';
import type { ScreenProps } from '#/core/routes';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { bankNow } from '#/core/utils/bankNow';
import { accountText } from '#/core/utils/figures';
import { accountOperations } from '#/features/accounts/state/account';
import { uniqueId } from '#/platform/device';
import { survey } from '#/platform/survey';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { IdentityPage } from '../../identity/components/IdentityPage';
import { FactsBox } from '../components/FactsBox';
import type { FirstAccountRoutes } from '../routes';

/** Time for the bank to tell its card service of the account. */
const KNOWN_TO_CARDS = 3000;
const PRESSED = 200;

function prepareSurvey() {
  const ids = {
    brand: Config.BRAND_ID,
    project: Config.PROJECT_ID_EKYC,
    intercept: Config.INTERCEPT_ID_EKYC_SUCCESS,
  };
  // Who the customer is stays between them and the bank.
  survey.prepare(ids, {
    screen_name: 'OpenAccountSuccess',
    domain_name: 'Onboarding',
    device_id: uniqueId(),
    account_created_time: String(Date.now()),
  });
}

/** The first account is open: what it is called, what it can do, and a card for it. */
export default function OpenAccountSuccess({ route }: ScreenProps<FirstAccountRoutes['OpenAccountSuccess']>) {
  const { openAccountCompleted, cacheData = {}, isQuilla } = route.params;
  const { acctNumber = '', fullName, openedDate, userName } = openAccountCompleted ?? {};
  const previous_screen_name = isQuilla ? 'QuillaAccByBirthDayScreen' : 'OpenAccountSelect';
  const [leaving, setLeaving] = useState<'card' | 'home'>();
  const pause = usePause();
  useNoWayBack();
  useVisit(route.key, () => {
    EventTracker.log('zudoru-onboarding-create_account_success', { data: { previous_screen_name } });
    quietly(prepareSurvey);
  });

  const leave = (to: 'card' | 'home') => {
    setLeaving(to);
    dispatch(accountOperations.setOpenAccountSuccess());
  };
  const openCard = async () => {
    leave('card');
    await pause(KNOWN_TO_CARDS);
    const params = { account: { acctNo: acctNumber }, fromOpenAccount: true };
    resetToStack([{ name: 'MainScreen' }, { name: 'CardListDebit', params }]);
  };
  const goHome = async () => {
    leave('home');
    const { sdt: mobile_no, email } = cacheData;
    const person = { user_name: userName, name: fullName, mobile_no, email };
    EventTracker.log('onboarding_screenview_regis_account_success_tap_btn_explore_now', {
      data: {
        status: 'SUCCESS',
        object_type: 'BUTTON',
        object_name: t('openAccount.exploreNow'),
        object_id: 'id_mainScreen',
        previous_screen_name,
      },
    });
    EventTracker.log('onboarding_screenview_regis_account_success_tap_api', {
      data: { previous_screen_name },
      dataCustom: {
        ...person,
        account_number: acctNumber,
        cif: EventTracker.getUserId(),
        current_account_type: Config.CURRENT_ACCOUNT_TYPE[isQuilla ? 'QUILLA' : 'TKT'],
        account_created_time: Utils.toStringServerTime(bankNow()),
      },
      dataAttribute: { ...person, user_id: '' },
    });
    quietly(() => survey.offer('id_OpenAccountSuccess'));
    await pause(PRESSED);
    resetTo('MainScreen');
  };

  return (
    <IdentityPage
      picture="imageSuccess2345"
      title={t('openAccount.succesTitle')}
      titleColor={Colors.success}
      ways={[
        { text: t('card_debit.open_card_debit'), onPress: openCard, loading: leaving === 'card', disabled: !!leaving },
        { text: t('openAccount.home'), onPress: goHome, quiet: true, disabled: !!leaving },
      ]}
    >
      <FactsBox title={t('openAccount.accountInfo')}>
        <InfoRows
          infos={[
            { label: t('openAccount.loginAccount'), content: userName },
            { label: t('openAccount.loginUser'), content: fullName },
            { label: t('openAccount.accountNumber'), content: accountText(acctNumber) },
            { label: t('openAccount.openDate'), content: openedDate && openedText(openedDate) },
          ]}
        />
      </FactsBox>
      <FactsBox title={t('openAccount.limitTransaction')}>
        <View style={styles.limits}>
          <Bullets items={[t('openAccount.limitDay'), t('openAccount.limitMonth')]} />
          <Text style={styles.note}>{t('openAccount.limitDescription')}</Text>
        </View>
      </FactsBox>
    </IdentityPage>
  );
}

/** "16:07, 23/12/2026" */
const openedText = (date: string) => {
  const [day = '', time = ''] = date.split(' ');
  return [time.slice(0, 5), day].filter(Boolean).join(', ');
};

const styles = StyleSheet.create({
  limits: { gap: scaled(8), paddingTop: scaled(8), paddingBottom: scaled(14), paddingHorizontal: scaled(16) },
  note: { lineHeight: 21, color: Colors.quiet },
});
