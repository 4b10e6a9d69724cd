import { Translator, t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { group } from '#/core/utils/amounts';
import { plural } from '#/core/utils/figures';

const isVietnamese = () => Translator.locale === 'vi';

/** The programme sends its texts in both languages. */
export const inLanguage = (vietnamese?: string, english?: string) => (isVietnamese() ? vietnamese : english) ?? '';

export const momentText = (moment?: string | Date) => `${Utils.toTimeLoyalty(moment)} - ${Utils.toDateLoyalty(moment)}`;

export const milesText = (miles = 0) => `${group(miles)} ${plural(t('lotusMiles.mile'), miles)}`;
