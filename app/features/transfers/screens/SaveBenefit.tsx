import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { FormRow, rowField } from '#/components/fields/FormRow';
import { TextInput } from '#/components/fields/TextInput';
import { ConfirmItem } from '#/components/lists/ConfirmItem';
import { Page } from '#/components/pages/Page';
import { useCommand } from '#/core/hold';
import { pop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { scaled } from '#/themes/scale';
import { receiverAccount } from '../ending/orderFacts';
import type { InterbankRoutes } from '../interbankRoutes';
import { historyTransferOperations } from '../state/managertransfer';

/** Keeps the receiver of a finished transfer under a name of the customer's own. */
export default function SaveBenefit({ route }: ScreenProps<InterbankRoutes['SaveBenefit']>) {
  const { lblBenefitName, lblBenefitBankName, data } = route.params;
  const [alias, setAlias] = useState('');
  const [command, busy] = useCommand();

  const save = async () => {
    const body = {
      tokenTransaction: data?.tokenTransaction,
      alias: Utils.clean_vietnamese(alias),
      trustAlias: false,
      certificateNo: '',
    };
    if (!(await command(historyTransferOperations.addBenefit(body), { repeatable: true })).ok) return;
    Utils.toast(t('transfer.add_benefit_success'));
    pop();
  };
  const fact = { icon: false, style: styles.fact };
  return (
    <Page title={t('transfer.manager_benefit')} subTitle={t('transfer.add_benefit')}>
      <ScrollView keyboardShouldPersistTaps="handled">
        <FormRow title={t('transfer.alias')} bottomline>
          <TextInput
            accessibilityLabel={t('transfer.alias')}
            placeholder={t('transfer.holder_input_alias')}
            value={alias}
            onChangeText={setAlias}
            maxLength={30}
            autoCorrect={false}
            returnKeyType="done"
            style={rowField}
          />
        </FormRow>
        <ConfirmItem {...fact} title={t('transfer.benefit_account')} content={receiverAccount(route.params)} />
        <ConfirmItem {...fact} title={t('transfer.benefit_name_human')} content={lblBenefitName} />
        <ConfirmItem {...fact} title={t('transfer.benefit_bank')} content={lblBenefitBankName || 'QZB'} />
      </ScrollView>
      <ConfirmButton text={t('action.action_complete')} loading={busy} onPress={save} />
    </Page>
  );
}

const styles = StyleSheet.create({
  fact: { paddingHorizontal: scaled(16) },
});
