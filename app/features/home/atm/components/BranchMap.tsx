import { memo, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Image, Keyboard, PanResponder, Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { onNativeThread } from '#/components/basics/motion';
import { Touchable } from '#/components/basics/Touchable';
import { Config } from '#/core/config';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { window } from '#/themes/scale';
import { addressOf, FARTHEST, NEAREST, type Point, pointOf, type Spot, TILE, tilesAround } from '../mapPlan';
import type { Place } from '../places';
import { BranchMarker, MarkerNote } from './BranchMarker';

/** Streets around the customer, and the houses around a place that was chosen. */
const STREETS = 15;
const HOUSES = 17;

/** The sheet that everything on the map lies on; wide enough for one movement of a finger in any direction. */
const MIDDLE = 2 * window.height;
const HERE: Point = { x: 0, y: 0 };

type TilesProps = { middle: Point; moved: Point; zoom: number; onLoad: () => void; onError: () => void };

const Tiles = memo(({ middle, moved, zoom, ...hears }: TilesProps) =>
  tilesAround({ x: middle.x - moved.x, y: middle.y - moved.y }, window, zoom).map((tile) => (
    <Image
      key={tile.key}
      source={{ uri: addressOf(Config.URL_MAP, tile, zoom) }}
      {...hears}
      accessible={false}
      style={[styles.tile, { left: MIDDLE + tile.column * TILE - middle.x, top: MIDDLE + tile.row * TILE - middle.y }]}
    />
  )),
);

/** What the map shows, and how far fingers have moved it since. Nothing is drawn anew for a short way. */
function useMapView(around: Spot) {
  const [{ middle, zoom, finger }, setView] = useState(() => ({
    middle: pointOf(around, STREETS),
    zoom: STREETS,
    finger: new Animated.ValueXY(),
  }));
  const [moved, setMoved] = useState(HERE);
  const offset = useRef(HERE);

  const turnTo = (next: Point, nextZoom: number, from = HERE) => {
    offset.current = HERE;
    setMoved(HERE);
    const glide = new Animated.ValueXY(from);
    setView({ middle: next, zoom: nextZoom, finger: glide });
    if (from !== HERE) Animated.timing(glide, { toValue: HERE, duration: 300, ...onNativeThread }).start();
  };
  const nowAt = () => ({ x: middle.x - offset.current.x, y: middle.y - offset.current.y });
  return {
    middle,
    zoom,
    finger,
    moved,
    move(to: Point) {
      offset.current = to;
      finger.setValue(to);
      if (Math.hypot(to.x - moved.x, to.y - moved.y) > TILE / 2) setMoved(to);
    },
    letGo: () => turnTo(nowAt(), zoom),
    zoomBy(steps: number) {
      const next = Math.min(NEAREST, Math.max(FARTHEST, zoom + steps));
      const scale = 2 ** (next - zoom);
      const { x, y } = nowAt();
      if (next !== zoom) turnTo({ x: x * scale, y: y * scale }, next);
    },
    /** Glides to a place in sight; one far away is there at once. */
    show(spot: Spot, atLeast: number) {
      const next = Math.max(atLeast, zoom);
      const scale = 2 ** (next - zoom);
      const to = pointOf(spot, next);
      const now = nowAt();
      const way = { x: to.x - now.x * scale, y: to.y - now.y * scale };
      turnTo(to, next, Math.hypot(way.x, way.y) < window.height ? way : HERE);
    },
  };
}

/** Two fingers have to come this much nearer or go this much further apart for one step. */
const PINCH = 1.5;

/** One finger moves the map, two bring it nearer. */
function useFingers(view: Pick<ReturnType<typeof useMapView>, 'move' | 'letGo' | 'zoomBy'>) {
  const latest = useRef(view);
  useEffect(() => {
    latest.current = view;
  });
  const [hand] = useState(() => {
    let apart: number | undefined;
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy, numberActiveTouches }) =>
        numberActiveTouches > 1 || Math.hypot(dx, dy) > 4,
      onPanResponderGrant: () => {
        Keyboard.dismiss();
        apart = undefined;
      },
      onPanResponderMove: ({ nativeEvent }, { dx, dy }) => {
        const [one, two] = nativeEvent.touches;
        if (!one || !two) {
          if (apart === undefined) latest.current.move({ x: dx, y: dy });
          return;
        }
        const now = Math.hypot(one.pageX - two.pageX, one.pageY - two.pageY);
        apart ??= now;
        const step = Number(now > apart * PINCH) - Number(now < apart / PINCH);
        if (!step) return;
        apart = now;
        latest.current.zoomBy(step);
      },
      onPanResponderRelease: () => latest.current.letGo(),
      onPanResponderTerminate: () => latest.current.letGo(),
    });
  });
  return hand.panHandlers;
}

type Props = {
  /** The middle of the map, until the customer moves it. */
  around: Spot;
  /** Where the customer is, once the phone has said so. */
  me?: Spot;
  places: readonly Place[];
  chosen?: Place;
  onChoose: (place?: Place) => void;
  /** Not one picture of the map can be had. */
  onFail: () => void;
};

/** The bank's places on a map. */
export function BranchMap({ around, me, places, chosen, onChoose, onFail }: Props) {
  const { middle, zoom, finger, moved, show, ...view } = useMapView(around);
  const fingers = useFingers(view);
  const isDrawn = useRef(false);
  const drawn = () => {
    isDrawn.current = true;
  };
  const missed = () => {
    if (!isDrawn.current) onFail();
  };
  const goTo = useEffectEvent(show);
  const { latitude, longitude } = around;
  useEffect(() => goTo({ latitude, longitude }, STREETS), [latitude, longitude]);
  useEffect(() => {
    if (chosen?.at) goTo(chosen.at, HOUSES);
  }, [chosen]);

  /** What is out of sight is not drawn. */
  const on = (spot?: Spot) => {
    if (!spot) return undefined;
    const { x, y } = pointOf(spot, zoom);
    const away = { x: x - middle.x, y: y - middle.y };
    if (Math.abs(away.x + moved.x) > window.width || Math.abs(away.y + moved.y) > window.height) return undefined;
    return { left: MIDDLE + away.x, top: MIDDLE + away.y };
  };
  const myPlace = on(me);
  const chosenPlace = on(chosen?.at);
  return (
    <View {...fingers} style={[styles.map, noScroll]}>
      <Animated.View style={[styles.sheet, { transform: finger.getTranslateTransform() }]}>
        <Pressable
          accessible={false}
          onPress={() => {
            Keyboard.dismiss();
            onChoose();
          }}
          style={StyleSheet.absoluteFill}
        >
          <Tiles middle={middle} moved={moved} zoom={zoom} onLoad={drawn} onError={missed} />
        </Pressable>
        {places.map((place, index) => {
          const spot = on(place.at);
          return spot && <BranchMarker key={index} on={spot} name={place.name} onPress={() => onChoose(place)} />;
        })}
        {myPlace && <View accessibilityLabel={t('product.atm.my_location')} style={[styles.me, myPlace]} />}
        {chosen && chosenPlace && <MarkerNote on={chosenPlace} place={chosen} />}
      </Animated.View>
      <View style={styles.zoom}>
        {([1, -1] as const).map((step) => (
          <Touchable
            key={step}
            wait={0}
            onPress={() => view.zoomBy(step)}
            accessibilityLabel={t(step > 0 ? 'product.atm.nearer' : 'product.atm.farther')}
            style={styles.step}
          >
            <Icon name={step > 0 ? 'plus-circle' : 'minus-circle'} size={24} color={Colors.primary2} />
          </Touchable>
        ))}
      </View>
    </View>
  );
}

const ME = 18;
/** In a browser the page would move in place of the map. */
const noScroll = { touchAction: 'none' } as object;

const styles = StyleSheet.create({
  map: { flex: 1, overflow: 'hidden', backgroundColor: '#F2EFE9', userSelect: 'none' },
  sheet: {
    position: 'absolute',
    left: '50%',
    top: '50%',
    width: 2 * MIDDLE,
    height: 2 * MIDDLE,
    marginLeft: -MIDDLE,
    marginTop: -MIDDLE,
  },
  tile: { position: 'absolute', width: TILE, height: TILE },
  me: {
    position: 'absolute',
    width: ME,
    height: ME,
    marginLeft: -ME / 2,
    marginTop: -ME / 2,
    borderRadius: ME / 2,
    borderWidth: 3,
    borderColor: Colors.white,
    backgroundColor: '#1A75D7',
  },
  zoom: { position: 'absolute', right: 16, bottom: 24, borderRadius: 22, backgroundColor: Colors.white },
  step: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
