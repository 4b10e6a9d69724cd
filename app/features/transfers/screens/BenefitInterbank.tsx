import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { useScreenView } from '#/analytics/useScreenView';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { FormRow, rowField } from '#/components/fields/FormRow';
import { TextInput } from '#/components/fields/TextInput';
import { Topbar } from '#/components/pages/Topbar';
import type { BottomSheetHandle } from '#/components/sheets/BottomSheet';
import { useAsk } from '#/core/ask';
import { pop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch, getState, useSelector } from '#/core/store';
import { type TextKey, t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { beneficiaryTracking } from '../beneficiaryTracking';
import { BankPicker } from '../components/BankPicker';
import { BeneficiaryList } from '../components/BeneficiaryList';
import { BranchPicker } from '../components/BranchPicker';
import type { InterbankRoutes } from '../interbankRoutes';
import { savedFor } from '../savedBeneficiaries';
import { transferOperations } from '../state/transfer';
import type { Beneficiary } from '../types';

/** Who receives a transfer at another bank: looked up there for a fast one, named by the customer for a normal one. */
export default function BenefitInterbank({ route }: ScreenProps<InterbankRoutes['BenefitInterbank']>) {
  const transfer = useSelector((state) => state.transfer);
  // The accounts may have arrived after the form was left.
  const { type, selectedAcc = transfer.rolloutAcc[0]?.acctNo } = route.params;
  const isNormal = type === 'Y';
  const { toBenefitBank, toBenefitBranch, benefitSelected } = transfer;
  const [number, setNumber] = useState(benefitSelected?.beneficiaryAccountNo ?? '');
  const [name, setName] = useState(benefitSelected?.beneficiaryName ?? '');
  const [query, setQuery] = useState('');
  const [ask, busy] = useAsk();
  const banks = useRef<BottomSheetHandle>(null);
  const branches = useRef<BottomSheetHandle>(null);
  const showBranches = () => branches.current?.show();
  const track = beneficiaryTracking(type, selectedAcc);
  useScreenView('CASH_SCREENVIEW_INFO_BENEFICIARY_ACCOUNT', 'info_beneficiary_account');

  const lookUp = async (account: string, bankCode = '', picked?: Beneficiary) => {
    const pressed = Date.now();
    const body = {
      bankCode,
      beneficiaryAccount: account.trim(),
      type: type === 'C' ? 'cardType' : 'acctType',
      fromAcct: selectedAcc,
    };
    const answer = await ask(transferOperations.getAccInterbank(body), { repeatable: true });
    if (answer.ok) track.chosen({ ...getState()?.transfer.benefitSelected, ...picked }, pressed);
    else track.refused(AppsflyerTracker.createErrorInfo(answer.failure), pressed);
    // Also after a refusal: the offer of a normal transfer is answered by the form below.
    pop();
  };

  const pick = (one: Beneficiary) => {
    setNumber(one.beneficiaryAccountNo ?? '');
    setName(one.beneficiaryName ?? '');
    if (!isNormal) return lookUp(one.beneficiaryAccountNo ?? '', one.beneficiaryBankId, one);
    dispatch(transferOperations.selectBenefitAcc(one));
    track.chosen(one, Date.now());
    const { toBenefitBank: bank, toBenefitBranch: branch } = getState()?.transfer ?? {};
    if (bank && branch) pop();
  };

  const refuse = (key: TextKey) => {
    const text = t(key);
    Utils.toast(text);
    track.refused({ error_info: { error_data: text, error_message: text } }, Date.now());
  };
  const submit = () => {
    if (!number.trim()) return refuse('transfer.mess_select_benefit_acc');
    if (type !== 'C' && !toBenefitBank) return refuse('transfer.mess_select_bank');
    if (!isNormal) return lookUp(number, toBenefitBank?.bankNo);
    if (!toBenefitBranch) return showBranches();
    const named = { beneficiaryAccountNo: number.trim(), beneficiaryName: name };
    dispatch(transferOperations.selectBenefitAccInterbank(named));
    track.chosen({ ...named, beneficiaryBankName: toBenefitBank?.bankName }, Date.now());
    pop();
  };

  return (
    <View style={styles.page}>
      <Topbar title={t('transfer.title')} subTitle={t('transfer.title_benefit')} />
      <FormRow bottomline>
        <TextInput
          accessibilityLabel={t('transfer.input_benefit')}
          placeholder={t('transfer.input_benefit')}
          value={number}
          onChangeText={(text) => {
            setNumber(text);
            setQuery(text);
          }}
          maxLength={30}
          keyboardType={type === 'C' ? 'numeric' : 'default'}
          autoCorrect={false}
          returnKeyType="done"
        />
      </FormRow>
      {isNormal && (
        <FormRow title={t('transfer.benefit_name')} bottomline>
          <TextInput
            accessibilityLabel={t('transfer.benefit_name')}
            placeholder={t('transfer.holder_input_name')}
            value={name}
            onChangeText={setName}
            maxLength={150}
            autoCorrect={false}
            style={rowField}
          />
        </FormRow>
      )}
      {type !== 'C' && (
        <FormRow
          title={t('transfer.benefit_bank')}
          bottomline
          onPress={() => banks.current?.show()}
          right={<Icon name="icon-detail" size={20} color={Colors.check} />}
        >
          <Text style={toBenefitBank ? styles.bank : styles.hint}>
            {toBenefitBank?.bankName ?? t('transfer.holder_input_bank')}
          </Text>
          {!!toBenefitBranch && <Text>{toBenefitBranch.bankOrgName}</Text>}
        </FormRow>
      )}
      <View style={styles.list}>
        <BeneficiaryList
          data={savedFor(type, transfer)}
          payingAccount={selectedAcc}
          query={query}
          disabled={busy}
          onPick={pick}
        />
      </View>
      <ConfirmButton loading={busy} onPress={submit} />
      <BankPicker ref={banks} kind={type} selectBranch={isNormal ? showBranches : undefined} />
      {isNormal && <BranchPicker ref={branches} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  bank: { fontWeight: 'bold' },
  hint: { color: Colors.gray350 },
  list: { flex: 1, paddingHorizontal: scaled(16) },
});
