import type { KeepCaret } from './types';

/** The place in `shown` behind its first `count` digits. */
export function placeBehind(count: number, shown: string): number {
  if (count === 0) return 0;
  const places = [...shown.matchAll(/\d/g)].map(({ index }) => index + 1);
  return places[count - 1] ?? shown.length;
}

export const keepCaret = ((field, shown) => {
  const input = field as unknown as HTMLInputElement | null;
  if (!input) return;
  const before = input.value.slice(0, input.selectionStart ?? undefined);
  const place = placeBehind(before.replace(/\D/g, '').length, shown);
  // The new text is in the field by then, with the caret at its end.
  queueMicrotask(() => input.setSelectionRange(place, place));
}) satisfies KeepCaret as KeepCaret;
