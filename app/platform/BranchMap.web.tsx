import { useEffect, useRef, useState } from 'react';
import { Image, Keyboard, PanResponder, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { BranchMapProps, Spot } from './BranchMap';
import { addressOf, type Point, pointOf, TILE, tilesAround } from './mapPlan';

/** Streets around the customer, and the houses around a place that was chosen. */
const STREETS = 15;
const HOUSES = 17;

type Sight = { middle: Point; zoom: number };

/** One finger moves the map. */
function useFinger({ middle }: Sight, moveTo: (middle: Point) => void) {
  const latest = useRef({ middle, moveTo });
  useEffect(() => {
    latest.current = { middle, moveTo };
  });
  const [hand] = useState(() => {
    let from = middle;
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.hypot(dx, dy) > 4,
      onPanResponderGrant: () => {
        from = latest.current.middle;
      },
      onPanResponderMove: (_, { dx, dy }) => latest.current.moveTo({ x: from.x - dx, y: from.y - dy }),
    });
  });
  return hand.panHandlers;
}

/** A browser has no map of its own: this one is laid out of square pictures. */
export function BranchMap<Place extends { at: Spot; name?: string }>({
  around,
  me,
  places,
  sign,
  noteOf,
  onPressNote,
  chosen,
  pictures,
}: BranchMapProps<Place>) {
  const size = useWindowDimensions();
  const [view, setView] = useState<Sight>(() => ({ middle: pointOf(around, STREETS), zoom: STREETS }));
  const [open, setOpen] = useState<Place>();
  const finger = useFinger(view, (middle) => setView({ ...view, middle }));
  const show = (spot: Spot, zoom: number) => setView({ middle: pointOf(spot, zoom), zoom });
  const { latitude, longitude } = around;
  useEffect(() => show({ latitude, longitude }, STREETS), [latitude, longitude]);
  useEffect(() => {
    if (!chosen) return;
    show(chosen.at, HOUSES);
    setOpen(chosen);
  }, [chosen]);

  const { middle, zoom } = view;
  const on = (spot: Spot) => {
    const { x, y } = pointOf(spot, zoom);
    return { left: x - middle.x, top: y - middle.y };
  };
  const inSight = ({ at }: Place) => {
    const { left, top } = on(at);
    return Math.abs(left) < size.width && Math.abs(top) < size.height;
  };
  return (
    <View {...finger} style={[styles.map, noScroll]}>
      <View style={styles.middle}>
        {tilesAround(middle, size, zoom).map((tile) => (
          <Image
            key={tile.key}
            source={{ uri: addressOf(pictures, tile, zoom) }}
            accessible={false}
            style={[styles.tile, { left: tile.column * TILE - middle.x, top: tile.row * TILE - middle.y }]}
          />
        ))}
      </View>
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={() => {
          Keyboard.dismiss();
          setOpen(undefined);
        }}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.middle}>
        {places.filter(inSight).map((place, index) => (
          <Pressable
            key={index}
            role="button"
            aria-label={place.name?.trim()}
            onPress={() => setOpen(place)}
            style={[styles.place, on(place.at)]}
          >
            <Image source={sign} style={styles.sign} resizeMode="contain" />
          </Pressable>
        ))}
        {me && <View style={[styles.me, on(me.at)]}>{me.sign}</View>}
        {open && (
          <View style={[styles.above, on(open.at)]}>
            <Pressable onPress={() => onPressNote(open)} style={styles.note}>
              {noteOf(open)}
            </Pressable>
          </View>
        )}
      </View>
    </View>
  );
}

/** The page would move in place of the map. */
const noScroll = { touchAction: 'none' } as object;

const styles = StyleSheet.create({
  map: { flex: 1, overflow: 'hidden', backgroundColor: '#F2EFE9', userSelect: 'none' },
  middle: { position: 'absolute', left: '50%', top: '50%' },
  tile: { position: 'absolute', width: TILE, height: TILE },
  place: { position: 'absolute', width: 40, height: 40, marginLeft: -20, marginTop: -36, alignItems: 'center' },
  sign: { width: 32, height: 32, marginTop: 4 },
  me: { position: 'absolute', transform: [{ translateX: '-50%' }, { translateY: '-50%' }] },
  /** Room for the longest address; what it does not need lets touches through. */
  above: {
    position: 'absolute',
    width: 260,
    height: 240,
    marginLeft: -130,
    marginTop: -276,
    alignItems: 'center',
    justifyContent: 'flex-end',
    pointerEvents: 'box-none',
  },
  note: {
    padding: 12,
    borderRadius: 12,
    backgroundColor: '#FFFFFF',
    boxShadow: '0 3px 10px rgba(0, 0, 0, 0.18)',
  },
});
