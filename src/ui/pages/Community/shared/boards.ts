import type { CommunityType } from '@/records/community';

/** What sets a board apart from others. */
interface Board {
  hasTitles: boolean;
  /** How many topics a post is filed under. */
  topics: 'none' | 'one' | 'some';
  /** Where its best posts bear a mark. */
  marksBest: 'nowhere' | 'in lists' | 'everywhere';
  /** Tutors talk among themselves: about subjects, to verified ones alone, and share nothing. */
  isAmongTutors: boolean;
  /** Whoever asks tells no more than a name in the replies. */
  hidesAsker: boolean;
  /** Parents see their own rank in its head, and others that of parents beside what they write. */
  ranksParents: { inHead: boolean; inPosts: boolean };
  /** Wishes for the store of study files introduce nobody, and nobody waits for an answer. */
  isForWishes: boolean;
}

const plain: Board = {
  hasTitles: false,
  topics: 'none',
  marksBest: 'nowhere',
  isAmongTutors: false,
  hidesAsker: false,
  ranksParents: { inHead: false, inPosts: true },
  isForWishes: false,
};

/** A new board is a row here, and its texts in `utils/community.ts`. */
const boards: Record<CommunityType, Board> = {
  salon: {
    ...plain,
    hasTitles: true,
    marksBest: 'everywhere',
    ranksParents: { inHead: true, inPosts: true },
  },
  tutor: {
    ...plain,
    hasTitles: true,
    topics: 'some',
    marksBest: 'everywhere',
    isAmongTutors: true,
  },
  tutee: { ...plain, hasTitles: true, marksBest: 'in lists' },
  mentoring: { ...plain, topics: 'one', hidesAsker: true },
  tutor_parent: { ...plain, ranksParents: { inHead: false, inPosts: false } },
  learning_suggestion: { ...plain, isForWishes: true },
  vote: plain,
};

/** A post may not tell its board. */
export const boardOf = (type: string | undefined): Board => boards[type as CommunityType] ?? plain;
