import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { AmountInputText } from '#/components/fields/AmountInputText';
import { amountInWords, digitsOf } from '#/components/fields/amount';
import { FormRow } from '#/components/fields/FormRow';
import { RadioRows } from '#/components/fields/RadioRows';
import { Switch } from '#/components/fields/Switch';
import { FormPage } from '#/components/pages/FormPage';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { group } from '#/core/utils/amounts';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { changed, formOf, isLocalCardDebit, isNapasDebit, type LimitScope, type SideForm } from '../limits';
import type { CardsRoutes } from '../routes';
import { useLimitChange } from '../useLimitChange';

/** While an amount is wanted and none is typed, `limited` says so; the amount alone would mean "no limit". */
type Side = SideForm & { limited: boolean };

const KINDS = [
  [false, 'account.card_payment.un_limit_amount'],
  [true, 'account.card_payment.amount_setup'],
] as const;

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
  const [prove, busy] = useLimitChange(cardInfo);

  const isNapas = isNapasDebit(cardInfo);
  const isSingle = !abroad || isNapas || isLocalCardDebit(cardInfo);
  const sides = [
    { name: 'domestic', scope: domestic, title: isSingle ? label : domestic.label },
    ...(abroad && !isSingle ? [{ name: 'abroad', scope: abroad, title: abroad.label } as const] : []),
  ] as const;
  const wanted = ({ on, limited, amount }: Side) => ({ on, amount: limited ? amount : 0 });
  const change = changed(cardInfo, fieldItem, { domestic: wanted(form.domestic), abroad: wanted(form.abroad) });
  const isChanged = change.eventCodes.length + change.cardUsageLimits.length > 0;
  const lacksAmount = sides.some(({ name }) => form[name].on && form[name].limited && !form[name].amount);
  return (
    <FormPage
      title={t(label)}
      button={t('account.card_payment.confirm')}
      busy={busy}
      disabled={!isChanged && !lacksAmount}
      onContinue={() => void prove(change)}
    >
      {sides.map(({ name, scope, title }) => {
        const side = form[name];
        const set = (part: Partial<Side>) => setForm((now) => ({ ...now, [name]: { ...now[name], ...part } }));
        return (
          <Fragment key={name}>
            <FormRow
              bottomline={!side.on}
              content={isNapas && abroad ? t(subTitle) : undefined}
              right={<Switch isOn={side.on} onToggle={(on) => set({ on })} accessibilityLabel={t(title)} />}
            >
              <Text style={styles.title}>{t(title)}</Text>
            </FormRow>
            {side.on && <SetupLimitContent title={t(title)} {...{ scope, side, mayBeUnlimited }} onChange={set} />}
          </Fragment>
        );
      })}
      {(form.domestic.on || form.abroad.on) && <Text style={styles.note}>{t('account.card_payment.note')}</Text>}
    </FormPage>
  );
}

type SideProps = {
  title: string;
  scope: LimitScope;
  side: Side;
  mayBeUnlimited: boolean;
  onChange: (side: Partial<Side>) => void;
};

const SetupLimitContent = ({ title, scope, side: { limited, amount }, mayBeUnlimited, onChange }: SideProps) => (
  <FormRow
    bottomline
    title={mayBeUnlimited ? undefined : t('account.card_payment.amount_setup')}
    missing={limited && !amount && t('account.card_payment.require_amount_setup')}
    error={limited && amount > scope.maxAmount && t('account.card_payment.setupLimit_error')}
    content={limited ? t('account.card_payment.max_limit', { amount: group(scope.maxAmount) }) : undefined}
  >
    {mayBeUnlimited && <RadioRows options={KINDS} value={limited} onChange={(now) => onChange({ limited: now })} />}
    {limited && (
      <View style={styles.field}>
        <AmountInputText
          accessibilityLabel={`${t('account.card_payment.amount_setup')}: ${title}`}
          value={String(amount)}
          onChangeText={(typed) => onChange({ amount: Number(digitsOf(typed)) })}
          placeholder={t('product.holder_amount')}
          style={styles.input}
        />
        <Text>VND</Text>
      </View>
    )}
    {limited && !!amount && <Text style={styles.words}>{amountInWords(amount)}</Text>}
  </FormRow>
);

const styles = StyleSheet.create({
  title: { fontSize: 16, fontWeight: '600' },
  field: { flexDirection: 'row', alignItems: 'center' },
  input: { flex: 1, height: 44, fontSize: 16, fontWeight: '600' },
  words: { fontSize: 14, fontStyle: 'italic', color: Colors.quiet },
  note: { padding: scaled(16), fontSize: 14, lineHeight: scaled(19), color: Colors.quiet },
});
