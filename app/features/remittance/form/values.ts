/*
 * Holds what the remittance form knows and turns it into what the bank takes. Values start from
 * EMPTY or, for a file that already exists, from valuesOf; edits are laid over them by changed,
 * which keeps dependent fields in step; fileBody makes the request from the result. Texts stay as
 * typed until then, and only fileBody cleans them.
 */
import type { Body } from '#/core/api/types';
import { bareNumber } from '#/core/utils/bare';
import { sendable } from '#/core/utils/plainText';
import { BUSINESS, ERROR_CODE, type ErrorCode, wantsTransitCode } from '../codes';
import type { ChecklistItem, FileDetail, SwiftBank } from '../records';

/** A bank counts only while the code that the customer sees is its own. */
export type SwiftEntry = { code: string; bank?: SwiftBank };

/**
 * Every text is a string and '' means not filled in, so fields need no check for undefined.
 */
export type FileValues = {
  currency: string;
  /** As typed, without separators. */
  amount: string;
  paymentAccNo: string;
  customerName: string;
  customerAddress: string;
  intermediaryBank: SwiftEntry;
  beneficiaryBank: SwiftEntry;
  /**
   * Stands beside the bank and not only in it, because the customer can type it over the one that
   * the directory gives.
   */
  transitCode: string;
  beneficiaryAccountNumber: string;
  beneficiaryName: string;
  beneficiaryAddress: string;
  remark: string;
};

/**
 * One object shared by all empty entries, so it must be replaced and never written to.
 */
const NONE: SwiftEntry = { code: '' };
/**
 * A bank without a bicCode counts as no bank.
 */
export const entryOf = (bank?: SwiftBank | null): SwiftEntry => (bank?.bicCode ? { code: bank.bicCode, bank } : NONE);

export const EMPTY: FileValues = {
  currency: '',
  amount: '',
  paymentAccNo: '',
  customerName: '',
  customerAddress: '',
  intermediaryBank: NONE,
  beneficiaryBank: NONE,
  transitCode: '',
  beneficiaryAccountNumber: '',
  beneficiaryName: '',
  beneficiaryAddress: '',
  remark: '',
};

/**
 * An amount of 0 becomes '', so the field opens empty. The intermediary bank comes back with its
 * code alone, without name or country.
 */
export const valuesOf = (detail: FileDetail): FileValues => ({
  currency: detail.currency,
  amount: detail.amount ? String(detail.amount) : '',
  paymentAccNo: detail.paymentAccNo ?? '',
  customerName: detail.customer?.name ?? '',
  customerAddress: detail.customer?.address ?? '',
  intermediaryBank: entryOf(detail.intermediaryBankCode ? { bicCode: detail.intermediaryBankCode } : null),
  beneficiaryBank: entryOf(
    detail.beneficiaryBankCode
      ? {
          bicCode: detail.beneficiaryBankCode,
          countryCode: detail.beneficiaryBankCountryCode,
          countryName: detail.beneficiaryBankCountryName,
          transitCode: detail.transitCode,
        }
      : null,
  ),
  transitCode: detail.transitCode ?? '',
  beneficiaryAccountNumber: detail.beneficiaryAccountNumber ?? '',
  beneficiaryName: detail.beneficiaryName ?? '',
  beneficiaryAddress: detail.beneficiaryAddress ?? '',
  remark: detail.remark ?? '',
});

/** Yen have no smaller unit. */
const amountIn = (currency: string, amount: string) => (currency === 'JPY' ? amount.split('.')[0]! : amount);

/** Lays a change over the values, and drops what held only for what was there before. */
export function changed(values: FileValues, change: Partial<FileValues>): FileValues {
  const next = { ...values, ...change };
  const { bank } = next.beneficiaryBank;
  // Compares bicCode and not the object, so the same bank chosen again keeps a typed branch code.
  // From a bank with 062000 to one without a code gives ''; so does typing in the SWIFT field,
  // which takes the bank away. A change that names transitCode itself wins, even with ''.
  if (bank?.bicCode !== values.beneficiaryBank.bank?.bicCode && !('transitCode' in change))
    next.transitCode = bank?.transitCode ?? '';
  // Runs after the merge, so a switch to JPY also cuts an amount typed earlier: 1234.56 becomes
  // 1234, and switching back doesn't return the decimals.
  return { ...next, amount: amountIn(next.currency, next.amount) };
}

export const showsTransitCode = ({ currency, beneficiaryBank }: FileValues) =>
  wantsTransitCode(currency, beneficiaryBank.bank);

/** The parts of a file, in their order on the screen. */
export const PARTS: readonly ErrorCode[] = [
  ERROR_CODE.MONEY_AMOUNT,
  ERROR_CODE.REMITTERS,
  ERROR_CODE.INTERMEDIARY_BANK,
  ERROR_CODE.BENEFITS_BANK,
  ERROR_CODE.BENEFITS_ACCOUNT,
  ERROR_CODE.TRANSFER_CONTENT,
];

/**
 * A paper can be marked in two places, and either one is enough.
 */
export const isRequired = ({ required, props }: ChecklistItem) => required || !!props?.required?.value;

const clean = (text: string) => sendable(text).toUpperCase();

export type About = { purposeCode: string; presenterIdentity?: string; presenterType?: number; customerEmail?: string };

/** A file as the bank takes it. Banks abroad read neither accents nor small letters. */
export function fileBody(values: FileValues, about: About, hasAmount: boolean): Body {
  // The banks' codes are taken from the chosen bank, not from the typed text: a code without its
  // bank is sent as undefined.
  const { currency, amount, intermediaryBank, beneficiaryBank } = values;
  // Without hasAmount the key is left out altogether; with it, an empty or unreadable amount goes
  // as 0. Account numbers lose their separators before they are cleaned.
  return {
    type: BUSINESS.CREATE_DOC,
    data: {
      currency,
      purposeCode: about.purposeCode,
      ...(hasAmount && { amount: Number(amount) || 0 }),
      presenterIdentity: about.presenterIdentity,
      presenterType: about.presenterType,
      beneficiaryAccountNumber: clean(bareNumber(values.beneficiaryAccountNumber)),
      beneficiaryBankCode: beneficiaryBank.bank?.bicCode,
      beneficiaryName: clean(values.beneficiaryName),
      beneficiaryAddress: clean(values.beneficiaryAddress),
      intermediaryBankCode: intermediaryBank.bank?.bicCode,
      paymentAccNo: clean(bareNumber(values.paymentAccNo)),
      ...(showsTransitCode(values) && { transitCode: values.transitCode }),
      remark: clean(values.remark),
      customerName: clean(values.customerName),
      customerAddress: clean(values.customerAddress),
      customerEmail: about.customerEmail,
    },
  };
}
