import { type CardColour, COLOR_KEY_CARD, PRODUCTS } from '#/core/products';
import { Translator } from '#/core/translator';
import { CardArt } from '#/themes/artwork';

export type CardLike = {
  cardType?: string | null;
  creditProductCode?: string | null;
  cardCode?: string | null;
  type?: string | null;
  image?: string | null;
  cardName?: string | null;
};
type Text = string | null | undefined;
type Art = keyof typeof CardArt;

const has = (text: Text, part: string) => (text ?? '').toUpperCase().includes(part);

const CHIP: Partial<Record<CardColour, Art>> = {
  PINK: 'tavroChipPink',
  BLUE: 'tavroChipBlue',
  YELLOW: 'tavroChipYellow',
  GREEN: 'tavroChipGreen',
};
const NO_CHIP: Partial<Record<CardColour, Art>> = {
  PINK: 'tavroPlainPink',
  BLUE: 'tavroPlainBlue',
  GREEN: 'tavroPlainGreen',
  YELLOW: 'tavroPlainYellow',
};
const LABELS: Record<CardColour, readonly [vietnamese: string, english: string]> = {
  ORANGE: ['Cam', 'Orange'],
  PINK: ['Hồng', 'Pink'],
  BLUE: ['Xanh dương', 'Blue'],
  YELLOW: ['Vàng', 'Yellow'],
  GREEN: ['Xanh lá', 'Green'],
};

const colourOf = (name: Text): CardColour => {
  const colour = (name ?? '').toUpperCase();
  return colour in COLOR_KEY_CARD ? (colour as CardColour) : 'ORANGE';
};
const colourOfKey = (key: Text): CardColour =>
  (Object.keys(COLOR_KEY_CARD) as CardColour[]).find((colour) => COLOR_KEY_CARD[colour] === key) ?? 'ORANGE';

const getColorTavro = (key: Text) => CardArt[CHIP[colourOfKey(key)] ?? 'tavroChip'];
const getColorTavroNoChip = (key: Text) => CardArt[NO_CHIP[colourOfKey(key)] ?? 'tavroPlain'];

/** Credit lines by a part of their product code; the first that fits holds. */
const CREDIT_LINES: readonly (readonly [code: string, art: (key: Text) => number])[] = [
  ['TAVRO', getColorTavroNoChip],
  ['VONLINE', () => CardArt.online],
  ['VTRAVEL', () => CardArt.travel],
  ['VDINING', () => CardArt.dining],
  ['LUMODAX', () => CardArt.lumoDax],
  ['RESERVE', () => CardArt.reserve],
];

/** Staff cards by a word in their name. */
const NAMED: readonly (readonly [word: string, art: Art])[] = [
  ['SIGNATURE', 'dining'],
  ['TRAVEL', 'travel'],
  ['CLASSIC', 'classic'],
  ['WORLD ELITE', 'worldElite'],
  [PRODUCTS.reserveName, 'reserve'],
];

export function checkMassAffCard(card?: CardLike | string | null): boolean {
  const [name, code] = typeof card === 'string' ? [card, ''] : [card?.cardName, card?.creditProductCode];
  return has(name, PRODUCTS.massAffluent) || has(code, PRODUCTS.massAffluent);
}

function getIconCardDebit(brand: Text, card?: CardLike | null): number {
  const pexaro = PRODUCTS.pexaro.some((code) => code === card?.creditProductCode);
  if (brand === 'VISA') return CardArt.visaDebit;
  if (brand === 'MASTER PEXARO' || (brand === 'MASTER' && pexaro)) return CardArt.pexaroDebit;
  return brand === 'MASTER' ? CardArt.masterDebit : CardArt.localDebit;
}

function getCardCredit(cardType: Text, brand: Text, productCode: Text): number {
  if (has(productCode, PRODUCTS.topCredit)) return CardArt.worldElite;
  if (cardType === 'C') return brand === 'MASTER' ? CardArt.masterCredit : CardArt.visaCredit;
  return getIconCardDebit(brand);
}

function getImageCardCredit(
  cardType: Text,
  productCode: Text,
  cardCode: Text,
  _kind: Text,
  imageKey: Text,
  cardName: Text,
  card?: CardLike | null,
): number | undefined {
  if (has(productCode, PRODUCTS.topCredit)) return CardArt.worldElite;
  if (cardType === 'D') return getIconCardDebit(cardCode, card);
  if (cardType !== 'C') return undefined;
  if (has(cardName, 'CLASSIC')) return CardArt.classic;
  const line = CREDIT_LINES.find(([code]) => has(productCode, code));
  if (line) return line[1](imageKey);
  return checkMassAffCard(card) ? CardArt.massAffluent : CardArt.visaCredit;
}

export const cards = {
  getCardCredit,
  getImageCardCredit,
  getImageCardCreditNew: (card?: CardLike | null) =>
    card && Object.keys(card).length
      ? getImageCardCredit(
          card.cardType,
          card.creditProductCode,
          card.cardCode,
          card.type,
          card.image,
          card.cardName,
          card,
        )
      : undefined,
  getIconCardCredit(cardType: Text, brand: Text) {
    if (cardType !== 'C') return undefined;
    return brand === 'MASTER' ? CardArt.masterMark : CardArt.visaMark;
  },
  getIconCardDebit,
  getImageCardStaff(cardName: Text, card?: CardLike | null) {
    const art = NAMED.find(([word]) => has(cardName, word))?.[1];
    return CardArt[art ?? (checkMassAffCard(card) ? 'massAffluent' : 'lumoDax')];
  },
  getImageTavro(hasChip: boolean, colour: Text) {
    if (hasChip) return CardArt[CHIP[colourOf(colour)] ?? 'tavroChip'];
    const known = colourOf(colour);
    return CardArt[(known === 'PINK' || known === 'BLUE' ? NO_CHIP[known] : undefined) ?? 'tavroPlain'];
  },
  getColorTavro,
  getColorTavroNoChip,
  getImageColorId: (colour?: Text) => COLOR_KEY_CARD[colourOf(colour)],
  getColorCodeByImageKeyTavro: colourOfKey,
  getColorTavroLabel: (colour?: Text) => LABELS[colourOf(colour)][Translator.locale === 'en' ? 1 : 0],
  checkSubCard: (text: Text) => has(text, 'SUB'),
  /** The line whose cards come in colours and stand upright. */
  checkCardTavro: (name: Text) => has(name, 'TAVRO'),
  formatCardNumber(number?: string | number | null) {
    const digits = String(number ?? '');
    const part = Math.ceil(digits.length / 4);
    return [0, 1, 2, 3]
      .map((index) => digits.slice(index * part, (index + 1) * part))
      .filter(Boolean)
      .join(' ');
  },
};
