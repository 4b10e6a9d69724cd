import { Asset } from 'expo-asset';
import { File } from 'expo-file-system';
import { loadAsync } from 'expo-font';

/** Family name -> file. */
export const loadFonts = (faces: Record<string, number>): Promise<void> => loadAsync(faces);

/** The whole file as an address, for a page that can reach nothing of the app. */
export async function fontAddress(file: number): Promise<string> {
  const { localUri, uri } = await Asset.fromModule(file).downloadAsync();
  return `data:font/ttf;base64,${await new File(localUri ?? uri).base64()}`;
}
