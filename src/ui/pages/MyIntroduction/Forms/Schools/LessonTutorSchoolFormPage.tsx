/*
 * Edits a tutor's two schools, the school grades with their photos, and who may see each of them.
 * All controls write into one local form through the same merge function, and the form is saved as
 * a whole on completion. Before saving, the school objects are turned into ids, while the other
 * fields go along as they are.
 */
import { useAnswer, useCheckedParams, useWritten } from '@/platform/navigation';
import { ownTutor } from '@/state/changes/saveTutor';
import { modifyTutor } from '@/state/changes/tutors';
import { LineInput } from '@/ui/components/forms/LineInput';
import { Box } from '@/ui/components/layout/Box';
import { PhotoTiles } from '@/ui/components/photos/PhotoTiles';

import type { TutorSchools } from '../../params';
import { Field } from '../shared/Field';
import { FormPage } from '../shared/FormPage';
import { ToggleSwitchBox } from '../shared/ToggleSwitchBox';
import { SchoolField } from './SchoolField';

const MAX_IMAGES = 3;

/** The server takes the schools by their ids: -1 removes one, 0 is in no list. */
const toPatch = ({ middleschool, highschool, ...others }: TutorSchools) => ({
  ...others,
  middleschoolId: middleschool?.id,
  highschoolId: highschool?.id,
});

/** Where the tutor went to school, with what grades, and who may know. */
export default function LessonTutorSchoolFormPage() {
  // Without an initial value the form starts empty. What is in opened is not used by the form
  // itself, only handed on to modifyTutor.
  const { initialValue = {}, opened } = useCheckedParams<'LessonTutorSchoolFormPage'>();
  const { closeAndAnswer } = useAnswer();
  const [form, setForm] = useWritten('schools', (): TutorSchools => initialValue);
  // The empty default is for display only: the form keeps the field undefined until the photos are
  // changed.
  const { highschoolStudyGrade, highschoolStudyGradeImages = [] } = form;

  // Merges into the latest form, so two changes made before the next render both survive. A field
  // given as undefined still overwrites the old value.
  const change = (fields: TutorSchools) => setForm((current) => ({ ...current, ...fields }));
  // The grade switch stands for private while the form stores open, so both directions are
  // inverted: switching it on stores openHighSchoolScore false, and only an explicit false shows
  // it as on. It appears once there is a grade text or at least one photo. A school taken away
  // arrives here with id -1 and is saved as that id, while one never chosen yields an undefined
  // id.
  return (
    <FormPage
      title="학교정보"
      values={[form]}
      onComplete={() =>
        closeAndAnswer(() => void modifyTutor(ownTutor(), form, { opened, toPatch }))
      }
    >
      <Box>
        같은 출신의 중학교/고등학교로 검색하는 학생/학부모가 많아요. 학교정보를 입력하면 더 많은
        검색결과에 노출될 수 있어요.
      </Box>
      <SchoolField
        type="middleschool"
        school={form.middleschool}
        isOpen={form.openMiddleSchool}
        onChange={(middleschool) => change({ middleschool })}
        onOpenChange={(openMiddleSchool) => change({ openMiddleSchool })}
      />
      <SchoolField
        type="highschool"
        school={form.highschool}
        isOpen={form.openHighSchool}
        onChange={(highschool) => change({ highschool })}
        onOpenChange={(openHighSchool) => change({ openHighSchool })}
      />
      <Field title="고교 성적">
        <LineInput
          label="고교 성적"
          placeholder="내신, 모의고사 등 고등학교 성적 입력"
          value={highschoolStudyGrade}
          onChangeText={(text) => change({ highschoolStudyGrade: text })}
        />
      </Field>
      <Field title="추가 증빙 자료">
        <PhotoTiles
          photos={highschoolStudyGradeImages}
          limitCount={MAX_IMAGES}
          newestFirst
          onChange={(images) => change({ highschoolStudyGradeImages: images })}
        />
        {(!!highschoolStudyGrade || highschoolStudyGradeImages.length > 0) && (
          <ToggleSwitchBox
            isActive={form.openHighSchoolScore === false}
            onChange={(isPrivate) => change({ openHighSchoolScore: !isPrivate })}
            style={styles.privacy}
          />
        )}
      </Field>
    </FormPage>
  );
}

const styles = {
  privacy: { marginTop: 8 },
};
