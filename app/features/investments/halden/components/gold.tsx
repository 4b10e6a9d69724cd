/*
 * Dresses shared components in the gold look: top bar, button, tick, terms, sheet and a dark card.
 * Nothing here keeps state; values and handlers come in as props and go on to the components
 * underneath. The button and the tick share one gradient layer, and each of them clips it to its
 * own shape.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { MarkedText } from '#/components/basics/MarkedText';
import { Tick, TickMark } from '#/components/basics/TickMark';
import { ConfirmButton, type ConfirmButtonProps } from '#/components/buttons/ConfirmButton';
import { Consent } from '#/components/fields/Consent';
import { Topbar, type TopbarProps } from '#/components/pages/Topbar';
import { Sheet } from '#/components/sheets/Sheet';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled, window } from '#/themes/scale';
import { Corners, OwnCorners } from '#/themes/sizes';

const GOLD = Colors.haldenGradient;
/**
 * Fills its parent and takes no room in the layout, so the parent must have a size of its own and
 * hide its overflow, or the gradient shows past rounded corners. Children, such as the tick, are
 * centred.
 */
const Gold = ({ children }: { children?: ReactNode }) => (
  <LinearGradient colors={GOLD} style={[StyleSheet.absoluteFill, styles.middle]}>
    {children}
  </LinearGradient>
);

/** Private banking has a look of its own: everything in it that can be pressed is gold. */
export const HaldenTopbar = (props: TopbarProps) => (
  <Topbar background={Colors.ground} tint={Colors.orangeVIP} {...props} />
);

/**
 * The props are spread first, so a caller can't replace the icon, text colour or button style.
 * HaldenTopbar spreads them last and does let its colours be replaced. When disabled, the button
 * also fades to 0.7.
 */
export const HaldenGoldButton = (props: ConfirmButtonProps) => (
  <ConfirmButton
    {...props}
    icon={<Gold />}
    textColor={Colors.white}
    styleButton={[styles.button, props.disabled && styles.resting]}
  />
);

/** The card on which the programme speaks for itself. */
export const NightCard = ({ children }: { children: ReactNode }) => (
  <LinearGradient colors={Colors.nightGradient} style={styles.night}>
    <Image source={Images.bg_wave} resizeMode="cover" style={styles.wave} />
    {children}
  </LinearGradient>
);

/**
 * Only draws the state and takes no press of its own; in HaldenTermCheckbox the Consent around it
 * does. The grey border is for the unchecked box alone.
 */
export const GoldTick = ({ checked }: { checked: boolean }) => (
  <TickMark
    checked={checked}
    size={scaled(22)}
    radius={Corners.mark}
    color={Colors.orangeVIP}
    style={[styles.clipped, !checked && { borderColor: Colors.gray300 }]}
  >
    <Gold>
      <Tick size={scaled(12)} color={Colors.white} />
    </Gold>
  </TickMark>
);

/**
 * The parent owns checked, and onChecked receives the new value, not a signal to toggle.
 */
type TermProps = { checked: boolean; onChecked: (checked: boolean) => void; onTermPress: () => void };

/** Only the box ticks; the marked words open the terms. */
export const HaldenTermCheckbox = ({ checked, onChecked, onTermPress }: TermProps) => {
  // One marked sentence serves twice: MarkedText makes the words inside the b tags pressable, and
  // the spoken label is the same text with the tags taken out. The box is 22 wide before scaling,
  // and a hitSlop of 11 on each side brings its press area to 44, the row's least height.
  const text = t('halden.term');
  return (
    <View style={styles.term}>
      <Consent
        checked={checked}
        accessibilityLabel={text.replace(/<\/?b>/g, '')}
        hitSlop={11}
        onPress={() => onChecked(!checked)}
      >
        <GoldTick checked={checked} />
      </Consent>
      <MarkedText style={styles.sentence} boldStyle={styles.link} onPressBold={onTermPress}>
        {text}
      </MarkedText>
    </View>
  );
};

type SheetProps = {
  visible: boolean;
  title: string;
  onClose: () => void;
  /** The content scrolls by itself and gets most of the screen. */
  fixed?: boolean;
  children: ReactNode;
};

/**
 * Use fixed when the children hold a list that scrolls by itself, since a scrolling list inside a
 * ScrollView of the same direction gets in its way. Otherwise the sheet does the scrolling. The
 * other props go on to Sheet as they are.
 */
export const HaldenBottomSheet = ({ fixed, children, ...sheet }: SheetProps) => (
  <Sheet {...sheet} headColor={Colors.orangeVIP}>
    {fixed ? (
      <View style={styles.fixed}>{children}</View>
    ) : (
      <ScrollView style={styles.scroll} contentContainerStyle={styles.body}>
        {children}
      </ScrollView>
    )}
  </Sheet>
);

/**
 * The heights are worked out once, when the module loads, and don't follow a later change of the
 * window. In a window 800 high the fixed body is 640, and the scrolling one grows with its content
 * between 200 and 600. flexGrow 0 keeps that one from stretching past a short content.
 */
const styles = StyleSheet.create({
  middle: { alignItems: 'center', justifyContent: 'center' },
  clipped: { overflow: 'hidden' },
  button: { overflow: 'hidden' },
  resting: { opacity: 0.7 },
  night: { borderRadius: OwnCorners.halden, overflow: 'hidden', padding: scaled(20), gap: scaled(12) },
  wave: { position: 'absolute', top: 0, left: 0, width: '100%', height: scaled(120) },
  term: { flexDirection: 'row', alignItems: 'center', gap: scaled(12), minHeight: 44 },
  sentence: { flex: 1, lineHeight: 20, color: Colors.white },
  link: { color: Colors.chart1, textDecorationLine: 'underline' },
  fixed: { height: 0.8 * window.height, flexShrink: 1, padding: 16 },
  scroll: { flexGrow: 0, minHeight: 0.25 * window.height, maxHeight: 0.75 * window.height },
  body: { padding: 16 },
});
