import * as Application from 'expo-application';
import * as Device from 'expo-device';
import * as SecureStore from 'expo-secure-store';
import { Platform } from 'react-native';
import { randomId } from './random';

export const osName: string = Platform.OS;
export const osVersion = String(Platform.Version);
export const appName = Application.applicationName ?? '';
export const appVersion = Application.nativeApplicationVersion ?? '';
export const deviceBrand = Device.brand ?? '';
export const deviceName = Device.deviceName ?? Device.modelName ?? '';
/** Apple's phones have a name for customers and an identifier such as "iPhone15,2". */
export const deviceModel = Device.modelId ?? Device.modelName ?? '';

/** iOS names no phone for good; an id in the keychain outlives a new installation. */
function keptId(): string {
  const kept = SecureStore.getItem('deviceId');
  if (kept) return kept;
  const id = randomId();
  SecureStore.setItem('deviceId', id, { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY });
  return id;
}

let id = '';
/** The same for every customer and every run: the bank ties its keys to it. */
export function uniqueId(): string {
  id ||= Platform.OS === 'android' ? Application.getAndroidId() : keptId();
  return id;
}

export const vendorId = async (): Promise<string> =>
  (Platform.OS === 'ios' && (await Application.getIosIdForVendorAsync())) || uniqueId();
