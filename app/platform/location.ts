import * as Location from 'expo-location';
import { Platform } from 'react-native';

export type Position = { latitude: number; longitude: number };

const WAIT = 20_000;
const FRESH = 10_000;

let last: Position | undefined;

/** The last position that was read in this run. */
export const lastPosition = () => last;

export const MapUtils = {
  /** Android asks its customer to turn the location service on where it is off; whatever the answer, the app goes on. */
  async checkGPS() {
    if (Platform.OS !== 'android' || (await Location.hasServicesEnabledAsync())) return;
    await Location.enableNetworkProviderAsync().catch(() => {});
  },
};

/** Whether the phone already lets the app read its position; asks the customer nothing. */
export const isLocationAllowed = () =>
  Location.getForegroundPermissionsAsync().then(
    ({ granted }) => granted,
    () => false,
  );

/** Once blocked, the phone asks no more; only its settings can change the answer. */
export const requestLocation = () =>
  Location.requestForegroundPermissionsAsync().then(({ granted, canAskAgain }) =>
    granted ? 'granted' : canAskAgain ? 'denied' : 'blocked',
  );

export const askForLocation = () =>
  requestLocation().then(
    (answer) => answer === 'granted',
    () => false,
  );

/** Android lets its customers refuse for good; only its settings undo that. */
export const isLocationBlocked = () =>
  Location.getForegroundPermissionsAsync().then(
    ({ granted, canAskAgain }) => Platform.OS === 'android' && !granted && !canAskAgain,
    () => false,
  );

/** Where the phone is, or nothing when that is not known in time. The right part of a town is soon found, the house later. */
export async function readPosition(find: 'town' | 'house' = 'town'): Promise<Position | undefined> {
  const accuracy = find === 'house' ? Location.Accuracy.High : Location.Accuracy.Low;
  const tooLate = new Promise<undefined>((resolve) => setTimeout(resolve, WAIT));
  const read = async () =>
    (await Location.getLastKnownPositionAsync({ maxAge: FRESH }).catch(() => null)) ??
    (await Location.getCurrentPositionAsync({ accuracy }));
  const found = await Promise.race([read().catch(() => undefined), tooLate]);
  last = found && { latitude: found.coords.latitude, longitude: found.coords.longitude };
  return last;
}
