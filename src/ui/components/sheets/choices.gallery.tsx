/*
 * Builds a gallery section in which every choice sheet has a button that opens it and a text that
 * shows its answer. The tables bring the hooks to two common shapes, one for a single choice and
 * one for several. The default export wraps each entry with asked, which keeps the last answer and
 * feeds it back, so that reopening a sheet shows whether it marks what was chosen before.
 */
import { useState } from 'react';

import type { GallerySection } from '@/ui/gallery/types';

import { TextButton } from '../buttons/TextButton';
import { Text } from '../native';
import * as lesson from './lessonSheets';
import * as multiple from './multipleSheets';
import * as place from './placeSheets';
import * as profile from './profileSheets';
import * as search from './searchSheets';

/**
 * Takes the function that stores an answer and the current answer, and returns the opener. It
 * calls a hook, so it must run during render.
 */
type Ask = (answer: (value: unknown) => void, current: unknown) => () => void;

/** A button that opens a sheet, shows its answer and opens the next one with it. */
const asked = (name: string, useSheet: Ask) => ({
  name,
  // A component of its own, so that each entry has its own state and its hook is called at the
  // same place in every render.
  render: function Asked() {
    const [answer, setAnswer] = useState<unknown>();
    // Called again at each render, so the opener knows the latest answer.
    const open = useSheet(setAnswer, answer);
    // The opener is called without arguments, which keeps the press event away from it. The text
    // appears once there is an answer.
    return (
      <>
        <TextButton title={name} isOutline onPress={() => open()} />
        {answer !== undefined && <Text>{JSON.stringify(answer)}</Text>}
      </>
    );
  },
});

/**
 * The sheets answer in different shapes: an item with a code, one with an id, or a bare string.
 */
type Answer = { code?: string | number; id?: string | number } | string | undefined;
/**
 * What is asked of a hook for one choice. Hooks that need more are wrapped in the table below.
 */
type RadioHook = (choice: {
  selectedItemCode?: string | number;
  onItemSelected: (result: unknown) => void;
}) => () => void;
type CheckBoxHook = (choices: {
  selectedItemCodes?: (string | number)[];
  onItemSelected: (items: unknown[]) => void;
}) => () => void;

/**
 * The keys serve as entry names and button titles.
 */
const radioHooks: Record<string, RadioHook> = {
  useGenderBottomSheet: profile.useGenderBottomSheet,
  useGenderBottomSheetForSelection: profile.useGenderBottomSheetForSelection,
  useLessonBudgetBottomSheet: (choice) =>
    lesson.useLessonBudgetBottomSheet({ ...choice, needAllOption: true }),
  useLessonPayBottomSheet: lesson.useLessonPayBottomSheet,
  useRequirementStateBottomSheet: lesson.useRequirementStateBottomSheet,
  useLessonMethodBottomSheet: lesson.useLessonMethodBottomSheet,
  useAttendingStateBottomSheet: profile.useAttendingStateBottomSheet,
  useSingleUniversityGradeBottomSheet: profile.useSingleUniversityGradeBottomSheet,
  useSingleLessonGradeBottomSheet: lesson.useSingleLessonGradeBottomSheet,
  // This opener wants its departments at the time of opening, so they are given in the returned
  // function, not to the hook.
  useLessonGradeDepartmentBottomSheet(choice) {
    const open = lesson.useLessonGradeDepartmentBottomSheet(choice);
    return () =>
      open([
        { id: 1, name: '인문계' },
        { id: 2, name: '자연계' },
      ]);
  },
  usePasscaseCategoryBottomSheet: profile.usePasscaseCategoryBottomSheet,
  usePasscaseTypeBottomSheet: profile.usePasscaseTypeBottomSheet,
  useReputationTypeBottomSheet: profile.useReputationTypeBottomSheet,
  useLessonCareerTypeBottomSheet: profile.useLessonCareerTypeBottomSheet,
  useLessonCareerStudyGradeBottomSheet: profile.useLessonCareerStudyGradeBottomSheet,
  useSearchOrderBottomSheet: search.useSearchOrderBottomSheet,
  useOperatingDaysBottomSheet: place.useOperatingDaysBottomSheet,
  useSafeTutoringPlaceSearchOrderBottomSheet: place.useSafeTutoringPlaceSearchOrderBottomSheet,
};

/**
 * Code and name are the same here, so the answer can be read as it stands.
 */
const amenities = ['주차', '와이파이', '칠판', '프린터'].map((name) => ({ code: name, name }));
const businessTypes = ['스터디카페', '카페', '도서관'].map((name) => ({ code: name, name }));
/**
 * These have an id instead of a code, counted from 1: '입시' is 1 and '학교생활' is 3.
 */
const categories = ['입시', '공부법', '학교생활'].map((name, index) => ({ id: index + 1, name }));

/**
 * The category sheet stands here twice, once with an entry for all and once limited to two
 * choices, so the second key carries a suffix to stay distinct.
 */
const checkBoxHooks: Record<string, CheckBoxHook> = {
  useMultipleLessonGradeBottomSheet: multiple.useMultipleLessonGradeBottomSheet,
  useMultipleUniversityGradeBottomSheet: multiple.useMultipleUniversityGradeBottomSheet,
  useGalleryCategoryBottomSheet: (choices) =>
    multiple.useGalleryCategoryBottomSheet({ ...choices, categories, isAllSelectable: true }),
  'useGalleryCategoryBottomSheet maxSize': (choices) =>
    multiple.useGalleryCategoryBottomSheet({ ...choices, categories, maxSize: 2 }),
  useLessonRequestPlaceBottomSheet: multiple.useLessonRequestPlaceBottomSheet,
  useLessonRequestAuthBottomSheet: multiple.useLessonRequestAuthBottomSheet,
  useOpenDayMultiSelectBottomSheet: place.useOpenDayMultiSelectBottomSheet,
  useAmenitiesSelectBottomSheet: (choices) =>
    place.useAmenitiesSelectBottomSheet({ ...choices, itemList: amenities }),
  useBusinessTypeBottomSheet: (choices) =>
    place.useBusinessTypeBottomSheet({ ...choices, businessTypeItems: businessTypes }),
  useBusinessHoursBottomSheet: place.useBusinessHoursBottomSheet,
};

/**
 * The code goes before the id, and a code of 0 is kept, since ?? passes over only null and
 * undefined. A string is its own code.
 */
const codeOf = (answer: Answer) =>
  typeof answer === 'object' ? (answer.code ?? answer.id) : answer;

/**
 * A single answer returns as selectedItemCode. Several are reduced to their codes, and flatMap
 * drops an item that has neither code nor id: [{ code: 1 }, { id: 2 }, {}] becomes [1, 2]. Before
 * the first answer the hooks get undefined. The last two sheets take no current choice; the
 * temperature sheet has two callbacks, and both store into the same answer.
 */
export default {
  title: '고르기 시트',
  items: [
    ...Object.entries(radioHooks).map(([name, useSheet]) =>
      asked(name, (onItemSelected, answer) =>
        useSheet({ selectedItemCode: codeOf(answer as Answer), onItemSelected }),
      ),
    ),
    ...Object.entries(checkBoxHooks).map(([name, useSheet]) =>
      asked(name, (onItemSelected, answer) =>
        useSheet({
          selectedItemCodes: (answer as Answer[] | undefined)?.flatMap(
            (item) => codeOf(item) ?? [],
          ),
          onItemSelected,
        }),
      ),
    ),
    asked('useReputationTemperatureBottomSheet', (answer) =>
      search.useReputationTemperatureBottomSheet({
        onTempChatSelected: answer,
        onTempLessonSelected: answer,
      }),
    ),
    asked('useReportTypeBottomSheet', (answer) =>
      search.useReportTypeBottomSheet({ targetUserType: 'tutor', onTypeSelected: answer }),
    ),
  ],
} satisfies GallerySection;
