/*
 * Holds one table that says how each tutor search criterion is titled, put into words and picked,
 * and what stands under its row. chipTexts and rowTexts turn the table and a filter into the texts
 * of the chips and of the filter page. A picker starts from the current filter and reports through
 * change with just the members it decides. Members that are chosen together with another one name
 * that one instead of having an entry of their own.
 */
import { atom } from 'jotai';

import { useAppNavigation } from '@/platform/navigation';
import type { LessonTutorSearchFilter } from '@/records/searchFilters';
import { LessonTutorSearchFilterData } from '@/state/atoms/searchFilters';
import { isOnline } from '@/state/searchFilters/asked';
import {
  chipTexts,
  type Criteria,
  type Criterion,
  rowTexts,
} from '@/ui/components/search/criteria';
import {
  useLessonMethodBottomSheet,
  useLessonPayBottomSheet,
} from '@/ui/components/sheets/lessonSheets';
import { useMultipleUniversityGradeBottomSheet } from '@/ui/components/sheets/multipleSheets';
import { useGenderBottomSheet } from '@/ui/components/sheets/profileSheets';
import { GetGender, GetLessonMethod } from '@/utils/labels';
import { Parser } from '@/utils/Parser';
import { regionNames } from '@/utils/regionIds';

import { bubblesBelow } from './bubblesBelow';
import { FeeChecks } from './FeeChecks';
import { ageText, regionText, subjectText } from './texts';
import { toUniversityFilter } from './universityFilter';
import { universityBubbles, universityText } from './universityTexts';

type Filter = LessonTutorSearchFilter;

/**
 * What pickers get beside filter and change. Of the criteria here, only lessonMethod uses it.
 */
interface More {
  /** Told when the regions no longer count. */
  onOnlineChosen: () => void;
}

/**
 * Builds the entry for either school, since the two differ in member and title alone. With no
 * school the row's text is empty; with one, a bubble below shows the name, and a press on it
 * clears this member and not the other school.
 */
const school = (type: 'highschool' | 'middleschool', title: string): Criterion<Filter> => ({
  title,
  text: (filter) => filter[type]?.name,
  row: {
    all: '',
    Below: bubblesBelow(({ [type]: school }) =>
      school ? [{ name: school.name ?? '', members: [type] }] : [],
    ),
  },
  // This is a hook: useAppNavigation runs during rendering, and only the returned function may run
  // on a press. Calling usePicker conditionally would break the order of hooks.
  usePicker({ change }) {
    const navigation = useAppNavigation();
    return () =>
      navigation.navigate('SearchSchoolPage', {
        type,
        onComplete: ({ id, name }) => change({ [type]: { id, name } }),
      });
  },
});

/** How each criterion of the tutor search is shown and chosen. */
export const tutorCriteria: Criteria<Filter, More> = {
  keyword: null,
  gender: {
    title: '성별',
    text: ({ gender }) => GetGender(gender),
    // The sheet hooks return the opener themselves, so these criteria need no navigation.
    usePicker: ({ filter, change }) =>
      useGenderBottomSheet({
        selectedItemCode: filter.gender,
        onItemSelected: ({ code }) => change({ gender: code }),
      }),
  },
  payPrice: {
    title: '수업료',
    // No price and a price of 0 both give no text, which leaves the fallback to the chip or row;
    // 30 reads '30만원 이하'.
    text: ({ payPrice }) => (payPrice ? `${payPrice}만원 이하` : undefined),
    row: { Below: FeeChecks },
    usePicker: ({ filter, change }) =>
      useLessonPayBottomSheet({
        selectedItemCode: filter.payPrice,
        onItemSelected: ({ id }) => change({ payPrice: id }),
      }),
  },
  onlyFreeDemoClass: 'payPrice',
  onlyCashReceipt: 'payPrice',
  age: {
    title: '나이',
    text: ageText,
    usePicker({ filter, change }) {
      const navigation = useAppNavigation();
      return () =>
        navigation.navigate('SearchFilterAgeModal', {
          initialValue: filter.age,
          // The range is replaced as one object, so min and max cannot come from two different
          // answers.
          onComplete: (age) => change({ age }),
        });
    },
  },
  subjects: {
    title: '과목',
    text: subjectText,
    // The page answers for several members at once, and the answer goes to change as it is. A
    // specialised subject that was dropped must therefore be named as undefined, as answerOf does,
    // or the change would not mention it.
    usePicker({ filter, change }) {
      const navigation = useAppNavigation();
      return () =>
        navigation.navigate('SearchLessonTutorSubjectPage', {
          subjects: filter.subjects,
          onlyAllSubject: filter.onlyAllSubject ?? false,
          specializedSubject: filter.specializedSubject,
          onComplete: change,
        });
    },
  },
  onlyAllSubject: 'subjects',
  specializedSubject: 'subjects',
  lessonMethod: {
    title: '과외방식',
    text: ({ lessonMethod }) => GetLessonMethod(lessonMethod?.code),
    usePicker: ({ filter, change, onOnlineChosen }) =>
      useLessonMethodBottomSheet({
        selectedItemCode: filter.lessonMethod?.code,
        onItemSelected: (lessonMethod) => {
          // Tested on the method just chosen, because filter still holds the one before.
          // onOnlineChosen runs first, so whatever it changes is followed by the change of the
          // method.
          if (isOnline({ lessonMethod })) onOnlineChosen();
          change({ lessonMethod });
        },
      }),
  },
  addresses: {
    title: '지역',
    // The chip leaves out the state that regionText adds for the row: '강남구 외 2' here is '서울 강남구 외
    // 2' there.
    text: ({ addresses }) => Parser.firstAndRest(regionNames(addresses)),
    row: { text: regionText, all: '지역' },
    isIdle: isOnline,
    usePicker({ filter, change }) {
      const navigation = useAppNavigation();
      return () =>
        navigation.navigate('SelectMultipleCityAddressPage', {
          initialValue: filter.addresses,
          title: '지역 선택',
          onComplete: (addresses) => change({ addresses }),
        });
    },
  },
  university: {
    title: '대학정보',
    text: universityText,
    row: { text: () => '', Below: bubblesBelow(universityBubbles) },
    // toUniversityFilter works in both directions. On the way in it picks the university members
    // out of the whole filter; on the way back it names all seven, so one that was emptied on the
    // page arrives as undefined and takes the old value's place.
    usePicker({ filter, change }) {
      const navigation = useAppNavigation();
      return () =>
        navigation.navigate('SearchUniversityFilterMainPage', {
          initialValue: toUniversityFilter(filter),
          onComplete: (chosen) => change(toUniversityFilter(chosen)),
        });
    },
  },
  universityMajor: 'university',
  passcaseCategory: 'university',
  passcaseType: 'university',
  onlyEducationRelated: 'university',
  onlyGraduated: 'university',
  onlyMedicalSchool: 'university',
  universityGrades: {
    title: '학번',
    text: ({ universityGrades }) => Parser.firstAndRest(universityGrades),
    // A grade without a code turns into an empty array, which flatMap drops, so the sheet gets
    // nothing but codes.
    usePicker: ({ filter, change }) =>
      useMultipleUniversityGradeBottomSheet({
        selectedItemCodes: filter.universityGrades?.flatMap(({ code }) => code ?? []),
        onItemSelected: (universityGrades) => change({ universityGrades }),
      }),
  },
  highschool: school('highschool', '고등학교'),
  middleschool: school('middleschool', '중학교'),
};

/** What the chips above the list say. */
export const LessonTutorSearchFilterValue = atom((get) =>
  chipTexts(tutorCriteria, get(LessonTutorSearchFilterData)),
);

/** What the rows of the filter page say. */
export const getTutorFilterIndexValues = (filter: Filter) => rowTexts(tutorCriteria, filter);
