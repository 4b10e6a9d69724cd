/**
 * A phone number as the bank knows it, however it was written: "+84 (91) 234 5678", "091-234-5678", "84 912345678". One
 * that is still being typed stays as far as it has come; what is longer than any number is cut off.
 */
export function phoneNumber(written: string, longest = 11) {
  const number = written
    .trim()
    .replace(/(?!^\+)\D/g, '')
    .replace(/^(?:\+|00)?840?(?=[1-9]\d{8,9}$)/, '0');
  // The country's code stands in the place of the first 0.
  return number.slice(0, number.startsWith('+') ? longest + 2 : longest);
}

/** Customers sign in by a name of their own, which may look like anything, or by their phone number. */
export function signInName(written: string) {
  const number = phoneNumber(written);
  return /^\+?[\d\s()-]+$/.test(written) && /^0\d{9}$/.test(number) ? number : written;
}
