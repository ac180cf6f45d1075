/*
 * Lets the member search for a name and shows the departments that belong to the chosen one. Two
 * states drive it: `id` decides which departments load, and `isSearching` decides whether they or
 * the found names are on screen. Focusing the field starts a search, and choosing a name ends it
 * and notes the choice for the next visit.
 */
import { useCallback, useState } from 'react';

import { useLastChoice } from '@/platform/navigation';
import type { PassCaseListType } from '@/records/passCase';
import { Color, Layout, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { useInput } from '@/ui/components/forms/useInput';
import { Column } from '@/ui/components/layout/Column';
import { EmptyView } from '@/ui/components/lists/EmptyView';
import { FoundNames } from '@/ui/components/search/FoundNames';
import { NothingFound } from '@/ui/components/search/NothingFound';
import { useSearch } from '@/ui/components/search/useSearch';
import { SearchForm } from '@/ui/components/text/SearchForm';
import type { ShowToast } from '@/ui/components/toast/useToast';

import { PassCaseWriteBtn, roomForWriteBtn } from '../PassCaseWriteBtn';
import { DepartmentList } from './DepartmentList';
import { useDepartments } from './useDepartments';

interface Found {
  /**
   * Becomes the id that useDepartments asks with, so its meaning depends on `type`: a campus for
   * UNIVERSITY, a major for DEPARTMENT.
   */
  id: number;
  name: string;
  more?: string;
}

interface Props {
  type: PassCaseListType;
  /** Chosen until the member chooses. */
  startId: number;
  placeholder: string;
  /**
   * Should keep its identity between renders, as the callers see to with useCallback, since it is
   * handed to a hook.
   */
  search: (keyword: string) => readonly Found[];
  nothing: string;
  showToast: ShowToast;
}

/** The departments of what a name is searched for. While the member searches, the names show. */
export function DepartmentSearch({
  type,
  startId,
  placeholder,
  search,
  nothing,
  showToast,
}: Props) {
  const [isSearching, setSearching] = useState(false);
  const [lastId, noteId] = useLastChoice(type, startId);
  // Has a key of its own, so that the name does not overwrite the id noted under `type`.
  const [lastName, noteName] = useLastChoice<string>(`${type} name`, '');
  // The noted id only seeds this state; later choices arrive through `choose`.
  const [id, setId] = useState(lastId);
  const pages = useDepartments(type, id);

  const input = useInput(lastName, {
    onFocus() {
      setSearching(true);
      // The old name goes, so that typing starts from an empty field. `id` is untouched, so the
      // earlier departments are still there if nothing is chosen.
      input.setValue('');
    },
    // Leaving an empty field brings the departments back; with text in it the found names stay, so
    // that one can still be touched.
    onBlur: () => input.value || setSearching(false),
  });
  const { value, setValue, setFocused } = input;
  // May be undefined, and then neither the names nor the notice shows; the notice needs a result
  // of length 0.
  const found = useSearch(value, search);

  const choose = useCallback(
    (chosen: Found) => {
      // A name "A" with more "B" becomes "A B"; without `more` it is just "A", with no trailing
      // space.
      const name = [chosen.name, chosen.more].filter(Boolean).join(' ');
      setId(chosen.id);
      noteId(chosen.id);
      setValue(name);
      noteName(name);
      // Needed here because onBlur does not end the search while the field holds text, and it now
      // holds the chosen name.
      setSearching(false);
      setFocused(false);
    },
    [noteId, noteName, setValue, setFocused],
  );

  return (
    <Column style={styles.tab}>
      <SearchForm
        input={input}
        placeholder={placeholder}
        autoFocus={false}
        autoSearch
        style={styles.field}
        onClearPress={() => {
          // Clears the text only; the chosen id and what was noted for the next visit stay.
          setValue('');
          setFocused(true);
        }}
      />
      {!isSearching && (
        <DepartmentList
          pages={pages}
          empty={<EmptyView picture={AppAssets.images.illustration._80.no_write} title={nothing} />}
        />
      )}
      {isSearching && !!found?.length && (
        <Column style={styles.found}>
          <FoundNames
            items={found}
            keyword={value}
            markColor={Color.ZuzodiRizuz_D1}
            onChosen={choose}
            footer={roomForWriteBtn}
          />
        </Column>
      )}
      {isSearching && found?.length === 0 && <NothingFound title="일치하는 검색 결과가 없어요." />}
      <PassCaseWriteBtn showToast={showToast} />
    </Column>
  );
}

const styles = {
  tab: [Layout.fit, Layout.bgWhite],
  field: Style({ px: 16, py: 12 }),
  found: [Layout.fit, Style({ px: 16 })],
};
