const listIn = (text: unknown): unknown[] | undefined => {
  if (Array.isArray(text)) return text;
  try {
    const read: unknown = JSON.parse(String(text));
    return Array.isArray(read) ? read : undefined;
  } catch {
    return undefined;
  }
};

/** The sums that points can be exchanged for, however the bank wrote the list. */
export const optionsOf = (options: unknown) => (listIn(options) ?? []).map(Number).filter((sum) => sum > 0);

export type Section = { title: string; lines: string[] };

/** A programme's description in sections. Notes, which begin with "(*)", take no bullet. */
export const sectionsOf = (description?: string): Section[] =>
  (listIn(description) ?? []).map((section) => {
    const { title = '', des } = (section ?? {}) as { title?: string; des?: unknown };
    const lines = Array.isArray(des) ? des.map((line) => String(line).trim()) : [];
    return { title: title.trim(), lines: lines.map((line) => (/^\(\*+\)/.test(line) ? line : `• ${line}`)) };
  });

/** What a category counts. */
export const pointsIn = (text?: string): string[] => {
  try {
    const { group } = JSON.parse(text ?? '') as { group?: { label?: string }[] };
    return (group ?? []).flatMap(({ label }) => label ?? []);
  } catch {
    return [];
  }
};
