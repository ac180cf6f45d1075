import { replaceEqualDeep } from '@tanstack/react-query';
import { atom } from 'jotai';

import type { Id } from '@/utils/ids';

import { sharedAtom } from '../sharedAtom';
import { store } from '../store';
import { type Facts, type Held, type Home, learnRecords, type Shape, showRecords } from './shapes';

export type RecordHome<Type extends object> = ReturnType<typeof recordHome<Type>>;
export type Changes<Type> = Partial<Type> | ((held: Type) => Partial<Type>);
export const changesOf = <Type>(changes: Changes<Type>, held: Type) =>
  typeof changes === 'function' ? changes(held) : changes;

interface Options<Type> {
  /** Records of other kinds inside such a record. */
  parts?: { [Member in keyof Type]?: Shape };
  /** Where lists tell less than a detail: the members that they tell in part. */
  thin?: readonly (keyof Type & string)[];
  /** What lists alone tell. */
  listed?: readonly (keyof Type & string)[];
  idOf?: (record: Type) => Id | undefined;
}

/** The home of one kind of record: how each is read and changed by its id. */
export function recordHome<Type extends object>(name: string, options: Options<Type> = {}) {
  const atoms = new Map<string, ReturnType<Home['at']>>();

  /**
   * Each record has its own atoms: a change costs that record alone, however long its lists are.
   */
  function at(id: Id | undefined) {
    const known = atoms.get(String(id));
    if (known) return known;
    const held = sharedAtom<Held>(`${name} ${id}`, { changedAt: {}, ahead: [] });
    let last: Facts | undefined;
    const shown = atom((get) => {
      const { record, ahead } = get(held);
      const now = record && ahead.reduce((facts, next) => ({ ...facts, ...next(facts) }), record);
      // Answers tell more or less of the records inside this one: what shows may be the same.
      last = replaceEqualDeep(last, showRecords(get, home.parts, now));
      return last;
    });
    atoms.set(String(id), { held, shown });
    return { held, shown };
  }
  const home = { at, parts: {}, idOf: ({ id }: Facts) => id, ...options } as Home;

  const update = (id: Id | undefined, next: (held: Held) => Partial<Held>) =>
    store.set(at(id).held, (held) => (held.record ? { ...held, ...next(held) } : held));

  /** A record as the server has accepted it. */
  const get = (id: Id | undefined) =>
    showRecords(store.get, home.parts, store.get(at(id).held).record) as Type | undefined;

  /** To be called once the server has accepted the change. */
  function change(id: Id | undefined, changes: Changes<Type>) {
    const held = get(id);
    if (!held) return;
    const facts = changesOf(changes, held);
    const times = Object.keys(facts).map((member) => [member, performance.now()]);
    store.set(learnRecords, home.parts, facts);
    update(id, ({ record, changedAt }) => ({
      record: { ...record, ...facts },
      changedAt: { ...changedAt, ...Object.fromEntries(times) },
    }));
  }

  return {
    ...home,
    get,
    change,
    /** Those among all that this device knows. */
    find: (test: (record: Type) => boolean) =>
      [...atoms.keys()].flatMap((id) => get(id) ?? []).filter(test),

    /** Takes up a whole record as the server has just saved it. */
    put(record: Type) {
      store.set(learnRecords, home, record);
      change(home.idOf(record as Facts), record);
    },

    /**
     * Shows a change before the server has answered; what it gives back takes it from the screen.
     */
    showAhead(id: Id | undefined, changes: Changes<Type>) {
      const next = (held: Facts) => changesOf(changes, held as Type) as Facts;
      update(id, ({ ahead }) => ({ ahead: [...ahead, next] }));
      return () => update(id, ({ ahead }) => ({ ahead: ahead.filter((one) => one !== next) }));
    },
  };
}

/** The same home for answers in which some members depend on whom the answer was for. */
export const withOwn = <Type extends object>(
  home: RecordHome<Type>,
  ...own: (keyof Type & string)[]
): Shape => ({ ...home, own });
