/** Numbers of provinces may have a digit more than those of mobile phones. */
const WHOLE = /^(?:(?:\+|00)?840?|0)([12]\d{8,9}|[3-9]\d{8})/;

export const isWholeNumber = (phone: string) => /^0(?:[12]\d{8,9}|[3-9]\d{8})$/.test(phone);

/**
 * A phone number as the bank knows it, however it was written: "+84 (91) 234 5678", "091-234-5678", "84 912345678". Of
 * several in one text it is the first. One that is still being typed stays as far as it has come.
 */
export function phoneNumber(written: string, longest = 11) {
  const text = written.replace(/\p{Cf}/gu, '').trim();
  const parts = text.match(/\+?\d[\d\s().-]*/g) ?? [];
  const part = parts.find((one) => one.replace(/\D/g, '').length > 8) ?? text;
  const number = part.replace(/(?!^\+)\D/g, '');
  const [whole, own] = WHOLE.exec(number) ?? [];
  // A digit too many is left to be seen by whoever types it.
  if (whole && (whole === number || number !== text)) return `0${own}`;
  // The country's code stands in the place of the first 0.
  return number.slice(0, number.startsWith('+') ? longest + 2 : longest);
}

/** Customers sign in by a name of their own, which may look like anything, or by their phone number. */
export function signInName(written: string) {
  const name = written.replace(/\p{Cf}/gu, '').trim();
  const number = phoneNumber(name);
  return /^\+?[\d\s()-]+$/.test(name) && /^0\d{9}$/.test(number) ? number : name;
}
