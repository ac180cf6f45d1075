/*
 * Lets the tutor fill in the student, text and photos for lessons that came from a matching, whose
 * own facts are shown on top and stay fixed. Edits gather in `career`; the check runs on each
 * drawing and its message goes to FormPage as `missing`. Saving reads the stored careers first,
 * joins the tutor's changes with the stored one and sends the result. Only an answer that brings
 * the career back closes the page and reaches onComplete.
 */
import { View } from 'react-native';

import { useAppNavigation, useCheckedParams, useWritten } from '@/platform/navigation';
import { LessonTutorApiService } from '@/services/LessonTutorApiService';
import { findOwnTutor } from '@/state/changes/saveTutor';
import { useSystemCode } from '@/state/codes';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { loadShownAnew } from '@/state/queries/useTruth';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Layout, Style } from '@/theme';
import { PickerButton } from '@/ui/components/dropdown/PickerButton';
import { Row } from '@/ui/components/layout/Row';
import {
  useLessonGradeDepartmentBottomSheet,
  useSingleLessonGradeBottomSheet,
} from '@/ui/components/sheets/lessonSheets';
import { useGenderBottomSheetForSelection } from '@/ui/components/sheets/profileSheets';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { sameId } from '@/utils/ids';
import { GetGender } from '@/utils/labels';
import { withOwnChanges } from '@/utils/ownChanges';

import { Field } from '../shared/Field';
import { FormPage } from '../shared/FormPage';
import {
  checkMatchingCareer,
  type MatchingCareerForm,
  tracksOf,
  writtenMatchingCareer,
} from './careerForm';
import { CareerTexts } from './CareerTexts';
import { DealSummary } from './DealSummary';

/** What the tutor tells of lessons that were found through the service. */
export default function LessonMatchingCareerFormPage() {
  const {
    matchingKey,
    initialValue,
    onComplete = loadShownAnew,
  } = useCheckedParams<'LessonMatchingCareerFormPage'>('matchingKey');
  const navigation = useAppNavigation();
  const { user } = useLoginUser();
  const { lessonGrades } = useSystemCode();
  const { toast, showToast } = usePageToast();
  const [career, setCareer] = useWritten('career', (): MatchingCareerForm => initialValue ?? {});
  const { gender, lessonGrade, lessonGradeDepartment: track } = career;

  const change = (fields: MatchingCareerForm) =>
    setCareer((current) => ({ ...current, ...fields }));
  // Empty when no grade is chosen, when the codes don't hold it or when it has no departments.
  // That disables the track picker and keeps the check from asking for a track.
  const tracks = tracksOf(lessonGrades, lessonGrade);
  const openGrades = useSingleLessonGradeBottomSheet({
    selectedItemCode: lessonGrade?.id,
    // A chosen track outlives a change of grade: with 이과 chosen, going from 고1 to another grade
    // that has departments keeps 이과, while a grade without departments clears it, so that no
    // leftover track is sent.
    onItemSelected: ({ id, name, departments }) =>
      // Grades share their tracks.
      change({
        lessonGrade: { id, name },
        lessonGradeDepartment: departments.length ? track : undefined,
      }),
  });
  const openTracks = useLessonGradeDepartmentBottomSheet({
    selectedItemCode: track?.id,
    onItemSelected: (chosen) => change({ lessonGradeDepartment: chosen }),
  });
  const openGenders = useGenderBottomSheetForSelection({
    selectedItemCode: gender,
    onItemSelected: ({ code }) => change({ gender: code }),
  });

  // Whether a track is needed follows from the departments of the grade here, and not from its
  // name as in checkCareer.
  const { systemMessage } = checkMatchingCareer(career, tracks.length > 0);
  const { mutate: save } = useSyncMutation('LessonMatchingCareerFormPage.Complete', async () => {
    // Both ids are needed: the tutor's to read the stored careers, the user's to write.
    const { tutorId } = await findOwnTutor();
    if (!user?.id || tutorId === undefined) return;
    // What was not changed here may have been, on another device.
    const known = await LessonTutorApiService.GetMatchingCareers(tutorId);
    // Stops before writing, since without the stored careers there is nothing to join the tutor's
    // changes with.
    if (!known.isSuccess) return sayRefusal(known);
    // No match means that nothing is stored for this matching yet, and the form is then sent as it
    // stands.
    const now = known.list?.find(({ matching }) => sameId(matching?.key, matchingKey));
    const answer = await LessonTutorApiService.SaveMatchingCareer({
      matchingKey,
      userId: user.id,
      career: writtenMatchingCareer(now ? withOwnChanges(career, initialValue ?? {}, now) : career),
    });
    // Success alone is not enough: the stored career must come back too, because onComplete is
    // given it.
    const { isSuccess, career: saved } = answer;
    if (!isSuccess || !saved) return sayRefusal(answer);
    navigation.goBack();
    onComplete(saved);
  });

  return (
    <FormPage
      title="과외 경력"
      toast={toast}
      values={[career]}
      missing={systemMessage}
      onMissing={showToast}
      onComplete={save}
    >
      {initialValue?.matching && (
        <>
          <DealSummary matching={initialValue.matching} />
          <View style={styles.band} />
        </>
      )}
      <Field title="학생정보" isRequired>
        <Row style={styles.row}>
          <PickerButton value={lessonGrade?.name} style={Layout.fit} onPress={openGrades} />
          <PickerButton
            value={track?.name}
            disabled={tracks.length === 0}
            style={Layout.fit}
            onPress={() => openTracks(tracks)}
          />
          <PickerButton value={GetGender(gender)} style={Layout.fit} onPress={openGenders} />
        </Row>
      </Field>
      <CareerTexts career={career} onChange={change} />
    </FormPage>
  );
}

/**
 * The negative margin widens the band by 16 beyond its container on both sides.
 */
const styles = {
  band: { height: 8, marginHorizontal: -16, backgroundColor: Color.Grayscale_1 },
  row: Style({ g: 8 }),
};
