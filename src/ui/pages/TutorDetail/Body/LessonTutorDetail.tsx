/*
 * Puts the tutor into the ShownTutor context and lays a header and five tabs over it. The header
 * and the tabs take no tutor as a prop but read it with useShownTutor, so they work only below
 * this provider. The loading flag goes to both the header and the tab view.
 */
import type { LessonTutor } from '@/records/tutor';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { HeaderTabView, type TabItem } from '@/ui/layouts/TabView';

import { LessonCareerTab } from '../Careers/LessonCareerTab';
import { LessonMatchingCareerTab } from '../Careers/LessonMatchingCareerTab';
import { ReviewAndReputationTab } from '../Reviews/ReviewAndReputationTab';
import { ClassInformationTab } from './ClassInformationTab';
import { ProfileHeaderView } from './ProfileHeaderView';
import { ProfileTab } from './ProfileTab';
import { ShownTutor } from './shownTutor';

/** The other tabs are long: the shown one comes first. */
const DELAY_OF_OTHER_TABS = 500;

/**
 * Defined outside the component, so the array stays the same object across renders. Extra props
 * for one tab go into tabProps.
 */
const tabItems: TabItem[] = [
  { name: '수업 안내', contentTab: ClassInformationTab },
  { name: '선생님 정보', contentTab: ProfileTab },
  {
    name: '후기/평판',
    contentTab: ReviewAndReputationTab,
    tabProps: { reviewNeedHidden: true },
  },
  { name: '벨모과외 경력', contentTab: LessonMatchingCareerTab },
  { name: '기타 경력', contentTab: LessonCareerTab },
];

interface Props {
  /**
   * Partial because a list knows only some fields; whatever reads the context must cope with
   * missing ones.
   */
  tutor: Partial<LessonTutor>;
  /** What a list tells of the tutor is all that is known yet. */
  isLoading?: boolean;
  showToast: ShowToast;
}

/** An introduction as others read it. */
export const LessonTutorDetail = ({ tutor, isLoading, showToast }: Props) => (
  <ShownTutor value={tutor}>
    <HeaderTabView
      tabItems={tabItems}
      tabHeader={<ProfileHeaderView isLoading={isLoading} />}
      tabHeaderDivider
      scrollable
      isLoading={isLoading}
      initialTabWaitingSeconds={DELAY_OF_OTHER_TABS}
      showToast={showToast}
    />
  </ShownTutor>
);
