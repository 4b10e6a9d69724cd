import type { ImageSourcePropType } from 'react-native';
import { Translator, t } from '#/core/translator';
import { common, Utils } from '#/core/utils';
import { getImgUrl } from '#/features/wallets/applePay';
import type { CardForm, CardProduct } from './records';
import { config } from './rules';

export const MASTER_PEXARO = 'MASTER PEXARO';

/** One line of what speaks for a card. */
type Point = { text: string; dot: boolean; indented?: boolean };
type Section = { title?: string; des?: string[] };

const FOOTNOTE = /^\(\*+\)/;
const point = (text: string): Point => ({ text: text.trim(), dot: !FOOTNOTE.test(text.trim()) });

function sections(text: string): Section[] {
  try {
    const list: unknown = JSON.parse(text);
    return Array.isArray(list) ? list : [];
  } catch {
    return [];
  }
}

/** The cards that the bank offers; an answer that is no list offers none. */
export const offered = (products: unknown) => (Array.isArray(products) ? (products as CardProduct[]) : []);

/** The bank describes its cards in three ways: as sections, behind dots, and line by line. */
export function pointsOf(product: CardProduct): Point[] {
  const { description, descriptionEng, supplier } = product;
  const text = (Translator.locale === 'en' && descriptionEng) || description || '';
  if (supplier === MASTER_PEXARO || Utils.checkMassAffCard(product))
    return sections(text).flatMap(({ title = '', des }) => [
      { text: title.trim(), dot: !Array.isArray(des) },
      ...(Array.isArray(des) ? des.map((line) => ({ ...point(line), indented: true })) : []),
    ]);
  const lines = text.includes('•') ? text.split('•').slice(1) : text.split(/\n\s*/);
  return lines.map((line) => point(line.replace(/^-\s*/, ''))).filter((line) => line.text);
}

const PAGES: Record<string, string | undefined> = {
  NAPAS: config.urlDetailNapas,
  VISA: config.urlDetailClassic,
  [MASTER_PEXARO]: undefined,
};
/** Where the bank says more about a card. */
export const pageOf = ({ supplier, detailUrl }: CardProduct) =>
  supplier ? (supplier in PAGES ? PAGES[supplier] : config.urlDetailMaster) : detailUrl || undefined;

/** A fee that is not known is neither free nor an amount. */
export const feeText = (fee: CardProduct['openFee']) =>
  fee === undefined ? '' : Number(fee) ? `${Utils.displayAmount(fee)} VND` : t('opencard.free');

export const isTavro = ({ cardName }: Pick<CardProduct, 'cardName'>) => common.checkCardTavro(cardName);

/** A card of this kind as it will look. */
export function pictureOf(product: CardProduct, form: CardForm = 'physical', colour?: string): ImageSourcePropType {
  if (product.supplier) return common.getIconCardDebit(product.supplier);
  if (colour && isTavro(product)) {
    const key = common.getImageColorId(colour);
    return form === 'physical' ? common.getColorTavro(key) : common.getColorTavroNoChip(key);
  }
  if (product.picture) return product.picture;
  return form === 'virtual' || !product.cardImageUrl
    ? common.getImageCardStaff(product.cardName, product)
    : { uri: /^https?:/.test(product.cardImageUrl) ? product.cardImageUrl : getImgUrl(product.cardImageUrl) };
}
