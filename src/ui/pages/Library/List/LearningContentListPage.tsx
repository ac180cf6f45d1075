/*
 * Shows one list of the store, chosen by a key. useEntry turns the key into an entry, viewOf turns
 * the type of the entry into a view, and the title opens a grid where another entry can be picked,
 * which replaces the key without leaving the page. The key is also noted as the last choice.
 */
import { useEffect, useState } from 'react';

import {
  useAppNavigation,
  useLastChoice,
  useOpenings,
  useScreenParams,
} from '@/platform/navigation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Layout } from '@/theme';
import { NoRecord } from '@/ui/components/layout/NoRecord';
import { PageView } from '@/ui/components/layout/PageView';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { usePageToast } from '@/ui/components/toast/usePageToast';

import type { LibraryEntry } from '../params';
import { entriesOf, home, keyOf, suggestion } from '../shared/entries';
import { StoreButtons } from '../shared/StoreButtons';
import { useCategories } from '../shared/useCategories';
import { CategoryTitle } from './CategoryTitle';
import { GridOverlay } from './GridOverlay';
import { viewOf } from './views';

/** What the page shows. After a reload of the browser only the key of the entry is left. */
function useEntry() {
  const { category } = useScreenParams<'LearningContentListPage'>();
  const { categories, hasFailed, reload } = useCategories();
  const { isTutor } = useLoginUser();
  const [wanted, note] = useLastChoice<number | string>(
    'category',
    // A link brings a text, which is no entry.
    category?.name ? keyOf(category) : '',
  );
  // Starts from the wanted key and changes only through show, so the params do not overrule a
  // later choice.
  const [key, setKey] = useState(wanted);
  useEffect(() => {
    if (key !== '') note(key);
  }, [key, note]);
  const known = [...entriesOf(categories, isTutor), suggestion];
  // The entry brought by the navigation fills in until the categories are known, but only while
  // its key is still the current one. After another choice it would show the wrong list.
  const given = category?.name && keyOf(category) === key ? category : undefined;
  return {
    isNamed: key !== '',
    entry: known.find((one) => keyOf(one) === key) ?? given,
    missing: { hasFailed, reload },
    show: (entry: LibraryEntry) => setKey(keyOf(entry)),
  };
}

/** Asked for again, the page leaves the list that was chosen on it meanwhile. */
export default function LearningContentListPage() {
  return <StoreList key={useOpenings()} />;
}

/** One list of the store. Its title leads to the others. */
function StoreList() {
  const navigation = useAppNavigation();
  const { initialTabIndex } = useScreenParams<'LearningContentListPage'>();
  const { isNamed, entry, missing, show } = useEntry();
  const [isGridOpen, setGridOpen] = useState(false);
  const { toast, showToast } = usePageToast();
  // Without a key there is nothing to wait for, unlike an entry that is merely not loaded yet. The
  // return has to stay below all hooks, whose order must not change between renders.
  if (!isNamed) return <NoRecord />;

  // While the entry is unknown this gives the default kind, whose view is not drawn until there is
  // an entry.
  const { View, search } = viewOf(entry?.type);
  return (
    <PageView toast={toast} style={Layout.noPadding}>
      <CategoryTitle
        name={entry?.name}
        isOpen={isGridOpen}
        onPress={() => setGridOpen(!isGridOpen)}
      />
      <StoreButtons onSearch={search && (() => search(navigation))} />
      {entry ? (
        <View
          key={keyOf(entry)}
          category={entry}
          initialTabIndex={Number(initialTabIndex ?? 0)}
          showToast={showToast}
        />
      ) : (
        <NotLoaded {...missing} shape="picture" />
      )}
      {isGridOpen && (
        <GridOverlay
          close={() => setGridOpen(false)}
          onSelectCategory={(chosen) => {
            // Home is a page of its own, so it is navigated to instead of becoming the key of a
            // list.
            if (keyOf(chosen) === keyOf(home)) navigation.navigate('LearningContentMainPage');
            else show(chosen);
          }}
        />
      )}
    </PageView>
  );
}
