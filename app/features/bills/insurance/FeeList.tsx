/*
 * Draws what can be paid on one policy as rows with a tick, and the total below them. The choice
 * itself belongs to the parent: a tick, a typed amount or a picked fee goes up through onChoose as
 * a whole new choice and comes back as a prop. Amounts, warnings and the total are worked out from
 * policy and choice by the helpers in premium, so they cannot drift apart from the ticks. The
 * other fee is picked on a screen of its own, which hands it back.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { amountText } from '#/components/fields/AmountLabel';
import { SelectInput } from '#/components/fields/SelectInput';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { useHandedOn } from '#/core/useEvent';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Type } from '#/themes/sizes';
import { type Choice, type Extra, lacksFee, premiumOf, typedOf, warningOf } from './premium';
import type { OtherFee, Policy } from './records';

type Props = { policy: Policy; choice: Choice; onChoose: (choice: Choice) => void };

/** What can be paid on a policy, each with its tick, and what that comes to. */
export function FeeList({ policy, choice, onChoose }: Props) {
  const { premiumAmount, policyStatus } = policy;
  const { scheduled, other, otherFee, otherAmount } = choice;
  // Builds on the choice of this render, so fields that belong together must go into one call; a
  // second call would start from the same old choice and drop the first.
  const change = (fields: Partial<Choice>) => onChoose({ ...choice, ...fields });
  // The row for an amount that can be paid back. It can be ticked only when the insurer names a
  // sum above 0 and the status is IF, and typed in only once ticked. An emptied field is kept as
  // null and stays empty, while an untouched one shows the full sum.
  const extra = (name: Extra, text: string) => (
    <SelectInput
      text={text}
      checked={choice[name]}
      disable={!(policy[name] > 0 && policyStatus === 'IF')}
      onCheck={() => change({ [name]: !choice[name] })}
      value={typedOf(policy, choice, name)}
      editable={policy[name] > 0 && !!choice[name]}
      onChange={(amount) => change({ typed: { ...choice.typed, [name]: amount } })}
      textWarning={warningOf(policy, choice, name)}
    />
  );
  const onSelectOtherFee = useHandedOn('fee', (chosen: { other: OtherFee; amount: string }) =>
    change({ otherFee: chosen.other, otherAmount: chosen.amount }),
  );
  // A policy without a fee list opens the screen with an empty one. The earlier fee and amount go
  // along, so the screen knows what was picked before.
  const pickOther = () =>
    push('PrudentialOtherFee', {
      otherFees: policy.otherFees ?? [],
      premiumAmount,
      otherFee,
      otherAmount,
      onSelectOtherFee,
    });
  // The premium is paid whole or not at all, hence its field is never editable, and a premium of 0
  // cannot be ticked. With 3,000,000 ticked and another fee of 70,000, the total reads 3,070,000.
  return (
    <View>
      <Text accessibilityRole="header" style={styles.title}>
        {t('insurence.fee')}
      </Text>
      <SelectInput
        text={t('insurence.schedule_fee')}
        checked={scheduled}
        disable={!Number(premiumAmount)}
        onCheck={() => change({ scheduled: !scheduled })}
        value={premiumAmount}
        editable={false}
      />
      {extra('apl', t('insurence.auto_fee'))}
      {extra('opl', t('insurence.advance_fee'))}
      <SelectInput
        text={t('insurence.other_fee')}
        checked={other}
        onCheck={() => change({ other: !other })}
        isTypeSelect
        isShowContent={!!other}
        isLine={!!other}
        value={otherFee?.name}
        textHolder={t('insurence.otherfee_holder')}
        missing={lacksFee(choice)}
        detailValue={otherFee && amountText(otherAmount)}
        onPress={pickOther}
      />
      <View style={styles.total}>
        <Text>{t('insurence.total_amount')}</Text>
        <Text style={styles.sum}>{amountText(premiumOf(policy, choice).total)}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: scaled(20), marginHorizontal: scaled(16), fontSize: Type.strong, fontWeight: 'bold' },
  total: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    gap: scaled(12),
    margin: scaled(16),
    paddingTop: scaled(16),
    borderTopWidth: 1,
    borderTopColor: Colors.line,
  },
  sum: { fontSize: Type.heading, fontWeight: 'bold' },
});
