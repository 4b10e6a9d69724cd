/*
 * Turns the fields read from an identity card into one flat record for the bank, and packs the
 * pictures into a form. valuesOf flattens a captured side into names and texts; cardDataOf picks,
 * translates and fills in from those, or from a saved card. picturesOf works apart from both.
 */
import { Utils } from '#/core/utils';
import { bankNow } from '#/core/utils/bankNow';
import { type Captured, faceOf, fieldsOf, NEWCOMER } from '../capture/captureIdentity';
import type { SavedCard } from './state/ekyc';

const valuesOf = (side?: Captured['frontCardImage']): SavedCard =>
  Object.fromEntries(Object.entries(fieldsOf(side)).map(([name, field]) => [name, field?.value]));

export type CardData = {
  fullName: string;
  idType: string;
  idNumber: string;
  nationality: string;
  dob: string;
  /** Nothing where the card does not say it. */
  gender?: 'M' | 'F';
  address: string;
  idDate: string;
  idExpireDate: string;
  issuePlace: string;
};

/**
 * Keys must be composed (NFC) capitals, since cardDataOf brings the text to that form before the
 * lookup; an unknown word gives undefined.
 */
const GENDERS: Record<string, 'M' | 'F'> = { NAM: 'M', NỮ: 'F' };
const YEARS = 15;

/**
 * 29 February moves to 1 March when the target year lacks it: 2024-02-29 plus 15 years is
 * 2039-03-01.
 */
function inYears(years: number) {
  const date = bankNow();
  date.setFullYear(date.getFullYear() + years);
  return Utils.toStringServerDate(date);
}

/** What the bank asks of a card, from the pictures or from what an earlier attempt has left there. */
export function cardDataOf(captured?: Captured, saved: SavedCard = {}): CardData {
  // A saved card has no sides, so it stands for both.
  const [front, back] = captured
    ? [valuesOf(captured.frontCardImage), valuesOf(captured.backCardImage)]
    : [saved, saved];
  // 'Việt Nam' becomes 'VN', another nation stays as written, and an empty one yields to the
  // passport code, such as 'LAO'.
  const nation = front.nationality ?? '';
  // Where || is used, the second source steps in for an empty text too; ?? would keep the empty
  // one.
  return {
    fullName: front.name ?? '',
    idType: front.card_type ?? '',
    idNumber: front.id ?? '',
    nationality: nation.normalize('NFC').toUpperCase() === 'VIỆT NAM' ? 'VN' : nation || (front.passport_code ?? ''),
    dob: front.dob ?? '',
    gender: GENDERS[(front.gender ?? '').normalize('NFC').toUpperCase()],
    address: front.address || (front.native_place ?? ''),
    idDate: back.issue_date || (front.issue_date ?? ''),
    idExpireDate: front.expiry_date || inYears(YEARS),
    issuePlace: Utils.clean_vietnamese(back.issue_place),
  };
}

/** The pictures, for the bank alone. */
export function picturesOf({ frontCardImage, backCardImage, selfieImage }: Captured, token: string) {
  const form = new FormData();
  form.append('imageFront', frontCardImage?.idFrontImage?.raw_image_base64 ?? '');
  form.append('imageBack', backCardImage?.idBackImage?.raw_image_base64 ?? '');
  form.append('idFace', (selfieImage && faceOf(selfieImage, NEWCOMER)?.raw_image_base64) ?? '');
  form.append('token', token);
  return form;
}
