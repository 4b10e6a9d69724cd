import dayjs from 'dayjs';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { Page } from '#/components/pages/Page';
import { DatePicker } from '#/components/pickers/DatePicker';
import { TappableField } from '#/components/pickers/SelectButton';
import { replace } from '#/core/navigation';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { bankNow } from '#/core/utils/bankNow';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { ANY_STATUS, CashCodeStatusPicker } from '../components/CashCodeStatusPicker';

const monthsAgo = (months: number) => dayjs(bankNow()).subtract(months, 'month').toDate();
const isBefore = (day: Date, other: Date) => Utils.getDayDiff(day, other) > 0;

/** Looks for codes among those that the list has loaded. */
export default function FilterCashByCode() {
  const codes = useSelector(({ cashByCode }) => cashByCode.lstCashByCode);
  const [status, setStatus] = useState(ANY_STATUS);
  const [start, setStart] = useState(() => monthsAgo(1));
  const [end, setEnd] = useState(bankNow);
  const picker = useRef<{ setVisible: (visible: boolean) => void }>(null);

  const outOfOrder = () => Utils.alert(t('application.title_alert_notification'), t('ttr.error_date_range'));
  const startOn = (day: Date) => {
    const earliest = monthsAgo(3);
    if (isBefore(end, day)) outOfOrder();
    else setStart(isBefore(day, earliest) ? earliest : day);
  };
  const endOn = (day: Date) => (isBefore(day, start) ? outOfOrder() : setEnd(day));

  const search = () => {
    const lstSearch = (codes ?? []).filter(
      ({ dateFrom, status: code }) =>
        !isBefore(Utils.toDateObject(dateFrom), start) &&
        !isBefore(end, Utils.toDateObject(dateFrom)) &&
        (!status.code || code === status.code),
    );
    replace('FilterResultCashByCode', { lstSearch });
  };
  const day = (label: string, date: Date, choose: (day: Date) => void) => (
    <View style={styles.half}>
      <Text style={styles.label}>{label}</Text>
      <DatePicker
        date={date}
        maxDate={bankNow()}
        onPressConfirm={choose}
        dateStyle={styles.date}
        style={styles.field}
      />
    </View>
  );
  return (
    <Page rightIcon={null}>
      <View style={styles.form}>
        <TappableField
          title={t('cash_by_code.trans_status')}
          label={t(status.text)}
          onPress={() => picker.current?.setVisible(true)}
        />
        <View style={styles.days}>
          {day(t('transfer.start_date'), start, startOn)}
          {day(t('transfer.to_date'), end, endOn)}
        </View>
      </View>
      <ConfirmButton text={t('ttr.search')} onPress={search} />
      <CashCodeStatusPicker ref={picker} titleModal={t('cash_by_code.trans_status')} onSelected={setStatus} />
    </Page>
  );
}

const styles = StyleSheet.create({
  form: { flex: 1, paddingHorizontal: scaled(16), gap: scaled(12) },
  days: { flexDirection: 'row', gap: scaled(16) },
  half: { flex: 1 },
  label: { fontSize: 12, fontWeight: 'bold', color: Colors.brand },
  field: { borderBottomWidth: 1, borderBottomColor: Colors.line },
  date: { color: Colors.text },
});
