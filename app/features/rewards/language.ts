import { Translator, t } from '#/core/translator';
import { Utils } from '#/core/utils';

const isVietnamese = () => Translator.locale === 'vi';

/** The programme sends its texts in both languages. */
export const inLanguage = (vietnamese?: string, english?: string) => (isVietnamese() ? vietnamese : english) ?? '';

export const milesText = (miles = 0) =>
  `${Utils.formatAmountText(miles)} ${t('lotusMiles.mile')}${isVietnamese() || miles === 1 ? '' : 's'}`;
