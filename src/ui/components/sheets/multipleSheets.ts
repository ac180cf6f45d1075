/*
 * Offers choices of several entries at once: grades, university years, gallery topics, places and
 * proofs of identity. The hooks describe a check box sheet and return the function that opens it;
 * `choices` brings the current codes and the callback, and is spread last so that the caller's
 * values win. Lists taken from `useSystemCode` are opened through `useOpenWithCodes`, lists that
 * are fixed or handed in by the caller are not.
 */
import { useRef } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { SelectorItem } from '@/records/selection';
import { useSystemCode } from '@/state/codes';

import { useOpenWithCodes } from '../loaders/useOpenWithCodes';
import type { CheckBoxBottomSheetParams } from './params';
import { ShowCheckBoxBottomSheet } from './openers';
import { type Choices, itemsOf, useCheckBoxSheet } from './useCheckBoxSheet';

/** The opener takes a title of its own. */
export function useMultipleLessonGradeBottomSheet(choices: Choices) {
  const navigation = useAppNavigation();
  const { lessonGrades } = useSystemCode();
  // The callback below takes no argument, so the title reaches it through this ref. A ref shows
  // its new value at once, where state would wait for the next render.
  const title = useRef<string>(undefined);
  const open = useOpenWithCodes(() =>
    ShowCheckBoxBottomSheet(navigation, {
      type: 'label-checkbox',
      title: title.current,
      items: itemsOf(lessonGrades),
      ...choices,
    }),
  );
  return (asked = '학년') => {
    // Must come before `open()`, which reads the ref. It is set on each call, so a title asked for
    // earlier doesn't linger: without an argument it is "학년" again.
    title.current = asked;
    open();
  };
}

export const useMultipleUniversityGradeBottomSheet = (choices: Choices) =>
  useOpenWithCodes(
    useCheckBoxSheet({
      type: 'checkbox',
      title: '학번 선택',
      items: itemsOf(useSystemCode().universityGrades),
      dividerVisable: true,
      ...choices,
    }),
  );

interface GalleryCategories
  extends
    Choices,
    Pick<
      CheckBoxBottomSheetParams,
      | 'title'
      | 'description'
      | 'maxSize'
      | 'dividerVisable'
      | 'isAllSelectable'
      | 'afterCloseAction'
    > {
  /**
   * While this is missing the list is empty, without the row for all too. Ids 3 and 7 with
   * `isAllSelectable` give the codes -1, 3 and 7, so no category may use -1 as its own id.
   */
  categories?: readonly { id: number; name?: string }[];
}

/**
 * With `isAllSelectable` the answer may begin with the code -1, which stands for all the others.
 */
export const useGalleryCategoryBottomSheet = ({
  categories,
  title = '주제를 선택해주세요',
  ...params
}: GalleryCategories) =>
  useCheckBoxSheet({
    type: 'checkbox',
    title,
    items: categories
      ? [
          ...(params.isAllSelectable ? [{ code: -1, name: '전체선택' }] : []),
          ...itemsOf(categories),
        ]
      : [],
    canReset: false,
    ...params,
  });

/** "어떤 곳이든 상관없음" narrows no search. */
const ANYWHERE = 'a3ed8c48-1612-438c-9fa3-c08717febcb5';

/**
 * Ids are put in lower case before the comparison, so the row is left out however the table writes
 * its letters. `ANYWHERE` itself has to stay in lower case for this to match.
 */
export const useLessonRequestPlaceBottomSheet = (choices: Choices<SelectorItem<string>>) =>
  useOpenWithCodes(
    useCheckBoxSheet({
      type: 'default-checkbox',
      title: '원하는 과외 장소',
      items: itemsOf(
        useSystemCode().lessonRequestPlaces.filter(({ id }) => id.toLowerCase() !== ANYWHERE),
      ),
      ...choices,
    }),
  );

type Authentication = SelectorItem<'authChild' | 'authSchool'>;
const authentications: Authentication[] = [
  { code: 'authChild', name: '자녀 신원인증한 학부모님만' },
  { code: 'authSchool', name: '다니는 학교를 인증한 학생/학부모님만' },
];

export const useLessonRequestAuthBottomSheet = (choices: Choices<Authentication>) =>
  useCheckBoxSheet({ type: 'default-checkbox', title: '', items: authentications, ...choices });
