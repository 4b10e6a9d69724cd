import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AnimatedLoadingScreen } from '#/components/basics/Loading';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { Page } from '#/components/pages/Page';
import { useAsk } from '#/core/ask';
import { eventBus } from '#/core/eventBus';
import { popToPop, push } from '#/core/navigation';
import { dispatch, getState } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { askForCall } from '#/platform/callPermission';
import { openAppSettings } from '#/platform/links';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { settingOperations } from '../state';

const TERMS = ['setting.ekyc_term_1', 'setting.ekyc_term_2', 'setting.ekyc_term_3', 'setting.ekyc_term_4'] as const;

const forgetCall = () => dispatch(settingOperations.getLinkVideoCallFail());

const goHome = () => {
  popToPop();
  eventBus.emit('user_home');
};

/** Prepares the customer for the call in which the bank compares face and papers. */
export default function EkycInstructions() {
  const [ask, busy] = useAsk();
  const [checking, setChecking] = useState(false);
  useEffect(() => () => void forgetCall(), []);

  /** The call's page tells the app nothing, so the bank is asked what came of it. */
  const check = async () => {
    setChecking(true);
    const answer = await ask(settingOperations.checkEkycVideoCall(), { repeatable: true });
    setChecking(false);
    if (!answer.ok || getState().setting.isEkyc !== false) return;
    popToPop();
    push('EkycVideoCallResult');
  };

  const call = async () => {
    const permission = await askForCall();
    if (permission === 'blocked')
      return Utils.confirm(t('ekyc.alert'), t('setting.suggest_camera_permission'), openAppSettings);
    if (permission === 'refused') return Utils.toast(t('setting.alert_camera_permision'));

    const answer = await ask(settingOperations.getLinkVideoCall(), { repeatable: true });
    if (!answer.ok && !answer.failure.answered) return;
    const { linkVideoCall: url, overTime, linkVideoCallEror: refused } = getState().setting ?? {};
    // The bank wants no call any more: what came of the last one has not reached this phone.
    if (refused === true) return check();
    if (refused)
      Utils.showActionAlert({
        message: t('application.message_error'),
        actionTex1: t('main.home'),
        action1: goHome,
        showAction2: false,
      });
    else if (overTime)
      Utils.showActionAlert({
        message: t('setting.ekyc_call_overtime'),
        actionTex1: t('ekyc.action_close'),
        action1: forgetCall,
        showAction2: false,
      });
    else if (url) push('EkycVideoCall', { url, title: t('setting.ekyc_call_title'), callBack: check });
  };

  return (
    <Page ground title={t('setting.tutorial_ekyc')}>
      {checking ? (
        <View style={styles.page}>
          <AnimatedLoadingScreen color={Colors.transparent} />
        </View>
      ) : (
        <>
          <ScrollView contentContainerStyle={styles.content}>
            <View style={styles.card}>
              <Text style={styles.text}>{t('setting.ekyc_intruction_alert')}</Text>
              <Text style={styles.heading}>{t('setting.detail')}</Text>
              {TERMS.map((term) => (
                <View key={term} style={styles.term}>
                  <Text style={styles.text}>•</Text>
                  <Text style={[styles.text, styles.words]}>{t(term)}</Text>
                </View>
              ))}
            </View>
          </ScrollView>
          <ConfirmButton loading={busy} onPress={call} />
        </>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.ground },
  content: { padding: scaled(16) },
  card: { gap: scaled(12), padding: scaled(16), borderRadius: Corners.card, backgroundColor: Colors.white },
  heading: { fontWeight: 'bold', color: Colors.brand },
  term: { flexDirection: 'row', gap: scaled(8) },
  text: { lineHeight: 22, color: Colors.quiet },
  words: { flex: 1 },
});
