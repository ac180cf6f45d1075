/*
 * Describes the tabs of the introduction page and hands them to `tabsInOrder` together with
 * `introductionTab`. The keys matter beyond this list: `NeedTutorIntroductionModal` picks its
 * start tab as `introductionTab.classInformation`, so a renamed key has to change there too.
 */
import { tabsInOrder } from '@/ui/layouts/TabView';
import {
  LessonCareerTab,
  LessonMatchingCareerTab,
  ReviewAndReputationTab,
} from '@/ui/pages/TutorDetail';
import { introductionTab } from '@/utils/tabs';

import { ClassInformationFormTab } from '../ClassInformation/ClassInformationFormTab';
import { ProfileSettingTab } from '../Settings/ProfileSettingTab';
import { ProfileFormTab } from '../TutorInformation/ProfileFormTab';

interface State {
  /**
   * Passed on unread to the class information tab.
   */
  detail?: string;
  /**
   * The flags say "complete" and are negated for `badgeEnabled`. With `isClassComplete` true and
   * `isTutorComplete` false, only the tutor information tab gets a badge.
   */
  isClassComplete: boolean;
  isTutorComplete: boolean;
}

/** The dots stand at tabs in which something is missing. */
export const introductionTabs = ({ detail, isClassComplete, isTutorComplete }: State) =>
  tabsInOrder(introductionTab, {
    settings: { name: '소개서 설정', contentTab: ProfileSettingTab },
    classInformation: {
      name: '수업 안내',
      contentTab: ClassInformationFormTab,
      tabProps: { detail },
      badgeEnabled: !isClassComplete,
    },
    tutorInformation: {
      name: '선생님 정보',
      contentTab: ProfileFormTab,
      badgeEnabled: !isTutorComplete,
    },
    reviews: {
      name: '후기/평판',
      contentTab: ReviewAndReputationTab,
      tabProps: { isMyTutor: true },
    },
    careers: {
      name: '벨모과외 경력',
      contentTab: LessonMatchingCareerTab,
      tabProps: { isMyTutor: true },
    },
    otherCareers: {
      name: '기타 경력',
      contentTab: LessonCareerTab,
      tabProps: { isMyTutor: true },
    },
  });
