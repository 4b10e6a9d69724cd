import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { AmountInputText } from '#/components/fields/AmountInputText';
import { amountInWords, digitsOf } from '#/components/fields/amount';
import { Radio } from '#/components/fields/Radio';
import { Switch } from '#/components/fields/Switch';
import { Page } from '#/components/pages/Page';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { group } from '#/core/utils/amounts';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { changed, formOf, isLocalCardDebit, isNapasDebit, type LimitScope, type SideForm } from '../limits';
import type { CardsRoutes } from '../routes';
import { useCardChallenge } from '../useCardChallenge';

/** While an amount is wanted and none is typed, `limited` says so; the amount alone would mean "no limit". */
type Side = SideForm & { limited: boolean };

const errorOf = ({ on, limited, amount }: Side, { maxAmount }: LimitScope) => {
  if (!on || !limited) return '';
  if (!amount) return t('account.card_payment.require_amount_setup');
  return amount > maxAmount ? t('account.card_payment.setupLimit_error') : '';
};

/** How much a day one use of a card may cost, at home and abroad. */
export default function TransactionDetailScreen({ route }: ScreenProps<CardsRoutes['TransactionDetailScreen']>) {
  const { cardInfo, fieldItem } = route.params;
  const { key, label, subTitle, domestic, abroad } = fieldItem;
  const isDebit = cardInfo.cardType === 'D';
  // Cash, contactless payments and everything with a debit card always have a limit.
  const mayBeUnlimited = !isDebit && key !== 'WITHDRAW_ATM' && key !== 'CONTACT_LESS';
  const [form, setForm] = useState(() => {
    const { domestic: home, abroad: away } = formOf(fieldItem);
    const side = (one: SideForm): Side => ({ ...one, limited: !mayBeUnlimited || one.amount > 0 });
    return { domestic: side(home), abroad: side(away) };
  });
  const [tried, setTried] = useState(false);
  const [challenge, busy] = useCardChallenge();

  const isNapas = isNapasDebit(cardInfo);
  const isSingle = !abroad || isNapas || isLocalCardDebit(cardInfo);
  const sides = [
    { name: 'domestic', scope: domestic, title: isSingle ? label : domestic.label },
    ...(abroad && !isSingle ? [{ name: 'abroad', scope: abroad, title: abroad.label } as const] : []),
  ] as const;
  const wanted = ({ on, limited, amount }: Side) => ({ on, amount: limited ? amount : 0 });
  const change = changed(cardInfo, fieldItem, { domestic: wanted(form.domestic), abroad: wanted(form.abroad) });
  const isChanged = change.eventCodes.length + change.cardUsageLimits.length > 0;
  const asksAmount = sides.some(({ name, scope }) => errorOf(form[name], scope));

  const confirm = () => {
    setTried(true);
    if (asksAmount) return;
    void challenge((verifyCard) => push('VerifyLimit', { cardInfo, verifyCard, change }));
  };
  return (
    <Page ground title={t(label)}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {sides.map(({ name, scope, title }) => (
          <SideFields
            key={name}
            title={t(title)}
            hint={isNapas && abroad ? t(subTitle) : undefined}
            scope={scope}
            side={form[name]}
            mayBeUnlimited={mayBeUnlimited}
            error={tried || form[name].amount > scope.maxAmount ? errorOf(form[name], scope) : ''}
            onChange={(side) => setForm((before) => ({ ...before, [name]: { ...before[name], ...side } }))}
          />
        ))}
        {(form.domestic.on || form.abroad.on) && <Text style={styles.note}>{t('account.card_payment.note')}</Text>}
      </ScrollView>
      <ConfirmButton
        text={t('account.card_payment.confirm')}
        disabled={!isChanged && !asksAmount}
        loading={busy}
        onPress={confirm}
      />
    </Page>
  );
}

type SideProps = {
  title: string;
  scope: LimitScope;
  side: Side;
  mayBeUnlimited: boolean;
  error: string;
  onChange: (side: Partial<Side>) => void;
};

const SideFields = ({ hint, ...props }: SideProps & { hint?: string }) => (
  <View style={styles.block}>
    <View style={styles.head}>
      <View style={styles.texts}>
        <Text style={styles.title}>{props.title}</Text>
        {hint && <Text style={styles.quiet}>{hint}</Text>}
      </View>
      <Switch isOn={props.side.on} onToggle={(on) => props.onChange({ on })} accessibilityLabel={props.title} />
    </View>
    {props.side.on && <SetupLimitContent {...props} />}
  </View>
);

function SetupLimitContent({ title, scope, side: { limited, amount }, mayBeUnlimited, error, onChange }: SideProps) {
  return (
    <>
      {mayBeUnlimited && (
        <View accessibilityRole="radiogroup">
          <Radio
            text={t('account.card_payment.un_limit_amount')}
            checked={!limited}
            onPress={() => onChange({ limited: false })}
            style={styles.option}
          />
          <Radio
            text={t('account.card_payment.amount_setup')}
            checked={limited}
            onPress={() => onChange({ limited: true })}
            style={styles.option}
          />
        </View>
      )}
      {limited && (
        <View>
          {!mayBeUnlimited && <Text style={styles.caption}>{t('account.card_payment.amount_setup')}</Text>}
          <View style={[styles.field, !!error && styles.wrong]}>
            <AmountInputText
              accessibilityLabel={`${t('account.card_payment.amount_setup')}: ${title}`}
              value={String(amount)}
              onChangeText={(typed) => onChange({ amount: Number(digitsOf(typed)) })}
              placeholder={t('product.holder_amount')}
              style={styles.input}
            />
            <Text>VND</Text>
          </View>
          {!!error && <Text style={styles.error}>{error}</Text>}
          {!!amount && <Text style={styles.words}>{amountInWords(amount)}</Text>}
          <Text style={styles.caption}>{t('account.card_payment.max_limit', { amount: group(scope.maxAmount) })}</Text>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: scaled(12), padding: scaled(12) },
  block: {
    paddingHorizontal: scaled(16),
    paddingBottom: scaled(12),
    borderRadius: Corners.card,
    backgroundColor: Colors.white,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: scaled(12), minHeight: 56 },
  texts: { flex: 1, gap: scaled(2), paddingVertical: scaled(8) },
  title: { fontSize: 16, fontWeight: '600' },
  quiet: { fontSize: 14, lineHeight: scaled(19), color: Colors.quiet },
  option: { minHeight: 44 },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: Colors.line,
  },
  wrong: { borderBottomColor: Colors.primary },
  input: { flex: 1, height: 44, fontSize: 16, fontWeight: '600' },
  error: { marginTop: scaled(6), fontSize: 14, color: Colors.primary },
  words: { marginTop: scaled(6), fontSize: 14, fontStyle: 'italic', color: Colors.quiet },
  caption: { marginTop: scaled(6), fontSize: 14, color: Colors.quiet },
  note: { fontSize: 14, lineHeight: scaled(19), color: Colors.quiet, textAlign: 'center' },
});
