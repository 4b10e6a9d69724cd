import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { amountText } from '#/components/fields/AmountLabel';
import { FormRow } from '#/components/fields/FormRow';
import { Radio } from '#/components/fields/Radio';
import { TermsConditionRow } from '#/components/fields/TermsRow';
import { InfoRows } from '#/components/lists/InfoRows';
import { FormPage } from '#/components/pages/FormPage';
import { PendingPage } from '#/components/pages/PendingPage';
import { NoteLinkButton } from '#/components/sheets/NoteLinkButton';
import { useAsk } from '#/core/ask';
import { useLoad } from '#/core/load';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { CollateralLines } from '../components/CollateralLines';
import { percentPerYear } from '../flows';
import type { ClosingOption, OverdraftsRoutes } from '../routes';
import { odSavingOperations } from '../state/overdraft';

const OPTIONS = {
  not_settlement: 'overdraft.fromOnlineSaving.confirm_settle',
  settlement: 'overdraft.fromOnlineSaving.confirm',
} as const;

/** One overdraft, and how it is to be closed. */
export default function CloseODScreen({ route }: ScreenProps<OverdraftsRoutes['CloseODScreen']>) {
  const { accountNumber } = route.params;
  const [option, setOption] = useState<ClosingOption>('not_settlement');
  const [agreed, setAgreed] = useState(false);
  const [ask, preparing] = useAsk();

  const titles = {
    title: t('overdraft.fromOnlineSaving.title'),
    subTitle: t('overdraft.fromOnlineSaving.closeScreenTitle'),
  };
  const found = useLoad(() => odSavingOperations.getRegistedInfo({ accountNumber }));
  const info = found.data;
  if (!info) return <PendingPage {...titles} from={found} />;

  const tier = info.odTier?.[0];
  const { odAccount } = info;
  const deposit = tier?.listCollat?.[0];
  const settles = option === 'settlement';
  const goOn = async () => {
    if (!tier) return;
    const settled = settles && deposit ? [deposit.receiptNo] : [];
    const again = () => odSavingOperations.prepareClose(accountNumber, tier.seqNo, settled);
    const answer = await ask(again(), { repeatable: true });
    if (answer.ok) push('CloseODVerify', { accountNumber, option, closed: info, challenge: answer.data, again });
  };
  return (
    <FormPage
      {...titles}
      busy={preparing}
      disabled={!tier || (settles && !agreed)}
      onContinue={goOn}
      terms={
        settles &&
        deposit && (
          <TermsConditionRow text={t('saving.confirm_finalization')} isChecked={agreed} onChecked={setAgreed} />
        )
      }
    >
      <InfoRows
        infos={[
          { label: t('overdraft.account'), content: odAccount.accountInString },
          { label: t('overdraft.fromOnlineSaving.overdraftLimit'), content: amountText(odAccount.overdraftLimit) },
          {
            label: t('overdraft.interest_rate'),
            content: percentPerYear(tier?.odInterest) ?? '-',
          },
          {
            label: t('overdraft.fromOnlineSaving.overdraft_balance'),
            content: amountText(Math.max(0, -odAccount.ledgerBalance)),
          },
          {
            label: t('overdraft.fromOnlineSaving.provisional_interest_amount'),
            content: amountText(odAccount.accruedInterestOverdraf),
          },
        ]}
      />
      <View style={styles.options}>
        {(Object.keys(OPTIONS) as ClosingOption[]).map((one) => (
          <Radio
            key={one}
            checked={option === one}
            text={t(OPTIONS[one])}
            // Without a saving there is nothing to settle.
            disable={one === 'settlement' && !deposit}
            textStyle={one === 'settlement' && !deposit && styles.quiet}
            onPress={() => setOption(one)}
            style={styles.option}
          />
        ))}
        <NoteLinkButton text={t('overdraft.fromOnlineSaving.note')} style={styles.note} />
      </View>
      {settles && deposit && (
        <FormRow title={t('overdraft.fromOnlineSaving.overdraft_info')} bottomline>
          <CollateralLines {...deposit.receiptInfo} />
        </FormRow>
      )}
    </FormPage>
  );
}

const styles = StyleSheet.create({
  options: {
    padding: scaled(16),
    gap: scaled(4),
    borderTopWidth: 8,
    borderTopColor: Colors.ground,
  },
  option: { minHeight: 44 },
  quiet: { color: Colors.faint },
  note: { justifyContent: 'flex-start' },
});
