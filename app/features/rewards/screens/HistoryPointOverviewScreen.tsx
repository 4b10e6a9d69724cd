import { useState } from 'react';
import { Image, type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native';
import { EventTracker } from '#/analytics/EventTracker';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { useVisit } from '#/components/hooks/useVisit';
import { PagedRows } from '#/components/lists/PagedRows';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { bankNow } from '#/core/utils/bankNow';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { HistoryPointFilterModal } from '../components/HistoryPointFilterModal';
import { HistoryPointItem } from '../components/HistoryPointItem';
import { Nothing, RewardsFrame } from '../components/RewardsFrame';
import { choicesIn, EVERYTHING, type HistoryFilter, historyQuestion, KINDS, monthText, SOURCES } from '../history';
import type { HistoryEntry } from '../records';
import type { RewardsRoutes } from '../routes';
import { loyaltyOperations } from '../state';
import { usePages } from '../usePages';

type Question = { filter: HistoryFilter; now: Date };

type ChipProps = { picture: ImageSourcePropType; text: string; isOn: boolean; count?: number; onPress: () => void };
const Chip = ({ picture, text, isOn, count, onPress }: ChipProps) => (
  <Touchable
    onPress={onPress}
    accessibilityLabel={[text, count].filter(Boolean).join(': ')}
    style={[styles.chip, isOn && styles.on]}
  >
    <Image source={picture} style={styles.icon} />
    {count === undefined ? (
      <Text style={[styles.chipText, isOn && styles.onText]}>{text}</Text>
    ) : (
      count > 0 && <Text style={styles.count}>{count}</Text>
    )}
  </Touchable>
);

function Filters({ filter, onPress }: { filter: HistoryFilter; onPress: () => void }) {
  const { sourcePoint, transTime, transType } = filter;
  const count = choicesIn(filter);
  const card = SOURCES.find(({ value }) => value === sourcePoint)!;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.bar}
      contentContainerStyle={styles.barContent}
    >
      <Chip
        picture={Images.FilterIcon}
        text={t('loyalty_v2.filter')}
        isOn={count > 0}
        count={count}
        onPress={onPress}
      />
      <Chip
        picture={Images.SourcePoint}
        text={sourcePoint === 'all' ? t('loyalty_v2.sourcePoint') : 'short' in card ? card.short : t(card.label)}
        isOn={sourcePoint !== 'all'}
        onPress={onPress}
      />
      <Chip
        picture={Images.CalendarHistory}
        text={transTime ? monthText(transTime, 'loyalty_v2.month_of_year') : t('loyalty_v2.time')}
        isOn={Boolean(transTime)}
        onPress={onPress}
      />
      <Chip
        picture={Images.TransType}
        text={
          transType === EVERYTHING.transType
            ? t('loyalty_v2.transType')
            : t(KINDS.find(({ value }) => value === transType)!.label)
        }
        isOn={transType !== EVERYTHING.transType}
        onPress={onPress}
      />
    </ScrollView>
  );
}

/** All movements of the customer's Kerno. */
export default function HistoryPointOverviewScreen({
  route,
}: ScreenProps<RewardsRoutes['HistoryPointOverviewScreen']>) {
  const [first] = useState<Question>(() => ({ filter: EVERYTHING, now: bankNow() }));
  const pages = usePages<HistoryEntry, Question>(first, ({ filter, now }, page) =>
    loyaltyOperations.myVoucherHistory({ page, ...historyQuestion(filter, now) }),
  );
  const [isChoosing, setIsChoosing] = useState(false);
  const { filter } = pages.question;
  useVisit(route.key, () =>
    EventTracker.log('apprb_loyalty_KernoHistory_screenview', {
      data: { screen_name: 'HistoryPointOverviewScreen', previous_screen_name: 'PointManagementScreen' },
    }),
  );
  return (
    <RewardsFrame title={t('loyalty_v2.kernoHistory')}>
      <Filters filter={filter} onPress={() => setIsChoosing(true)} />
      <PagedRows
        pages={pages}
        style={styles.list}
        contentContainerStyle={styles.ground}
        header={choicesIn(filter) ? undefined : <Text style={styles.period}>{t('loyalty_v2.3monthHis')}</Text>}
        empty={<Nothing title={t('loyalty_v2.titleFilterNull')} text={t('loyalty_v2.desFilterNull')} />}
      >
        {(entry, isLast) => (
          <View style={styles.row}>
            <HistoryPointItem entry={entry} isLast={isLast} />
          </View>
        )}
      </PagedRows>
      <HistoryPointFilterModal
        visible={isChoosing}
        lastData={filter}
        onClose={() => setIsChoosing(false)}
        onApply={(chosen) => {
          setIsChoosing(false);
          pages.ask({ filter: chosen, now: bankNow() });
        }}
      />
    </RewardsFrame>
  );
}

const styles = StyleSheet.create({
  bar: { flexGrow: 0, flexShrink: 0 },
  barContent: { paddingHorizontal: scaled(16), paddingBottom: scaled(12), gap: 8 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    gap: 6,
    paddingHorizontal: 12,
    borderRadius: Corners.round,
    borderWidth: 1,
    borderColor: Colors.line,
    backgroundColor: Colors.white,
  },
  on: { borderColor: Colors.brand, backgroundColor: Colors.brandTint },
  icon: { width: 20, height: 20 },
  chipText: { fontSize: 12, color: Colors.title_blue },
  onText: { fontWeight: '600', color: Colors.brand },
  count: {
    minWidth: 18,
    borderRadius: Corners.round,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 18,
    fontWeight: 'bold',
    textAlign: 'center',
    color: Colors.white,
    backgroundColor: Colors.brand,
  },
  list: { flex: 1 },
  ground: { backgroundColor: Colors.white },
  row: { paddingHorizontal: scaled(16) },
  period: {
    paddingVertical: 10,
    paddingHorizontal: scaled(16),
    fontSize: 14,
    color: Colors.quiet,
    backgroundColor: Colors.light6,
  },
});
