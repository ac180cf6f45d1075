/*
 * Turns a category into tabs, as tabsOf finds them, and gives each the same content component. The
 * two exported views differ in that component and in whether a category with a single one below it
 * is passed over for what lies beneath.
 */
import { type ComponentType, useMemo } from 'react';

import { HeaderTabView } from '@/ui/layouts/TabView';

import type { LibraryEntry } from '../params';
import { tabsOf } from './categoryChoice';
import { CategoryListTab } from './CategoryListTab';
import { MembershipListTab } from './MembershipListTab';
import { NoFiles } from './NoFiles';

/** By then the first tab has asked for its files. */
const TIME_OF_FIRST = 300;

interface Props {
  category: LibraryEntry;
  contentTab: ComponentType<{ category: LibraryEntry }>;
  opensSingle?: boolean;
}

function CategoryTabs({ category, contentTab, opensSingle }: Props) {
  const tabItems = useMemo(
    () =>
      tabsOf(category, opensSingle).map((tab) => ({
        name: tab.name,
        contentTab,
        tabProps: { category: tab.category },
      })),
    [category, contentTab, opensSingle],
  );
  // Without tabs the empty message takes the place of the whole tab view.
  if (!tabItems.length) return <NoFiles />;
  return (
    <HeaderTabView
      key={category.id}
      scrollable
      tabItems={tabItems}
      initialTabWaitingSeconds={TIME_OF_FIRST}
    />
  );
}

export const DefaultListView = ({ category }: { category: LibraryEntry }) => (
  <CategoryTabs category={category} contentTab={CategoryListTab} opensSingle />
);

/**
 * Stands outside the view to keep one identity: made anew at each render, it would defeat the memo
 * on contentTab and remount the tabs.
 */
const LabTab = (props: { category: LibraryEntry }) => (
  <MembershipListTab searchTab="lab" {...props} />
);

/** What is for members of the first level and above. */
export const MembershipListView = ({ category }: { category: LibraryEntry }) => (
  <CategoryTabs category={category} contentTab={LabTab} />
);
