/*
 * Shows the tutor's schools, grade and grade images, and opens the form for them. What the tutor
 * keeps private appears as '비공개' on this card, although it is the tutor's own. The form gets its
 * starting values from `useWritten` and, as `opened`, the introduction as it stands; no callback
 * is passed, since the form saves by itself.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { TutorSchool } from '@/records/tutor';
import { Radius, Style } from '@/theme';
import { FormHeader } from '@/ui/components/forms/FormHeader';
import { UrlImageWithPopup } from '@/ui/components/images/UrlImageWithPopup';
import { Column } from '@/ui/components/layout/Column';
import { Section } from '@/ui/components/layout/Section';
import { ScrollView } from '@/ui/components/native';
import { AskedFact } from '@/ui/components/text/Fact';

import { useIntroduction, useWritten } from '../shared/introduction';

/**
 * A school without a name gives undefined before openness is looked at, so a blank fact is not
 * mistaken for a private one. A missing flag counts as private. An open school '한빛고' in a state
 * with the short name '서울' gives '서울 한빛고'; without a state it is just '한빛고'.
 */
const nameOf = (school: TutorSchool | undefined, isOpen = false) => {
  if (!school?.name) return undefined;
  if (!isOpen) return '비공개';
  const state = school.address?.state;
  return [state?.name && state.shortName, school.name].filter(Boolean).join(' ');
};

export function SchoolSection() {
  const navigation = useAppNavigation();
  const tutor = useIntroduction();
  const written = useWritten(tutor);
  const { highschoolStudyGrade, highschoolStudyGradeImages = [], openHighSchoolScore } = tutor;

  // `?? true` fills in only a missing flag, so a school the tutor has closed stays closed in the
  // form.
  const edit = () =>
    navigation.navigate('LessonTutorSchoolFormPage', {
      initialValue: {
        middleschool: written.middleschool,
        highschool: written.highschool,
        highschoolStudyGrade: written.highschoolStudyGrade,
        highschoolStudyGradeImages: written.highschoolStudyGradeImages,
        openHighSchool: written.openHighSchool ?? true,
        openMiddleSchool: written.openMiddleSchool ?? true,
        openHighSchoolScore: written.openHighSchoolScore ?? true,
      },
      opened: tutor,
    });
  // `openHighSchoolScore` governs the grade and its images alike: when it is off, a grade that
  // exists reads '비공개' and the strip of images is left out.
  return (
    <Section>
      <FormHeader label="학교 정보" onEditPress={edit} />
      <Column style={styles.facts} onPress={edit}>
        <AskedFact label="중학교">{nameOf(tutor.middleschool, tutor.openMiddleSchool)}</AskedFact>
        <AskedFact label="고등학교">{nameOf(tutor.highschool, tutor.openHighSchool)}</AskedFact>
        <AskedFact label="고교 성적">
          {highschoolStudyGrade && (openHighSchoolScore ? highschoolStudyGrade : '비공개')}
        </AskedFact>
      </Column>
      {openHighSchoolScore && highschoolStudyGradeImages.length > 0 && (
        <ScrollView horizontal style={styles.strip} contentContainerStyle={styles.images}>
          {highschoolStudyGradeImages.map(({ fileUrl }, index) => (
            <UrlImageWithPopup key={index} url={fileUrl} size={92} radius={Radius.md} />
          ))}
        </ScrollView>
      )}
    </Section>
  );
}

/**
 * A React Native scroll view grows into free space by default; `flexGrow: 0` keeps the strip to
 * the height of its images.
 */
const styles = {
  facts: Style({ g: 8 }),
  strip: { flexGrow: 0 },
  images: Style({ g: 8 }),
};
