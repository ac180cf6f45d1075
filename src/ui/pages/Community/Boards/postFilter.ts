/*
 * Defines by what posts of the tutors' board can be narrowed, and how each choice is made. Every
 * entry of `postCriteria` has a title, a text that sums up the choice, and a `usePicker` hook. A
 * picker reports only its own field through `change`, so the caller has to merge it into the rest
 * of the filter.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { CommunityCategory } from '@/records/community';
import type { SelectorItem } from '@/records/selection';
import type { Missing } from '@/state/queries/useSyncQuery';
import { useOpenLoaded } from '@/ui/components/loaders/useOpenLoaded';
import type { Criteria } from '@/ui/components/search/criteria';
import {
  useGalleryCategoryBottomSheet,
  useMultipleLessonGradeBottomSheet,
} from '@/ui/components/sheets/multipleSheets';
import type { Id } from '@/utils/ids';
import { Parser } from '@/utils/Parser';
import { popularGroups } from '@/utils/subjectGroups';

/** What a post of the tutors' board is about. */
export interface PostFilter {
  categories?: SelectorItem<number>[];
  subjects?: SelectorItem<string>[];
  lessonGrades?: SelectorItem<number>[];
}

export interface TopicChoice {
  /** Those that the board knows, or why they are not there. */
  communityCategoryList?: readonly CommunityCategory[];
  missing?: Missing;
  maxSize?: number;
  description?: string;
  /** One entry chooses them all. */
  isAllSelectable?: boolean;
}

/**
 * `??` replaces only null and undefined, and `flatMap` drops the empty array put in their place.
 * Items with the codes 3, none and 0 therefore give `[3, 0]`.
 */
export const codesOf = <Code extends Id>(items: readonly SelectorItem<Code>[] = []): Code[] =>
  items.flatMap(({ code }) => code ?? []);

export const postCriteria: Criteria<PostFilter, TopicChoice> = {
  categories: {
    title: '주제',
    // Unlike the other two criteria this names no chosen topic: one or five of them give the same
    // word, none gives undefined.
    text: ({ categories }) => (categories?.length ? '주제' : undefined),
    // Calls hooks, as the other pickers do, so it has to be called on each render and in the same
    // order. What is left in `choice`, such as `maxSize`, goes on to the sheet.
    usePicker({ filter, change, communityCategoryList = [], missing, ...choice }) {
      const open = useGalleryCategoryBottomSheet({
        title: '주제 선택',
        dividerVisable: true,
        ...choice,
        categories: communityCategoryList,
        selectedItemCodes: codesOf(filter.categories),
        onItemSelected: (categories) => change({ categories }),
      });
      return useOpenLoaded(!missing, missing, open);
    },
  },
  subjects: {
    title: '과목',
    text: ({ subjects }) => Parser.firstAndRest(subjects),
    usePicker({ filter, change }) {
      const navigation = useAppNavigation();
      return () =>
        navigation.navigate('SelectMultipleSubjectPage', {
          userRole: 'tutee',
          initialValue: filter.subjects,
          excludeSubjectGroupNames: ['추천 과목', ...popularGroups],
          isRequired: false,
          // Only code and name of a subject enter the filter.
          onComplete: (subjects) =>
            change({ subjects: subjects.map(({ code, name }) => ({ code, name })) }),
        });
    },
  },
  lessonGrades: {
    title: '학년',
    text: ({ lessonGrades }) => Parser.firstAndRest(lessonGrades),
    usePicker({ filter, change }) {
      const open = useMultipleLessonGradeBottomSheet({
        selectedItemCodes: codesOf(filter.lessonGrades),
        onItemSelected: (lessonGrades) => change({ lessonGrades }),
      });
      return () => open('학년 선택');
    },
  },
};
