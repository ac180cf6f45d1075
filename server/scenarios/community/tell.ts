/*
 * Turns a post told in a few words into a full stored one, with its author, pictures, likes and
 * replies. What the short form leaves out is filled in or derived from the id, so counts and fans
 * vary between posts without any chance involved. Fans are drawn from the members present at that
 * moment, so people have to be added before the boards.
 */
import type { CommunityType } from '@/records/community';
import { namedGrade, namedSubjects } from '../../codes';
import type { Account } from '../../records/account';
import type { StoredPost } from '../../records/post';
import { topics } from '../../roles/community/boards';
import type { Town } from '../../town';
import { hoursAgo, picture } from '../build';

type Reply = [by: string, ment: string, photo?: string];

/** A post in a few words. */
export interface Told {
  by: string;
  /** Or at the time itself. */
  hoursAgo?: number;
  /**
   * Wins over hoursAgo when both are given; with neither, the post is from now.
   */
  at?: string;
  title?: string;
  ment?: string;
  photos?: string[];
  topics?: number[];
  subjects?: string[];
  grades?: number[];
  authOnly?: boolean;
  /** With a title of its own for the best list, or as it is. */
  best?: string | true;
  isNotice?: boolean;
  themeId?: number;
  likes?: number;
  replies?: Reply[];
}

const HOUR = 60 * 60 * 1000;

/** So many who like it, others for each record. */
const fans = (town: Town, count: number, { id, userId }: { id: number; userId: string }) => {
  const others = town.members.filter((one) => !one.deletedAt && one.id !== userId);
  // Starts at a place that depends on the id and goes round the list, so nobody is taken twice.
  // With ten others, id 23 and a count of 3, it takes places 3, 4 and 5. Asking for more than
  // there are gives everyone.
  return others.map((_, i) => others[(i + id) % others.length].id).slice(0, count);
};

function reply(town: Town, post: StoredPost, i: number, [by, ment, photo]: Reply) {
  const since = Date.now() - Date.parse(post.createdAt);
  // The first answers come soon.
  const createdAt = new Date(Date.parse(post.createdAt) + Math.min(since * 0.9, (i + 0.4) * HOUR));
  const stored = {
    id: town.nextId(),
    userId: by,
    ment,
    images: photo ? [{ id: 1, ...picture(photo) }] : [],
    createdAt: createdAt.toISOString(),
  };
  // Zero to four likes: post 12 gives its second reply none and its third one three.
  return { ...stored, likedBy: fans(town, (post.id + i * 3) % 5, stored) };
}

/**
 * Follows the order of the board's own topics, not that of the ids. Unknown ids drop out, and a
 * board without topics gives an empty list.
 */
const topicsOf = (type: CommunityType, ids: number[] = []) =>
  (topics[type] ?? []).filter(({ id }) => ids.includes(id)).map(({ id, name }) => ({ id, name }));

export function tell(town: Town, type: CommunityType, told: Told): StoredPost {
  const { by, best, photos = [], likes = 0, replies = [] } = told;
  const createdAt = told.at ?? hoursAgo(told.hoursAgo ?? 0);
  const id = town.nextId();
  const isTutor = type === 'tutor';
  const post = town.posts.add({
    id,
    userId: by,
    type,
    themeId: told.themeId,
    title: told.title ?? '',
    ment: told.ment ?? '',
    images: photos.map((name, i) => ({ id: i + 1, ...picture(name), uploadedAt: createdAt })),
    categories: topicsOf(type, told.topics),
    subjects: isTutor ? namedSubjects(told.subjects ?? []) : undefined,
    grades: isTutor
      ? (told.grades ?? []).map((grade) => namedGrade(grade).lessonGrade!)
      : undefined,
    authOnly: isTutor ? !!told.authOnly : undefined,
    isNotice: !!told.isNotice,
    bestAt: best && createdAt,
    bestTitle: best === true ? undefined : best,
    createdAt,
    viewCount: likes * 23 + replies.length * 9 + (id % 17),
    seenBy: [],
    likedBy: fans(town, likes, { id, userId: by }),
    replies: [],
  });
  // Added afterwards, because each reply takes its time and its likes from the finished post.
  post.replies = replies.map((one, i) => reply(town, post, i, one));
  return post;
}

/** What a member has kept of the boards. */
export const scrap = (town: Town, { id }: Account, posts: StoredPost[]) => {
  for (const post of posts) town.setMark(town.scraps, id, post.id, true);
};
