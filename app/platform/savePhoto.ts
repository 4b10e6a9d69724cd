import { Asset, getPermissionsAsync, requestPermissionsAsync } from 'expo-media-library';
import { openAppSettings } from './links';

/** The phone asks only once: who has refused before is led to where photos can be allowed. */
async function checkGalleryPermission(): Promise<boolean> {
  const { granted, canAskAgain } = await getPermissionsAsync(true, ['photo']);
  if (granted) return true;
  if (canAskAgain) return (await requestPermissionsAsync(true, ['photo'])).granted;
  void openAppSettings();
  return false;
}

/** Puts a picture among the phone's photos. */
export async function savePhoto(file: string): Promise<void> {
  if (!(await checkGalleryPermission())) throw new Error('Photos are not allowed');
  await Asset.create(file);
}
