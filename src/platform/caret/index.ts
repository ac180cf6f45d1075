import { placeBehind } from './placeBehind';
import type { KeepCaret } from './types';

export const keepCaret = ((field, shown) => {
  const input = field as unknown as HTMLInputElement | null;
  if (!input) return;
  const before = input.value.slice(0, input.selectionStart ?? undefined);
  const place = placeBehind(before.replace(/\D/g, '').length, shown);
  // The new text is in the field by then, with the caret at its end.
  queueMicrotask(() => input.setSelectionRange(place, place));
}) satisfies KeepCaret as KeepCaret;
