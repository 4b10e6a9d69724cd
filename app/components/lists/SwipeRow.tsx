import { createContext, type ReactNode, use, useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, Image, PanResponder, StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '#/components/basics/Icon';
import { onNativeThread, useFollowing } from '#/components/basics/motion';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { useEver } from '#/components/hooks/useEver';
import { outOfReach } from '#/components/sheets/Overlay';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { Type } from '#/themes/sizes';

/** The row that its dots and actions belong to: heard on their own, they would sound alike in every row. */
const Row = createContext({ name: '', open: false });

type Props = {
  /** What the row is about, in a few words. */
  name: string;
  /** How far the row opens, in points. */
  width: number;
  open: boolean;
  onOpen: (open: boolean) => void;
  /** Shows for a moment that there is something behind the row. */
  preview?: boolean;
  onPreviewed?: () => void;
  /** Drawn when it is first uncovered. */
  behind: ReactNode;
  children: ReactNode;
};

const PREVIEW = { after: 1000, width: 40 };
const SLIDE = { duration: 200, easing: Easing.inOut(Easing.ease), ...onNativeThread };
const slide = (at: Animated.Value, toValue: number) => Animated.timing(at, { toValue, ...SLIDE });

/** A row that a swipe to the left takes off what lies behind it. */
export function SwipeRow({ name, width, open, onOpen, preview, onPreviewed, behind, children }: Props) {
  const rest = open ? -width : 0;
  const at = useFollowing(rest, SLIDE.duration, SLIDE);
  const [isTouched, setIsTouched] = useState(false);
  const isWanted = useEver(open || !!preview || isTouched);
  const previewed = useEffectEvent(() => onPreviewed?.());
  useEffect(() => {
    if (!preview) return;
    // Whoever opens the row first knows; the preview would close it again.
    if (open) return previewed();
    const peek = Animated.sequence([Animated.delay(PREVIEW.after), slide(at, -PREVIEW.width), slide(at, 0)]);
    peek.start(({ finished }) => finished && previewed());
    return () => peek.stop();
  }, [preview, open, at]);

  const settle = (dx: number) => {
    const opens = rest + dx < -width / 2;
    slide(at, opens ? -width : 0).start();
    if (opens !== open) onOpen(opens);
  };
  const drag = PanResponder.create({
    onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > 10 && Math.abs(dx) > 2 * Math.abs(dy),
    onPanResponderGrant: () => setIsTouched(true),
    onPanResponderMove: (_, { dx }) => at.setValue(Math.max(-width, Math.min(0, rest + dx))),
    onPanResponderRelease: (_, { dx }) => settle(dx),
    onPanResponderTerminate: (_, { dx }) => settle(dx),
  });
  return (
    <Row value={{ name, open }}>
      <View style={styles.frame}>
        <Animated.View {...drag.panHandlers} style={[styles.above, { transform: [{ translateX: at }] }]}>
          {children}
        </Animated.View>
        {/* Is heard after the row, as what has come up on it. */}
        <View {...(!open && outOfReach)} style={styles.behind}>
          {isWanted && behind}
        </View>
      </View>
    </Row>
  );
}

/** How wide one action behind a row is. */
export const SWIPE_ACTION = 75;

type ActionProps = { icon: IconName; text: string; colour: string; onPress?: () => void };

/** What can be done with a row, in a word; it lies behind the row. */
export const SwipeAction = ({ icon, text, colour, onPress }: ActionProps) => (
  <Touchable
    onPress={onPress}
    accessibilityLabel={`${text}: ${use(Row).name}`}
    style={[styles.action, { backgroundColor: colour }]}
  >
    <Icon name={icon} size={20} color={Colors.white} />
    <Text numberOfLines={2} style={styles.word}>
      {text}
    </Text>
  </Touchable>
);

/** The dots on a row that uncover what lies behind it, for whoever does not swipe. */
export function SwipeDots({ onPress }: { onPress?: () => void }) {
  const { name, open } = use(Row);
  return (
    <Touchable
      wait={0}
      onPress={onPress}
      accessibilityLabel={`${t('spoken.icon-more')}: ${name}`}
      accessibilityState={{ expanded: open }}
      style={styles.more}
    >
      <Image source={Images.more} style={styles.dots} resizeMode="contain" />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  above: { zIndex: 1 },
  behind: StyleSheet.absoluteFill,
  action: { width: SWIPE_ACTION, alignItems: 'center', justifyContent: 'center', gap: 4, padding: 4 },
  word: { fontSize: Type.caption, color: Colors.white, textAlign: 'center' },
  more: { width: 52, minHeight: 52, alignItems: 'center', justifyContent: 'center' },
  dots: { width: 20, height: 20 },
});
