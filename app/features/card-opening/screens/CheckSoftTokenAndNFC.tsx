/*
 * Shows whether the customer has face authentication and a soft token, and sends them to set up
 * whichever is missing. The first answer comes with the route, and each time the screen gains
 * focus the check runs again and replaces it. The way on to the notes is open only when both are
 * there.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MarkedText } from '#/components/basics/MarkedText';
import { Text } from '#/components/basics/Text';
import { PillButton } from '#/components/buttons/Button';
import { StatusTag } from '#/components/lists/StatusTag';
import { FormPage } from '#/components/pages/FormPage';
import { push, replace } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { issuanceEvents, useIssuanceView } from '../issuanceEvents';
import type { CardOpeningRoutes } from '../routes';
import { handleCheckNfcAndSoftToken } from '../useOpenCreditPress';

/**
 * Each `key` names a flag in the route's params and in the result of the check, which is how a row
 * finds its state. `as const` keeps the strings as literal types, so the flags, text keys and
 * screen names are checked by the compiler. A further need added here gets its row by itself, but
 * the footer condition below names both flags and must be extended too.
 */
const NEEDS = [
  {
    key: 'hasNfc',
    title: 'pre_approve.notify_screen.has_face_auth',
    there: 'pre_approve.notify_screen.updated_auth',
    missing: 'pre_approve.notify_screen.failed_auth',
    button: 'pre_approve.notify_screen.btn_auth',
    leadsTo: 'OnboardingUpdateInfo2345',
  },
  {
    key: 'hasSoftToken',
    title: 'pre_approve.notify_screen.soft_token_title',
    there: 'pre_approve.notify_screen.active_soft_token',
    missing: 'pre_approve.notify_screen.failed_soft_token',
    button: 'pre_approve.notify_screen.btn_active_soft_token',
    leadsTo: 'SoftTokenScreen',
  },
] as const;

/** What is missing before a credit card can be signed on the phone, and where the customer gets it. */
export default function CheckSoftTokenAndNFC({ route }: ScreenProps<CardOpeningRoutes['CheckSoftTokenAndNFC']>) {
  useIssuanceView('CheckSoftTokenAndNFC');
  // The params only set the starting value, so the rows can be drawn before the first check has
  // answered.
  const [has, setHas] = useState(route.params);
  // The customer comes back from getting it.
  useFocusEffect(
    useCallback(() => {
      // An empty answer keeps the flags that are already shown. The callback must stay the same
      // between renders: a new one each time would start the check again after every setHas, and
      // that would go round without end.
      void handleCheckNfcAndSoftToken().then((now) => now && setHas(now));
    }, []),
  );
  return (
    <FormPage
      title={t('pre_approve.notify_screen.title')}
      subTitle={t('pre_approve.notify_screen.subtitle')}
      busy={false}
      footer={has.hasNfc && has.hasSoftToken ? undefined : <View />}
      onContinue={() => replace('NoteScreen')}
    >
      <MarkedText style={styles.note}>{t('pre_approve.notify_screen.note_label')}</MarkedText>
      {NEEDS.map(({ key, title, there, missing, button, leadsTo }) => {
        const isThere = has[key];
        // The tap is reported before leaving. The target is pushed, not put in place of this
        // screen, so coming back gives this screen focus and repeats the check. Continuing uses
        // replace instead, so the customer does not return here from the notes.
        const get = () => {
          issuanceEvents.tapped('cardservice_cc_nfc_soft_token_verify_tap', t(button), leadsTo);
          push(leadsTo);
        };
        return (
          <View key={key} style={styles.need}>
            <View style={styles.head}>
              <Text style={styles.title}>{t(title)}</Text>
              <StatusTag
                kind={isThere ? 'done' : 'refused'}
                text={t(isThere ? 'pre_approve.notify_screen.there' : 'pre_approve.notify_screen.missing')}
              />
            </View>
            <Text style={styles.text}>{t(isThere ? there : missing)}</Text>
            {!isThere && <PillButton text={t(button)} onPress={get} />}
          </View>
        );
      })}
    </FormPage>
  );
}

const styles = StyleSheet.create({
  note: { margin: scaled(20), lineHeight: 21 },
  need: {
    gap: scaled(12),
    marginHorizontal: scaled(20),
    marginBottom: scaled(12),
    padding: scaled(16),
    borderRadius: Corners.card,
    backgroundColor: Colors.ground,
  },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: scaled(12) },
  title: { flexShrink: 1, fontSize: 16, fontWeight: 'bold' },
  text: { lineHeight: 21, color: Colors.quiet },
});
