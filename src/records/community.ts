import type { Id } from '@/utils/ids';

import type { Member } from './member';
import type { LessonRequest } from './request';
import type { LessonTutor } from './tutor';
import type { UserAddress, UserRole } from './user';

export type CommunityType =
  'salon' | 'vote' | 'tutor' | 'mentoring' | 'tutor_parent' | 'tutee' | 'learning_suggestion';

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

export interface CommunityUser extends Omit<Member, 'userRole'> {
  userRole?: UserRole | 'admin';
  communityGrade?: string;
  communityPoint?: number;
  tutors?: LessonTutor[];
  requests?: LessonRequest[];
  address?: UserAddress;
  write?: number;
  reply?: number;
  scrap?: number;
}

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
}

export interface CommunityMarks {
  isAlarm?: boolean;
  isLike?: boolean;
  isScrap?: boolean;
}

/** A post. */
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
}
