/*
 * Supplies the pieces that show figures: label-and-value lines, the certificate's own set of such
 * lines, form field titles, and confirmed facts in a card. Their explanations all go through the
 * private Tip mark, which opens a sheet and is the one piece here with state. PaperRows formats
 * its figures itself, while CDInfoRow and OrderFact show what they are given.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { signedAmount } from '#/components/fields/AmountLabel';
import { ConfirmIcon } from '#/components/lists/ConfirmItem';
import { Sheet } from '#/components/sheets/Sheet';
import { type TextKey, t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import type { Paper } from '../records';
import { day, money, perYear } from '../words';

/** What is explained under "titleTooltip" and "tooltip". */
type Explained =
  Extract<TextKey, `certificatesOfDeposit.tooltip.${string}`> extends `${string}.tooltip.${infer Name}` ? Name : never;
/**
 * Either a short name such as 'coupon', or the two text keys outright. The names are drawn from
 * the translator's own keys, so a name without a tooltip text does not compile.
 */
export type TipTexts = Explained | readonly [title: TextKey, text: TextKey];

/** A small mark that explains the word beside it. */
function Tip({ about }: { about: TipTexts }) {
  // Each mark keeps its own state, so opening one leaves the others closed.
  const [open, setOpen] = useState(false);
  // The name 'coupon' becomes titleTooltip.coupon and tooltip.coupon under certificatesOfDeposit;
  // a pair is used as it is. The const assertion keeps the built strings as literal keys instead
  // of plain strings.
  const [title, text] =
    typeof about === 'string'
      ? ([`certificatesOfDeposit.titleTooltip.${about}`, `certificatesOfDeposit.tooltip.${about}`] as const)
      : about;
  // A 16-point icon with 14 points of slop on either side gives a touch area of 44. The label
  // names the title too, because several marks on one screen would otherwise sound alike.
  return (
    <>
      <Touchable
        wait={0}
        hitSlop={14}
        onPress={() => setOpen(true)}
        accessibilityLabel={`${t('spoken.icon-interne')}: ${t(title)}`}
      >
        <Icon name="icon-interne" size={16} color={Colors.faint} />
      </Touchable>
      <Sheet visible={open} title={t(title)} onClose={() => setOpen(false)}>
        <Text style={styles.tip}>{t(text)}</Text>
      </Sheet>
    </>
  );
}

/**
 * Text content is put into a styled Text, and an element into a plain View. As typeof null is
 * 'object' as well, null leaves an empty View, while undefined leaves an empty Text.
 */
type RowProps = { title: string; content?: ReactNode; tip?: TipTexts };

/** One figure on a line. */
export const CDInfoRow = ({ title, content, tip }: RowProps) => (
  <View style={styles.row}>
    <View style={styles.label}>
      <Text style={styles.title}>{title}</Text>
      {tip && <Tip about={tip} />}
    </View>
    {typeof content === 'object' ? <View>{content}</View> : <Text style={styles.content}>{content}</Text>}
  </View>
);

/** What the certificate itself says, whoever holds it. */
export const PaperRows = ({ data }: { data: Paper }) => (
  <>
    <CDInfoRow title={t('certificatesOfDeposit.symbol')} content={data.symbol} />
    <CDInfoRow title={t('certificatesOfDeposit.parValue')} content={money(data.parValue)} tip="parValue" />
    <CDInfoRow title={t('certificatesOfDeposit.quality')} content={signedAmount(data.vol)} />
    <CDInfoRow
      title={t('certificatesOfDeposit.viewItem.totalValue')}
      content={money(data.totalPrice)}
      tip="totalValue"
    />
    <CDInfoRow title={t('certificatesOfDeposit.viewItem.issuanceDate')} content={day(data.issuanceDate)} />
    <CDInfoRow title={t('certificatesOfDeposit.viewItem.maturityDate')} content={day(data.maturityDate)} />
    <CDInfoRow title={t('certificatesOfDeposit.viewItem.coupon')} content={perYear(data.coupon)} tip="coupon" />
  </>
);

/** The name of a form's field, with its explanation. */
export const FieldTitle = ({ title, tip }: { title: TextKey; tip: TipTexts }) => (
  <View style={styles.label}>
    <Text style={styles.title}>{t(title)}</Text>
    <Tip about={tip} />
  </View>
);

type FactProps = {
  label: string;
  /**
   * Adds the explaining mark beside the label.
   */
  tip?: TipTexts;
  /**
   * Stands between the label and the value.
   */
  tag?: ReactNode;
  /** The bank has not told everything of it. */
  isOpen?: boolean;
  /**
   * Further lines below the value. Entries that are undefined, false or empty are skipped, so a
   * caller can write its conditions inside the array.
   */
  sub?: readonly (string | undefined | false)[];
  /**
   * The value, wrapped in a bold Text, so it has to be something that a Text can hold. Empty text
   * draws no line at all.
   */
  children?: ReactNode;
};

/** One settled fact of an order that waits for the customer's word. */
export const OrderFact = ({ label, tip, tag, isOpen, sub = [], children }: FactProps) => (
  <View style={styles.fact}>
    <View style={styles.facts}>
      <View style={styles.label}>
        <Text style={styles.factTitle}>{label}</Text>
        {tip && <Tip about={tip} />}
      </View>
      {tag}
      {!!children && <Text style={styles.factValue}>{children}</Text>}
      {sub.map((line, index) => !!line && <Text key={index}>{line}</Text>)}
    </View>
    {!isOpen && <ConfirmIcon />}
  </View>
);

/**
 * The two views work together: the inner one reaches one point past the bottom and the outer one
 * clips it. That hides the border which OrderFact draws under itself, so the last child should be
 * one of those.
 */
export const FactCard = ({ children }: { children: ReactNode }) => (
  <View style={styles.card}>
    <View style={styles.inside}>{children}</View>
  </View>
);

/**
 * In a row the label may shrink and the content may not, so a long label wraps first and a value
 * stays whole up to 60% of the width.
 */
const styles = StyleSheet.create({
  card: {
    paddingHorizontal: scaled(16),
    borderRadius: Corners.card,
    overflow: 'hidden',
    backgroundColor: Colors.white,
  },
  /** The line of the last fact lies beyond the edge. */
  inside: { marginBottom: -1 },
  tip: { padding: scaled(16), paddingBottom: scaled(32), lineHeight: scaled(22) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scaled(12),
    minHeight: scaled(40),
    paddingVertical: scaled(6),
  },
  label: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: scaled(6) },
  title: { flexShrink: 1, fontSize: 14, color: Colors.quiet },
  content: { flexShrink: 0, maxWidth: '60%', fontSize: 14, fontWeight: '600', textAlign: 'right' },
  fact: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(8),
    paddingVertical: scaled(12),
    borderBottomWidth: 1,
    borderBottomColor: Colors.line,
  },
  facts: { flex: 1, gap: scaled(4) },
  factTitle: { flexShrink: 1, fontWeight: 'bold', color: Colors.brand },
  factValue: { fontWeight: 'bold' },
});
