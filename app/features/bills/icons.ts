/*
 * Looks up the icon name for a category code and the picture for a supplier or top-up code, from
 * fixed tables. A code that is not listed gives undefined, so callers must allow for having no
 * picture.
 */
import type { IconName } from '#/components/basics/Icon';
import { SupplierLogos, TopUpLogos } from '#/themes/artwork';

const GLYPHS: Partial<Record<string, IconName>> = {
  BP_PPM: 'icon-didong',
  BP_ELE: 'dien',
  BP_WAT: 'nuoc',
  BP_TLV: 'truyenhinh',
  BP_ITN: 'internet',
  BP_HMP: 'icon-dtcodinh',
  BP_TIK: 'icon-ve-tauxe',
  BP_INF: 'icon-baohiem',
  BP_TUT: 'hocphi',
  RG_MOB: 'icon-didong',
  RB_MBC: 'mathe',
  RG_TUT: 'hocphi',
  RG_VETC: 'icvetc',
  RG_GAM: 'napgame',
  RG_PPC: 'mathe',
};

/**
 * Number lets 82 and '82' find the same picture; a missing code becomes NaN, which matches no key.
 */
const pictureIn = (table: Record<number, number>) => (subGroupCode?: number | string) => table[Number(subGroupCode)];

/** What stands beside a category, and beside whom it is paid to. */
export default {
  getServiceIcon: (categoryCode = ''): IconName | undefined => GLYPHS[categoryCode],
  getSupplierIcon: pictureIn(SupplierLogos),
  getTopupServiceIcon: pictureIn(TopUpLogos),
};
