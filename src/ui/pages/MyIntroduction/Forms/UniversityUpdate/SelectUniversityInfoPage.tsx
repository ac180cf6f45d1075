/*
 * Lets a tutor choose the university and department anew and saves them for the logged-in user.
 * The university comes first, because the picked campus brings the departments that the next
 * search offers. Attending state and year of entry are only shown, as they were when the page was
 * opened. A successful save shows a toast and then leads to the home tab.
 */
import { useEffect, useState } from 'react';

import { layMainPageBeneath, useAppNavigation, useCheckedParams } from '@/platform/navigation';
import { UserApiService } from '@/services/UserApiService';
import { useSaveOnce } from '@/state/queries/useSaveOnce';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Layout, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { PickerButton } from '@/ui/components/dropdown/PickerButton';
import { PageView } from '@/ui/components/layout/PageView';
import { ScrollView } from '@/ui/components/native';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { GetAttendingState } from '@/utils/labels';

import { Field } from '../shared/Field';
import { DepartmentField, UniversityField } from '../University/UniversityFields';
import { type HeldUniversity, pickedUniversity } from '../University/universityForm';

/** Time to read that the university was changed. */
const DELAY_BEFORE_HOME = 2000;

/** The tutor's university, chosen anew from the lists. */
export default function SelectUniversityInfoPage() {
  const opened = useCheckedParams<'SelectUniversityInfoPage'>('attendingState');
  const navigation = useAppNavigation();
  const { user } = useLoginUser();
  const { toast, showToast } = usePageToast();
  // A university without a list of departments on its campus can be shown here, but its department
  // can't be searched until a university is picked again.
  const [university, setUniversity] = useState<HeldUniversity | undefined>(opened.university);
  const campus = university?.campus;
  useEffect(layMainPageBeneath, []);

  const searchUniversity = () =>
    navigation.navigate('SelectUniversityPage', {
      canRegister: true,
      searchMode: 'to_campus',
      initialValue: {},
      // Replaces the campus along with the university, so the old department goes too. A result
      // without a university changes nothing.
      onComplete: (result) => setUniversity((held) => pickedUniversity(result) ?? held),
    });
  const searchDepartment = () => {
    // Only a missing list stops here; an empty one still opens the department page.
    if (!campus?.departments) return showToast('대학을 먼저 선택해 주세요.');
    navigation.navigate('SelectUniversityDepartmentPage', {
      departments: campus.departments,
      // Spreads the held campus to keep its departments, so the search can be opened a second
      // time. With no university held, nothing is set.
      onSelected: (department) =>
        setUniversity((held) => held && { ...held, campus: { ...held.campus, department } }),
    });
  };

  const update = useSaveOnce('UpdateUniversityInfo', async () => {
    const departmentId = campus?.department?.id;
    // Saving needs both ids; without a user or a department the save ends with false and no
    // request is sent.
    if (!user?.id || !departmentId) return false;
    // The department id stands for the whole choice: no id of the university or campus is sent.
    const studies = { userId: user.id, departmentId };
    const answer = await UserApiService.UpdateUniversityFirst(studies);
    if (!answer.isSuccess) return sayRefusal(answer);
    showToast('대학정보가 업데이트 되었습니다.');
    // The save ends right away with true, while the page stays for another 2000 ms so that the
    // toast can be read.
    setTimeout(() => navigation.navigate('HomeTab'), DELAY_BEFORE_HOME);
    return true;
  });
  const complete = () => {
    // The id counts, not the name: a department that has only a name is treated as missing and
    // brings up the toast.
    if (campus?.department?.id) void update();
    else showToast('학과를 입력해주세요');
  };

  return (
    <PageView title="대학정보" toast={toast} toastPosition={{ b: 60 }} style={styles.page}>
      <ScrollView style={Layout.fit} contentContainerStyle={styles.fields}>
        <UniversityField university={university} onButtonPress={searchUniversity} />
        <Field title="학적상태" isRequired>
          <PickerButton
            disabled
            placeholder="학적상태"
            value={GetAttendingState(opened.attendingState)}
          />
        </Field>
        <DepartmentField university={university} onButtonPress={searchDepartment} />
        <Field title="학번" isRequired>
          <PickerButton disabled placeholder="학번" value={opened.universityGrade?.name} />
        </Field>
      </ScrollView>
      <TextButton title="입력 완료" style={styles.button} onPress={complete} />
    </PageView>
  );
}

/**
 * The page has no padding of its own; the fields and the button each bring 16 at the sides.
 */
const styles = {
  page: { padding: 0 },
  fields: Style({ g: 24, px: 16, pt: 20, pb: 24 }),
  button: Style({ px: 16, py: 12 }),
};
