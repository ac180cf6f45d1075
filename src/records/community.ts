import type { Id } from './id';
import type { Member } from './member';
import type { LessonRequest } from './request';
import type { LessonTutor } from './tutor';

export type CommunityType =
  'salon' | 'vote' | 'tutor' | 'mentoring' | 'tutor_parent' | 'tutee' | 'learning_suggestion';
/** How active a member is. The server gives it, from the lowest to the highest. */
export type CommunityGrade =
  'bronze' | 'silver' | 'gold' | 'platinum' | 'dia' | 'master' | 'challenger';

export interface UploadFile {
  id?: number;
  uploadedAt?: string;
  fileType?: string;
  filePath?: string;
  fileName?: string;
  fileUrl?: string;
  fileData?: string;
}

export interface CommunityCategory {
  id: number;
  name?: string;
  type?: string;
  placeholder?: string;
}

/**
 * A picture that an event puts in place of a member's grade or photo, on the first of its boards.
 */
export interface EventBranding {
  boardType?: CommunityType[];
  imageType?: 'badge' | 'profile';
  image?: { fileUrl?: string };
}

export interface CommunityUser extends Member {
  communityGrade?: CommunityGrade;
  communityPoint?: number;
  eventBranding?: EventBranding;
  tutors?: LessonTutor[];
  requests?: LessonRequest[];
  /** How many posts, replies and scraps the member has. */
  write?: number;
  reply?: number;
  scrap?: number;
}

/**
 * The server names no reply in its answer to a new one. The same words by the same member within
 * three seconds are one reply to it, as phones and browsers repeat what broke off; later ones are
 * another. After a lost answer `findArrivedReply` tells whether the reply stands under its post.
 */
export interface CommunityReply {
  replyId?: number;
  communityId?: number;
  ment?: string;
  images?: UploadFile[];
  user?: CommunityUser;
  type?: CommunityType;
  themeId?: number;
  createdAt?: string;
  likeCount?: number;
  isMyLike?: boolean;
  /** Deleted, which this device alone knows: lists leave the reply out. */
  isGone?: boolean;
}

export interface CommunityMarks {
  isAlarm?: boolean;
  isLike?: boolean;
  isScrap?: boolean;
}

/**
 * A post. As with replies, the server takes what comes twice within three seconds for one, and
 * names none in its answer: after a lost one `findArrivedPost` looks for it among the member's own.
 */
export interface CommunityItem {
  communityId?: number;
  type?: CommunityType;
  themeId?: number;
  title?: string;
  ment?: string;
  images?: UploadFile[];
  categories?: CommunityCategory[];
  subjects?: { id: Id; name: string }[];
  grades?: { id: number; name: string }[];
  authOnly?: boolean;
  user?: CommunityUser;
  createdAt?: string;
  viewCount?: number;
  likeCount?: number;
  replyCount?: number;
  isMyLike?: boolean;
  my?: CommunityMarks;
  replies?: CommunityReply[];
  isBest?: boolean;
  bestAt?: string;
  bestTitle?: string;
  isNotice?: boolean;
  tag?: string;
  /** Deleted, which this device alone knows: lists leave the post out. */
  isGone?: boolean;
}

/** A page of a board; categories 0 and -1 stand for all. */
export interface CommunityListQuery {
  userId: Id;
  type: CommunityType;
  page: number;
  isBest?: boolean;
  categories?: number[];
  subjects?: Id[];
  grades?: number[];
  themeId?: number;
  keyword?: string;
  order?: string;
}

/** A salon, where parents of one region meet. */
export interface CommunitySalonTheme {
  id: number;
  title?: string;
  isPopular?: boolean;
  isMy?: boolean;
  count?: number;
}

/** A card over a board. "safePlace" leads to the safe places, every other one to its post. */
export interface CommunityNotice {
  communityId?: number;
  type?: CommunityType;
  themeId?: number;
  noticeType?: string;
  isNew?: boolean;
  isNotice?: boolean;
  title?: string;
  ment?: string;
  images?: UploadFile[];
}

/** What a member is in the community, and what stands over a board. */
export interface CommunityMyInfo {
  user?: CommunityUser;
  notices?: CommunityNotice[];
  /** The member hears of new posts in the salon that was asked about. */
  isAlarm?: boolean;
}
