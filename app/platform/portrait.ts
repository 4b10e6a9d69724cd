import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { launchCameraAsync, launchImageLibraryAsync, requestCameraPermissionsAsync } from 'expo-image-picker';
import { Platform } from 'react-native';

/** A square photo, from the customer's own or taken now; nothing when they choose none. */
export async function pickPortrait(from: 'photos' | 'camera', side = 300): Promise<string | undefined> {
  if (from === 'camera' && !(await requestCameraPermissionsAsync()).granted) return undefined;
  const pick = from === 'camera' ? launchCameraAsync : launchImageLibraryAsync;
  const { assets } = await pick({ allowsEditing: true, aspect: [1, 1] });
  const photo = assets?.[0];
  if (!photo) return undefined;
  // Not every phone lets the customer choose the part.
  const part = Math.min(photo.width, photo.height);
  const image = await ImageManipulator.manipulate(photo.uri)
    .crop({ originX: (photo.width - part) / 2, originY: (photo.height - part) / 2, width: part, height: part })
    .resize({ width: side, height: side })
    .renderAsync();
  return (await image.saveAsync({ format: SaveFormat.JPEG, compress: 0.9 })).uri;
}

/** A photo as a field of a form that is sent. */
export async function photoForm(field: string, uri: string): Promise<FormData> {
  const file = { uri, name: 'image.jpg', type: 'image/jpg' };
  const form = new FormData();
  if (Platform.OS === 'web') form.append(field, await (await fetch(uri)).blob(), file.name);
  else form.append(field, file as unknown as Blob);
  return form;
}
