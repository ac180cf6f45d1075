export type Code = string | null | undefined;

/** A reader of a table of labels: nothing for a code that the table does not name. */
export const labelOf =
  (table: Readonly<Partial<Record<string, string>>>) =>
  (code: Code): string | undefined =>
    code && Object.hasOwn(table, code) ? table[code] : undefined;
