import type { Id } from '@/records/id';

export type { Id };

/** Servers send the same id as a number here and as a text there. */
export function sameId(a: Id | null | undefined, b: Id | null | undefined): boolean {
  return a != null && b != null && String(a) === String(b);
}
