import type { CommunityItem, CommunityReply } from '@/records/community';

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

/** Latest first. */
export const byTime = (a: { createdAt: string }, b: { createdAt: string }) =>
  a.createdAt < b.createdAt ? 1 : -1;
