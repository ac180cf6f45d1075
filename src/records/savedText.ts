import type { Id } from './id';

/** A text that a tutor has sent before, and can take again. */
export interface SavedText {
  /** That of what it was sent with. */
  id?: Id;
  text?: string;
  createdAt?: string;
  /** Kept among the favourites, under a title that not every server tells again. */
  isStarred?: boolean;
  title?: string;
}

/** The texts of one kind that a tutor has. */
export interface SavedTexts {
  /** The id of the tutor. */
  id: Id;
  recent?: SavedText[];
  /** The newest first. */
  starred?: SavedText[];
}
