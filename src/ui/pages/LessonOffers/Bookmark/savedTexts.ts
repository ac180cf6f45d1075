/*
 * Computes the recent and starred lists after a star is set or taken away. Both exported functions
 * take the text first and return a function from the old lists to the changed ones, the form in
 * which useStars passes them to saveRecord. They build new arrays and leave the old ones
 * untouched.
 */
import type { SavedOfferText, SavedOfferTexts } from '@/records/offer';
import { type Id, sameId } from '@/utils/ids';

/**
 * Without a bookmarkTitle the matching text has its title cleared, which is how withoutStar uses
 * it.
 */
const titled = (texts: SavedOfferText[], textId: Id, bookmarkTitle?: string) =>
  texts.map((text) => (sameId(text.id, textId) ? { ...text, bookmarkTitle } : text));

/**
 * withStar calls this before adding, so starring a text again replaces its entry instead of
 * doubling it. The sort there puts the newest first and texts without a date last.
 */
const without = (texts: SavedOfferText[], textId: Id) =>
  texts.filter(({ id }) => !sameId(id, textId));

/** The texts once one of them is kept under a title. */
export const withStar =
  (text: SavedOfferText, title: string) =>
  ({ recentOffers, bookmarkedOffers }: SavedOfferTexts): Partial<SavedOfferTexts> => ({
    recentOffers: titled(recentOffers, text.id, title),
    bookmarkedOffers: [
      ...without(bookmarkedOffers, text.id),
      { ...text, bookmarkTitle: title },
    ].sort((a, b) => (b.createdAt ?? '').localeCompare(a.createdAt ?? '')),
  });

export const withoutStar =
  ({ id }: SavedOfferText) =>
  ({ recentOffers, bookmarkedOffers }: SavedOfferTexts): Partial<SavedOfferTexts> => ({
    recentOffers: titled(recentOffers, id),
    bookmarkedOffers: without(bookmarkedOffers, id),
  });
