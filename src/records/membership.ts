import type { Id } from './id';
import type { Picture } from './user';

export interface MembershipStatus {
  /** 0 to 6. */
  level?: number;
  point?: number;
  matchingCount?: number;
  /** The last six months. */
  pointList?: { completedAt?: string; nickname?: string; point?: number }[];
}

export interface MembershipBenefit {
  id: number;
  type?: string;
  title?: string;
  description?: string;
  icon?: Picture;
  buttonAction?: string;
  buttonName?: string;
  linkUrl?: string;
  specialBenefit?: {
    tag?: string;
    tagBackgroundColor?: string;
    tagTextColor?: string;
    backgroundColor?: string;
  };
}

export interface MembershipBenefitGroup {
  level?: number;
  benefits?: MembershipBenefit[];
}

/** What the tabs for events, members' content and cashback list. */
export interface MembershipBenefitListItem {
  /** "event" for a poster. */
  type?: string;
  title?: string;
  description?: string;
  /** The lowest level that it is for. */
  minLevel?: number;
  startedAt?: string;
  finishedAt?: string;
  photo?: Picture;
  /** Those of a poster, from top to bottom. */
  photos?: Picture[];
  buttonName?: string;
  /** "link" leads to `linkUrl`, "move" to the library. */
  buttonType?: string;
  linkUrl?: string;
  isOnButton?: boolean;
}

/** How a tutor stands towards an event. */
export interface EventApplyStatus {
  canApply?: boolean;
  membershipLevel?: number;
  isEndEvent?: boolean;
  /** How many would like to have it again, once it is over. */
  applyCount?: number;
}

export interface NameCardApplyItem {
  userId?: Id;
  namecardId?: number;
  nameKorea?: string;
  nameEnglish?: string;
  nickname?: string;
  phoneNumber?: string;
  email?: string;
  address?: string;
}

export interface NameCardDetail {
  canApply?: boolean;
  didApply?: boolean;
  showButton?: boolean;
  card?: { id: number; title: string }[];
  /** Filled in advance by the server. */
  applyItem?: NameCardApplyItem;
}
