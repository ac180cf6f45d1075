import { useMemo, useState } from 'react';

import type { LearningContentCategorySelection } from '@/records/learningContent';

import type { LibraryEntry } from '../params';

type Chosen = Pick<LearningContentCategorySelection, 'id' | 'name'>;

/** The categories that a selection stands for; without some below it a category is chosen whole. */
export const chosenOf = (selection: readonly LearningContentCategorySelection[]): Chosen[] =>
  selection.flatMap(({ categories, ...whole }) =>
    (categories?.length ? categories : [whole]).filter(({ id }) => id !== undefined),
  );

export function filterLabel(selection: readonly LearningContentCategorySelection[]): string {
  const [first, ...others] = chosenOf(selection);
  if (!first) return '필터 설정';
  return others.length ? `${first.name} 외 ${others.length}` : `${first.name}`;
}

/** Below a subject stand chips, of which one is chosen. */
export const chipsOf = ({ depth, categories = [] }: LibraryEntry) =>
  depth === 2 ? categories : [];

/** The tabs of a category; one that holds a single other one opens that. */
export function tabsOf({ name = '', categories = [] }: LibraryEntry, opensSingle = false) {
  const isSingle = opensSingle && categories.length === 1;
  const tabs = isSingle ? (categories[0].categories ?? []) : categories;
  return tabs.map((category, index) => ({
    category,
    name: category.name ? category.name.replace(name, '').trim() : String(index),
  }));
}

/** What is chosen within a tab: one of its chips, and a filter below that. */
export function useCategoryChoice(tab: LibraryEntry) {
  const chips = chipsOf(tab);
  const [chipId, setChipId] = useState(chips[0]?.id);
  const [filter, setFilter] = useState<LearningContentCategorySelection[]>([]);
  const selected = chips.find(({ id }) => id === chipId) ?? tab;
  const ids = useMemo(() => {
    const chosen = chosenOf(filter).map(({ id }) => id!);
    return chosen.length ? chosen : [selected.id ?? tab.id!];
  }, [filter, selected.id, tab.id]);
  return {
    chips,
    selected,
    filter,
    setFilter,
    ids,
    choose(id: number) {
      setFilter([]);
      setChipId(id);
    },
  };
}

export type CategoryChoice = ReturnType<typeof useCategoryChoice>;
