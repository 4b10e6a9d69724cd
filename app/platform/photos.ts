import { launchImageLibraryAsync } from 'expo-image-picker';
import { scanFromURLAsync } from './camera';

/** A photo of the customer's choice; nothing when they choose none. */
export async function pickPhoto(): Promise<string | undefined> {
  const { assets } = await launchImageLibraryAsync();
  return assets?.[0]?.uri;
}

/** The text of the QR code in a picture; empty when it shows none. */
export const QRreader = async (uri: string) => (await scanFromURLAsync(uri, ['qr']))[0]?.data ?? '';
