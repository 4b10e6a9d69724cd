import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventTracker } from '#/analytics/EventTracker';
import { useNoWayBack } from '#/components/hooks/useNoWayBack';
import { useVisit } from '#/components/hooks/useVisit';
import { InfoRows } from '#/components/lists/InfoRows';
import { ResultActions } from '#/components/results/ResultFrame';
import { callHotline } from '#/core/hotline';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { storeService } from '#/core/storage/storeService';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { scaled } from '#/themes/scale';
import { IdentityPage } from '../../identity/components/IdentityPage';
import { FactsBox } from '../components/FactsBox';
import { toSignIn } from '../openingEnds';
import { lookOf, RESULT_TYPE } from '../results';
import type { FirstAccountRoutes } from '../routes';

const { EkycFail, Fail018 } = RESULT_TYPE;

/** There is no first account yet, or nobody knows; the customer can sign in all the same. */
export default function OpenAccountResult({ route }: ScreenProps<FirstAccountRoutes['OpenAccountResult']>) {
  const { resultType } = route.params;
  const { userName, fullName, cifAcctName } = useSelector(({ user }) => user);
  const [keptName, setKeptName] = useState('');
  const { picture, title, text, color, button = 'openAccount.finish' } = lookOf(resultType);
  const isOpen = resultType === Fail018;
  const previous_screen_name = 'OpenAccountSelect';
  useNoWayBack();
  useVisit(route.key, () =>
    EventTracker.log(
      isOpen
        ? 'onboarding_register_current_account_screenview_processing'
        : 'onboarding_register_current_account_screenview_incomplete',
      {
        data: {
          previous_screen_name,
          screen_name: isOpen ? 'OpenAccountProcessingResult' : 'OpenAccountIncompleteResult',
        },
      },
    ),
  );
  useEffect(() => {
    if (!userName) void storeService.getUserName().then((name) => setKeptName(name ?? ''));
  }, [userName]);

  const goOn = () => {
    const isIncomplete = resultType === EkycFail;
    EventTracker.log(
      isIncomplete
        ? 'onboarding_screenview_regis_account_incomplete_tap_btn_login__now'
        : 'onboarding_screenview_regis_account_fail_tap_btn_end',
      {
        data: {
          status: 'SUCCESS',
          object_type: 'BUTTON',
          object_name: t(button),
          object_id: 'id_mainScreen',
          previous_screen_name,
          screen_name: isIncomplete ? 'OpenAccountIncompleteResult' : 'OpenAccountProcessingResult',
        },
      },
    );
    toSignIn();
  };

  return (
    <IdentityPage
      picture={picture}
      title={title ? t(title) : ''}
      titleColor={color}
      text={t(text)}
      ways={[{ text: t(button), onPress: goOn }]}
    >
      {!isOpen && (
        <FactsBox title={t('openAccount.accountInfo')}>
          <InfoRows
            infos={[
              { label: t('openAccount.loginAccount'), content: userName || keptName },
              { label: t('openAccount.loginUser'), content: fullName || cifAcctName },
            ]}
          />
        </FactsBox>
      )}
      <View style={styles.help}>
        <ResultActions
          actions={[
            { icon: 'map-marker', text: t('openAccount.branches'), onPress: () => push('ATMScreen') },
            { icon: 'icon-hotline', text: t('openAccount.hotline'), onPress: () => callHotline() },
          ]}
        />
      </View>
    </IdentityPage>
  );
}

const styles = StyleSheet.create({ help: { marginTop: scaled(24) } });
