import { Config } from '#/core/config';
import { COLOR_CARD } from '#/core/products';
import type { TextKey } from '#/core/translator';
import { Utils } from '#/core/utils';
import type { CardForm, CardProduct, CreditCardInitResult } from './records';

/** So many characters fit on a card. */
export const ROOM = 20;

export const validate = {
  /** Six letters or digits at least, in words with one blank between them; an empty answer is not wrong yet. */
  inValidQuestion: (answer?: string) => answer !== '' && !/^(?=.{6})[A-Z0-9]+( [A-Z0-9]+)*$/.test(answer ?? ''),
  /** A name as it can be embossed. */
  validFullName: (name?: string) => /^(?=.{3,20}$)[A-Z]+( [A-Z]+)+$/.test(name ?? ''),
  validRefer: (code?: string) => /^[A-Za-z0-9]{0,50}$/.test(code?.trim() ?? '?'),
  validSaleCode: (code = '') => code === '' || /^\d{6}$/.test(code.trim()),
};

/** What is wrong with the answer to a card's security question. Some cards take more than others. */
export const ANSWER_FAULTS: Record<'words' | 'text' | 'any', (answer: string) => TextKey | undefined> = {
  words: (answer) => (validate.inValidQuestion(answer) ? 'international_debit_card.text_error_question' : undefined),
  /** Phones add a blank behind a word that they have completed. */
  text(answer) {
    if (answer && answer.trim().length < 6) return 'card_credit.message_error_question';
    return /[^A-Z0-9 ]/.test(answer) ? 'card_debit.text_error_question' : undefined;
  },
  any: () => undefined,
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
const leastMillions = ({ limitMin = 0, maxLimit }: CardProduct) =>
  limitMin / MILLION || (maxLimit === undefined ? 10 : 0);

/** The same as customers read it: the bank offers a Signature card from 100 million on, and grants some for less. */
export const offeredFrom = (product: CardProduct, maxLimit = 0) =>
  product.maxLimit === undefined && product.cardName.toUpperCase().includes('SIGNATURE') && maxLimit >= 100 * MILLION
    ? 100
    : leastMillions(product);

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
