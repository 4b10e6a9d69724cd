import { lunarDateOf } from '#/core/lunar';
import { Utils } from '#/core/utils';
import type { FengShuiWish } from './routes';

const two = (part: number) => String(part).padStart(2, '0');

/** A lunar month can have a 30th day where the solar one has none, so this is never a day of our own calendar. */
function lunarParts(date: Date) {
  const { year, month, day } = lunarDateOf(date);
  return [String(year), two(month), two(day)];
}
export const convertDateToLunarDateStr = (date: Date) => lunarParts(date).reverse().join('/');

/** What the bank finds a number from. */
export const birthBody = ({ isHoros, isMale, date }: FengShuiWish) => ({
  type: isHoros ? '1' : '2',
  dateOfBirth: isHoros ? lunarParts(date).join('-') : Utils.toStringDate(date),
  gender: isMale ? '1' : '2',
});
