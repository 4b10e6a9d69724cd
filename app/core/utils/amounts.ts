type Amount = string | number | null | undefined;

/** Digits in groups of three; a sign and decimals stay as they are. */
export function group(value: Amount): string {
  const text = String(value ?? '').replace(/[^\d.-]/g, '');
  const [, sign = '', whole = '', rest = ''] = /^(-?)(\d*)(.*)$/.exec(text) ?? [];
  return sign + whole.replace(/\B(?=(\d{3})+$)/g, ',') + rest;
}

/** An amount to read: without a tail of empty decimals. What is not known is not nothing: it stays empty. */
const displayAmount = (value: Amount): string => group(value).replace(/\.0*$/, '');

/** The amount as the bank takes it. The decimal point stays, or the amount would grow a hundredfold. */
const plainAmount = (value: Amount): string => String(value ?? '').replace(/[^\d.]/g, '');

/**
 * Up to four amounts that begin with the digits typed, from tens of thousands up and each ten times the one before: "5"
 * offers 50,000 and 500,000. A round beginning ("50") offers larger ones, in larger steps where much is allowed, and three
 * digits with which the limit begins offer the limit itself. An empty account has a limit too: nothing.
 */
function amountSuggestion(typed: string, minimum: number, maximum?: number): string[] {
  if (!/^\d{1,4}$/.test(typed) || !Number(typed)) return [];
  let zeros = 5 - typed.length;
  let step = 1;
  const endsRound = typed.indexOf('0') === typed.length - 1;
  const roundHundred = typed.indexOf('00') === 1;
  if (endsRound || roundHundred) {
    zeros += endsRound ? 1 : 2;
    if (maximum && maximum > 99_999_999) step = 3;
    else if (maximum && maximum > 9_999_999) step = 2;
  }
  const found: number[] = [];
  for (; found.length < 4; zeros += step) {
    const amount = Number(typed) * 10 ** zeros;
    if (!Number.isSafeInteger(amount)) break;
    if (maximum !== undefined && amount > maximum) {
      if (step > 1 && amount / 10 < maximum) found.push(amount / 10);
      break;
    }
    if (amount >= minimum) found.push(amount);
  }
  if (found.length && typed.length === 3 && maximum && String(maximum).startsWith(typed))
    found[found.length - 1] = maximum;
  return found.map(String);
}

export const amounts = {
  formatAmountText: group,
  displayAmount,
  amountFormat: displayAmount,
  getCurrencyFormat: displayAmount,
  formatAmountForeign: displayAmount,
  clearFormatAmount: plainAmount,
  clearAmount: plainAmount,
  removeVND: (text: Amount) => String(text ?? '').replace(/\s*VND\s*$/, ''),
  amountSuggestion,
  checkNumber: (text: string) => /^-?[\d,]+(\.\d*)?$/.test(text),
};
