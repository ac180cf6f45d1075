/*
 * Gathers the openers of the request filter's pickers in one object, keyed by filter. Sheets are
 * prepared by their hooks on each render with the current selection, while full pages are reached
 * by navigating on demand. Every answer leaves through change as a partial filter, so the caller
 * does the merging and owns the state.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { LessonRequestSearchFilter } from '@/records/searchFilters';
import { popularGroups } from '@/rules/subjectGroups';
import {
  useLessonBudgetBottomSheet,
  useLessonMethodBottomSheet,
  useRequirementStateBottomSheet,
} from '@/ui/components/sheets/lessonSheets';
import {
  useLessonRequestPlaceBottomSheet,
  useMultipleLessonGradeBottomSheet,
} from '@/ui/components/sheets/multipleSheets';
import { useGenderBottomSheet } from '@/ui/components/sheets/profileSheets';
import {
  useReputationTemperatureBottomSheet,
  useSearchOrderBottomSheet,
} from '@/ui/components/sheets/searchSheets';

/**
 * Kept out of the subject picker, together with the popular groups spread in here.
 */
const hiddenGroups = ['선점 유망', '신설 인기', ...popularGroups];

interface Options {
  filter: LessonRequestSearchFilter;
  /** Gets what a picker answered, and nothing from one that was closed. */
  change: (changes: Partial<LessonRequestSearchFilter>) => void;
  /** Whose groups of subjects are offered. */
  subjectsFor: 'tutor' | 'tutee';
}

/** What opens the picker of each filter. */
export function useRequestFilterPickers({ filter, change, subjectsFor }: Options) {
  const navigation = useAppNavigation();
  // Called on every render, like the sheet hooks below, because hooks must run in the same order
  // whether or not a picker is opened. Grades without a code are left out of the preselection.
  const openGrades = useMultipleLessonGradeBottomSheet({
    selectedItemCodes: filter.lessonGrades?.flatMap(({ code }) => code ?? []),
    onItemSelected: (lessonGrades) => change({ lessonGrades }),
  });
  // Only the functions in this object may be called from a press handler; the hooks that make some
  // of them have already run by then.
  return {
    // Reads the subjects of the render that made this function, so the page starts from the filter
    // then shown.
    subjects: () =>
      navigation.navigate('SelectMultipleSubjectPage', {
        userRole: subjectsFor,
        initialValue: filter.subjects,
        excludeSubjectGroupNames: hiddenGroups,
        isRequired: false,
        // Strips each subject down to code and name before it enters the filter.
        onComplete: (subjects) =>
          change({ subjects: subjects.map(({ code, name }) => ({ code, name })) }),
      }),
    addresses: () =>
      navigation.navigate('SelectMultipleTownAddressPage', {
        initialValue: filter.addresses,
        onComplete: (addresses) => change({ addresses }),
      }),
    lessonMethod: useLessonMethodBottomSheet({
      selectedItemCode: filter.lessonMethod?.code,
      onItemSelected: (lessonMethod) => change({ lessonMethod }),
    }),
    budgetPrice: useLessonBudgetBottomSheet({
      needAllOption: true,
      selectedItemCode: filter.budgetPrice,
      // The price is stored as the bare id of the chosen item, the same value that preselects it
      // next time.
      onItemSelected: ({ id }) => change({ budgetPrice: id }),
    }),
    requirementState: useRequirementStateBottomSheet({
      selectedItemCode: filter.requirementState?.code || undefined,
      // The whole item is stored, but only its code is read for the preselection, where an empty
      // one becomes undefined.
      onItemSelected: (requirementState) => change({ requirementState }),
    }),
    temperature: useReputationTemperatureBottomSheet({
      tempChatSelectedItemCode: filter.temperatureChat?.code,
      tempLessonSelectedItemCode: filter.temperatureLesson?.code,
      // The sheet calls this and the next callback in a row, each with one key. The change given
      // to this hook must therefore build on the latest filter, or the first temperature is lost.
      onTempChatSelected: (code) => change({ temperatureChat: { code, name: '' } }),
      onTempLessonSelected: (code) => change({ temperatureLesson: { code, name: '' } }),
    }),
    // Drops any arguments of the caller before opening the sheet.
    lessonGrades: () => openGrades(),
    gender: useGenderBottomSheet({
      selectedItemCode: filter.gender,
      onItemSelected: ({ code }) => change({ gender: code }),
    }),
    places: useLessonRequestPlaceBottomSheet({
      selectedItemCodes: filter.places?.flatMap(({ code }) => code ?? []),
      onItemSelected: (places) => change({ places }),
    }),
    // One modal for two flags: missing ones go in as false, and its answer, holding both keys,
    // fits change without conversion.
    auth: () =>
      navigation.navigate('SelectLessonRequestAuthModal', {
        initialValue: { authChild: !!filter.authChild, authSchool: !!filter.authSchool },
        onComplete: change,
      }),
    searchOrder: useSearchOrderBottomSheet({
      selectedItemCode: (filter.searchOrder?.code || 'order_created') as 'order_created',
      // With no order stored the sheet starts on 'order_created'; the cast changes the type only,
      // not a different stored code.
      onItemSelected: (searchOrder) => change({ searchOrder }),
    }),
  };
}
