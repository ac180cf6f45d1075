import type { Id } from './id';
import type { Gender, Picture, UserAddress, UserRole } from './user';

/** Another member, as requests, introductions, rooms and offers carry one. */
export interface Member {
  id: Id;
  nickname?: string;
  userRole?: UserRole;
  gender?: Gender;
  birthday?: string;
  primaryProfileImage?: Picture;
  /** Boards tell where members live. */
  address?: UserAddress;
  isAuth?: boolean;
  /** The viewer has blocked this member. */
  isBlock?: boolean;
  /** This member has blocked the viewer. */
  isBlockedMe?: boolean;
  isBlack?: boolean;
  /** Set once the member has withdrawn. */
  deletedAt?: string;
  accessedAt?: string;
  /** In degrees; a missing value counts as 36.5. */
  temperatureChat?: number;
  temperatureLesson?: number;
  matchingCount?: number;
  /** In won. */
  averagePay?: number;
}
