import { atom, type SetStateAction, useAtomValue, type WritableAtom } from 'jotai';
import { useMemo, useState } from 'react';

import type { Id } from '@/utils/ids';

import { sharedAtom } from '../sharedAtom';
import type { RecordHome } from './recordHome';
import { learnRecords, type Shape, showRecords } from './shapes';

/** What an answer brought is written with the time at which it was asked for. */
export type RecordsAtom<Value> = WritableAtom<Value, [SetStateAction<Value>, number?], void>;

/** A shared atom whose records live in their homes. Writing it tells them what it holds. */
export function recordsAtom<Value>(key: string, shape: Shape): RecordsAtom<Value | undefined>;
export function recordsAtom<Value>(key: string, shape: Shape, initial: Value): RecordsAtom<Value>;
export function recordsAtom<Value>(key: string, shape: Shape, initial?: Value) {
  const held = sharedAtom<Value | undefined>(key, initial);
  return atom(
    (get) => showRecords(get, shape, get(held)),
    (get, set, next: SetStateAction<Value | undefined>, askedAt?: number) => {
      // A change that still waits for its answer must not be written down with another.
      const accepted = () => showRecords(get, shape, get(held), true) as Value;
      const value = typeof next === 'function' ? (next as (old: Value) => Value)(accepted()) : next;
      set(learnRecords, shape, value, askedAt);
      set(held, value);
    },
  );
}

/** What is known of a record, from wherever it came. */
export const useRecord = <Type extends object>(home: RecordHome<Type>, id: Id | undefined) =>
  useAtomValue(home.at(id).shown) as Type | undefined;

/** A record once a detail has brought it: a list's row may know too little for its page. */
export function useDetail<Type extends object>(home: RecordHome<Type>, id: Id | undefined) {
  const record = useRecord(home, id);
  return useAtomValue(home.at(id).held).isWhole ? record : undefined;
}

/** Data with each record as its home knows it. */
export function useShownRecords<Data>(records: Shape | undefined, data: Data): Data {
  const [shape] = useState(records);
  return useAtomValue(
    useMemo(() => atom((get) => (shape ? showRecords(get, shape, data) : data)), [shape, data]),
  );
}
