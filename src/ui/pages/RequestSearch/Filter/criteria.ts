/*
 * Describes the request search's filter key by key in one table, from which the chips, the rows of
 * the filter page and the pickers are drawn. An entry pairs a text read from the filter with a
 * usePicker that opens a sheet or page and reports the answer through change. A string in place of
 * an entry names the criterion that covers that key as well, null marks a key without one, and a
 * component draws its own row. Texts are undefined when nothing is chosen, which lets a title or a
 * general word stand in.
 */
import { atom } from 'jotai';

import { useAppNavigation } from '@/platform/navigation';
import type { LessonRequestSearchFilter } from '@/records/searchFilters';
import { LessonRequestSearchFilterData } from '@/state/atoms/searchFilters';
import { isOnline } from '@/state/searchFilters/asked';
import { chipTexts, type Criteria } from '@/ui/components/search/criteria';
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
import { GetGender, GetLessonMethod } from '@/utils/labels';
import { Parser } from '@/utils/Parser';
import { regionNames } from '@/utils/regionIds';
import { popularGroups } from '@/utils/subjectGroups';

import { authText, budgetText, orderText, stateText, temperatureText, townNames } from './texts';
import { ViewModeRow } from './ViewModeRow';

/**
 * Groups that the subject picker leaves out: two named here and the popular ones.
 */
const hiddenGroups = ['선점 유망', '신설 인기', ...popularGroups];

/**
 * What a picker needs beyond the filter; whoever shows the criteria supplies it.
 */
interface More {
  /** Whose groups of subjects are offered. */
  subjectsFor: 'tutor' | 'tutee';
}

/** How each criterion of the request search is shown and chosen. */
export const requestCriteria: Criteria<LessonRequestSearchFilter, More> = {
  keyword: null,
  subjects: {
    title: '과목',
    // With nothing chosen, the chip falls back to its title and the row to '전체'; the same goes for
    // the other criteria unless they set their own.
    text: ({ subjects }) => Parser.firstAndRest(subjects),
    // A hook, so it must run during render; the function it returns is what may be called on a
    // press.
    usePicker({ filter, change, subjectsFor }) {
      const navigation = useAppNavigation();
      return () =>
        navigation.navigate('SelectMultipleSubjectPage', {
          userRole: subjectsFor,
          initialValue: filter.subjects,
          excludeSubjectGroupNames: hiddenGroups,
          isRequired: false,
          // Keeps just code and name, so nothing else the picker attaches to a subject ends up in
          // the filter.
          onComplete: (subjects) =>
            change({ subjects: subjects.map(({ code, name }) => ({ code, name })) }),
        });
    },
  },
  addresses: {
    title: '지역',
    // The chip stops at cities while the row goes down to towns, so their counts can differ: one
    // city with two towns is one entry here and two in the row.
    text: ({ addresses }) => Parser.firstAndRest(regionNames(addresses)),
    row: { text: ({ addresses }) => Parser.firstAndRest(townNames(addresses)) },
    isIdle: isOnline,
    usePicker({ filter, change }) {
      const navigation = useAppNavigation();
      return () =>
        navigation.navigate('SelectMultipleTownAddressPage', {
          initialValue: filter.addresses,
          onComplete: (addresses) => change({ addresses }),
        });
    },
  },
  lessonMethod: {
    title: '과외방식',
    // Reads the code and not the name, since a filter restored from the device may have an empty
    // name.
    text: ({ lessonMethod }) => GetLessonMethod(lessonMethod?.code),
    usePicker: ({ filter, change }) =>
      useLessonMethodBottomSheet({
        selectedItemCode: filter.lessonMethod?.code,
        onItemSelected: (lessonMethod) => change({ lessonMethod }),
      }),
  },
  budgetPrice: {
    title: '수업료',
    // The chip and the row differ only in how the phrase for no limit is spaced.
    text: (filter) => budgetText(filter, '제한없이 협의가능'),
    row: { text: (filter) => budgetText(filter, '제한없이 협의 가능') },
    usePicker: ({ filter, change }) =>
      useLessonBudgetBottomSheet({
        needAllOption: true,
        selectedItemCode: filter.budgetPrice,
        // This sheet's answer carries the price as its id, and the filter holds that bare value,
        // not a code with a name.
        onItemSelected: ({ id }) => change({ budgetPrice: id }),
      }),
  },
  requirementState: {
    title: '과외구함 상태',
    chip: { title: '상태' },
    text: stateText,
    // An empty code is turned into undefined, so the sheet gets no selection instead of a blank
    // one.
    usePicker: ({ filter, change }) =>
      useRequirementStateBottomSheet({
        selectedItemCode: filter.requirementState?.code || undefined,
        onItemSelected: (requirementState) => change({ requirementState }),
      }),
  },
  temperatureChat: {
    title: '평판온도',
    chip: { text: () => '평판온도' },
    text: temperatureText,
    // One sheet serves both temperature keys. It answers with two calls, each changing one key, so
    // change has to merge into the newest filter; spreading a filter captured at render would lose
    // the first answer.
    usePicker: ({ filter, change }) =>
      useReputationTemperatureBottomSheet({
        tempChatSelectedItemCode: filter.temperatureChat?.code,
        tempLessonSelectedItemCode: filter.temperatureLesson?.code,
        // The name is left empty because temperatureText looks at the code alone. An empty code is
        // stored as an object too, and reads as no choice.
        onTempChatSelected: (code) => change({ temperatureChat: { code, name: '' } }),
        onTempLessonSelected: (code) => change({ temperatureLesson: { code, name: '' } }),
      }),
  },
  temperatureLesson: 'temperatureChat',
  lessonGrades: {
    title: '학년',
    text: ({ lessonGrades }) => Parser.firstAndRest(lessonGrades),
    // Grades without a code are dropped from the preselection, as flatMap flattens the empty array
    // away.
    usePicker({ filter, change }) {
      const open = useMultipleLessonGradeBottomSheet({
        selectedItemCodes: filter.lessonGrades?.flatMap(({ code }) => code ?? []),
        onItemSelected: (lessonGrades) => change({ lessonGrades }),
      });
      // The wrapper takes no arguments, so whatever the caller passes, such as a press event, does
      // not reach the sheet's opener.
      return () => open();
    },
  },
  gender: {
    title: '학생성별',
    chip: { title: '성별' },
    text: ({ gender }) => GetGender(gender),
    usePicker: ({ filter, change }) =>
      useGenderBottomSheet({
        selectedItemCode: filter.gender,
        // The gender is stored as the bare code, which is also what GetGender and the preselection
        // take.
        onItemSelected: ({ code }) => change({ gender: code }),
      }),
  },
  places: {
    title: '원하는 과외 장소',
    chip: { title: '과외 장소' },
    row: { all: '' },
    // With no place chosen the row stays blank instead of saying '전체'.
    text: ({ places }) => Parser.firstAndRest(places),
    // As with the grades, places without a code are left out of the preselection.
    usePicker: ({ filter, change }) =>
      useLessonRequestPlaceBottomSheet({
        selectedItemCodes: filter.places?.flatMap(({ code }) => code ?? []),
        onItemSelected: (places) => change({ places }),
      }),
  },
  authChild: {
    title: '인증 정보',
    chip: { title: '인증정보' },
    row: { all: '' },
    text: authText,
    // Covers authSchool as well. The modal answers with both flags in one object, which is already
    // a valid set of changes, so change is passed on directly.
    usePicker({ filter, change }) {
      const navigation = useAppNavigation();
      return () =>
        navigation.navigate('SelectLessonRequestAuthModal', {
          initialValue: { authChild: !!filter.authChild, authSchool: !!filter.authSchool },
          onComplete: change,
        });
    },
  },
  authSchool: 'authChild',
  searchOrder: {
    title: '정렬 기준',
    isOrder: true,
    text: orderText,
    // Without a stored order the sheet marks 'order_created', the same default that orderText
    // names. The cast only satisfies the type: a stored 'order_accessed' still arrives as it is.
    usePicker: ({ filter, change }) =>
      useSearchOrderBottomSheet({
        selectedItemCode: (filter.searchOrder?.code || 'order_created') as 'order_created',
        onItemSelected: (searchOrder) => change({ searchOrder }),
      }),
  },
  gridView: ViewModeRow,
};

/** What the chips above the list say. */
export const LessonRequestSearchFilterValue = atom((get) =>
  chipTexts(requestCriteria, get(LessonRequestSearchFilterData)),
);
