import { type ComponentRef, type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, Easing, Platform, ScrollView, StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '#/components/basics/Icon';
import { onNativeThread } from '#/components/basics/motion';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { hasNotch, scaled, window } from '#/themes/scale';
import { Corners, OwnCorners } from '#/themes/sizes';

export type ActionItem = {
  title: string;
  icon?: IconName;
  iconSvg?: ReactNode;
  disable?: boolean;
  /** Of a page's parts the one that is open. */
  active?: boolean;
};

type Props<Item extends ActionItem> = {
  data: readonly Item[];
  onAction: (item: Item) => void;
  loading?: boolean;
  hideLeft?: boolean;
  hideRight?: boolean;
};

const FITTING = 4;
const ARROW = 22;
const NARROWEST = 84;
/** Offsets at which the list has left its start, and reaches its end. */
const START = 10;
const END = 248;

type ArrowProps = { icon: IconName; label: string; opacity: Animated.Value; onPress: () => void };

const Arrow = ({ icon, label, opacity, onPress }: ArrowProps) => (
  <Animated.View style={{ opacity }}>
    <Touchable wait={0} onPress={onPress} hitSlop={12} accessibilityLabel={label}>
      <Icon name={icon} size={ARROW} color={Colors.white} />
    </Touchable>
  </Animated.View>
);

function fade(value: Animated.Value, toValue: number) {
  const easing = Easing.inOut(Easing.quad);
  Animated.timing(value, { toValue, easing, ...onNativeThread }).start();
}

/** The actions of an account, as a strip of tiles under its card. */
export function ActionCarousel<Item extends ActionItem>({ data, onAction, loading, ...props }: Props<Item>) {
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  const offset = useRef(0);
  const [left] = useState(() => new Animated.Value(1));
  const [right] = useState(() => new Animated.Value(1));
  const fades = Platform.OS === 'ios';
  const long = data.length > FITTING;
  /** Only whole tiles stand between the arrows. */
  const room = window.width - 2 * scaled(4) - (props.hideLeft ? 0 : ARROW) - (props.hideRight ? 0 : ARROW);
  const width = room / Math.floor(room / NARROWEST);

  useEffect(() => {
    if (fades) fade(left, 0);
  }, []);
  // The waiting window is shared by all screens: a lock may close this one before the answer comes.
  useEffect(() => {
    if (!loading) return Utils.hideLoading();
    Utils.showLoading();
    return Utils.hideLoading;
  }, [loading]);

  const move = (by: number) => () => {
    offset.current = Math.min(Math.max(0, offset.current + by * width), data.length * width - room);
    list.current?.scrollTo({ x: offset.current, animated: true });
  };
  return (
    <View style={styles.band}>
      {long && !props.hideLeft && (
        <Arrow icon="icon-back" label={t('spoken.previous')} opacity={left} onPress={move(-1)} />
      )}
      <View style={styles.tiles}>
        <ScrollView
          ref={list}
          horizontal
          keyboardShouldPersistTaps="handled"
          scrollEnabled={long}
          contentContainerStyle={!long && styles.few}
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          onScrollEndDrag={({ nativeEvent }) => {
            offset.current = nativeEvent.contentOffset.x;
          }}
          onScroll={({ nativeEvent }) => {
            if (!fades) return;
            fade(left, nativeEvent.contentOffset.x > START ? 1 : 0);
            fade(right, nativeEvent.contentOffset.x > END ? 0 : 1);
          }}
        >
          {data.map((item, place) => {
            const ink = item.disable ? Colors.gray10 : Colors.white;
            return (
              <Touchable
                key={place}
                disabled={item.disable}
                activeOpacity={0.01}
                onPress={() => onAction(item)}
                accessibilityState={{ disabled: !!item.disable, selected: item.active }}
                style={[styles.tile, long && { width }, item.active && styles.active]}
              >
                {item.iconSvg ?? <Icon name={item.icon} size={35} color={ink} />}
                <Text numberOfLines={1} style={{ fontSize: 12, color: ink }}>
                  {item.title}
                </Text>
              </Touchable>
            );
          })}
        </ScrollView>
      </View>
      {long && !props.hideRight && (
        <Arrow icon="icon-detail" label={t('spoken.next')} opacity={right} onPress={move(1)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    width: window.width,
    paddingVertical: scaled(10),
    paddingHorizontal: scaled(4),
    backgroundColor: Colors.brand,
    borderTopLeftRadius: OwnCorners.strip,
    borderTopRightRadius: OwnCorners.strip,
  },
  tiles: { flex: 1 },
  few: { flexGrow: 1, justifyContent: 'space-evenly' },
  active: { borderRadius: Corners.card, backgroundColor: `${Colors.white}33` },
  tile: {
    width: scaled(hasNotch ? 92 : 96),
    minHeight: 44,
    alignItems: 'center',
    gap: scaled(6),
    paddingVertical: scaled(4),
  },
});
