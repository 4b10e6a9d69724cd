const inFours = (code?: string | null) => (code ?? '').replace(/\s/g, '').replace(/(.{4})(?=.)/g, '$1 ');

/** Bills are paid oldest first: the chosen positions run from 0 without a gap. */
const positions = (count: number) => Array.from({ length: count }, (_, position) => position);
const oldestBills = (chosen: string) =>
  positions(chosen.length + 1).find((count) => count > 0 && positions(count).join('') === chosen);

/** Fills the placeholders of a request's path, in order. What a value holds cannot change the path. */
const format = (path: string, ...values: (string | number)[]): string => {
  const left = values.map((value) => encodeURIComponent(value));
  return path.replace(/\{\w*\}/g, (hole) => left.shift() ?? hole);
};

/** The path with its named parameters behind it; absent ones are left out. */
const formatUriWithParamPath = (path: string, params: Record<string, string | number | null | undefined>): string => {
  const query = Object.entries(params)
    .filter(([, value]) => value !== null && value !== undefined)
    .map(([name, value]) => `${name}=${encodeURIComponent(value as string)}`);
  return query.length ? `${path}?${query.join('&')}` : path;
};

function decode(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

function getParamFromUrl(address?: string | null): Record<string, string> {
  const query = /\?([^#]*)/.exec(address ?? '')?.[1] ?? '';
  const pairs = query.split('&').filter(Boolean);
  return Object.fromEntries(
    pairs.map((pair) => {
      const [name = '', ...value] = pair.split('=');
      return [decode(name), decode(value.join('='))];
    }),
  );
}

/** Numbers of so many digits would lose the last ones; they stay text. */
const LONG_NUMBERS = /:\s*(\d{16,})(?=\s*[,}])/g;

/** What a scanned code says; nothing when it is no record. */
function converIsoToJSON(text?: string | null): Record<string, unknown> {
  try {
    const record: unknown = JSON.parse((text ?? '').replace(LONG_NUMBERS, ':"$1"'));
    return record && typeof record === 'object' ? (record as Record<string, unknown>) : {};
  } catch {
    return {};
  }
}

export const codes = {
  /** Tells the customer which phone a code went to, and nobody else its number. */
  encodeNumber: (phone?: string | number | null) => String(phone ?? '').replace(/^(.{3}).+(.{3})$/, '$1****$2'),
  fomartCode: inFours,
  fomartCashByQRCode: inFours,
  checkPaidBillCode: (chosen: string) => oldestBills(chosen) !== undefined,
  formatPaidBillCode: (chosen: string) => positions(oldestBills(chosen) ?? 0).join(','),
  format,
  formatUriWithParamPath,
  getParamFromUrl,
  converIsoToJSON,
  convertStringJsonConfigHome: (config: object) => JSON.stringify(config),
};
