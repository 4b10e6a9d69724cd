import { Utils } from '#/core/utils';

/** Points as a customer reads them: whole, in groups of three. */
export const written = (points = 0) => Utils.formatAmountText(Math.max(0, Math.trunc(points))) || '0';
