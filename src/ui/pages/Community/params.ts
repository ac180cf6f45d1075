import type { CommunityType, CommunityUser } from '@/records/community';

/** A link brings its numbers as texts. */
type LinkedId = number | string;

export interface BoardParams {
  /** A post to open over the board. */
  communityId?: LinkedId;
}

export interface TutorBoardParams extends BoardParams {
  /** 1 opens the best posts. */
  initialTabIndex?: LinkedId;
}

export interface SalonsParams extends BoardParams {
  /** A salon to open over the list. It takes both. */
  themeId?: LinkedId;
  themeTitle?: string;
}

export interface SalonParams extends BoardParams {
  salonId: LinkedId;
  salonTitle?: string;
}

export interface PostParams {
  id: LinkedId;
  /** The board for which the post is shown. */
  communityType?: CommunityType;
  themeId?: LinkedId;
}

export interface PostSearchParams {
  communityType: CommunityType;
}

export interface PostFormParams {
  communityType?: CommunityType;
  themeId?: LinkedId;
  /** A post to change, on its own board. */
  communityId?: LinkedId;
  /** Runs once a new post is stored. */
  onWriteDone?: () => void;
}

export interface NoticeParams {
  id: LinkedId;
}

export interface LikersParams {
  likeUserList: readonly CommunityUser[];
  /** Gets whom the viewer may see, once the sheet is closed. Without it nobody leads anywhere. */
  onPressProfile?: (user: CommunityUser) => void;
}
