/*
 * Opens the pickers that change one class of a request: its lesson type, first lesson date and
 * subjects. Nothing is kept here. Each picker is a route whose callback builds a changed entry
 * from the one given at the render that opened it and hands that to onChange, so the caller has to
 * store it and pass it back in.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { NamedSubject } from '@/records/request';
import { sameId } from '@/utils/ids';
import { popularGroups } from '@/utils/subjectGroups';
import { useAgreeLessonTypeModal } from '@/ui/components/lessons/useAgreeLessonTypeModal';

import type { RequestEntry } from '../../shared/sendRequest';
import { subjectChoiceOf, withLessonType, withPlan } from './classEntry';

interface Options {
  entry: RequestEntry;
  onChange: (entry: RequestEntry) => void;
  isChangeToNormal?: boolean;
  suggested: readonly NamedSubject[];
  /** Chosen in any class of the form. */
  taken: readonly NamedSubject[];
}

const GROUPS_TO_HIDE = ['추천 과목', ...popularGroups];

/** What opens over a class to change it. */
export function useEntryPickers({ entry, onChange, isChangeToNormal, suggested, taken }: Options) {
  const navigation = useAppNavigation();
  const { showLessonTypeAgree } = useAgreeLessonTypeModal();

  const chooseType = () =>
    navigation.navigate('SelectLessonTypeBottomSheetModal', {
      lessonTypes: isChangeToNormal
        ? ['normal', 'short_term']
        : ['normal', 'demo_class', 'short_term'],
      selectedType: entry.lessonType,
      // A picker that closes without a code counts as 'normal'.
      onComplete({ code = 'normal' }) {
        const apply = () => onChange(withLessonType(entry, code));
        // Another type waits for the agreement: apply is only handed on here, and the entry stays
        // as it was until the agreement modal calls it.
        if (code === 'normal') apply();
        else showLessonTypeAgree(navigation, code, apply);
      },
    });

  const chooseDate = () =>
    navigation.navigate('CalendarBottomSheetModal', {
      prevSelected: entry.plan?.firstLessonDate,
      onSelected: (firstLessonDate: string) => onChange(withPlan(entry, { firstLessonDate })),
    });

  function chooseSubjects() {
    const { subjects: own = [] } = entry;
    const { subjects, barred } = subjectChoiceOf(own, suggested, taken);
    // Ids are compared through sameId rather than ===, here against the code that the subject page
    // gives.
    const isBarred = (id?: string) => barred.some((one) => sameId(one.id, id));
    const choose = (chosen: NamedSubject[]) => onChange({ ...entry, subjects: chosen });
    // A barred subject without an id adds nothing to disabledSubjects, since flatMap flattens the
    // empty list away.
    navigation.navigate('SelectLessonSubjectModal', {
      title: '수업 과목을 선택해주세요',
      buttonName: '선택 완료',
      subjects,
      selectedSubjects: own,
      disabledSubjects: barred.flatMap(({ id }) => id ?? []),
      canAddOtherSubject: true,
      onComplete: choose,
      // The chosen subjects go along as initialValue because the answer replaces the whole list.
      // Codes become ids on the way back, and barred ones drop out: 201 and 305 with 305 barred
      // leave only 201.
      onAddOtherSubject: (chosen) =>
        navigation.navigate('SelectMultipleSubjectPage', {
          userRole: 'tutee',
          initialValue: chosen,
          disabledSubjectIds: barred.flatMap(({ id }) => id ?? []),
          excludeSubjectGroupNames: GROUPS_TO_HIDE,
          // Its search offers every subject.
          onComplete: (items) =>
            choose(items.flatMap(({ code, name }) => (isBarred(code) ? [] : { id: code!, name }))),
        }),
    });
  }

  return { chooseType, chooseDate, chooseSubjects };
}
