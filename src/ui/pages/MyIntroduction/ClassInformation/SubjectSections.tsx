/*
 * Draws the subjects a tutor teaches and the specialized ones among them. Picking subjects saves
 * the merged list and then, if the page is still in front, opens the sheet for the specialized
 * ones on that same list. The sheet can also be opened by itself. Both ways save the whole
 * subjects list, since being specialized is a mark on each subject and not a list of its own.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { TutorSubject } from '@/records/tutor';
import { withSpecialized, withSubjects } from '@/rules/tutor';
import { saveClassInfo } from '@/state/changes/tutors';
import { EditableText } from '@/ui/components/forms/EditableText';
import { Section } from '@/ui/components/layout/Section';
import { ShowCheckBoxBottomSheet } from '@/ui/components/sheets/openers';
import { Parser } from '@/utils/Parser';

import { useClassInfo } from '../shared/introduction';
import { LessonSubjectForm } from './fieldForms';

/**
 * The sheet's description and its message for too many name this number in plain text, so they
 * have to change along with it.
 */
const MOST_SPECIALIZED = 3;
/** It repeats subjects of the other groups. */
const excludedGroups = ['주요과목'];
const none: TutorSubject[] = [];

export function SubjectSections() {
  const navigation = useAppNavigation();
  const { subjects = none } = useClassInfo();
  const specialized = subjects.filter(({ isSpecialized }) => isSpecialized);

  // Works on the list it is given instead of the subjects of this render: right after a save those
  // are still the old ones. The list supplies the items, the ticks already set and the base for
  // the save.
  const chooseSpecialized = (among: readonly TutorSubject[]) =>
    ShowCheckBoxBottomSheet(navigation, {
      title: '전문과목 선택',
      description: '전문과목을 최대 3개 선택해 주세요',
      type: 'label-checkbox',
      items: among.map(({ id, name }) => ({ code: id, name })),
      selectedItemCodes: among.filter((one) => one.isSpecialized).map(({ id }) => id),
      canReset: false,
      mustSelect: true,
      maxSize: MOST_SPECIALIZED,
      overMaxSizeMessage: '최대 3개까지 선택 가능합니다.',
      onItemSelected: (chosen) => {
        // Entries without a code are left out, so the ids match those of the subjects offered.
        const ids = chosen.flatMap(({ code }) => code ?? []);
        void saveClassInfo({ subjects: withSpecialized(among, ids) }, { subjects: [...among] });
      },
    });

  // The picker reports just id and name, so the stored subjects are passed along with the chosen
  // ones to build the next list. If the save fails, the sheet stays closed.
  const change = async (chosen: readonly TutorSubject[]) => {
    const next = withSubjects(subjects, chosen);
    const { isSuccess } = await saveClassInfo({ subjects: next }, { subjects });
    // A late answer does not interrupt what the tutor does by then.
    if (isSuccess && navigation.isFocused()) chooseSpecialized(next);
  };

  return (
    <>
      <LessonSubjectForm
        title="수업 과목"
        value={subjects}
        excludeSubjectGroupNames={excludedGroups}
        style={{}}
        onValueChanged={(chosen) => void change(chosen)}
      />
      <Section>
        <EditableText
          label="전문과목"
          isRequired
          placeholder="전문과목을 선택하세요"
          value={Parser.joinNames(specialized)}
          onEditPress={() => chooseSpecialized(subjects)}
        />
      </Section>
    </>
  );
}
