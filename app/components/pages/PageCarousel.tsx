import { Children, type ComponentRef, type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Indicator } from '#/components/basics/Indicator';
import { outOfReach } from '#/components/sheets/Overlay';
import { useIsReadOut } from '#/platform/reader';
import { Colors } from '#/themes/colors';
import { scaled, window } from '#/themes/scale';

type Carousel = { restart: () => void };

type Props = {
  /** One child a page. */
  children: ReactNode;
  loop?: boolean;
  /** The page to begin with. */
  startAt?: number;
  autoplay?: boolean;
  /** In seconds. */
  autoplayTimeout?: number;
  width?: number;
  /** Of the strip. In one that is wider than a page the neighbours look in, and each page brings the room before it. */
  stripWidth?: number;
  height?: number;
  /** False for an owner that tells the page in its own way. */
  dots?: boolean;
  activeDotColor?: string;
  dotStyle?: StyleProp<ViewStyle>;
  activeDotStyle?: { width?: number };
  onIndexChanged?: (index: number) => void;
  /** A swipe has come to rest; `restart` counts the time to the next page anew. */
  onSwipeEnd?: (carousel: Carousel) => void;
};

/** How long a strip has not moved when it counts as resting. Not every phone says so by itself. */
const REST = 120;

/** Pages side by side that can turn by themselves and go round. */
export function PageCarousel({ children, loop = true, startAt = 0, autoplay, autoplayTimeout = 2.5, ...props }: Props) {
  const { width = window.width, stripWidth = width, height, dots = true, activeDotColor = Colors.brand } = props;
  const { dotStyle, activeDotStyle } = props;
  const pages = Children.toArray(children);
  const count = pages.length;
  const round = loop && count > 1;
  /** The last page stands once more before the first, and the first behind the last. */
  const strip = round ? [pages[count - 1], ...pages, pages[0]] : pages;
  const first = round ? 1 : 0;

  const [index, setIndex] = useState(startAt);
  const [restarts, setRestarts] = useState(0);
  const [held, setHeld] = useState(false);
  const view = useRef<ComponentRef<typeof ScrollView>>(null);
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined);

  const goTo = (place: number, animated: boolean) => view.current?.scrollTo({ x: place * width, animated });
  const restart = () => setRestarts((before) => before + 1);

  const turn = useEffectEvent(() => {
    if (round || index < count - 1) goTo(first + index + 1, true);
    else goTo(0, true);
  });
  const isReadOut = useIsReadOut();
  // What is being read does not turn away.
  const turns = autoplay && !isReadOut;
  useEffect(() => {
    if (!turns || held || count < 2) return;
    const timer = setInterval(() => turn(), autoplayTimeout * 1000);
    return () => clearInterval(timer);
  }, [turns, autoplayTimeout, held, count, restarts]);
  useEffect(() => () => clearTimeout(resting.current), []);

  const rest = (place: number) => {
    const page = (place - first + count) % count;
    if (place !== first + page) goTo(first + page, false);
    if (page === index) return;
    setIndex(page);
    props.onIndexChanged?.(page);
  };
  return (
    <View style={{ width: stripWidth }}>
      <ScrollView
        ref={view}
        horizontal
        // From a keyboard its pages turn with the arrows.
        tabIndex={0}
        pagingEnabled
        snapToInterval={stripWidth > width ? width : undefined}
        contentContainerStyle={stripWidth > width && styles.open}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        // Some phones lose the place of a strip that was covered. It stays where the customer left it.
        onLayout={() => {
          clearTimeout(resting.current);
          goTo(first + index, false);
        }}
        onScrollBeginDrag={() => setHeld(true)}
        onScrollEndDrag={() => {
          setHeld(false);
          props.onSwipeEnd?.({ restart });
        }}
        onScroll={({ nativeEvent }) => {
          clearTimeout(resting.current);
          resting.current = setTimeout(() => {
            // A browser says here where the strip stands now, and that a covered one has no width.
            const { contentOffset, layoutMeasurement } = nativeEvent;
            if (layoutMeasurement.width) rest(Math.round(contentOffset.x / width));
          }, REST);
        }}
        style={{ width: stripWidth, height }}
      >
        {strip.map((page, place) => (
          <View key={place} {...(place !== first + index && outOfReach)} style={{ width, height }}>
            {page}
          </View>
        ))}
      </ScrollView>
      {dots && (
        <Indicator
          itemCount={count}
          currentIndex={index}
          indicatorStyle={dotStyle}
          indicatorActiveColor={activeDotColor}
          indicatorInActiveColor={Colors.gray10}
          indicatorActiveWidth={activeDotStyle?.width}
          onPress={(page) => goTo(first + page, true)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ open: { paddingRight: scaled(16) } });
