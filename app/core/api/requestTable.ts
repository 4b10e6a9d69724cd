import type { RequestDefaults } from './types';

export type ResourceHttpEntry = { uri: string } & RequestDefaults;

/** A feature's requests: id -> path and defaults. Every entry knows its own id. */
export function requests<const Table extends Record<string, ResourceHttpEntry>>(table: Table) {
  for (const id in table) Object.assign(table[id]!, { id });
  return table as { readonly [Id in keyof Table]: Table[Id] & { readonly id: Id } };
}
