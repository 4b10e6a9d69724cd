/** The bank keeps its books by Vietnam's day, which has begun while a phone further west still shows yesterday. */
const VIETNAM = 7 * 60;

/** Now by the bank's clocks, wherever the phone is. */
export const bankNow = () => new Date(Date.now() + (new Date().getTimezoneOffset() + VIETNAM) * 60_000);
