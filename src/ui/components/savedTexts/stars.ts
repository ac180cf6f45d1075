/*
 * Works out how both lists change when a text gains or loses its star. The functions return the
 * changed lists and leave the given ones as they were.
 */
import type { SavedText, SavedTexts } from '@/records/savedText';
import { sameId } from '@/utils/ids';

const isIt =
  ({ id }: SavedText) =>
  (text: SavedText) =>
    sameId(text.id, id);

/**
 * Keeps the place of the text in the list, and adds nothing if it isn't there.
 */
const put = (texts: SavedText[] | undefined, changed: SavedText) =>
  texts?.map((text) => (isIt(changed)(text) ? changed : text));

const without = (texts: SavedText[] | undefined, gone: SavedText) =>
  texts?.filter((text) => !isIt(gone)(text));

/** The texts once one of them is kept under a title. */
export function withStar(text: SavedText, title: string) {
  // The old copy is taken out before this one goes in, so renaming makes no duplicate. Sorting is
  // newest first, with undated texts last.
  const kept = { ...text, title, isStarred: true };
  return ({ recent, starred }: SavedTexts): Partial<SavedTexts> => ({
    recent: put(recent, kept),
    starred: [...(without(starred, text) ?? []), kept].sort((a, b) =>
      (b.createdAt ?? '').localeCompare(a.createdAt ?? ''),
    ),
  });
}

export const withoutStar =
  (text: SavedText) =>
  ({ recent, starred }: SavedTexts): Partial<SavedTexts> => ({
    recent: put(recent, { ...text, title: undefined, isStarred: false }),
    starred: without(starred, text),
  });
