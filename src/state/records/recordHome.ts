import { replaceEqualDeep } from '@tanstack/react-query';
import { atom, type Getter, type PrimitiveAtom } from 'jotai';

import type { Id } from '@/utils/ids';

import { sharedAtom } from '../sharedAtom';
import { store } from '../store';

/*
 * One home for each record: lists, pages and atoms say which records their data carry, and show them
 * as the home knows them now. Whoever changes a record says so once, with `change`.
 */

type Facts = Record<string, unknown>;
interface Entry {
  record: Facts;
  isWhole: boolean;
  changedAt: number;
  /** What is on screen already, but not yet accepted. */
  ahead?: readonly Change[];
}
type Entries = Record<string, Entry>;
type Change = (held: Facts) => Facts;

interface Home {
  entries: PrimitiveAtom<Entries>;
  idOf: (record: Facts) => Id | undefined;
  /** Records inside a record that have a home of their own. */
  parts: Shape;
  /** Members of which a list's row may lack some facts; without it a row is as good as a detail. */
  thin?: readonly string[];
  /** Members that stay with the answer that brought them. */
  own: readonly string[];
}
/** Where data carry records: they are some themselves, or hold some in their members. */
export type Shape = Home | { [member: string]: Shape };

export type Changes<Kind> = Partial<Kind> | ((held: Kind) => Partial<Kind>);

export interface RecordHome<Kind extends object> extends Home {
  get: (id: Id | undefined) => Kind | undefined;
  /** Those among all that are known to this device. */
  find: (test: (record: Kind) => boolean) => Kind[];
  /** The record without what the server has not accepted yet. */
  getAccepted: (id: Id | undefined) => Kind | undefined;
  /** Takes up a whole record as the server has just saved it. */
  put: (record: Kind) => void;
  /** To be called once the server has accepted the change. */
  change: (id: Id | undefined, changes: Changes<Kind>) => void;
  /** Shows a change before the server has answered; what it gives back takes it from the screen. */
  showAhead: (id: Id | undefined, changes: Changes<Kind>) => () => void;
}

const isHome = (shape: Shape): shape is Home => 'entries' in shape;
const isFacts = (value: unknown): value is Facts => !!value && typeof value === 'object';
const known = (facts: Facts): Facts =>
  Object.fromEntries(Object.entries(facts).filter(([, value]) => value !== undefined));

type See = (home: Home, record: Facts, isRow: boolean) => Facts;

/** Puts what `see` makes of each record in its place. Where nothing differs, the value stays itself. */
function mapRecords<Value>(shape: Shape, value: Value, see: See, isRow = false): Value {
  if (!isFacts(value)) return value;
  if (Array.isArray(value)) {
    const rows = value.map((row: unknown) => mapRecords(shape, row, see, true));
    return rows.every((row, i) => row === value[i]) ? value : (rows as Value);
  }
  if (isHome(shape)) return see(shape, value, isRow) as Value;
  let next: Facts = value;
  for (const [member, part] of Object.entries(shape)) {
    const mapped = mapRecords(part, value[member], see, isRow);
    if (mapped !== value[member]) next = { ...next, [member]: mapped };
  }
  return next as Value;
}

/** A row says nothing of the facts that only a detail brings; any other answer tells what is gone. */
function merge(home: Home, held: Facts | undefined, record: Facts, isRow: boolean): Facts {
  if (!held) return record;
  if (!home.thin || !isRow) return { ...held, ...record };
  const next = { ...held, ...known(record) };
  for (const member of home.thin) {
    const [before, row] = [held[member], record[member]];
    if (isFacts(before) && isFacts(row)) next[member] = { ...before, ...known(row) };
  }
  return next;
}

let askedAt: number | undefined;

/** Runs a step that writes an answer down; records that changed after the question stay changed. */
export function writeAnswer(time: number, write: () => void) {
  askedAt = time;
  write();
  askedAt = undefined;
}

/** Takes up the records of an answer. */
export const learnRecords = atom(null, (get, set, shape: Shape, answer: unknown) => {
  const learned = new Map<PrimitiveAtom<Entries>, Entries>();
  const see: See = (home, row, isRow) => {
    const id = home.idOf(row);
    const held =
      id === undefined ? undefined : (learned.get(home.entries) ?? get(home.entries))[id];
    if (held?.record === row) return row;
    const facts = { ...mapRecords(home.parts, row, see, true) };
    if (id === undefined) return facts;
    if (held && askedAt !== undefined && held.changedAt > askedAt) return held.record;
    for (const member of home.own) delete facts[member];
    const record = replaceEqualDeep(held?.record, merge(home, held?.record, facts, isRow));
    const isWhole = held?.isWhole || !isRow || !home.thin;
    const entries = learned.get(home.entries) ?? { ...get(home.entries) };
    learned.set(home.entries, entries);
    entries[id] = { ...held, record, isWhole, changedAt: held?.changedAt ?? 0 };
    return record;
  };
  mapRecords(shape, answer, see);
  for (const [entries, next] of learned) set(entries, next);
});

const withAhead = ({ record, ahead = [] }: Entry) =>
  ahead.reduce((facts, change) => ({ ...facts, ...change(facts) }), record);

/** The data with each record as its home knows it. */
export function showRecords<Value>(
  get: Getter,
  shape: Shape,
  value: Value,
  isAccepted = false,
): Value {
  const see: See = (home, row) => {
    const id = home.idOf(row);
    const entry = id === undefined ? undefined : get(home.entries)[id];
    const held = entry && (isAccepted ? entry.record : withAhead(entry));
    const shown = mapRecords(home.parts, held ?? row, see);
    if (!held || home.own.length === 0) return shown;
    return { ...shown, ...Object.fromEntries(home.own.map((member) => [member, row[member]])) };
  };
  return mapRecords(shape, value, see);
}

export function recordHome<Kind extends object>(
  name: string,
  {
    parts = {},
    thin,
    idOf = (record) => (record as { id?: Id }).id,
  }: {
    parts?: { [Member in keyof Kind]?: Shape };
    thin?: readonly (keyof Kind & string)[];
    idOf?: (record: Kind) => Id | undefined;
  } = {},
): RecordHome<Kind> {
  const entries = sharedAtom<Entries>(`records of ${name}`, {});
  const home: Home = { entries, idOf: idOf as Home['idOf'], parts: parts as Shape, thin, own: [] };
  const entryOf = (id: Id | undefined) => (id === undefined ? undefined : store.get(entries)[id]);
  const update = (id: Id | undefined, next: (held: Entry) => Partial<Entry>) => {
    const held = entryOf(id);
    if (held) store.set(entries, (all) => ({ ...all, [id!]: { ...held, ...next(held) } }));
  };
  const getAccepted = (id: Id | undefined) => {
    const held = entryOf(id);
    return held && (showRecords(store.get, home, held.record, true) as Kind);
  };
  return {
    ...home,
    get: (id) => store.get(recordAtom<Kind>(home, id)),
    getAccepted,
    find: (test) =>
      Object.keys(store.get(entries))
        .map((id) => getAccepted(id)!)
        .filter(test),
    put(record) {
      store.set(learnRecords, home, record);
      // Answers that were on their way before the save know less.
      update(idOf(record), () => ({ changedAt: performance.now() }));
    },
    change(id, changes) {
      const accepted = getAccepted(id);
      if (!accepted) return;
      const facts = (typeof changes === 'function' ? changes(accepted) : changes) as Facts;
      store.set(learnRecords, home.parts, facts);
      update(id, ({ record }) => ({
        record: { ...record, ...facts },
        changedAt: performance.now(),
      }));
    },
    showAhead(id, changes) {
      const change = (held: Facts) =>
        (typeof changes === 'function' ? changes(held as Kind) : changes) as Facts;
      update(id, ({ ahead = [] }) => ({ ahead: [...ahead, change] }));
      return () => update(id, ({ ahead }) => ({ ahead: ahead?.filter((one) => one !== change) }));
    },
  };
}

/** A record as its home knows it; with `needsWhole` only once a detail has brought it. */
export const recordAtom = <Kind extends object>(home: Home, id?: Id, needsWhole = false) =>
  atom((get) => {
    const held = id === undefined ? undefined : get(home.entries)[id];
    if (!held || (needsWhole && !held.isWhole)) return undefined;
    return showRecords(get, home, held.record) as Kind;
  });

/**
 * The same home for answers in which some members depend on whom the answer was for: they stay with
 * that answer.
 */
export const withOwn = <Kind extends object>(
  home: RecordHome<Kind>,
  ...own: (keyof Kind & string)[]
): Shape => ({ ...home, own });
