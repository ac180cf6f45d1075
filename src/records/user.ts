/*
 * Describes the session user and the records nested in it, as types alone: nothing here runs.
 * LoginUser is the root, with a member's requests and tutor records as lists beneath it, while
 * addresses and regions are shapes that several of these records share. In the three Login types
 * just the id is required, so code that reads them has to cope with a missing role, address or
 * list.
 */
import type { Id } from './id';
import type { AttendingState } from './tutor';

/** What people sign up as. */
export type MemberRole = 'tutor' | 'tutee' | 'parent';
/** The staff write in the community and in chats as "admin". */
export type UserRole = MemberRole | 'admin';
export type Gender = 'M' | 'F';

export interface Picture {
  fileUrl?: string;
  fileData?: string;
}

/**
 * The id type varies by level: in UserAddress a state has a string id and a city or town a numeric
 * one, while a plain Region, as in classInfo, takes Id.
 */
export interface Region<T = Id> {
  id: T;
  name: string;
  shortName?: string;
  orderSeq?: number;
}

export interface UserAddress {
  state?: Region<string>;
  city?: Region<number>;
  town?: Region<number>;
}

export interface LoginUserRequest {
  id: Id;
  createdAt?: string;
  requirementState?: 'needed' | 'thinking' | 'not_needed';
  subjects?: { id: Id; name: string }[];
  address?: UserAddress;
  lessonGrade?: { id: number; name: string };
  lessonGradeDepartment?: { id: number; name: string };
}

export interface LoginUserTutor {
  id: Id;
  authAtOnce?: boolean;
  isEscrowAgreed?: boolean;
  univAuthStatus?: string;
  univInfo?: {
    id?: Id;
    name?: string;
    shortName?: string;
    campus?: {
      id?: Id;
      name?: string;
      shortName?: string;
      department?: { id?: Id; name?: string };
    };
  };
  univGrade?: { id: number; name: string };
  attendingState?: AttendingState;
  classInfo?: { subjects?: { id: Id; name: string }[]; addresses?: Region[] };
}

/** The session user as the user server sends it. */
export interface LoginUser {
  id: Id;
  nickname?: string;
  userRole?: UserRole;
  gender?: Gender;
  phoneNumber?: string;
  birthday?: string;
  address?: UserAddress;
  primaryProfileImage?: Picture;
  loginId?: string;
  createdAt?: string;
  authName?: string;
  isAuth?: boolean;
  /** The confirmed authentication of the member's child. */
  authChild?: { type: string; state: string };
  isBlack?: boolean;
  blackReason?: string;
  isAgreeStandardRule?: boolean;
  hasEscrowRequest?: boolean;
  requests?: LoginUserRequest[];
  tutors?: LoginUserTutor[];
}
