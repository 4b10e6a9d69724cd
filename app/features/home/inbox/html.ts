const SIGNS: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"', '#39': "'", nbsp: ' ' };

/** What a page says, on one line. */
export const plainOf = (html?: string | null) =>
  (html ?? '')
    .replace(/<[^>]*>/g, ' ')
    .replace(/&(\w+|#39);/g, (whole, name) => SIGNS[name] ?? whole)
    .replace(/\s+/g, ' ')
    .trim();
