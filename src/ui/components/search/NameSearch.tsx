import { type ReactElement, type ReactNode, useState } from 'react';

import { useInput } from '@/ui/components/forms/useInput';
import type { Id } from '@/utils/ids';

import { PageView } from '../layout/PageView';
import { SearchForm } from '../text/SearchForm';
import { FoundNames } from './FoundNames';
import { useSearch } from './useSearch';

interface Props<Item> {
  title: string;
  placeholder: string;
  /**
   * Must stay the same function as long as it finds the same. Without a result, not even an empty
   * one, nothing shows.
   */
  search: (keyword: string) => readonly Item[] | undefined;
  /** Shown until something was searched. */
  initial?: readonly Item[];
  markColor?: string;
  onChosen: (item: Item) => void;
  /** Follows the results. */
  footer?: ReactElement;
  /** Stands in the place of the results when there are none. */
  nothing: ReactNode;
}

/** A page that finds a name in a list while it is typed. */
export function NameSearch<Item extends { id: Id; name: string }>({
  title,
  placeholder,
  search,
  initial,
  markColor,
  onChosen,
  footer,
  nothing,
}: Props<Item>) {
  const [isCleared, setCleared] = useState(false);
  const input = useInput('', { focused: true, onChangeText: (text) => text || setCleared(true) });
  const results = useSearch(input.value, search) ?? (isCleared ? undefined : initial);

  return (
    <PageView title={title} withKeyboard>
      <SearchForm
        input={input}
        placeholder={placeholder}
        autoSearch
        onClearPress={() => {
          setCleared(true);
          input.setValue('');
          input.setFocused(true);
        }}
      />
      {results?.length === 0 && nothing}
      {!!results?.length && (
        <FoundNames
          items={results}
          keyword={input.value}
          markColor={markColor}
          onChosen={onChosen}
          footer={footer}
        />
      )}
    </PageView>
  );
}
