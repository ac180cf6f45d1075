/*
 * Collects the university, department, year of entry and attending state in one local form and
 * answers the opener with them on completion. The search pages report back through callbacks that
 * merge their result into the form. The departments on offer are derived from the held university
 * and campus on each render, so they follow every new choice.
 */
import { useState } from 'react';

import { useAnswer, useAppNavigation, useCheckedParams } from '@/platform/navigation';
import type { UniversityInfo } from '@/records/tutor';
import { useSystemCode } from '@/state/codes';
import { PickerButton } from '@/ui/components/dropdown/PickerButton';
import { useOpenWithCodes } from '@/ui/components/loaders/useOpenWithCodes';
import {
  useAttendingStateBottomSheet,
  useSingleUniversityGradeBottomSheet,
} from '@/ui/components/sheets/profileSheets';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { GetAttendingState } from '@/utils/labels';

import { Field } from '../shared/Field';
import { FormPage } from '../shared/FormPage';
import { DepartmentField, UniversityField } from './UniversityFields';
import {
  checkUniversity,
  departmentsOf,
  pickedUniversity,
  type UniversityForm,
  withDepartment,
  withRegistered,
} from './universityForm';

/** Where the tutor studies or studied. */
export default function LessonTutorUniversityFormPage() {
  // Everything but onComplete becomes the starting form, so these parameters must carry the same
  // names as the fields of UniversityForm.
  const { onComplete, ...opened } =
    useCheckedParams<'LessonTutorUniversityFormPage'>('attendingState');
  const navigation = useAppNavigation();
  const { closeAndAnswer } = useAnswer();
  const { toast, showToast } = usePageToast();
  const { universities } = useSystemCode();
  const [form, setForm] = useState<UniversityForm>(opened);
  const { university, universityGrade, attendingState } = form;

  const change = (fields: UniversityForm) => setForm((current) => ({ ...current, ...fields }));
  // Takes a function of the held university, not a value, because the callbacks run after other
  // pages were open. The university of the render that opened them could be outdated by then.
  const changeUniversity = (next: (held?: UniversityInfo) => UniversityInfo | undefined) =>
    setForm((current) => ({ ...current, university: next(current.university) }));

  const departments = departmentsOf(universities, university);
  const searchUniversity = () =>
    navigation.navigate('SelectUniversityPage', {
      canRegister: true,
      searchMode: 'to_campus',
      initialValue: { university },
      // A result without a university leaves the held one in place, with its department.
      onComplete: (result) => changeUniversity((held) => pickedUniversity(result) ?? held),
    });
  const searchDepartment = () =>
    navigation.navigate('SelectUniversityDepartmentPage', {
      departments,
      onSelected: (department) => changeUniversity((held) => withDepartment(held, department)),
      onRegisterPress: (close) =>
        navigation.navigate('RegisterUniversityPage', {
          initialUniversity: university,
          onComplete(registered) {
            // If the held university and campus both have ids, only the department is taken over;
            // otherwise the registered university replaces the held one entirely.
            changeUniversity((held) => withRegistered(held, registered));
            // Closes the department page through the function it handed over, once the change to
            // the form has been requested.
            close();
          },
        }),
    });
  const pressDepartment = useOpenWithCodes(searchDepartment);
  // The button falls back to the university search when there are no departments to offer, as with
  // no university yet or a campus that is not in the lists. The row beside it opens the department
  // page even then, from where a department can be registered.
  const pressSearch = useOpenWithCodes(() =>
    departments.length ? searchDepartment() : searchUniversity(),
  );
  const openGrades = useSingleUniversityGradeBottomSheet({
    selectedItemCode: universityGrade?.id,
    onItemSelected: (chosen) => change({ universityGrade: chosen }),
  });
  const openStates = useAttendingStateBottomSheet({
    selectedItemCode: attendingState,
    onItemSelected: (chosen) => change({ attendingState: chosen }),
  });

  const { systemMessage } = checkUniversity(form);
  // The three assertions hold only when checkUniversity finds nothing missing, so completing
  // relies on the message that is passed to the form page as missing.
  const complete = () =>
    closeAndAnswer(() => onComplete?.(university!, universityGrade!, attendingState!));
  return (
    <FormPage
      title="대학정보"
      toast={toast}
      values={[form]}
      onComplete={complete}
      missing={systemMessage}
      onMissing={showToast}
    >
      <UniversityField
        university={university}
        onPress={searchUniversity}
        onButtonPress={searchUniversity}
      />
      <DepartmentField
        university={university}
        onPress={pressDepartment}
        onButtonPress={pressSearch}
      />
      <Field title="학번" isRequired>
        <PickerButton placeholder="학번" value={universityGrade?.name} onPress={openGrades} />
      </Field>
      <Field title="학적상태" isRequired>
        <PickerButton
          placeholder="학적상태"
          value={GetAttendingState(attendingState)}
          onPress={openStates}
        />
      </Field>
    </FormPage>
  );
}
