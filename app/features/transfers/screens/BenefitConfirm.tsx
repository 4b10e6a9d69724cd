import { ScrollView, StyleSheet } from 'react-native';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { ConfirmItem } from '#/components/lists/ConfirmItem';
import { Page } from '#/components/pages/Page';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { accountText } from '#/core/utils/figures';
import { useEnding } from '#/flows/verification/useEnding';
import { scaled } from '#/themes/scale';
import type { InterbankRoutes } from '../interbankRoutes';
import { historyTransferOperations } from '../state/managertransfer';

/** A new beneficiary before it is saved. */
export default function BenefitConfirm({ route }: ScreenProps<InterbankRoutes['BenefitConfirm']>) {
  const { title, bankName, tokenTransaction, ...benefit } = route.params;
  const { transType, accNo, accName, accAlias, branchName } = benefit;
  const { complete, busy } = useEnding();

  const save = () => {
    const body = { ...benefit, sessionId: '0', otpInput: '', tokenTransaction };
    return complete(
      { request: () => historyTransferOperations.addNewBenefit(body) },
      {
        words: { refused: t('transfer.benefit_not_saved') },
        result: () => push('AddBenefitSuccess', { transType }),
        failed: () => ({ redoTransaction: 'ManagerBenefit', redoParams: { transType } }),
        open: { at: { name: 'transfer.manager_benefit', open: () => push('ManagerBenefit', { transType }) } },
      },
    );
  };
  return (
    <Page title={t('transfer.add_benefit')} subTitle={title}>
      <ScrollView contentContainerStyle={styles.facts}>
        {!!accAlias && <ConfirmItem title={t('transfer.alias')} content={accAlias} />}
        <ConfirmItem
          title={t(transType === 'C' ? 'transfer.benefit_card' : 'transfer.benefit_account')}
          content={transType === 'N' ? accountText(accNo) : accNo}
        />
        <ConfirmItem title={t('transfer.benefit_name')} content={accName} />
        {(transType === 'Y' || transType === 'A') && (
          <ConfirmItem title={t('transfer.benefit_bank')} content={bankName} />
        )}
        {transType === 'Y' && <ConfirmItem title={t('transfer.benefit_branch')} content={branchName} />}
      </ScrollView>
      <ConfirmButton loading={busy} onPress={save} />
    </Page>
  );
}

const styles = StyleSheet.create({
  facts: { paddingHorizontal: scaled(16) },
});
