import { Config } from '#/core/config';
import { COLOR_CARD } from '#/core/products';
import type { TextKey } from '#/core/translator';
import { Utils } from '#/core/utils';
import type { CardForm, CardProduct, CreditCardInitResult } from './records';

export const validate = {
  /** The answer to a card's security question is six letters or digits at least; an empty one is not wrong yet. */
  inValidQuestion: (answer?: string) => answer !== '' && !/^(?=.{6})[A-Z0-9]+( [A-Z0-9]+)*$/.test(answer ?? ''),
  /** A name as it can be embossed. */
  validFullName: (name?: string) => /^(?=.{3,20}$)[A-Z]+( [A-Z]+)+$/.test(name ?? ''),
  validRefer: (code?: string) => /^[A-Za-z0-9]{0,50}$/.test(code?.trim() ?? '?'),
  validSaleCode: (code = '') => code === '' || /^\d{6}$/.test(code.trim()),
};

const page = (name: string) => `${Config.URL_SITE}/vi/ca-nhan/the/${name}`;

/** The bank's pages about cards. */
export const config = {
  linkDK: page('dieu-khoan-the-ghi-no.pdf'),
  urlDetailNapas: page('the-ghi-no-noi-dia'),
  urlDetailClassic: page('visa-debit'),
  urlDetailMaster: page('mastercard-debit'),
};

/** What the bank knows of a name, as it can stand on a card. */
export const proposeName = (name?: string) => Utils.clean_vietnamese(name).toUpperCase().replace(/\s+/g, ' ').trim();

const MILLION = 1_000_000;

/** The smallest limit of a card, in millions. Where the customer's own highest limit is known, only the card sets it. */
export function leastMillions({ cardName, limitMin = 0, maxLimit }: CardProduct) {
  if (maxLimit !== undefined) return limitMin / MILLION;
  return cardName.toUpperCase().includes('SIGNATURE') ? 100 : limitMin / MILLION || 10;
}

/** What is wrong with a limit that a customer asks for. */
export function limitFault(amount: number, product: CardProduct, maxLimit = 0): TextKey | undefined {
  if (amount > maxLimit) return 'card_credit.limit_max';
  return amount < leastMillions(product) * MILLION ? 'card_credit.limit_min' : undefined;
}

/** So many cards of a colour are kept back. */
export const MAX_CARD = 50;

/** Plastic comes in the colours that are in stock, `least` cards of each; a virtual card in any. */
export const coloursOf = (
  form: CardForm,
  { cardColorTemplate }: CreditCardInitResult = {},
  least = MAX_CARD + 1,
): string[] =>
  form === 'virtual'
    ? Object.values(COLOR_CARD)
    : (cardColorTemplate ?? []).flatMap(({ colorCode, value = 0 }) => (colorCode && value >= least ? [colorCode] : []));
