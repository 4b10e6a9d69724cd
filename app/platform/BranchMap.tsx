import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Keyboard, Platform, StyleSheet, View } from 'react-native';
import MapView, { Callout, type MapMarker, Marker } from 'react-native-maps';
import { CameraView } from './camera';

export type Spot = { latitude: number; longitude: number };

export type BranchMapProps<Place extends { at: Spot }> = {
  /** The middle at first, and again whenever it changes. */
  around: Spot;
  /** Where the customer is, once the phone has said so. */
  me?: { at: Spot; sign: ReactNode; note: ReactNode };
  places: readonly Place[];
  /** Picture of a place; its tip stands on it. */
  sign: number;
  noteOf: (place: Place) => ReactNode;
  onPressNote: (place: Place) => void;
  /** The map goes there and opens its note. */
  chosen?: Place;
  /** Where a browser finds the pictures that it draws the map of. Phones have a map of their own. */
  pictures: string;
};

/** How many degrees of the earth are in sight: the streets around the customer, the houses around a chosen place. */
const STREETS = { latitudeDelta: 0.02305, longitudeDelta: 0.010525 };
const HOUSES = { latitudeDelta: 0.00461, longitudeDelta: 0.00461 };

type MarkerProps = { at: Spot; image: number; isChosen: boolean; note: () => ReactNode; onPressNote: () => void };

/** Its note is built when it is first asked for: hundreds of them would keep a cheap phone busy when the map opens. */
function BranchMarker({ at, image, isChosen, note, onPressNote }: MarkerProps) {
  const marker = useRef<MapMarker>(null);
  const [wasAsked, setWasAsked] = useState(false);
  const show = () => marker.current?.showCallout();
  useEffect(() => {
    if (!isChosen) return;
    setWasAsked(true);
    show();
  }, [isChosen, at]);
  return (
    <Marker
      ref={marker}
      coordinate={at}
      image={image}
      centerOffset={TIP}
      onPress={() => setWasAsked(true)}
      onCalloutPress={onPressNote}
    >
      {wasAsked && (
        <Callout>
          <View onLayout={show}>{note()}</View>
        </Callout>
      )}
    </Marker>
  );
}

/** Google's map ends the app on a phone without Google's services, which its code scanner needs as well. */
const hasMap = Platform.OS !== 'android' || CameraView.isModernBarcodeScannerAvailable;

/** The bank's places on the phone's own map. Without one, a chosen place opens in whatever app shows maps there. */
export function BranchMap<Place extends { at: Spot }>(props: BranchMapProps<Place>) {
  const { chosen, onPressNote } = props;
  useEffect(() => {
    if (chosen && !hasMap) onPressNote(chosen);
  }, [chosen]);
  return hasMap && <OwnMap {...props} />;
}

function OwnMap<Place extends { at: Spot }>({ around, me, places, chosen, ...props }: BranchMapProps<Place>) {
  const map = useRef<MapView>(null);
  const { latitude, longitude } = around;
  useEffect(() => map.current?.animateToRegion({ latitude, longitude, ...STREETS }), [latitude, longitude]);
  useEffect(() => {
    if (chosen) map.current?.animateToRegion({ ...chosen.at, ...HOUSES }, 300);
  }, [chosen]);
  return (
    <MapView
      ref={map}
      initialRegion={{ ...around, ...STREETS }}
      onPress={Keyboard.dismiss}
      style={StyleSheet.absoluteFill}
    >
      {places.map((place, index) => (
        <BranchMarker
          key={index}
          at={place.at}
          image={props.sign}
          isChosen={place === chosen}
          note={() => props.noteOf(place)}
          onPressNote={() => props.onPressNote(place)}
        />
      ))}
      {me && (
        <Marker coordinate={me.at} anchor={{ x: 0.5, y: 0.5 }}>
          {me.sign}
          <Callout>{me.note}</Callout>
        </Marker>
      )}
    </MapView>
  );
}

/** Apple's map lays the middle of a picture on the place, Google's its foot. */
const TIP = { x: 0, y: -14 };
