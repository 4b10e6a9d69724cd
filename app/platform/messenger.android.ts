import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { NativeModules } from 'react-native';
import type { Receipt } from './messenger';

/** The messenger takes the receipt from the photo library; what tells it so comes with its vendor's kit. */
export async function handBack({ zaloTransactionId, requestTime, capture }: Receipt): Promise<void> {
  await requestPermissionsAsync(true).catch(() => {});
  const imagePath = await capture()
    .then((file) => Asset.create(file))
    .then((asset) => asset.getUri())
    .catch(() => '');
  const receipt = { imagePath, zaloTransactionId, transactionStatus: 'success', requestTime };
  NativeModules.ShareZalo?.openZalo(JSON.stringify(receipt));
}
