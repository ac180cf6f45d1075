import { replaceEqualDeep } from '@tanstack/react-query';
import { atom, type PrimitiveAtom, type SetStateAction, useAtomValue } from 'jotai';
import { useMemo, useState } from 'react';

import type { Id } from '@/utils/ids';

import { sharedAtom } from '../sharedAtom';
import { store } from '../store';
import { learnRecords, recordAtom, type RecordHome, type Shape, showRecords } from './recordHome';

/** A shared atom whose records live in their homes. Writing it tells them what it holds. */
export function recordsAtom<Value>(key: string, shape: Shape): PrimitiveAtom<Value | undefined>;
export function recordsAtom<Value>(key: string, shape: Shape, initial: Value): PrimitiveAtom<Value>;
export function recordsAtom<Value>(key: string, shape: Shape, initial?: Value) {
  const held = sharedAtom<Value | undefined>(key, initial);
  let shown: Value | undefined;
  const view = atom(
    // What did not change stays the same object, so that its row is not drawn again.
    (get) => (shown = replaceEqualDeep(shown, showRecords(get, shape, get(held)))),
    (get, set, next: SetStateAction<Value | undefined>) => {
      // A change that still waits for its answer must not be written down with another.
      const accepted = () => showRecords(get, shape, get(held), true);
      const value =
        typeof next === 'function' ? (next as (old?: Value) => Value)(accepted()) : next;
      set(learnRecords, shape, value);
      set(held, value);
    },
  );
  return view;
}

/** What is known of a record, from wherever it came. */
export const useRecord = <Kind extends object>(home: RecordHome<Kind>, id: Id | undefined) =>
  useAtomValue(
    useMemo(() => recordAtom<Kind>(home, id), [home, id]),
    { store },
  );

/** A record once a detail has brought it: a list's row may know too little for its page. */
export const useDetail = <Kind extends object>(home: RecordHome<Kind>, id: Id | undefined) =>
  useAtomValue(
    useMemo(() => recordAtom<Kind>(home, id, true), [home, id]),
    { store },
  );

/** An answer of the query cache with its records as they are now. */
export function useShownRecords<Data>(records: Shape | undefined, data: Data): Data {
  const [shape] = useState(records);
  const shown = useMemo(() => {
    let last: Data | undefined;
    return atom((get) => {
      last = shape ? replaceEqualDeep(last, showRecords(get, shape, data)) : data;
      return last as Data;
    });
  }, [shape, data]);
  return useAtomValue(shown, { store });
}
