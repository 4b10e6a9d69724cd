import { useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { FormRow, rowField } from '#/components/fields/FormRow';
import { TextInput, type TextInputProps } from '#/components/fields/TextInput';
import { LookupNote } from '#/components/messages/Loaded';
import { Page } from '#/components/pages/Page';
import type { BottomSheetHandle } from '#/components/sheets/BottomSheet';
import { useAsk } from '#/core/ask';
import { keptIn, useLookup } from '#/core/load';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { bareNumber } from '#/core/utils/bare';
import { useEntered } from '#/flows/keptForms';
import { Colors } from '#/themes/colors';
import { BankPicker } from '../components/BankPicker';
import { BranchPicker } from '../components/BranchPicker';
import { useOrder } from '../form/useOrder';
import type { InterbankRoutes } from '../interbankRoutes';
import type { BankListEntry } from '../records';
import { historyTransferOperations } from '../state/managertransfer';
import { transferOperations } from '../state/transfer';

const TITLES = {
  N: 'transfer.title_internal',
  A: 'transfer.title_interbank247',
  C: 'transfer.title_interbank_card',
  Y: 'transfer.title_interbank',
} as const;

const Entry = ({ title, ...input }: TextInputProps & { title: string }) => (
  <FormRow title={title} bottomline>
    <TextInput accessibilityLabel={title} maxLength={30} autoCorrect={false} {...input} style={rowField} />
  </FormRow>
);

type ChoiceProps = { title: string; value?: string; holder: string; onPress: () => void };

const Choice = ({ title, value, holder, onPress }: ChoiceProps) => (
  <FormRow
    title={title}
    bottomline
    onPress={onPress}
    right={<Icon name="icon-detail" size={20} color={Colors.brand} />}
  >
    <Text style={!value && styles.hint}>{value || holder}</Text>
  </FormRow>
);

/** Saves somebody whom the customer has not paid yet. */
export default function AddBenefitScreen({ route }: ScreenProps<InterbankRoutes['AddBenefitScreen']>) {
  const { type } = route.params;
  const isNormal = type === 'Y';
  const isCard = type === 'C';
  const { rolloutAcc, ...chosen } = useOrder();
  const { toBenefitBank, toBenefitBranch, benefitSelected, isQuery } = chosen;
  const [alias, setAlias] = useEntered('alias', '');
  const [number, setNumber] = useEntered('number', '');
  const [typedName, setTypedName] = useEntered('name', '');
  const [ask, busy] = useAsk();
  const banks = useRef<BottomSheetHandle>(null);
  const branches = useRef<BottomSheetHandle>(null);
  const pickBank = (bank: BankListEntry) => {
    dispatch(transferOperations.selectBank(bank));
    branches.current?.show();
  };

  const account = bareNumber(number);
  // A name that was found for another number or bank is nobody's here.
  const isFound = benefitSelected?.beneficiaryAccountNo === account && (type === 'N' || isQuery);
  const foundName = !isNormal && isFound ? benefitSelected.beneficiaryName : undefined;
  // Nobody chooses a card's bank: it is found with the card, and is that card's alone.
  const bank = isCard && !isFound ? null : toBenefitBank;
  const bankCode = (!isCard && toBenefitBank?.bankNo) || '';

  /** Who receives there is asked for once the number stands, not at each of its digits. */
  const [wanted, setWanted] = useState('');
  const isWanted = !isNormal && !!account && wanted === account;
  const needsPayer = type === 'A' || isCard;
  const payers = keptIn(rolloutAcc, useLookup(needsPayer ? '' : undefined, transferOperations.getRolloutAcc));
  const fromAcct = rolloutAcc[0]?.acctNo;
  const named = useLookup<object, unknown>(
    isWanted && (fromAcct || !needsPayer) ? { account, bankCode, fromAcct } : undefined,
    () =>
      needsPayer
        ? transferOperations.getAccInterbank({
            bankCode,
            beneficiaryAccount: account,
            type: isCard ? 'cardType' : 'acctType',
            fromAcct,
          })
        : transferOperations.getAccInternal({ toBenefitAcc: account }),
  );

  const submit = async () => {
    const body = {
      transType: type,
      accNo: account,
      accName: Utils.clean_vietnamese(foundName ?? typedName),
      accAlias: Utils.clean_vietnamese(alias),
      bankNo: bank?.bankNo ?? '',
      branchName: toBenefitBranch?.bankOrgName ?? '',
      isTrust: false,
      benefId: '',
      certificateNo: '',
    };
    const checked = await ask(historyTransferOperations.validateAddNewBenefit(body), { repeatable: true });
    if (!checked.ok) return;
    const { tokenTransaction, accName = '' } = checked.data ?? {};
    push('BenefitConfirm', {
      ...body,
      tokenTransaction,
      accName: body.accName || accName,
      bankName: bank?.bankName ?? '',
      title: t(TITLES[type]),
    });
  };

  return (
    <Page title={t('transfer.add_benefit')} subTitle={t(TITLES[type])}>
      <ScrollView keyboardShouldPersistTaps="handled">
        <Entry
          title={t('transfer.alias')}
          placeholder={t('transfer.holder_input_alias')}
          value={alias}
          onChangeText={setAlias}
          returnKeyType="next"
        />
        {(isNormal || type === 'A') && (
          <Choice
            title={t('transfer.benefit_bank')}
            value={toBenefitBank?.bankName}
            holder={t('transfer.holder_input_bank')}
            onPress={() => banks.current?.show()}
          />
        )}
        {isNormal && (
          <Choice
            title={t('transfer.benefit_branch')}
            value={toBenefitBranch?.bankOrgName}
            holder={t('transfer.holder_input_branch')}
            onPress={() => (toBenefitBank ? branches : banks).current?.show()}
          />
        )}
        <Entry
          title={t(isCard ? 'transfer.benefit_card' : 'transfer.benefit_account')}
          placeholder={t(isCard ? 'transfer.holder_input_card' : 'transfer.holder_input_acctno')}
          value={number}
          onChangeText={setNumber}
          returnKeyType="search"
          onSubmitEditing={() => setWanted(account)}
        />
        {isWanted && <LookupNote from={needsPayer && !fromAcct ? payers : named} />}
        {isNormal ? (
          <Entry
            title={t('transfer.benefit_name')}
            placeholder={t('transfer.holder_input_name')}
            value={typedName}
            onChangeText={setTypedName}
            returnKeyType="done"
          />
        ) : (
          <FormRow title={t('transfer.benefit_name')} bottomline>
            <Text style={[styles.name, !foundName && styles.hint]}>
              {foundName || t('transfer.input_benefit_name')}
            </Text>
          </FormRow>
        )}
      </ScrollView>
      <ConfirmButton text={t('action.action_complete')} loading={busy} onPress={submit} />
      <BankPicker ref={banks} kind={type} onPick={pickBank} />
      {isNormal && (
        <BranchPicker
          ref={branches}
          bank={toBenefitBank}
          onPick={(branch) => dispatch(transferOperations.selectBranch(branch))}
        />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  hint: { color: Colors.faint },
  name: { minHeight: 24 },
});
