export const FieldID = {
  VERSION: '00',
  INIT_METHOD: '01',
  VNPAYQR: '26',
  VIETQR: '38',
  CATEGORY: '52',
  CURRENCY: '53',
  AMOUNT: '54',
  TIP_AND_FEE_TYPE: '55',
  TIP_AND_FEE_AMOUNT: '56',
  TIP_AND_FEE_PERCENT: '57',
  NATION: '58',
  MERCHANT_NAME: '59',
  CITY: '60',
  ZIP_CODE: '61',
  ADDITIONAL_DATA: '62',
  CRC: '63',
} as const;
export const ProviderFieldID = { GUID: '00', DATA: '01', SERVICE: '02' } as const;
export const VietQRConsumerFieldID = { BANK_BIN: '00', BANK_NUMBER: '01' } as const;
export const AdditionalDataID = {
  BILL_NUMBER: '01',
  MOBILE_NUMBER: '02',
  STORE_LABEL: '03',
  LOYALTY_NUMBER: '04',
  REFERENCE_LABEL: '05',
  CUSTOMER_LABEL: '06',
  TERMINAL_LABEL: '07',
  PURPOSE_OF_TRANSACTION: '08',
  ADDITIONAL_CONSUMER_DATA_REQUEST: '09',
} as const;
export const QRProviderGUID = { VNPAY: 'A000000775', VIETQR: 'A000000727' } as const;
export const QRProvider = { VNPAY: 'VNPAY', VIETQR: 'VIETQR' } as const;
export const VietQRService = { BY_ACCOUNT_NUMBER: 'QRIBFTTA', BY_CARD_NUMBER: 'QRIBFTTC' } as const;

export type Provider = { fieldId?: string; guid?: string; name?: string; service?: string };
export type Consumer = { bankBin?: string; bankNumber?: string };
export type AdditionalData = {
  purpose?: string;
  billNumber?: string;
  mobileNumber?: string;
  reference?: string;
  store?: string;
  terminal?: string;
};

/** A payment code's text as a record. An unreadable text makes it throw; the checksum is not looked at. */
export class QRPay {
  provider: Provider = {};
  consumer: Consumer = {};
  additionalData: AdditionalData = {};
  currency?: string;
  amount?: string;

  constructor(text = '') {
    this.parse(text);
  }

  /** Splits off the first field: two characters of id, two digits of length, the value. */
  static sliceContent(text: string) {
    const digits = text.slice(2, 4);
    if (text && !/^\d\d$/.test(digits)) throw new Error('Not a payment code');
    const length = Number(digits);
    return { id: text.slice(0, 2), length, value: text.slice(4, 4 + length), nextValue: text.slice(4 + length) };
  }

  parse(text: string) {
    this.parseRootContent(text);
  }

  parseRootContent(text: string) {
    readLevel(text, (id, value) => {
      if (id === FieldID.VIETQR || id === FieldID.VNPAYQR) {
        this.provider.fieldId = id;
        this.parseProviderInfo(value);
      } else if (id === FieldID.CURRENCY) this.currency = value;
      else if (id === FieldID.AMOUNT) this.amount = value;
      else if (id === FieldID.ADDITIONAL_DATA) this.parseAdditionalData(value);
    });
  }

  parseProviderInfo(text: string) {
    readLevel(text, (id, value) => {
      if (id === ProviderFieldID.GUID) this.provider.guid = value;
      else if (id === ProviderFieldID.SERVICE) this.provider.service = value;
      else if (id !== ProviderFieldID.DATA) return;
      else if (this.provider.guid === QRProviderGUID.VNPAY) this.provider.name = QRProvider.VNPAY;
      else if (this.provider.guid === QRProviderGUID.VIETQR) {
        this.provider.name = QRProvider.VIETQR;
        this.parseVietQRConsumer(value);
      }
    });
  }

  parseVietQRConsumer(text: string) {
    readLevel(text, (id, value) => {
      if (id === VietQRConsumerFieldID.BANK_BIN) this.consumer.bankBin = value;
      if (id === VietQRConsumerFieldID.BANK_NUMBER) this.consumer.bankNumber = value;
    });
  }

  parseAdditionalData(text: string) {
    readLevel(text, (id, value) => {
      const field = ADDITIONAL[id];
      if (field) this.additionalData[field] = value;
    });
  }
}

/** A code that pays dong into an account. One for a card, for other money or for an amount that is none makes it throw. */
export function accountCode(text: string) {
  const code = new QRPay(text);
  const { BY_ACCOUNT_NUMBER } = VietQRService;
  const { provider, currency = '704', amount = '0' } = code;
  if (
    (provider.service ?? BY_ACCOUNT_NUMBER) !== BY_ACCOUNT_NUMBER ||
    currency !== '704' ||
    !/^\d+(\.\d{1,2})?$/.test(amount)
  )
    throw new Error('Not a code for an account');
  return code;
}

const ADDITIONAL: Readonly<Record<string, keyof AdditionalData>> = {
  [AdditionalDataID.BILL_NUMBER]: 'billNumber',
  [AdditionalDataID.MOBILE_NUMBER]: 'mobileNumber',
  [AdditionalDataID.STORE_LABEL]: 'store',
  [AdditionalDataID.REFERENCE_LABEL]: 'reference',
  [AdditionalDataID.TERMINAL_LABEL]: 'terminal',
  [AdditionalDataID.PURPOSE_OF_TRANSACTION]: 'purpose',
};

/** What is left counts as a field only when it holds more than an id and a length. */
export function readLevel(text: string, read: (id: string, value: string) => void) {
  let rest = text;
  do {
    const { id, value, nextValue } = QRPay.sliceContent(rest);
    read(id, value);
    rest = nextValue;
  } while (rest.length > 4);
}

/** The checksum that ends every payment code, as four hexadecimal digits. */
export function crc16_ccitt(text: string): string {
  let register = 0xffff;
  for (const character of text.split('')) {
    const code = character.charCodeAt(0);
    if (code > 255) throw new RangeError('A payment code holds plain letters only');
    register ^= code << 8;
    for (let bit = 0; bit < 8; bit++) register = ((register << 1) ^ (register & 0x8000 ? 0x1021 : 0)) & 0xffff;
  }
  return register.toString(16).padStart(4, '0');
}
