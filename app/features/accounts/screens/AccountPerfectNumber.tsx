import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { TextInput } from '#/components/fields/TextInput';
import { LookupNote } from '#/components/messages/Loaded';
import { useAsk } from '#/core/ask';
import { useLoad, useLookup } from '#/core/load';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { useEntered } from '#/flows/keptForms';
import { Colors } from '#/themes/colors';
import { scaled, window } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { ChosenNumberPage } from '../components/ChosenNumberPage';
import { accountBTOperations as operations } from '../state/accountBT';
import { useNewcomer } from '../useNewcomer';

/** Which digits the new account's number shall end with. */
export default function AccountPerfectNumber({ route }: ScreenProps<undefined>) {
  const newcomer = useNewcomer(route.name);
  const numbers = operations.numbersFor(newcomer?.token);
  const [digits, setDigits] = useEntered('digits', '');
  const [ask, waiting] = useAsk();
  const about = useLoad(numbers.intro);
  const intros = about.data?.productDes ?? [];
  const own = useLookup(newcomer ? undefined : '', operations.getListAccPerfect);
  const branchNo = own.data?.[0]?.branchNo ?? '';
  // A search that is left never comes back to say that it is over.
  useEffect(() => () => void dispatch(operations.setLoading(false)), []);

  const search = async () => {
    if (digits.length < 3)
      return Utils.toast(t(newcomer ? 'chosen_number.newcomer_too_short' : 'chosen_number.too_short'));
    if (newcomer) AppsflyerTracker.logGestureEvent('ONBOARDING_NICE_NUMBER_REGISTER_TAP_BUTTON_CONTINUE');
    dispatch(operations.setLoading(true));
    const answer = await ask(
      numbers.search({
        firstNumber: newcomer?.branchNo ?? branchNo,
        lastNumber: digits,
        numberExit: '',
        type: digits.length,
      }),
      { repeatable: true },
    );
    dispatch(operations.setLoading(false));
    if (!answer.ok) return;
    const found = answer.data?.listAcctChoose;
    const listAcctChoose = Array.isArray(found) ? found : found?.Item;
    if (!listAcctChoose?.length) return Utils.toast(t('chosen_number.none'));
    const list = { lastNumber: digits, branchNo, response: { ...answer.data, listAcctChoose } };
    if (newcomer) push('ListAccountBT', list);
    else push('ListAccountPerfectNumber', list);
  };

  return (
    <ChosenNumberPage
      subTitle={t('chosen_number.enter')}
      waiting={waiting || about.loading || own.loading}
      disabled={!!own.failure}
      onHome={newcomer?.toStart}
      onContinue={search}
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <Text style={styles.wish}>{t('chosen_number.wish')}</Text>
        <TextInput
          accessibilityLabel={t('chosen_number.wish')}
          value={digits}
          onChangeText={(text) => setDigits(text.replace(/\D/g, '').slice(0, 6))}
          keyboardType="number-pad"
          returnKeyType="done"
          maxLength={6}
          style={styles.field}
        />
        <View style={styles.hint}>
          <Icon name="info" size={18} color={Colors.brand} />
          <Text style={styles.hintText}>{t('chosen_number.hint')}</Text>
        </View>
        {!!own.failure && <LookupNote from={own} />}
        {!!intros.length && (
          <>
            <Text accessibilityRole="header" style={styles.heading}>
              {t('chosen_number.about')}
            </Text>
            <ScrollView
              horizontal
              tabIndex={0}
              showsHorizontalScrollIndicator={false}
              contentContainerStyle={styles.cards}
            >
              {intros.map(({ accountName, description }) => (
                <View key={accountName} style={styles.card}>
                  <Text style={styles.name}>{accountName}</Text>
                  <Text numberOfLines={11} ellipsizeMode="tail" style={styles.about}>
                    {description}
                  </Text>
                </View>
              ))}
            </ScrollView>
          </>
        )}
      </ScrollView>
    </ChosenNumberPage>
  );
}

const styles = StyleSheet.create({
  content: { paddingVertical: scaled(20), gap: scaled(12) },
  wish: { paddingHorizontal: scaled(20), fontSize: 16, lineHeight: 22, textAlign: 'center' },
  field: {
    height: 56,
    marginHorizontal: scaled(20),
    borderRadius: Corners.card,
    borderWidth: 1,
    borderColor: Colors.brand,
    fontSize: 20,
    fontWeight: 'bold',
    letterSpacing: 6,
    textAlign: 'center',
  },
  hint: { flexDirection: 'row', alignItems: 'center', gap: scaled(8), paddingHorizontal: scaled(20) },
  hintText: { flex: 1, fontSize: 14, color: Colors.quiet },
  heading: { marginTop: scaled(12), paddingHorizontal: scaled(20), fontSize: 16, fontWeight: 'bold' },
  cards: { paddingHorizontal: scaled(20), gap: scaled(12) },
  card: {
    width: window.width * 0.62,
    gap: scaled(8),
    padding: scaled(16),
    borderRadius: Corners.card,
    backgroundColor: Colors.brandTint,
  },
  name: { fontSize: 16, fontWeight: 'bold', color: Colors.brand },
  about: { fontSize: 14, lineHeight: 20 },
});
