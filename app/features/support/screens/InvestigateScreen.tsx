import { useEffect, useState } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Loader } from '#/components/basics/Loading';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { FormRow } from '#/components/fields/FormRow';
import { RadioIndexItem } from '#/components/fields/RadioItem';
import { TextInput } from '#/components/fields/TextInput';
import { useVisit } from '#/components/hooks/useVisit';
import { LookupNote } from '#/components/messages/Loaded';
import { Topbar } from '#/components/pages/Topbar';
import { ModalSelect } from '#/components/pickers/ModalSelect';
import { PickList } from '#/components/pickers/PickList';
import type { ApiAction } from '#/core/api/types';
import { useAsk } from '#/core/ask';
import { useLoad } from '#/core/load';
import type { ScreenProps } from '#/core/routes';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { accountOperations } from '#/features/accounts/state/account';
import { systemAlert } from '#/platform/systemAlert';
import { Colors } from '#/themes/colors';
import { InvestigateSuccessModal } from '../components/InvestigateModals';
import { investigationBody } from '../requestBody';
import type { SupportRoutes } from '../routes';

type Requirement = { requirementName: string };
type Reason = { reason: string; listBkInvestRequirement?: Requirement[] | null };
type TransactionType = { id: string | number; nameType: string; listBkReason?: Reason[] | null };

const HINT =
  ' Đối với yêu cầu chuyển tiếp giao dịch sửa do sai, thiếu thông tin, quý khách vui lòng nhập thông tin đúng tại ô mô tả';

/** What is chosen by itself where there is no choice. */
const only = (list?: readonly unknown[] | null) => (list?.length === 1 ? 0 : -1);

type ChoicesProps = { names: string[]; chosen: number; onChoose: (index: number) => void };

const Choices = ({ names, chosen, onChoose }: ChoicesProps) => (
  <View role="radiogroup">
    {names.map((name, index) => (
      <Touchable
        key={name}
        wait={0}
        onPress={() => onChoose(index)}
        accessibilityRole="radio"
        accessibilityState={{ checked: index === chosen }}
      >
        <RadioIndexItem title={name} index={index} isSelectIndex={chosen} />
      </Touchable>
    ))}
  </View>
);

/** A request to look into a transaction, put together from the bank's own list of types, reasons and wishes. */
export default function InvestigateScreen({ route }: ScreenProps<SupportRoutes['InvestigateScreen']>) {
  const listed = useLoad(() => accountOperations.transInvestInfo() as ApiAction<TransactionType[] | null>);
  const types = listed.data;
  const [type, setType] = useState<TransactionType>();
  const [reasonAt, setReasonAt] = useState(-1);
  const [requirementAt, setRequirementAt] = useState(-1);
  const [content, setContent] = useState('');
  const [picking, setPicking] = useState(false);
  const [sent, setSent] = useState(false);
  const [ask, busy] = useAsk();
  useVisit(route.key, undefined, () => dispatch(accountOperations.resetInvestigate()));

  useEffect(() => {
    if (types) Utils.alert('', HINT);
  }, [types]);

  const reasons = type?.listBkReason ?? [];
  const reason = reasons[reasonAt];
  const requirements = reason?.listBkInvestRequirement ?? [];

  const chooseReason = (from: readonly Reason[], index: number) => {
    setReasonAt(index);
    setRequirementAt(only(from[index]?.listBkInvestRequirement));
  };
  const chooseType = (chosen: TransactionType) => {
    setPicking(false);
    setType(chosen);
    chooseReason(chosen.listBkReason ?? [], only(chosen.listBkReason));
  };
  const send = async () => {
    const choice = {
      type: type?.nameType,
      reason: reason?.reason,
      requirement: requirements[requirementAt]?.requirementName,
      content,
    };
    const { ok } = await ask(accountOperations.addInvest(investigationBody(route.params.exchange, choice)));
    if (ok) setSent(true);
  };
  const confirm = () =>
    systemAlert('', 'Quý khách chắc chắn muốn gửi tra soát này?', [
      { text: 'Hủy' },
      { text: 'Gửi', onPress: () => void send() },
    ]);

  return (
    <View style={styles.page}>
      <Topbar title="Tra soát" subTitle={t('account.title_exchange_detail')} />
      <KeyboardAvoidingView behavior="padding" style={styles.page}>
        <ScrollView keyboardShouldPersistTaps="handled" style={styles.page}>
          <FormRow
            title={type ? 'Loại giao dịch' : 'Loại giao dịch *'}
            bottomline
            onPress={() => setPicking(true)}
            right={<Icon name="icon-detail" size={20} color={Colors.check} />}
          >
            <Text style={!type && styles.hint}>{type?.nameType ?? 'Chọn loại giao dịch'}</Text>
          </FormRow>
          <LookupNote from={listed} />
          {!!reasons.length && (
            <FormRow title={reason ? 'Lý do ' : 'Lý do *'} bottomline>
              <Text style={styles.hint}>Chọn một trong các nguyên nhân tra soát dưới đây</Text>
              <Choices
                names={reasons.map((one) => one.reason)}
                chosen={reasonAt}
                onChoose={(index) => index !== reasonAt && chooseReason(reasons, index)}
              />
            </FormRow>
          )}
          {!!requirements.length && (
            <>
              <FormRow title={requirementAt < 0 ? 'Yêu cầu *' : 'Yêu cầu '} bottomline>
                <Choices
                  names={requirements.map(({ requirementName }) => requirementName)}
                  chosen={requirementAt}
                  onChoose={setRequirementAt}
                />
              </FormRow>
              <FormRow title={content ? 'Nội dung' : 'Nội dung *'}>
                <TextInput
                  accessibilityLabel="Nội dung"
                  placeholder="Nhập thông tin tra soát"
                  value={content}
                  onChangeText={setContent}
                  multiline
                  numberOfLines={3}
                  style={styles.content}
                />
              </FormRow>
            </>
          )}
        </ScrollView>
        <ConfirmButton text="Gửi tra soát" disabled={!content} onPress={confirm} />
      </KeyboardAvoidingView>
      <ModalSelect visible={picking} handleModal={setPicking} title="Loại giao dịch">
        <PickList data={types ?? []} labelOf={({ nameType }) => nameType} marked={false} onPick={chooseType} />
      </ModalSelect>
      <InvestigateSuccessModal visible={sent} />
      <Loader modalVisible={busy} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  hint: { color: Colors.gray350 },
  content: { height: 72, textAlignVertical: 'top' },
});
