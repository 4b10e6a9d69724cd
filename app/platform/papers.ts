import { getDocumentAsync } from 'expo-document-picker';
import {
  type ImagePickerAsset,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import { Image, Platform } from 'react-native';

/** A paper as the customer has chosen it, before it is sent. */
export type PickedFile = { uri: string; name?: string; type: string; size: number; width?: number; height?: number };

const pictureOf = ({ uri, fileName, mimeType, fileSize, width, height }: ImagePickerAsset): PickedFile => ({
  uri,
  name: fileName ?? undefined,
  type: mimeType ?? 'image/jpeg',
  size: fileSize ?? 0,
  width,
  height,
});

/** Nothing when the customer takes none, or does not let the app use the camera. */
export async function takePicture(): Promise<PickedFile | undefined> {
  if (Platform.OS !== 'web' && !(await requestCameraPermissionsAsync()).granted) return undefined;
  const { assets } = await launchCameraAsync();
  return assets?.[0] && pictureOf(assets[0]);
}

export async function choosePicture(): Promise<PickedFile | undefined> {
  const { assets } = await launchImageLibraryAsync({ mediaTypes: ['images'] });
  return assets?.[0] && pictureOf(assets[0]);
}

/** A file from the phone, or from whatever app keeps the customer's papers there. */
export async function chooseFile(): Promise<PickedFile | undefined> {
  const { assets } = await getDocumentAsync({ type: ['application/pdf', 'image/*'], base64: false });
  const file = assets?.[0];
  return file && { uri: file.uri, name: file.name, type: file.mimeType ?? '', size: file.size ?? 0 };
}

export const measurePicture = (uri: string) => Image.getSize(uri);

/** Lays a file into a form that goes to the bank. */
export async function appendFile(form: FormData, field: string, file: { uri: string; name: string; type: string }) {
  // A phone reads the file while it sends it; a browser has to hold it.
  if (Platform.OS === 'web') form.append(field, await (await fetch(file.uri)).blob(), file.name);
  else form.append(field, file as unknown as Blob);
}
