import type { LandingParams } from '@/platform/navigation/useNotificationLanding';

export interface MainPageParams {
  /** The member has just signed up. */
  isSignup?: boolean;
  /** The new member looks for no tutor yet. */
  signupWithoutLessonRequest?: boolean;
  /** The member has just completed the details of a lesson request. */
  isDetailProfileWritten?: boolean;
  /** A login has found that the member is to be asked whether a tutor is still wanted. */
  questionAfter?: 'login' | 'loginByPhone';
}

/** What a link or another screen may hand to a tab; links bring texts. */
export interface TabParams extends LandingParams {
  type?: string;
  themeId?: string;
  themeTitle?: string;
  communityId?: string;
  moduleType?: string;
  roomId?: string;
  jobOfferId?: string;
  open?: string;
  requestId?: string | number;
  detail?: string;
}

/** Each ends in "Tab": by that the way to it leads through the main page. */
export type TabName = 'HomeTab' | 'ChatTab' | 'LessonTab' | 'CommunityTab' | 'MenuTab';
export type MainTabParams = Record<TabName, TabParams | undefined>;
