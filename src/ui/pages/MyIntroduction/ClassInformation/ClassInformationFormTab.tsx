/*
 * Lays out the sections in which a tutor describes their lessons, in one scrolling tab. Most
 * sections take no values from here; the forms for method and schedule get the class info as their
 * value and hand each change straight to saveClassInfo. There is no save button, so nothing waits
 * to be sent when the tutor leaves.
 */
import { useEffect } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import { saveClassInfo } from '@/state/changes/tutors';
import { Color, Style } from '@/theme';
import { type TabBodyProps, TabScrollView } from '@/ui/layouts/TabView';

import { useClassInfo, useWritten } from '../shared/introduction';
import { DemoClassSection } from './DemoClassSection';
import { LessonMethodForm, LessonScheduleSummaryForm } from './fieldForms';
import { PaySection } from './PaySection';
import { PhotoSection } from './PhotoSection';
import { RegionSections } from './RegionSections';
import { SubjectSections } from './SubjectSections';
import { TextSection } from './TextSection';
import { VideoSection } from './VideoSection';

interface Props extends TabBodyProps {
  /** "video" opens the page of the videos. */
  detail?: string;
}

/** What the tutor teaches, where, when and how. Each change is saved at once. */
export function ClassInformationFormTab({ detail, showToast }: Props) {
  const navigation = useAppNavigation();
  const classInfo = useClassInfo();
  // Comes from the shared introduction module, not from the hook of the same name in
  // platform/navigation. Only the schedule form uses it.
  const written = useWritten(classInfo);

  // Navigates in an effect, after the tab has rendered, so going back from the videos returns
  // here. It runs again only when detail or navigation changes, not after each save.
  useEffect(() => {
    if (detail === 'video') navigation.navigate('ManageClassInformationVideoPage');
  }, [detail, navigation]);

  // A TextSection is told by field which text it stands for, so one more text needs just another
  // line here.
  return (
    <TabScrollView contentContainerStyle={styles.sections}>
      <TextSection field="simpleIntroduction" />
      <VideoSection />
      <PhotoSection />
      <LessonMethodForm
        value={classInfo}
        style={{}}
        onValueChanged={(methods) => void saveClassInfo(methods, classInfo)}
      />
      <SubjectSections />
      <PaySection />
      <LessonScheduleSummaryForm
        isTutorEditor
        value={classInfo}
        written={written}
        style={{}}
        onValueChanged={(schedule) => void saveClassInfo(schedule, classInfo)}
      />
      <DemoClassSection />
      <RegionSections showToast={showToast} />
      <TextSection field="subjectDescription" />
      <TextSection field="classDescription" />
      <TextSection field="onlineClassDescription" />
      <TextSection field="differentiation" />
      <TextSection field="appeal" />
    </TabScrollView>
  );
}

const styles = { sections: Style({ g: 8, bgColor: Color.Grayscale_1 }) };
