/*
 * Gives one function per tutor filter that opens its picker, either a bottom sheet or a page. The
 * sheets are prepared by hooks during rendering with the current selection, while the pages get
 * the current value and an onComplete when they are opened. Both ways end in change, which
 * receives only the members that were decided. The filter belongs to the caller and is only read
 * here.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { LessonTutorSearchFilter } from '@/records/searchFilters';
import {
  useLessonMethodBottomSheet,
  useLessonPayBottomSheet,
} from '@/ui/components/sheets/lessonSheets';
import { useMultipleUniversityGradeBottomSheet } from '@/ui/components/sheets/multipleSheets';
import { useGenderBottomSheet } from '@/ui/components/sheets/profileSheets';

import type { UniversityFilter } from '../params';

type Filter = LessonTutorSearchFilter;

/** All seven members, also those without a value: each takes the place of what was chosen before. */
const toUniversityFilter = ({ university, ...filter }: UniversityFilter): UniversityFilter => ({
  university: university && {
    id: university.id,
    name: university.name,
    campus: university.campus,
    campuses: university.campuses,
  },
  universityMajor: filter.universityMajor,
  passcaseCategory: filter.passcaseCategory,
  passcaseType: filter.passcaseType,
  onlyEducationRelated: filter.onlyEducationRelated,
  onlyGraduated: filter.onlyGraduated,
  onlyMedicalSchool: filter.onlyMedicalSchool,
});

interface Options {
  filter: Filter;
  /** Gets what a picker answered, and nothing from one that was closed. */
  change: (changes: Partial<Filter>) => void;
  /** Told when the regions no longer count. */
  onOnlineChosen: () => void;
}

/** What opens the picker of each filter. */
export function useTutorFilterPickers({ filter, change, onOnlineChosen }: Options) {
  // The hooks run here and not inside the returned functions, as React needs the same hooks in the
  // same order on each render.
  const navigation = useAppNavigation();

  const gender = useGenderBottomSheet({
    selectedItemCode: filter.gender,
    onItemSelected: ({ code }) => change({ gender: code }),
  });
  const payPrice = useLessonPayBottomSheet({
    selectedItemCode: filter.payPrice,
    onItemSelected: ({ id }) => change({ payPrice: id }),
  });
  const lessonMethod = useLessonMethodBottomSheet({
    selectedItemCode: filter.lessonMethod?.code,
    onItemSelected: (method) => {
      // The new method is tested, since filter still holds the one before. onOnlineChosen runs
      // before change, so whatever it does is followed by the change of the method.
      if (method.code === 'online') onOnlineChosen();
      change({ lessonMethod: method });
    },
  });
  // Grades without a code are dropped by flatMap. With no grades at all the sheet gets undefined
  // and not an empty list.
  const universityGrades = useMultipleUniversityGradeBottomSheet({
    selectedItemCodes: filter.universityGrades?.flatMap(({ code }) => code ?? []),
    onItemSelected: (grades) => change({ universityGrades: grades }),
  });

  // Apart from the sheets, each function reads filter as it was in the render that made it, so an
  // opener kept from an earlier render would start from old values.
  return {
    gender,
    payPrice,
    lessonMethod,
    universityGrades,
    age: () =>
      navigation.navigate('SearchFilterAgeModal', {
        initialValue: filter.age,
        onComplete: (age) => change({ age }),
      }),
    // change gets the page's answer unaltered, so this one picker can set subjects, onlyAllSubject
    // and specializedSubject in a single change.
    subjects: () =>
      navigation.navigate('SearchLessonTutorSubjectPage', {
        subjects: filter.subjects,
        onlyAllSubject: filter.onlyAllSubject ?? false,
        specializedSubject: filter.specializedSubject,
        onComplete: change,
      }),
    // The answer replaces the whole list of regions, it is not added to it.
    addresses: () =>
      navigation.navigate('SelectMultipleCityAddressPage', {
        initialValue: filter.addresses,
        title: '지역 선택',
        onComplete: (addresses) => change({ addresses }),
      }),
    // The whole filter is cut down to its university members before it goes in. The answer passes
    // through the same function, so an emptied member is named as undefined and clears the old
    // value.
    university: () =>
      navigation.navigate('SearchUniversityFilterMainPage', {
        initialValue: toUniversityFilter(filter),
        onComplete: (chosen) => change(toUniversityFilter(chosen)),
      }),
    // Only id and name are kept, so anything else the page knows of the school stays out of the
    // filter.
    highschool: () =>
      navigation.navigate('SearchSchoolPage', {
        type: 'highschool',
        onComplete: ({ id, name }) => change({ highschool: { id, name } }),
      }),
    // Opens the same page as highschool with another type and answers into its own member, so both
    // schools can be set side by side.
    middleschool: () =>
      navigation.navigate('SearchSchoolPage', {
        type: 'middleschool',
        onComplete: ({ id, name }) => change({ middleschool: { id, name } }),
      }),
  };
}
