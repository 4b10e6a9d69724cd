import Constants from 'expo-constants';
import { randomId } from './random';

export const osName = 'web';
export const osVersion = '';
export const appName = Constants.expoConfig?.name ?? '';
export const appVersion = Constants.expoConfig?.version ?? '';
export const deviceBrand = 'Browser';
export const deviceName = 'Browser';
export const deviceModel = 'Browser';

export function uniqueId(): string {
  const known = localStorage.getItem('deviceId');
  if (known) return known;
  const id = randomId();
  localStorage.setItem('deviceId', id);
  return id;
}

export const vendorId = async () => uniqueId();
