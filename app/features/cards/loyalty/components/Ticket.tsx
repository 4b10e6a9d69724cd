/*
 * Draws tickets: a bordered row that a dashed seam with a notch at each end splits in two. Both
 * frames share the seam and the styles and differ in what stands on either side of it. The notches
 * are whole circles of which the seam's box cuts off the outer half.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { OwnCorners } from '#/themes/sizes';

/**
 * The colour has to match the ticket's border, since the notches continue that line; it therefore
 * overrides the grey of the notch style.
 */
const Seam = ({ colour }: { colour: string }) => (
  <View style={styles.tear}>
    <View style={[styles.notch, styles.top, { borderColor: colour }]} />
    <Image source={Images.dashIcon} tintColor={colour} resizeMode="stretch" style={styles.dashes} />
    <View style={[styles.notch, styles.bottom, { borderColor: colour }]} />
  </View>
);

/**
 * Without an end the part behind the seam stays empty but keeps its width.
 */
type Props = { colour?: string; end?: ReactNode; children: ReactNode };

/** A card with a part to tear off at its right end. */
export const Ticket = ({ colour = Colors.grayLoyalty, end, children }: Props) => (
  <View style={[styles.ticket, { borderColor: colour }]}>
    <View style={styles.content}>{children}</View>
    <Seam colour={colour} />
    <View style={styles.end}>{end}</View>
  </View>
);

/** The same ticket with the programme's mark before the seam and the caller's content behind it. */
export const RefundTicketFrame = ({ children }: { children: ReactNode }) => (
  <View style={styles.ticket}>
    <View style={styles.mark}>
      <Image source={Images.discountIcon} resizeMode="contain" style={styles.picture} />
    </View>
    <Seam colour={Colors.grayLoyalty} />
    <View style={styles.framed}>{children}</View>
  </View>
);

/**
 * Diameter of a notch and width of the seam. Half of it, 7, is both the radius and the distance by
 * which a circle is pushed out of the box.
 */
const NOTCH = 14;

/**
 * The seam's vertical margin of -1 lays it over the ticket's border of 1, so the notches interrupt
 * that line. With a height of 91, the dashes get 91 - 2 * 14 = 63 between the notches.
 */
const styles = StyleSheet.create({
  ticket: {
    flexDirection: 'row',
    height: 91,
    marginTop: scaled(16),
    borderWidth: 1,
    borderColor: Colors.grayLoyalty,
    borderRadius: OwnCorners.ticket,
    backgroundColor: Colors.white,
  },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  tear: { width: NOTCH, alignItems: 'center', overflow: 'hidden', marginVertical: -1 },
  notch: {
    position: 'absolute',
    width: NOTCH,
    height: NOTCH,
    borderRadius: NOTCH / 2,
    borderWidth: 1,
    borderColor: Colors.grayLoyalty,
    backgroundColor: Colors.white,
  },
  top: { top: -NOTCH / 2 },
  bottom: { bottom: -NOTCH / 2 },
  dashes: { flex: 1, width: 2, marginVertical: NOTCH },
  end: { width: 56 - NOTCH / 2, alignItems: 'center', justifyContent: 'center' },
  mark: { width: 76, alignItems: 'center', justifyContent: 'center' },
  picture: { width: scaled(36), height: scaled(36) },
  framed: { flex: 1, paddingVertical: 22, paddingHorizontal: 20 },
});
