import { Image, type ImageSourcePropType, ScrollView, StyleSheet } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { Loaded } from '#/components/messages/Loaded';
import { useLoad } from '#/core/load';
import { push } from '#/core/navigation';
import { useSelector } from '#/core/store';
import { type TextKey, t } from '#/core/translator';
import { bankNow } from '#/core/utils/bankNow';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { OwnType } from '#/themes/sizes';
import { HistoryPointItem } from '../components/HistoryPointItem';
import { ExpiringPointsNotice } from '../components/homeSections';
import { Kerno } from '../components/Kerno';
import { Card, Nothing, RewardsFrame } from '../components/RewardsFrame';
import { EVERYTHING, historyQuestion } from '../history';
import { loyaltyOperations } from '../state';
import { useLoyalty } from '../useLoyalty';

const SHOWN = 5;

const ENTRIES: readonly [picture: () => ImageSourcePropType, text: TextKey, open: () => void][] = [
  [() => Images.loyalty_mechanism, 'loyalty_v2.accumulationMechanism', () => push('AccumulationMechanismScreen')],
  [() => Images.explore_voucher, 'loyalty_v2.exploreVoucher', () => push('VoucherStoreScreen')],
];

function PointAvailableCard() {
  const points = useSelector(({ loyalty_v2 }) => loyalty_v2.myPointComplete);
  return (
    <Card>
      <Text style={styles.quiet}>{t('loyalty_v2.pointAvailable')}</Text>
      <Kerno points={points?.totalPoint} size={28} style={styles.balance} />
    </Card>
  );
}

/** What has moved last, and the way to all the rest. */
function HistoryPointPreviewCard() {
  const page = useLoad(
    () => loyaltyOperations.myVoucherHistory({ page: 0, ...historyQuestion(EVERYTHING, bankNow()) }),
    { eachVisit: true },
  );
  const entries = page.data?.items ?? [];
  const hasMore = !page.data || entries.length > SHOWN;
  const openAll = hasMore ? () => push('HistoryPointOverviewScreen') : undefined;
  return (
    <Card>
      <Touchable onPress={openAll} style={styles.head}>
        <Text accessibilityRole="header" style={styles.heading}>
          {t('loyalty_v2.kernoHistory')}
        </Text>
        {hasMore && <Icon name="icon-detail" size={16} color={Colors.brand} />}
      </Touchable>
      <Loaded from={page}>
        {() =>
          entries.length ? (
            entries
              .slice(0, SHOWN)
              .map((entry, index, shown) => (
                <HistoryPointItem key={entry.id} entry={entry} isLast={index === shown.length - 1} />
              ))
          ) : (
            <Nothing title={t('loyalty_v2.historyEmpty')} text={t('loyalty_v2.historyDescriptonEmpty')} />
          )
        }
      </Loaded>
    </Card>
  );
}

/** The customer's Kerno: what there is, what runs out, and what has moved last. */
export default function PointManagementScreen() {
  const points = useLoyalty('myPointComplete', () => loyaltyOperations.getMyPoint(), { eachVisit: true });
  return (
    <RewardsFrame title={t('loyalty_v2.kernoManager')}>
      <Loaded from={points}>
        {() => (
          <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
            <PointAvailableCard />
            <ExpiringPointsNotice />
            <Card style={styles.entries}>
              {ENTRIES.map(([picture, text, open]) => (
                <Touchable key={text} onPress={open} style={styles.entry}>
                  <Image source={picture()} style={styles.icon} />
                  <Text style={styles.entryText}>{t(text)}</Text>
                </Touchable>
              ))}
            </Card>
            <HistoryPointPreviewCard />
          </ScrollView>
        )}
      </Loaded>
    </RewardsFrame>
  );
}

const styles = StyleSheet.create({
  page: { gap: scaled(16), paddingTop: scaled(4), paddingBottom: scaled(32) },
  quiet: { fontSize: 14, color: Colors.quiet },
  balance: { color: Colors.title_blue },
  entries: { flexDirection: 'row', paddingVertical: scaled(8) },
  entry: { flex: 1, alignItems: 'center', gap: 8, paddingVertical: scaled(8) },
  entryText: { fontSize: 14, lineHeight: 20, textAlign: 'center' },
  icon: { width: 36, height: 36 },
  head: { flexDirection: 'row', alignItems: 'center', minHeight: 44, marginTop: -10 },
  heading: { flex: 1, fontSize: OwnType.rewardsTitle, fontWeight: '600', color: Colors.title_blue },
});
