/** Each day's name and then its entries; the days stand in the order of their first entry. */
export function byDay<Item extends { day?: string }>(items: readonly Item[]): (string | Item)[] {
  const days = new Map<string, Item[]>();
  for (const item of items) {
    const day = item.day ?? '';
    const known = days.get(day);
    if (known) known.push(item);
    else days.set(day, [item]);
  }
  return [...days].flatMap<string | Item>(([day, those]) => [day, ...those]);
}
