/*
 * Multiplies the handwritten posts and admission cases until lists are long enough to page
 * through. Both functions use what the town already holds as templates, so the handwritten
 * community has to be filled in first. Chance comes only from the roll that is passed in, which is
 * used as an index and so has to return 0 up to sides - 1.
 */
import { DefaultCommonCode } from '@/utils/codes/DefaultCommonCode';
import type { StoredPost } from '../../records/post';
import type { Town } from '../../town';
import { hoursAgo } from '../build';

const POSTS = 1500;
const REPLIES = 600;
const FANS = 1000;

interface Crowd {
  /**
   * At least 600 otherIds are needed, because makeFamous gives each of its replies a different one
   * by index.
   */
  tutorIds: string[];
  otherIds: string[];
  roll: (sides: number) => number;
}

/** Thousands of older posts on every board, some of them by people who can be signed in as. */
export function fillBoards(town: Town, { tutorIds, otherIds, roll }: Crowd) {
  const pick = <T>(list: T[]) => list[roll(list.length)];
  const some = (count: number) => Array.from({ length: roll(count) }, () => pick(otherIds));
  for (const type of new Set(town.posts.all().map((post) => post.type))) {
    const board = town.posts.filter((post) => post.type === type);
    const isTutor = type === 'tutor';
    const own = isTutor ? '101' : '201';
    for (let i = 0; i < POSTS; i++) {
      const id = town.nextId();
      const told = pick(board);
      // Starts 50 days back and goes five hours further each time, so the last of the 1500 is
      // about 362 days old. Ids rise while the dates fall.
      const createdAt = hoursAgo(24 * 50 + i * 5);
      town.posts.add({
        ...told,
        id,
        userId: i % 20 === 0 ? own : pick(isTutor ? tutorIds : otherIds),
        themeId: told.themeId && 1 + roll(8),
        createdAt,
        isNotice: false,
        bestAt: i % 10 === 0 ? createdAt : undefined,
        seenBy: [],
        likedBy: [...new Set(some(12))],
        replies: told.replies.map((reply) => ({ ...reply, id: town.nextId(), likedBy: some(3) })),
      });
      if (i % 15 === 0) town.setMark(town.scraps, own, id, true);
    }
    // Runs after the copies are made. Earlier, each copy that drew this post would have taken 600
    // replies along.
    makeFamous(town, board[0], otherIds);
  }
}

function makeFamous(town: Town, post: StoredPost, otherIds: string[]) {
  const [reply] = post.replies;
  post.likedBy = otherIds.slice(0, FANS);
  post.replies = Array.from({ length: REPLIES }, (_, i) => ({
    ...(reply ?? { ment: '저도요!', images: [], createdAt: post.createdAt }),
    id: town.nextId(),
    userId: otherIds[i],
    likedBy: [],
  }));
}

/** Cases of every department for which the search opens, and of all at its first university. */
export function fillPassCases(town: Town, { tutorIds, roll }: Crowd) {
  const known = town.passCases.all();
  // The id compared with 150 is that of the campus, not of the university around it.
  const wanted = DefaultCommonCode.universities.flatMap(({ campuses }) =>
    campuses.flatMap(({ id, departments }) =>
      departments.filter(({ major }) => id === 150 || major?.id === 5),
    ),
  );
  for (const [i, { id: departmentId }] of wanted.entries()) {
    // Counting down to zero included gives one to six cases for each department.
    for (let count = roll(6); count >= 0; count--) {
      const told = known[roll(known.length)];
      const univGradeId = 25 - roll(8);
      // With count at most 5, steps of six keep departments from overlapping until the list wraps:
      // department 2 with count 3 takes index 15.
      const userId = tutorIds[(i * 6 + count) % tutorIds.length];
      town.passCases.add({ ...told, id: town.nextId(), userId, departmentId, univGradeId });
    }
    if (i % 9 === 0) town.setMark(town.departmentBookmarks, '201', departmentId, true);
  }
}
