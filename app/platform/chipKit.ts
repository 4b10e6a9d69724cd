import { NativeModules, Platform } from 'react-native';
import { openAppSettings } from './links';

/** What came off an identity card's chip, sealed for the bank, or the kit's `code` for why nothing did. */
export type ChipReadResult = {
  header?: { Device_ID?: string; Device_Name?: string };
  body?: { encryptedData?: string; requestTimestamp?: string; requestSession?: string; requestRound?: string };
  code?: number;
  message?: string;
};

type Nfc = { isSupported(): Promise<boolean>; isEnabled(): Promise<boolean> };
/** What the app expects of the chip-reading kit; it comes with the vendor's contract. */
type AndroidKit = Nfc & {
  initialize(): Promise<unknown>;
  startCheckNfc(): Promise<ChipReadResult>;
  gotoSettingNfc(): void;
};
type AppleKit = Nfc & {
  integrateEpay(onRead: (read: ChipReadResult) => void, onFailed: (code: number, message: string) => void): void;
};

const android = NativeModules.QzbEpayModule as AndroidKit | undefined;
const apple = NativeModules.QzbEpayService as AppleKit | undefined;
const kit: Nfc | undefined = apple ?? android;

/** A phone whose build has no kit reads no chips, whatever its hardware. */
export const nfc = {
  isSupported: async () => Boolean(await kit?.isSupported()),
  isEnabled: async () => Boolean(await kit?.isEnabled()),
  openSettings() {
    // An iPhone's reader has no switch; only the app's own settings may be opened from outside.
    if (Platform.OS === 'ios') void openAppSettings();
    else android?.gotoSettingNfc();
  },
};

/** Reads the chip of the card at the phone. Nothing comes back when the kit could not even begin. */
export async function readChip(_endpoint: string): Promise<ChipReadResult | undefined> {
  if (apple)
    return new Promise((resolve) => apple.integrateEpay(resolve, (code, message) => resolve({ code, message })));
  const isReady = await android?.initialize().then(
    () => true,
    () => false,
  );
  if (!isReady) return undefined;
  return android?.startCheckNfc().catch(({ code, message }: ChipReadResult) => ({ code, message }));
}
