/*
 * Turns chosen filter values into properties of a device record and back again. Each builder takes
 * a property name and returns a write and a read that share it, so the two directions can't drift
 * apart. Choices are stored as bare codes or ids; on reading, the lists and rows are looked up in
 * the code tables, while a single code comes back with an empty name.
 */
import type { CodeTables } from '@/records/codes';
import type { SelectorItem } from '@/records/selection';
import type { Id } from '@/utils/ids';

/** A table that holds the names; the long ones are built when they are read. */
type Rows<Row> = (codes: CodeTables) => readonly Row[];

/**
 * The number 0 counts as set; only null, undefined and the empty string don't.
 */
const isSet = (code: Id | undefined | null): code is Id => code != null && code !== '';

export const itemOf = (code: string | undefined): SelectorItem<string> | undefined =>
  code ? { code, name: '' } : undefined;

/**
 * Items without a usable code drop out and missing items give an empty list: with String, codes
 * '201', '' and undefined become ['201'].
 */
export const codesOf = <Code extends Id>(
  items: readonly { code?: Id }[] | undefined,
  toCode: (code: Id) => Code,
) => (items ?? []).flatMap(({ code }) => (isSet(code) ? toCode(code) : []));

/**
 * The table is passed as a function so that a missing id never builds it. Ids are compared
 * strictly, so '1' doesn't find a row with id 1.
 */
export const findRow = <Row extends { id: Id }>(id: Id | undefined, rows: () => readonly Row[]) =>
  id === undefined ? undefined : rows().find((row) => row.id === id);

/** How this device keeps a value, and in which property of its record: here as it is. */
export const kept = <Name extends string, Value>(name: Name) => ({
  write: (value: Value) => ({ [name]: value }) as Record<Name, Value>,
  read: (record: Record<Name, unknown>) => record[name] as Value,
});

export const keptCode = <Name extends string>(name: Name) => ({
  write: (item?: { code?: Id }) =>
    ({ [name]: isSet(item?.code) ? String(item.code) : undefined }) as Record<
      Name,
      string | undefined
    >,
  // An empty or missing code reads as undefined, not as an item with an empty code.
  read: (record: Record<Name, string | undefined>) => itemOf(record[name]),
});

/** Items with the names that the table has today; a code without a row stays. */
export function itemsOf<Code extends Id>(
  codes: readonly Code[],
  rows: () => readonly { id: Code; name: string }[],
): SelectorItem<Code>[] {
  // An empty choice returns before the table is built.
  if (codes.length === 0) return [];
  // Read once here, not once per code, because a long table is built at each call.
  const names = rows();
  // Order and duplicates of the codes stay. With a table that knows only 7 as '중2', the codes [7,
  // 8] give the names '중2' and '', both selected.
  return codes.map((code) => ({
    name: names.find(({ id }) => id === code)?.name ?? '',
    code,
    selected: Boolean(code),
  }));
}

/**
 * The converter must yield the same type as the ids of the rows, since names are found by strict
 * comparison.
 */
export const keptItems = <Name extends string, Code extends Id>(
  name: Name,
  toCode: (code: Id) => Code,
  rows: Rows<{ id: Code; name: string }>,
) => ({
  write: (items?: readonly { code?: Id }[]) =>
    ({ [name]: codesOf(items, toCode) }) as Record<Name, Code[]>,
  // The property must hold a list; write stores an empty one when there are no items.
  read: (record: Record<Name, Code[]>, codes: CodeTables) =>
    itemsOf(record[name], () => rows(codes)),
});

export const keptRow = <Name extends string, Row extends { id: number }>(
  name: Name,
  rows: Rows<Row>,
) => ({
  // Only the id is stored, so the row that is read later has the table's present content.
  write: (row?: { id: number }) => ({ [name]: row?.id }) as Record<Name, number | undefined>,
  read: (record: Record<Name, number | undefined>, codes: CodeTables) =>
    findRow(record[name], () => rows(codes)),
});
