import { Config } from '#/core/config';
import { sendable } from '#/core/utils/plainText';
import {
  AdditionalDataID,
  crc16_ccitt,
  FieldID,
  ProviderFieldID,
  QRProviderGUID,
  VietQRConsumerFieldID,
  VietQRService,
} from '../qrPay';

const field = (id: string, value: string | number) => {
  const text = String(value);
  // Two digits tell the length; a longer value would swallow what follows it.
  if (text.length > 99) throw new RangeError('Too long for a payment code');
  return id + String(text.length).padStart(2, '0') + text;
};

/** The longest purpose that fits: it stands inside another field. */
export const LONGEST_PURPOSE = 95;

/** What the payer will read. Payment codes hold plain letters only; some signs, such as "…", become longer with that. */
export const purposeOf = (text: string) => sendable(text).slice(0, LONGEST_PURPOSE);

/** The code that pays into an account of this bank. Without an amount the payer fills in amount and purpose. */
export function generateQR(account?: string, content?: string, amount?: number | string | null): string {
  if (!account) return '';
  const hasAmount = typeof amount === 'number' || Boolean(amount);
  const consumer =
    field(VietQRConsumerFieldID.BANK_BIN, Config.BANKID) + field(VietQRConsumerFieldID.BANK_NUMBER, account);
  const provider =
    field(ProviderFieldID.GUID, QRProviderGUID.VIETQR) +
    field(ProviderFieldID.DATA, consumer) +
    field(ProviderFieldID.SERVICE, VietQRService.BY_ACCOUNT_NUMBER);
  const text = [
    field(FieldID.VERSION, '01'),
    field(FieldID.INIT_METHOD, hasAmount ? '12' : '11'),
    field(FieldID.VIETQR, provider),
    field(FieldID.CURRENCY, '704'),
    hasAmount && field(FieldID.AMOUNT, amount ?? ''),
    field(FieldID.NATION, 'VN'),
    hasAmount && content && field(FieldID.ADDITIONAL_DATA, field(AdditionalDataID.PURPOSE_OF_TRANSACTION, content)),
    `${FieldID.CRC}04`,
  ]
    .filter(Boolean)
    .join('');
  return text + crc16_ccitt(text).toUpperCase();
}
