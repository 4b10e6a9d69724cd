/** Numbers of provinces may have a digit more than those of mobile phones. */
const OWN = '(?:[12]\\d{8,9}|[3-9]\\d{8})';
const WHOLE = new RegExp(`^0${OWN}$`);
/** The country's code stands in the place of the first 0, which some write all the same. */
const COUNTRY = new RegExp(`^(?:(?:\\+|00)840?(?=[1-9])|840?(?=${OWN}$))`);
const TWO = new RegExp(`^((?:\\+|00)?840?|0)(${OWN})(?=(?:00)?(?:84|0)\\d{8})`);

export const isWholeNumber = (phone: string) => WHOLE.test(phone);

/**
 * A phone number as the bank knows it, however it was written: "+84 (91) 234 5678", "091-234-5678", "84 912345678". Of
 * several in one text it is the first. All its digits stay, also one too few or too many: without it, the number would be
 * a stranger's.
 */
export function phoneNumber(written: string) {
  const text = written.replace(/\p{Cf}/gu, '').trim();
  const parts = text.match(/\+?\d[\d\s().-]*/g) ?? [];
  const part = parts.find((one) => one.replace(/\D/g, '').length > 8) ?? text;
  const digits = part.replace(/(?!^\+)\D/g, '');
  const [first = digits] = (digits !== text && TWO.exec(digits)) || [];
  return first.replace(COUNTRY, '0');
}

/** Customers sign in by a name of their own, which may look like anything, or by their phone number. */
export function signInName(written: string) {
  const name = written.replace(/\p{Cf}/gu, '').trim();
  const number = phoneNumber(name);
  return /^\+?[\d\s()-]+$/.test(name) && /^0\d{9}$/.test(number) ? number : name;
}
