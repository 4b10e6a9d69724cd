export type DealCode =
  /** To be scanned at the till. */
  | { form: 'QR'; code: string }
  /** With its serial, or with its password. */
  | { form: 'card' | 'ticket'; code: string; secret: string }
  /** Of no known form: shown as it came. */
  | { form: 'plain'; code: string };

const FORMS = { SERIAL: 'card', PASS: 'ticket' } as const;
/** Stands between the first colon and the next. */
const inPart = (part: string) => part.split(':')[1] ?? '';

export function dealCodeOf(text: string): DealCode {
  if (!text.startsWith('PIN')) return { form: 'QR', code: text };
  const parts = text.split(',');
  const [first = '', second = ''] = parts;
  const mark = (['SERIAL', 'PASS'] as const).find((one) => second.startsWith(one));
  if (parts.length !== 2 || !mark) return { form: 'plain', code: text };
  return { form: FORMS[mark], code: inPart(first), secret: inPart(second) };
}
