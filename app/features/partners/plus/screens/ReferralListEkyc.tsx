import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { SearchInput } from '#/components/fields/SearchInput';
import { useSettled } from '#/components/hooks/useSettled';
import { EmptyState } from '#/components/messages/EmptyState';
import { Loaded } from '#/components/messages/Loaded';
import { Page } from '#/components/pages/Page';
import { DatePicker } from '#/components/pickers/DatePicker';
import { useSearch } from '#/core/load';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { bankNow } from '#/core/utils/bankNow';
import { accountOperations } from '#/features/accounts/state/account';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';

type Referral = { customerAccountName?: string; phoneNumber?: string; creationDate?: string };

const PERIOD = 90 * 86_400_000;

/** Enough to know a friend by. */
const masked = (phone: string) => `${phone.slice(0, 3)}xxxx${phone.slice(6, 9)}`;

/** By day; the day that came last stands first. */
function byDay(referrals: readonly Referral[]) {
  const days = new Map<string, Referral[]>();
  for (const one of referrals) {
    const day = one.creationDate?.slice(0, 10) ?? '';
    days.set(day, [...(days.get(day) ?? []), one]);
  }
  return [...days].reverse();
}

const Person = ({ person: { customerAccountName, phoneNumber } }: { person: Referral }) => (
  <View style={styles.person}>
    <View style={styles.fact}>
      <Text style={styles.label}>{t('list_referral.referral_for')}</Text>
      <Text style={styles.value}>{customerAccountName}</Text>
    </View>
    {!!phoneNumber && (
      <View style={styles.fact}>
        <Text style={styles.label}>{t('list_referral.phone')}</Text>
        <Text style={styles.value}>{masked(phoneNumber)}</Text>
      </View>
    )}
  </View>
);

/** Who has opened an account on the customer's invitation. */
export default function ReferralListEkyc() {
  const [opened] = useState(bankNow);
  const earliest = new Date(opened.getTime() - PERIOD);
  const [from, setFrom] = useState(earliest);
  const [to, setTo] = useState(opened);
  const [typed, setTyped] = useState('');
  const found = useSelector(({ account }) => account.resultListReferral);
  const period = [from, to].map(Utils.toStringServerDate);
  const listed = useSearch(period, ([fromDate, toDate]) =>
    accountOperations.getListReferralEkyc({ fromDate, toDate, campaignCode: '', page: 0, size: 20 }),
  );

  const settled = useSettled(typed);
  const sought = (typed && settled).trim().toUpperCase();
  const shown = ((found?.content ?? []) as Referral[]).filter(
    ({ customerAccountName, phoneNumber }) =>
      (customerAccountName ?? '').toUpperCase().includes(sought) || phoneNumber?.includes(sought),
  );

  const change = (start: Date, end: Date) => {
    if (Utils.getDayDiff(start, end) < 0)
      return Utils.alert(t('application.title_alert_notification'), t('ttr.error_date_range'));
    setFrom(start < earliest ? earliest : start);
    setTo(end);
  };
  const day = { minDate: earliest, maxDate: opened, dateIcon: 'noti-calendar', style: styles.day } as const;

  const list = () => (
    <>
      <View style={styles.total}>
        <Text style={styles.heading}>{t('list_referral.total')}</Text>
        <Text style={styles.heading}>{shown.length}</Text>
      </View>
      {byDay(shown).map(([date, people]) => (
        <View key={date} style={styles.group}>
          <Text style={styles.label}>{date}</Text>
          {people.map((person, index) => (
            <Person key={index} person={person} />
          ))}
        </View>
      ))}
      {!shown.length && (
        <EmptyState
          text={`${t('list_referral.list_empty')}\n${t(sought ? 'application.message_empty_result' : 'list_referral.list_empty_des')}`}
        />
      )}
    </>
  );
  return (
    <Page ground title={t('list_referral.list_referral')} subTitle={t('list_referral.search_list')}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <View style={styles.form}>
          <Text style={styles.heading}>{t('list_referral.referral_people')}</Text>
          <View style={styles.search}>
            <SearchInput
              value={typed}
              onChangeText={setTyped}
              autoCapitalize="none"
              placeholder={t('list_referral.placeholder')}
              accessibilityLabel={t('list_referral.placeholder')}
            />
          </View>
          <Text style={styles.heading}>{t('list_referral.time')}</Text>
          <View style={styles.days}>
            <DatePicker
              {...day}
              date={from}
              dateLabel={t('account.card_payment.from_date')}
              onPressConfirm={(start) => change(start, to)}
            />
            <DatePicker
              {...day}
              date={to}
              dateLabel={t('account.card_payment.to_date')}
              onPressConfirm={(end) => change(from, end)}
            />
          </View>
        </View>
        <ConfirmButton
          text={t('list_referral.search')}
          loading={listed.loading}
          onPress={() => listed.search(period)}
        />
        <Loaded<unknown> from={listed} failed={t('application.list_not_loaded')} empty={list()}>
          {list}
        </Loaded>
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: scaled(24) },
  form: { gap: scaled(8), padding: scaled(16), backgroundColor: Colors.white },
  /** The search line brings its own margins. */
  search: { marginHorizontal: -scaled(16) },
  heading: { fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: Colors.text },
  days: { flexDirection: 'row', gap: scaled(8) },
  day: { flex: 1, paddingHorizontal: scaled(10), borderRadius: Corners.card, backgroundColor: Colors.ground },
  total: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: scaled(16),
    paddingTop: scaled(12),
  },
  group: { gap: scaled(8), paddingTop: scaled(12), paddingHorizontal: scaled(16) },
  person: { gap: scaled(8), padding: scaled(12), borderRadius: Corners.card, backgroundColor: Colors.white },
  fact: { flexDirection: 'row', justifyContent: 'space-between', gap: scaled(12) },
  label: { fontSize: 14, lineHeight: 20, color: Colors.quiet },
  value: { flexShrink: 1, fontSize: 14, lineHeight: 20, fontWeight: '600', textAlign: 'right' },
});
