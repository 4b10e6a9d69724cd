import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { FormRow } from '#/components/fields/FormRow';
import { TextInput } from '#/components/fields/TextInput';
import { useVisit } from '#/components/hooks/useVisit';
import { FormPage } from '#/components/pages/FormPage';
import { PickField } from '#/components/pickers/PickField';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { accountOperations } from '#/features/accounts/state/account';
import type { InvestigationReason } from '#/features/accounts/state/records';
import { useEntered } from '#/flows/keptForms';
import { useEnding } from '#/flows/verification/useEnding';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { requestBody } from '../requestBody';
import type { SupportRoutes } from '../routes';
import { lookBeforeWriting, sentAway } from '../unanswered';

const LONGEST = 500;

/** Why the bank shall look into a transaction. */
export default function InvestiageScreenOpts({ route }: ScreenProps<SupportRoutes['InvestiageScreenOpts']>) {
  const { exchange, reasons } = route.params;
  const [reason, setReason] = useEntered<InvestigationReason | undefined>('reason', undefined);
  const [detail, setDetail] = useEntered('detail', '');
  const { complete, busy } = useEnding();
  useVisit(
    route.key,
    () => dispatch(accountOperations.resetResult()),
    () => dispatch(accountOperations.resetInvestigate()),
  );

  // Without reasons to choose from the customer's own words take their place.
  const wantsDetail = reasons.length ? reason?.requireDescription : true;
  const isComplete = (reason || !reasons.length) && (!wantsDetail || detail.trim());

  const choose = (chosen: InvestigationReason) => {
    setReason(chosen);
    if (!chosen.requireDescription) setDetail('');
  };
  const send = () => {
    if (detail.trim().length > LONGEST) return Utils.toast(t('optrans.wrong_validate_extend'));
    void complete(
      {
        request: () => accountOperations.createRequest(requestBody(exchange, detail, reason?.value)),
      },
      {
        proof: ({ workOrderCode }) => workOrderCode,
        result: (result) => push('OptsInvestiageResultScreen', { isSuccess: true, result }),
        refused: (failure) => push('OptsInvestiageResultScreen', { isSuccess: false, reason: failure?.message }),
        open: lookBeforeWriting('requests'),
        away: sentAway(),
      },
    );
  };

  return (
    <FormPage
      title={t('optrans.invest')}
      busy={busy}
      disabled={!isComplete}
      button={t('optrans.send_exchange')}
      onContinue={send}
      terms={
        !exchange.hideWarning && (
          <View style={styles.warning}>
            <Icon name="warning" size={20} color={Colors.brand} />
            <Text style={styles.warningText}>{t('optrans.warning_invest_page')}</Text>
          </View>
        )
      }
    >
      {!!reasons.length && (
        <PickField
          title={t('optrans.reason_for_request')}
          titleModal={t('optrans.select_reason_for_request')}
          prompt={t('optrans.select_reason_for_request')}
          chosen={reason?.text}
          data={reasons}
          labelOf={({ text }) => text}
          isChosen={({ value }) => value === reason?.value}
          onPick={choose}
        />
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
    </FormPage>
  );
}

const styles = StyleSheet.create({
  detail: { height: 72, textAlignVertical: 'top' },
  count: { fontSize: 12, color: Colors.faint, textAlign: 'right' },
  warning: { flexDirection: 'row', gap: scaled(8), paddingTop: scaled(12) },
  warningText: { flex: 1, fontSize: 14, lineHeight: 20 },
});
