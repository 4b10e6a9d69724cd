import { group } from '#/core/utils/amounts';

/** Points as a customer reads them: whole, in groups of three. */
export const written = (points = 0) => group(Math.max(0, Math.trunc(points))) || '0';
