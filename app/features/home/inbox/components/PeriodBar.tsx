import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { DatePicker } from '#/components/pickers/DatePicker';
import { t } from '#/core/translator';
import { bankNow } from '#/core/utils/bankNow';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { earliestDay, isPeriod, type Period } from '../period';
import { SearchButton } from './SearchButton';
import { type NotificationFilterType, ShareNotiFilter } from './ShareNotiFilter';

type Props = {
  period: Period;
  setPeriod: (period: Period) => void;
  search: () => void;
  filter: NotificationFilterType;
  choose: (filter: NotificationFilterType) => void;
};

/** Which balance changes to show: of which days, and of whose accounts. */
export function PeriodBar({ period, setPeriod, search, filter, choose }: Props) {
  const [choosing, setChoosing] = useState(false);
  const day = {
    minDate: earliestDay(),
    maxDate: bankNow(),
    dateIcon: 'noti-calendar',
    style: styles.day,
  } as const;
  const chosen = (date?: Date) => date && { color: Colors.textBlack };
  return (
    <View style={styles.bar}>
      <View style={styles.row}>
        <DatePicker
          {...day}
          date={period.from}
          datePlaceHolder={t('account.card_payment.from_date')}
          dateStyle={chosen(period.from)}
          onPressConfirm={(from) => setPeriod({ ...period, from })}
        />
        <DatePicker
          {...day}
          date={period.to}
          datePlaceHolder={t('account.card_payment.to_date')}
          dateStyle={chosen(period.to)}
          onPressConfirm={(to) => setPeriod({ ...period, to })}
        />
        <SearchButton onPress={search} disabled={!isPeriod(period)} label={t('notification.search_period')} />
      </View>
      <Touchable onPress={() => setChoosing(true)} style={styles.filter}>
        <Text style={styles.filterName}>{t(filter.name)}</Text>
        <Icon name="icon-dropdown" size={16} color={Colors.brand} />
      </Touchable>
      <ShareNotiFilter
        visible={choosing}
        chosen={filter}
        onClose={() => setChoosing(false)}
        onChoose={(next) => {
          setChoosing(false);
          choose(next);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { paddingHorizontal: scaled(16), paddingTop: scaled(12) },
  row: { flexDirection: 'row', gap: scaled(8) },
  day: { flex: 1, paddingHorizontal: scaled(12), borderRadius: Corners.field, backgroundColor: Colors.white },
  filter: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: scaled(4), minHeight: 44 },
  filterName: { color: Colors.brand, fontWeight: '600' },
});
