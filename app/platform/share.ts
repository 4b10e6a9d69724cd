import { File, Paths } from 'expo-file-system';
import { isAvailableAsync, shareAsync } from 'expo-sharing';
import { Platform, Share } from 'react-native';

export type PictureName = { title: string; name: string };

/** The other app sees the file's own name. */
async function named(file: string, name: string) {
  const copy = new File(Paths.cache, name);
  await new File(file).copy(copy, { overwrite: true });
  return copy.uri;
}

/** Hands a picture to another app of the customer's choice. What becomes of it there is the customer's affair. */
export async function sharePicture(file: string, as?: PictureName): Promise<void> {
  if (!(await isAvailableAsync())) return;
  const picture = as ? await named(file, as.name) : file;
  await shareAsync(picture, { mimeType: 'image/jpeg', UTI: 'public.jpeg', dialogTitle: as?.title });
}

/** Android shares words only, so the address travels as such. */
export const shareLink = (address: string): Promise<unknown> =>
  Share.share(Platform.OS === 'ios' ? { title: 'Share', url: address } : { title: 'Share', message: address }).catch(
    () => {},
  );
