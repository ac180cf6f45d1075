import { atom, type PrimitiveAtom, type Setter } from 'jotai';

const keys = new Set<string>();
const resets = new Map<string, (set: Setter) => void>();

function namedAtom<Value>(key: string, initial?: Value) {
  if (keys.has(key)) throw new Error(`Two shared atoms are called ${key}.`);
  keys.add(key);
  const named = atom(initial);
  named.debugLabel = key;
  return named;
}

/**
 * An atom that several screens share. It belongs to the signed-in member: a logout puts its default
 * back. Without a default it holds nothing until it is loaded; an empty list is loaded and empty.
 */
export function sharedAtom<Value>(key: string): PrimitiveAtom<Value | undefined>;
export function sharedAtom<Value>(
  key: string,
  initial: Value,
): PrimitiveAtom<Value> & { init: Value };
export function sharedAtom<Value>(key: string, initial?: Value) {
  const shared = namedAtom(key, initial);
  resets.set(key, (set) => set(shared, initial));
  return shared;
}

/** An atom that outlives the session, for the reason that it names. */
export function keptAtom<Value>(key: string, reason: string): PrimitiveAtom<Value | undefined>;
export function keptAtom<Value>(key: string, reason: string, initial: Value): PrimitiveAtom<Value>;
export function keptAtom<Value>(key: string, _reason: string, initial?: Value) {
  return namedAtom(key, initial);
}

/** Puts the atoms of the session back in one step, so that no screen sees half of a session. */
export const ResetSessionAtoms = atom(null, (_get, set, keptKeys: readonly string[] = []) => {
  for (const [key, reset] of resets) if (!keptKeys.includes(key)) reset(set);
});
