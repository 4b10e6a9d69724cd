import { type ComponentRef, type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, type ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Indicator } from '#/components/basics/Indicator';
import { onNativeThread } from '#/components/basics/motion';
import { Touchable } from '#/components/basics/Touchable';
import { useIsReadOut } from '#/platform/reader';
import { Colors } from '#/themes/colors';
import { scaled, window } from '#/themes/scale';
import { OwnCorners } from '#/themes/sizes';

type Props<Item> = {
  /** At least two. */
  data: readonly Item[];
  contentRender: (item: Item) => ReactNode;
  /** Told the card that is tapped, and the one in the middle whenever that changes. */
  onPress?: (item: Item) => void;
  height?: number;
  autoplay?: boolean;
  interval?: number;
  indicatorStyle?: StyleProp<ViewStyle>;
};

const CARD = 0.701 * window.width;
const STEP = 0.733 * window.width;
const SMALL = 0.872;
/** Place of the first card among those that go round. */
const FIRST = 2;

/**
 * Cards that go round. The last card stands once more before the first and the first once more behind the last;
 * whoever comes to rest on one of these is moved, unseen, to the real one.
 */
export function PhotoSlider<Item>({ data, contentRender, onPress, height = scaled(250), ...props }: Props<Item>) {
  const { autoplay, interval = 4000, indicatorStyle } = props;
  const count = data.length;
  const round = [data.at(-2), data.at(-1), ...data, data[0], data[1]] as Item[];
  const [middle, setMiddle] = useState(0);
  const [x] = useState(() => new Animated.Value(FIRST * STEP));
  const strip = useRef<ComponentRef<typeof ScrollView>>(null);
  const position = useRef(FIRST);

  const goTo = (place: number, animated: boolean) => strip.current?.scrollTo({ x: place * STEP, animated });
  const follow = (offset: number) => {
    const place = offset / STEP;
    position.current = place;
    if (place < 1.01) goTo(place + count, false);
    else if (place > count + 1.99) goTo(place - count, false);
    const now = Math.floor(place + 0.01);
    if (now === middle) return;
    setMiddle(now);
    if (round[now]) onPress?.(round[now]);
  };
  useEffect(() => {
    const start = setTimeout(() => goTo(FIRST, false), 0);
    return () => clearTimeout(start);
  }, []);
  const isReadOut = useIsReadOut();
  const moves = autoplay && !isReadOut;
  useEffect(() => {
    if (!moves) return;
    const timer = setInterval(() => goTo(Math.round(position.current) + 1, true), interval);
    return () => clearInterval(timer);
  }, [moves, interval]);

  return (
    <View>
      <View style={[styles.frame, { height }]}>
        <Animated.ScrollView
          ref={strip}
          horizontal
          snapToInterval={STEP}
          decelerationRate="fast"
          disableIntervalMomentum
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          contentContainerStyle={styles.strip}
          onScroll={Animated.event([{ nativeEvent: { contentOffset: { x } } }], {
            ...onNativeThread,
            listener: ({ nativeEvent }: { nativeEvent: { contentOffset: { x: number } } }) =>
              follow(nativeEvent.contentOffset.x),
          })}
        >
          {round.map((item, slot) => {
            const near = {
              inputRange: [slot - 1, slot, slot + 1].map((place) => place * STEP),
              extrapolate: 'clamp' as const,
            };
            const lowered = (height * (1 - SMALL)) / 8;
            return (
              <Touchable
                key={slot}
                wait={0}
                activeOpacity={1}
                onPress={onPress && (() => onPress(item))}
                style={styles.slot}
              >
                <Animated.View
                  style={[
                    styles.card,
                    {
                      height,
                      transform: [
                        { translateY: x.interpolate({ ...near, outputRange: [lowered, 0, lowered] }) },
                        { scaleY: x.interpolate({ ...near, outputRange: [SMALL, 1, SMALL] }) },
                      ],
                    },
                  ]}
                >
                  {contentRender(item)}
                </Animated.View>
              </Touchable>
            );
          })}
        </Animated.ScrollView>
      </View>
      <Indicator
        itemCount={count}
        currentIndex={middle ? (middle - FIRST + count) % count : -1}
        indicatorActiveColor={Colors.brand}
        indicatorInActiveColor={Colors.gray10}
        indicatorStyle={indicatorStyle}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: window.width, overflow: 'hidden' },
  strip: { paddingHorizontal: (window.width - STEP) / 2 },
  slot: { width: STEP, alignItems: 'center' },
  card: {
    width: CARD,
    backgroundColor: Colors.white,
    borderWidth: 1,
    borderColor: Colors.photoEdge,
    borderRadius: OwnCorners.rewards,
    overflow: 'hidden',
  },
});
