import { replaceEqualDeep } from '@tanstack/react-query';
import { atom, type Atom, type Getter, type PrimitiveAtom } from 'jotai';

import type { Id } from '@/utils/ids';

/*
 * Lists and answers hold records, and records hold others. `learnRecords` tells each home what such
 * data say; `showRecords` puts what the homes know by now in its place.
 */

export type Facts = Record<string, unknown>;

/** What is held of one record. */
export interface Held {
  /** As the server has accepted it; missing while nothing is known. */
  record?: Facts;
  /** A detail has brought it, not just rows of lists. */
  isWhole?: boolean;
  /** When its members changed here: answers to earlier questions don't know it. */
  changedAt: Record<string, number>;
  /** Changes that show already, though the server has not answered. */
  ahead: readonly ((record: Facts) => Facts)[];
}
export interface Home {
  /**
   * What is held of one record, and what shows: the records inside it are as their homes know them.
   */
  at: (id: Id | undefined) => { held: PrimitiveAtom<Held>; shown: Atom<Facts | undefined> };
  idOf: (record: Facts) => Id | undefined;
  /** Where such a record carries others. */
  parts: Shape;
  /** Members that a list tells in part: it adds to them, and only a detail replaces them. */
  thin?: readonly string[];
  /** Members that lists alone tell: a detail without them leaves them. */
  listed?: readonly string[];
  /** Members that belong to the answer they came in, and not to the record. */
  own?: readonly string[];
}
/** Where data carry records: they are some themselves, or have some in their members. */
export type Shape = Home | { [member: string]: Shape };

const isFacts = (value: unknown): value is Facts => !!value && typeof value === 'object';
export const isHome = (shape: Shape): shape is Home => typeof shape.at === 'function';

/** `isRow`: the record stands in a list or in another record, which may tell less than a detail. */
type See = (home: Home, record: Facts, isRow: boolean) => Facts;

/** The data with what `see` makes of each record in its place. */
function mapRecords<Data>(shape: Shape, data: Data, see: See, isRow = false): Data {
  if (!isFacts(data)) return data;
  if (Array.isArray(data)) return data.map((row) => mapRecords(shape, row, see, true)) as Data;
  if (isHome(shape)) return see(shape, data, isRow) as Data;
  const next: Facts = { ...data };
  for (const member of Object.keys(shape)) {
    if (data[member]) next[member] = mapRecords(shape[member], data[member], see, isRow);
  }
  return next as Data;
}

/** The data with each record as its home shows it, or without what is not accepted yet. */
export const showRecords = <Data>(get: Getter, shape: Shape, data: Data, isAccepted = false) =>
  mapRecords(shape, data, function see(home, row) {
    const { held, shown } = home.at(home.idOf(row));
    const isAhead = isAccepted && get(held).ahead.length > 0;
    const known = isAhead ? showRecords(get, home.parts, get(held).record) : get(shown);
    const now = known ?? mapRecords(home.parts, row, see);
    const own = home.own?.map((member) => [
      member,
      mapRecords(home.parts, { [member]: row[member] }, see)[member],
    ]);
    return own ? { ...now, ...Object.fromEntries(own) } : now;
  });

/** What a row leaves out stays. */
const add = (held: unknown, row: unknown): Facts => {
  const told = Object.entries(row as Facts).filter(([, value]) => value !== undefined);
  return { ...(held as Facts), ...Object.fromEntries(told) };
};

/** Tells the homes what data say of their records; `askedAt` is when an answer was asked for. */
export const learnRecords = atom(
  null,
  (get, set, shape: Shape, data: unknown, askedAt: number = Infinity) => {
    mapRecords(shape, data, function learn(home, row, isRow) {
      const id = home.idOf(row);
      const { held, shown } = home.at(id);
      if (row === get(shown)) return row;
      mapRecords(home.parts, row, learn, true);
      if (id === undefined) return row;

      const before = get(held);
      const record = { ...before.record };
      // A list's row may leave out what only a detail tells.
      const thin = isRow ? home.thin : undefined;
      for (const [member, value] of Object.entries(row)) {
        if (home.own?.includes(member) || askedAt < before.changedAt[member]) continue;
        if (value === undefined && (thin || home.listed?.includes(member))) continue;
        record[member] = thin?.includes(member) ? add(record[member], value) : value;
      }
      // What is only repeated stays the same object, and is not drawn again.
      set(held, replaceEqualDeep(before, { ...before, record, isWhole: before.isWhole || !isRow }));
      return row;
    });
  },
);
