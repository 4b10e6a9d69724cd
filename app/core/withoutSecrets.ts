/** Names of fields that no outside service may learn, written in words: `otpInput` is `otp_input`. */
const SECRET =
  /password|passcode|se?cret|token|cvv|cvc|signature|authorization|cookie|(^|_)(pass|pin|otp|key)(_?(code|input|no|value))?$|(active|sms|auth|verify)_?code$|^(request|config|headers)$/;
const inWords = (name: string) => name.replace(/([a-z])([A-Z])/g, '$1_$2').toLowerCase();

/** The check digit tells card numbers from other long numbers. */
function isCard(digits: string) {
  const sum = Array.from(digits, Number).reduceRight((total, digit, index) => {
    const value = (digits.length - index) % 2 ? digit : digit * 2;
    return total + (value > 9 ? value - 9 : value);
  }, 0);
  return sum % 10 === 0;
}
const CARD = /(?<!\d)[2-69](?:[ -]?\d){14,18}(?!\d)/g;
const lastFour = (text: string) =>
  text.replace(CARD, (number) => {
    const digits = number.replace(/\D/g, '');
    return isCard(digits) ? `****${digits.slice(-4)}` : number;
  });

/** A copy that may leave the app: no password, PIN, code, token or key, and of a card only the last four digits. */
export const withoutSecrets = <Value>(value: Value): Value =>
  JSON.parse(
    JSON.stringify(value, (name, field) => {
      if (SECRET.test(inWords(name))) return undefined;
      const isLong = typeof field === 'number' && field > 1e14;
      return typeof field === 'string' || isLong ? lastFour(String(field)) : field;
    }),
  );
