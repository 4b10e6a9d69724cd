import { useState } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Loader } from '#/components/basics/Loading';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { FormRow } from '#/components/fields/FormRow';
import { TextInput } from '#/components/fields/TextInput';
import { useVisit } from '#/components/hooks/useVisit';
import { Topbar } from '#/components/pages/Topbar';
import { ModalSelect } from '#/components/pickers/ModalSelect';
import { PickList } from '#/components/pickers/PickList';
import { useAsk } from '#/core/ask';
import { popToPop, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { accountOperations } from '#/features/accounts/state/account';
import type { InvestigationReason } from '#/features/accounts/state/records';
import { endOf } from '#/features/auth/verification/usePayment';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { requestBody } from '../requestBody';
import type { SupportRoutes } from '../routes';

const LONGEST = 500;

/** Why the bank shall look into a transaction. */
export default function InvestiageScreenOpts({ route }: ScreenProps<SupportRoutes['InvestiageScreenOpts']>) {
  const { exchange, reasons } = route.params;
  const [reason, setReason] = useState<InvestigationReason>();
  const [picking, setPicking] = useState(false);
  const [detail, setDetail] = useState('');
  const [ask, sending] = useAsk();
  useVisit(
    route.key,
    () => dispatch(accountOperations.resetResult()),
    () => dispatch(accountOperations.resetInvestigate()),
  );

  // Without reasons to choose from the customer's own words take their place.
  const wantsDetail = reasons.length ? reason?.requireDescription : true;
  const isComplete = (reason || !reasons.length) && (!wantsDetail || detail.trim());

  const choose = (chosen: InvestigationReason) => {
    setPicking(false);
    setReason(chosen);
    if (!chosen.requireDescription) setDetail('');
  };
  const send = async () => {
    if (detail.trim().length > LONGEST) return Utils.toast(t('optrans.wrong_validate_extend'));
    const request = accountOperations.createRequest(requestBody(exchange, detail, reason?.value));
    const answer = await ask(request, { tellsTimeout: true });
    // Nothing leads back to what has been sent.
    popToPop();
    if (answer.ok) return push('OptsInvestiageResultScreen', { isSuccess: true, result: answer.data });
    const isUnknown = endOf(answer).end === 'unknown';
    push('OptsInvestiageResultScreen', { isSuccess: false, isUnknown, reason: answer.failure.message });
  };

  return (
    <View style={styles.page}>
      <Topbar title={t('optrans.invest')} />
      <KeyboardAvoidingView behavior="padding" style={styles.page}>
        <ScrollView keyboardShouldPersistTaps="handled" style={styles.page}>
          {!!reasons.length && (
            <FormRow
              title={t('optrans.reason_for_request')}
              bottomline
              onPress={() => setPicking(true)}
              right={<Icon name="icon-detail" size={20} color={Colors.check} />}
            >
              <Text style={!reason && styles.hint}>{reason?.text ?? t('optrans.select_reason_for_request')}</Text>
            </FormRow>
          )}
          {wantsDetail && (
            <FormRow title={t('optrans.request_detail')} bottomline>
              <TextInput
                accessibilityLabel={t('optrans.request_detail')}
                placeholder={t('optrans.write_request_detail')}
                value={detail}
                onChangeText={setDetail}
                multiline
                numberOfLines={3}
                style={styles.detail}
              />
              <Text style={styles.count}>
                {detail.length}/{LONGEST}
              </Text>
            </FormRow>
          )}
        </ScrollView>
        {!exchange.hideWarning && (
          <View style={styles.warning}>
            <Icon name="warning" size={20} color={Colors.primary2} />
            <Text style={styles.warningText}>{t('optrans.warning_invest_page')}</Text>
          </View>
        )}
        <ConfirmButton text={t('optrans.send_exchange')} loading={sending} disabled={!isComplete} onPress={send} />
      </KeyboardAvoidingView>
      <ModalSelect visible={picking} handleModal={setPicking} title={t('optrans.select_reason_for_request')}>
        <PickList
          data={reasons}
          labelOf={({ text }) => text}
          isChosen={({ value }) => value === reason?.value}
          onPick={choose}
        />
      </ModalSelect>
      <Loader modalVisible={sending} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  hint: { color: Colors.gray350 },
  detail: { height: 72, textAlignVertical: 'top' },
  count: { fontSize: 12, color: Colors.gray350, textAlign: 'right' },
  warning: { flexDirection: 'row', gap: scaled(8), paddingHorizontal: scaled(20), paddingTop: scaled(12) },
  warningText: { flex: 1, fontSize: 14, lineHeight: 20 },
});
