import { useState } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { MarkedText } from '#/components/basics/MarkedText';
import { Text } from '#/components/basics/Text';
import { TextLink } from '#/components/basics/TextLink';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { EmptyState } from '#/components/messages/EmptyState';
import { Loaded, LookupNote } from '#/components/messages/Loaded';
import { Page } from '#/components/pages/Page';
import { ResultRow } from '#/components/results/ResultFrame';
import { type Load, useLookup } from '#/core/load';
import { t } from '#/core/translator';
import { openLink } from '#/platform/links';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { feeText, MASTER_PEXARO, pageOf, pointsOf } from '../product';
import type { CardFees, CardProduct } from '../records';
import { preApproveOperations } from '../state/preApprove';
import { CardStrip } from './CardStrip';

/** So many lines speak for a card before the customer asks for more. */
const SHORT = 6;

type Props = {
  title: string;
  onBack?: () => void;
  from: Load<unknown>;
  /** What that load has brought. */
  cards: readonly CardProduct[];
  /** Said in place of the cards when there are none. */
  none: string;
  /** Their descriptions are one text each, with dots in it. */
  behindDots?: boolean;
  /** How much of the page's width a card takes. */
  share?: number;
  opening: boolean;
  onOpen: (product: CardProduct) => void;
};

/** The cards on offer side by side, each with what speaks for it and what it costs. */
export function ProductsPage({ title, onBack, from, cards, none, behindDots, share, opening, onOpen }: Props) {
  const [shownCode, setShownCode] = useState<string>();
  const shown = Math.max(
    0,
    cards.findIndex(({ cardCode }) => cardCode === shownCode),
  );
  const onShow = cards[shown];
  // A fee belongs to the card that it was asked for, and is unknown until the bank has named it.
  const fees = useLookup(onShow?.cardContractId, preApproveOperations.getCardFee);
  const product = onShow && { ...onShow, ...feesIn(fees.data) };
  return (
    <Page title={title} subTitle={t('opencard.sub_title')} onBack={onBack}>
      <ScrollView
        contentContainerStyle={styles.content}
        refreshControl={
          <RefreshControl refreshing={!!product && from.loading} onRefresh={from.retry} tintColor={Colors.brand} />
        }
      >
        <Loaded from={from}>{() => !product && <EmptyState text={none} />}</Loaded>
        {product && (
          <>
            <View pointerEvents={opening ? 'none' : 'auto'}>
              <CardStrip
                // Other cards begin with the one that the customer was looking at, if it is still there.
                key={cards.map(({ cardCode }) => cardCode).join()}
                cards={cards}
                shown={shown}
                share={share}
                onShow={(card) => setShownCode(card.cardCode)}
              />
            </View>
            <About key={product.cardCode} product={product} behindDots={behindDots} />
            {fees.failure && <LookupNote from={fees} failed={t('card_credit.fees_unknown')} />}
          </>
        )}
      </ScrollView>
      {product && <ConfirmButton text={t('opencard.btn_open')} loading={opening} onPress={() => onOpen(product)} />}
    </Page>
  );
}

const feesIn = (fees?: CardFees | null) =>
  fees && { openFee: fees.issuanceFee?.feeBase, annualFee: fees.annualFee?.feeBase };

function About({ product, behindDots }: { product: CardProduct; behindDots?: boolean }) {
  const [open, setOpen] = useState(false);
  const points = pointsOf(product, behindDots);
  const page = pageOf(product);
  // Only this one's yearly fee is more than an amount.
  const feePage = product.supplier === MASTER_PEXARO && product.annualFeeUrl;
  return (
    <View style={styles.about}>
      <Text accessibilityRole="header" style={styles.name}>
        {product.cardName}
      </Text>
      {points.slice(0, open ? undefined : SHORT).map(({ text, dot, indented }, index) => (
        <View key={index} style={[styles.point, indented && styles.indented]}>
          {dot && <Text style={styles.dot}>•</Text>}
          <MarkedText style={styles.text}>{text}</MarkedText>
        </View>
      ))}
      {points.length > SHORT && (
        <TextLink text={t(open ? 'collapse.collapse' : 'collapse.showMore')} onPress={() => setOpen(!open)} />
      )}
      {!!page && <TextLink text={t('opencard.show_more_details')} onPress={() => openLink(page)} />}
      <View style={styles.fees}>
        <ResultRow label={t('card_debit.open_fee')} value={feeText(product.openFee)} />
        <ResultRow
          label={t('card_debit.annual_fee')}
          value={
            feePage ? (
              <Text style={styles.link} accessibilityRole="link" onPress={() => openLink(feePage)}>
                {t('international_debit_card.text_see_fee')}
              </Text>
            ) : (
              feeText(product.annualFee)
            )
          }
        />
        <ResultRow label={t('opencard.cashback')} value={product.cashBackDesc} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingVertical: scaled(16) },
  about: { gap: scaled(8) },
  name: { fontSize: 20, fontWeight: 'bold', textAlign: 'center' },
  fees: { marginBottom: scaled(8) },
  link: { fontWeight: '600', color: Colors.brand, textDecorationLine: 'underline' },
  point: { flexDirection: 'row', gap: scaled(8), paddingHorizontal: scaled(24) },
  indented: { paddingLeft: scaled(48) },
  dot: { color: Colors.brand, fontWeight: 'bold' },
  text: { flex: 1, lineHeight: 21 },
});
