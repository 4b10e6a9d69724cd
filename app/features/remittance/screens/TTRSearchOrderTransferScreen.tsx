import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { SearchInput } from '#/components/fields/SearchInput';
import { FormPage } from '#/components/pages/FormPage';
import { DatePicker } from '#/components/pickers/DatePicker';
import { PickField } from '#/components/pickers/PickField';
import { pop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { bankNow } from '#/core/utils/bankNow';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { TTR_CATEGORY_CODE } from '../codes';
import type { RemittanceRoutes } from '../routes';

const PURPOSES = [
  { code: '', text: 'transfer.all' },
  { code: TTR_CATEGORY_CODE.TUITION, text: 'ttr.tuition' },
  { code: TTR_CATEGORY_CODE.SUBSISTENCE, text: 'ttr.subsistence' },
  { code: TTR_CATEGORY_CODE.ALLOWANCE, text: 'ttr.relativeAllowance' },
] as const;
type Purpose = (typeof PURPOSES)[number];

/** Looks for orders by beneficiary, purpose and day. */
export default function TTRSearchOrderTransferScreen({
  route,
}: ScreenProps<RemittanceRoutes['TTRSearchOrderTransferScreen']>) {
  const [beneficiaryName, setName] = useState('');
  const [purpose, setPurpose] = useState<Purpose>();
  const [start, setStart] = useState(() => dayjs(bankNow()).subtract(1, 'month').toDate());
  const [end, setEnd] = useState(bankNow);
  const [refusals, setRefusals] = useState(0);
  const take = (from: Date, to: Date) => {
    if (Utils.getDayDiff(from, to) < 0) {
      // The fields show again what holds.
      setRefusals(refusals + 1);
      return Utils.alert(t('application.title_alert_notification'), t('ttr.error_date_range'));
    }
    setStart(from);
    setEnd(to);
  };
  const search = () => {
    pop();
    route.params.onSearchCallback({
      beneficiaryName: beneficiaryName.trim(),
      // Both days count whole, by the bank's hours.
      fromDate: new Date(`${Utils.toStringDate(start)}T00:00:00+07:00`).toISOString(),
      toDate: new Date(`${Utils.toStringDate(end)}T23:59:59.999+07:00`).toISOString(),
      ...(purpose && { purposeCode: purpose.code }),
    });
  };
  const day = (label: string, date: Date, choose: (day: Date) => void) => (
    <View style={styles.half}>
      <Text style={styles.label}>{label}</Text>
      <DatePicker key={refusals} date={date} maxDate={bankNow()} onPressConfirm={choose} style={styles.field} />
    </View>
  );
  return (
    <FormPage
      title={t('ttr.search')}
      subTitle={t('ttr.manage_transfer_order')}
      busy={false}
      button={t('ttr.search')}
      onContinue={search}
    >
      <SearchInput
        value={beneficiaryName}
        onChangeText={setName}
        autoCapitalize="none"
        placeholder={t('ttr.search_benificiary_name')}
      />
      <PickField
        title={t('ttr.transfer_purpose')}
        data={PURPOSES}
        chosen={t(purpose?.text ?? 'transfer.all')}
        labelOf={({ text }) => t(text)}
        isChosen={({ code }) => code === (purpose?.code ?? '')}
        icon="icon-ttr-dropdown"
        onPick={setPurpose}
      />
      <View style={styles.days}>
        {day(t('transfer.start_date'), start, (date) => take(date, end))}
        {day(t('transfer.to_date'), end, (date) => take(start, date))}
      </View>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  days: { flexDirection: 'row', gap: scaled(24), paddingHorizontal: scaled(16), paddingTop: scaled(12) },
  half: { flex: 1 },
  label: { fontSize: 14, color: Colors.quiet },
  field: { borderBottomWidth: 1, borderBottomColor: Colors.line },
});
