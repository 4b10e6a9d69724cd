import { type ComponentRef, useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Indicator } from '#/components/basics/Indicator';
import { Text } from '#/components/basics/Text';
import { TextLink } from '#/components/basics/TextLink';
import { Touchable } from '#/components/basics/Touchable';
import { Loaded } from '#/components/messages/Loaded';
import { outOfReach } from '#/components/sheets/Overlay';
import { Sheet } from '#/components/sheets/Sheet';
import { together } from '#/core/load';
import { type TextKey, t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled, window } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { LoyaltyHtmlView } from '../components/LoyaltyHtmlView';
import { NumberedRow } from '../components/NumberedRow';
import { RewardsFrame } from '../components/RewardsFrame';
import { inLanguage } from '../language';
import { useRank } from '../rank';
import type { FaqEntry, RankContentItem, RankInfo } from '../records';
import { loyaltyOperations } from '../state';
import { useLoyalty } from '../useLoyalty';

const PAGE = window.width - scaled(54);
const FIRST_ROWS = 3;
const isFootnote = (text: string) => text.startsWith('<i>(*)');

type RankDescription = Pick<FaqEntry, 'content' | 'contentEn'> & { title?: string; titleEn?: string };
/** What more there is to say comes as JSON; a text that is none says nothing. */
function moreOf(description?: string): RankDescription | undefined {
  try {
    const more: unknown = JSON.parse(description ?? '');
    return more && typeof more === 'object' ? (more as RankDescription) : undefined;
  } catch {
    return undefined;
  }
}

type RowsProps = {
  title: TextKey;
  subtitle?: TextKey;
  rows: RankContentItem[];
  onMore: (more: RankDescription) => void;
};

function NumberedRows({ title, subtitle, rows, onMore }: RowsProps) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={styles.card}>
      <Text accessibilityRole="header" style={styles.heading}>
        {t(title)}
      </Text>
      {subtitle && <Text style={styles.quiet}>{t(subtitle)}</Text>}
      {(isOpen ? rows : rows.slice(0, FIRST_ROWS)).map(({ content, contentEn, contentType, description }, index) => {
        const text = contentType === 'HTML' ? inLanguage(content, contentEn) : (content ?? '');
        const more = moreOf(description);
        return (
          <Touchable key={index} onPress={more && (() => onMore(more))}>
            <NumberedRow number={isFootnote(text) ? undefined : index + 1}>
              <View style={styles.fill}>
                {contentType === 'HTML' ? <LoyaltyHtmlView value={text} /> : <Text>{text}</Text>}
              </View>
              {more && (
                <View style={styles.info}>
                  <Icon name="icon-interne" size={18} color={Colors.brand} />
                </View>
              )}
            </NumberedRow>
          </Touchable>
        );
      })}
      {rows.length > FIRST_ROWS && (
        <TextLink text={t(isOpen ? 'collapse.collapse' : 'loyalty_v2.extend')} onPress={() => setIsOpen(!isOpen)} />
      )}
    </View>
  );
}

type PageProps = { rank: RankInfo; isOwn: boolean; onMore: (more: RankDescription) => void };

const RankPage = ({ rank, isOwn, onMore }: PageProps) => (
  <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
    <View style={styles.face}>
      <Image source={Images.rank_none_background} resizeMode="cover" style={styles.picture} />
      {!!rank.iconUrl && <Image source={{ uri: rank.iconUrl }} resizeMode="cover" style={styles.picture} />}
      <Text style={styles.own}>{isOwn ? t('loyalty_v2.currenrRank') : ' '}</Text>
      <View style={styles.nameRow}>
        <Text style={styles.name}>{inLanguage(rank.name, rank.nameEn)}</Text>
        {isOwn && <Icon name="icon-circle-check" size={22} color={Colors.white} />}
      </View>
    </View>
    <NumberedRows
      title="loyalty_v2.priorityTitle"
      rows={rank.packageBenefits?.flatMap(({ benefits }) => benefits ?? []) ?? []}
      onMore={onMore}
    />
    <NumberedRows
      title="loyalty_v2.criteriaRank"
      subtitle="loyalty_v2.followingCriteria"
      rows={rank.criteria ?? []}
      onMore={onMore}
    />
  </ScrollView>
);

function Ranks({ ranks, note }: { ranks: RankInfo[]; note: string }) {
  const own = useRank();
  const [place, setPlace] = useState(() => Math.max(0, own ? ranks.indexOf(own) : 0));
  const strip = useRef<ComponentRef<typeof ScrollView>>(null);
  const [first] = useState(place);
  const [more, setMore] = useState<RankDescription>();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <ScrollView
        ref={strip}
        horizontal
        tabIndex={0}
        onLayout={() => strip.current?.scrollTo({ x: first * PAGE, animated: false })}
        snapToInterval={PAGE}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setPlace(Math.round(nativeEvent.contentOffset.x / PAGE))}
        contentContainerStyle={styles.strip}
      >
        {ranks.map((rank, index) => (
          <View key={rank.code[0]} {...(index !== place && outOfReach)} style={styles.slot}>
            <RankPage
              rank={rank}
              isOwn={rank === own}
              onMore={(said) => {
                setMore(said);
                setIsOpen(true);
              }}
            />
          </View>
        ))}
      </ScrollView>
      <Indicator
        itemCount={ranks.length}
        currentIndex={place}
        indicatorActiveColor={Colors.brand}
        indicatorInActiveColor={Colors.gray10}
        indicatorActiveWidth={24}
      />
      <View style={styles.note}>
        <LoyaltyHtmlView value={note} style={styles.noteText} />
      </View>
      <Sheet visible={isOpen} title={inLanguage(more?.title, more?.titleEn)} onClose={() => setIsOpen(false)}>
        <Text style={styles.more}>{inLanguage(more?.content, more?.contentEn)}</Text>
      </Sheet>
    </>
  );
}

/** All ranks, with what they bring and what they ask for. */
export default function RewardUserRankScreen() {
  const page = together(
    useLoyalty('listRankComplete', () => loyaltyOperations.getListRank()),
    useLoyalty('myRankComplete', () => loyaltyOperations.getMyRank()),
  );
  const note = useLoyalty('parameterByBenefitComplete', () => loyaltyOperations.getParameterByCode('BENEFITS_NOTE'));
  const text =
    note.failure && !note.data ? t('loyalty_v2.benefits_note') : inLanguage(note.data?.value, note.data?.valueEn);
  return (
    <RewardsFrame title={t('loyalty_v2.rankClassification')}>
      <Loaded from={page}>{([list]) => <Ranks ranks={list.data ?? []} note={text} />}</Loaded>
    </RewardsFrame>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  strip: { paddingHorizontal: scaled(27) },
  slot: { width: PAGE, paddingHorizontal: scaled(6) },
  page: { gap: scaled(16), paddingTop: scaled(4), paddingBottom: scaled(16) },
  face: {
    height: scaled(144),
    justifyContent: 'flex-end',
    padding: scaled(16),
    borderRadius: Corners.card,
    overflow: 'hidden',
  },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  own: { fontSize: 12, color: Colors.white },
  nameRow: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { fontSize: 20, lineHeight: 32, fontWeight: 'bold', color: Colors.white },
  card: { padding: scaled(16), gap: 12, borderRadius: Corners.card, backgroundColor: Colors.white },
  heading: { fontSize: 16, lineHeight: 24, fontWeight: '600', color: Colors.title_blue },
  quiet: { marginTop: -10, fontSize: 14, color: Colors.quiet },
  info: { height: 24, justifyContent: 'center' },
  note: { paddingHorizontal: scaled(24), paddingBottom: scaled(24) },
  noteText: { fontSize: 12, lineHeight: 17, color: Colors.quiet, textAlign: 'center' },
  more: { padding: scaled(20), paddingBottom: scaled(40), fontSize: 16, lineHeight: 24 },
});
