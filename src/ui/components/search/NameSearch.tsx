import { type ReactElement, type ReactNode, useDeferredValue, useMemo, useState } from 'react';
import { View } from 'react-native';

import { Color, Layout, Style } from '@/theme';
import { useInput } from '@/ui/components/forms/useInput';
import type { Id } from '@/utils/ids';

import { VectorIcon } from '../icons/VectorIcon';
import { List } from '../lists/List';
import { PageView } from '../layout/PageView';
import { Row } from '../layout/Row';
import { rowsAtOnce } from '../lists/rowsAtOnce';
import { HighlightText } from '../text/HighlightText';
import { SearchForm } from '../text/SearchForm';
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
  markColor = Color.ZuzodiRizuz,
  onChosen,
  footer,
  nothing,
}: Props<Item>) {
  const [isCleared, setCleared] = useState(false);
  const input = useInput('', { focused: true, onChangeText: (text) => text || setCleared(true) });
  const results = useSearch(input.value, search) ?? (isCleared ? undefined : initial);

  const marked = useDeferredValue(input.value);
  // Drawn anew only for other results or another keyword, so that typing does not wait for it.
  const list = useMemo(
    () =>
      !!results?.length && (
        <View style={[Layout.fit, styles.list]}>
          <List
            data={results}
            extraData={marked}
            overrideProps={rowsAtOnce}
            ListFooterComponent={footer}
            renderItem={({ item }) => (
              <Row style={styles.row} onPress={() => onChosen(item)}>
                <VectorIcon name="search" size={18} color={Color.Grayscale_4} />
                <HighlightText
                  text={item.name}
                  highlight={marked}
                  numberOfLines={1}
                  style={styles.name}
                  hightlihgtStyle={{ color: markColor }}
                />
              </Row>
            )}
          />
        </View>
      ),
    [results, marked, footer, markColor, onChosen],
  );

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
      {list}
    </PageView>
  );
}

const styles = {
  list: { marginTop: 8 },
  row: Style({ h: 54, g: 10, bb: 1, bColor: Color.Grayscale_2 }),
  name: Style({ t: 'b1-r', layout: ['fit'], tColor: Color.Grayscale_7 }),
};
