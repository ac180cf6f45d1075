import type { CommunityItem, CommunityReply } from '@/records/community';
import { isJustMade } from './repeat';

export interface StoredReply extends Pick<CommunityReply, 'ment' | 'images'> {
  id: number;
  userId: string;
  createdAt: string;
  likedBy: string[];
}

/** What its author writes of a post. */
export type WrittenPost = Pick<
  CommunityItem,
  | 'type'
  | 'themeId'
  | 'title'
  | 'ment'
  | 'images'
  | 'categories'
  | 'subjects'
  | 'grades'
  | 'authOnly'
>;

export interface StoredPost
  extends WrittenPost, Pick<CommunityItem, 'bestAt' | 'bestTitle' | 'isNotice'> {
  id: number;
  userId: string;
  createdAt: string;
  viewCount: number;
  /** Each member counts as one view. */
  seenBy: string[];
  likedBy: string[];
  replies: StoredReply[];
}

/** The same words are one post, or one reply. */
export const isRepeated = (
  held: Pick<StoredPost, 'userId' | 'createdAt' | 'title' | 'ment'>,
  sent: Pick<CommunityItem, 'user' | 'title' | 'ment'>,
) =>
  isJustMade(held) &&
  held.userId === String(sent.user?.id) &&
  held.title === sent.title &&
  held.ment === sent.ment;

/** Latest first. */
export const byTime = (a: { createdAt: string }, b: { createdAt: string }) =>
  a.createdAt < b.createdAt ? 1 : -1;
