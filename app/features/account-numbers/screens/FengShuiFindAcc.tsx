/*
 * Lets the customer type digits and look for account numbers that contain a wish of their own. The
 * digits are shared by the search hook, the list of found numbers and the button. As long as no
 * number is chosen the button opens the result screen for those digits; once one is chosen, it
 * continues with that number.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { TextInput } from '#/components/fields/TextInput';
import { FormPage } from '#/components/pages/FormPage';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { useEntered } from '#/flows/keptForms';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { FoundNumbers } from '../components/FoundNumbers';
import type { AccountNumbersRoutes } from '../routes';
import { useNumberChoice } from '../useNumberChoice';
import { EVERYTHING, useNumberSearch } from '../useNumberSearch';

/**
 * Fewer digits than this are turned away with a toast: two stop there, three go on to the result
 * screen.
 */
const FEWEST = 3;
/**
 * Used twice, as the field's own limit and again after everything but digits is stripped. Typing
 * "12a345" leaves "12345".
 */
const MOST = 6;

/** Digits of the customer's own choice, above the numbers that suit the birthday. */
export default function FengShuiFindAcc({ route }: ScreenProps<AccountNumbersRoutes['FengShuiFindAcc']>) {
  const wish = route.params;
  // Starts from the keyword that the commentary screen may send along, or from an empty field if
  // there is none.
  const [digits, setDigits] = useEntered('digits', wish.keyword ?? '');
  // What is being typed is looked for with the button, not digit by digit.
  const search = useNumberSearch({ ...EVERYTHING, keyword: digits });
  const choice = useNumberChoice(wish, search.list);
  const find = () => {
    if (digits.length < FEWEST) return Utils.toast(t('fengshui.too_short'));
    // The order of the parts matters, since later ones win: the digits in the field replace any
    // keyword from the wish or from the search's question.
    push('FindAccResult', { ...wish, ...search.question, keyword: digits });
  };
  // The label and the handler both hang on choice.chosen and must change together, or the button
  // would announce a search and carry out an order.
  return (
    <FormPage
      title={t('fengshui.register_fengshui_number')}
      subTitle={t('fengshui.input_acc')}
      topbar={{ homeAlert: true, homeAlerMess: t('fengshui.action_home') }}
      busy={choice.busy}
      button={choice.chosen ? undefined : t('application.holder_search')}
      onContinue={choice.chosen ? choice.goOn : find}
    >
      <View style={styles.wish}>
        <Text style={styles.title}>{t('fengshui.find_acc_title')}</Text>
        <TextInput
          accessibilityLabel={t('fengshui.find_acc_title')}
          value={digits}
          onChangeText={(text) => setDigits(text.replace(/\D/g, '').slice(0, MOST))}
          keyboardType="number-pad"
          returnKeyType="done"
          maxLength={MOST}
          style={styles.field}
        />
        <Text style={styles.hint}>{t('fengshui.find_acc_desc')}</Text>
      </View>
      <FoundNumbers isHoros={wish.isHoros} search={search} keyword={digits} choice={choice} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  wish: { gap: scaled(12), padding: scaled(16) },
  title: { fontSize: 16, lineHeight: 22, textAlign: 'center' },
  field: {
    height: 56,
    borderRadius: Corners.card,
    borderWidth: 1,
    borderColor: Colors.brand,
    fontSize: 20,
    fontWeight: 'bold',
    letterSpacing: 6,
    textAlign: 'center',
  },
  hint: { fontSize: 12, textAlign: 'center', color: Colors.quiet },
});
