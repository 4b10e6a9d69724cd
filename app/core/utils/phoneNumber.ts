/**
 * A phone number as the bank knows it, however it was written: "+84 (91) 234 5678", "091-234-5678", "84 912345678". One
 * that is still being typed stays as far as it has come.
 */
export const phoneNumber = (written: string) =>
  written
    .trim()
    .replace(/(?!^\+)\D/g, '')
    .replace(/^(?:\+|00)?840?(?=[1-9]\d{8,9}$)/, '0');
