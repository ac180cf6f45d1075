/*
 * Asks for the gender, grade, track, subject and standing of the student in a lesson career. The
 * values are read from `career` and a choice is handed up through onChange as a partial change, so
 * nothing is kept here. The grade decides about the track: tracksOf looks up its departments, and
 * without any the track button is disabled.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { SelectorItem } from '@/records/selection';
import type { LessonCareer } from '@/records/tutor';
import type { Gender } from '@/records/user';
import { useSystemCode } from '@/state/codes';
import { Color, Layout, Style } from '@/theme';
import { PickerButton } from '@/ui/components/dropdown/PickerButton';
import { Row } from '@/ui/components/layout/Row';
import { RadioButtonContainer } from '@/ui/components/selectors/RadioButtonContainer';
import {
  useLessonGradeDepartmentBottomSheet,
  useSingleLessonGradeBottomSheet,
} from '@/ui/components/sheets/lessonSheets';
import { useLessonCareerStudyGradeBottomSheet } from '@/ui/components/sheets/profileSheets';
import { GetLessonCareerStudyGrade } from '@/utils/labels';

import { Field } from '../shared/Field';
import { tracksOf } from './careerForm';

interface Props {
  career: LessonCareer;
  /**
   * Takes just the changed keys, and a key given as undefined clears that value.
   */
  onChange: (fields: LessonCareer) => void;
}

/**
 * Sets the choices and their order; which one is selected is added at each drawing.
 */
const genders: SelectorItem<Gender>[] = [
  { code: 'F', name: '여학생' },
  { code: 'M', name: '남학생' },
];

/** Whom the tutor taught what. */
export function StudentFields({ career, onChange }: Props) {
  const { lessonGrade, lessonGradeDepartment, subject, studyGrade } = career;
  const navigation = useAppNavigation();
  const { lessonGrades } = useSystemCode();
  // Looked up by the id of the chosen grade, since the career is given its id and name but not its
  // departments.
  const tracks = tracksOf(lessonGrades, lessonGrade);

  const openGrades = useSingleLessonGradeBottomSheet({
    selectedItemCode: lessonGrade?.id,
    // A new grade drops the track in the same change, so a track chosen for the former grade
    // doesn't stay behind. Going from 고2 with 이과 to 고1 leaves 고1 without a track, and checkCareer
    // then asks for one.
    onItemSelected: ({ id, name }) =>
      onChange({ lessonGrade: { id, name }, lessonGradeDepartment: undefined }),
  });
  const openTracks = useLessonGradeDepartmentBottomSheet({
    selectedItemCode: lessonGradeDepartment?.id,
    onItemSelected: (track) => onChange({ lessonGradeDepartment: track }),
  });
  const openStandings = useLessonCareerStudyGradeBottomSheet({
    selectedItemCode: studyGrade,
    onItemSelected: (standing) => onChange({ studyGrade: standing }),
  });
  const searchSubject = () =>
    navigation.navigate('SearchSingleSubjectPage', {
      // The subject comes back through this callback from another page rather than a sheet, and
      // just its id and name are kept.
      onComplete: ({ id, name }) => onChange({ subject: { id, name } }),
    });
  return (
    <Field title="학생 정보" isRequired>
      <RadioButtonContainer
        items={genders.map((item) => ({ ...item, selected: item.code === career.gender }))}
        itemContainerStyle={styles.row}
        itemWrapperStyle={styles.gender}
        onItemSelected={({ code }) => onChange({ gender: code })}
      />
      <Row style={styles.row}>
        <PickerButton
          placeholder="학년"
          value={lessonGrade?.name}
          style={Layout.fit}
          onPress={openGrades}
        />
        <PickerButton
          placeholder="계열"
          value={lessonGradeDepartment?.name}
          disabled={tracks.length === 0}
          style={Layout.fit}
          onPress={() => openTracks(tracks)}
        />
      </Row>
      <Row style={styles.row}>
        <PickerButton
          placeholder="과목"
          value={subject?.name}
          style={Layout.fit}
          onPress={searchSubject}
        />
        <PickerButton
          placeholder="학생 성적"
          value={GetLessonCareerStudyGrade(studyGrade)}
          style={Layout.fit}
          onPress={openStandings}
        />
      </Row>
    </Field>
  );
}

const styles = {
  row: Style({ layout: ['row'], g: 8 }),
  gender: Style({ layout: ['fit'], r: 8, b: 1, bColor: Color.Grayscale_3 }),
};
