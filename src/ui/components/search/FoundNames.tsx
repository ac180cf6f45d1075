/*
 * Lists names as rows that can be pressed, with the keyword marked in each. The keyword is
 * deferred and the list is memoized on the deferred one, so a keystroke first renders with the
 * list as it was, and the marks catch up in a later render. A press hands the whole item to
 * `onChosen`.
 */
import { type ReactElement, useDeferredValue, useMemo } from 'react';
import { View } from 'react-native';

import { Color, Layout, Style } from '@/theme';
import type { Id } from '@/utils/ids';

import { VectorIcon } from '../icons/VectorIcon';
import { Row } from '../layout/Row';
import { List } from '../lists/List';
import { rowsAtOnce } from '../lists/rowsAtOnce';
import { HighlightText } from '../text/HighlightText';

interface Props<Item> {
  items: readonly Item[];
  /**
   * Only marks. The items are shown as they come, whether or not the keyword occurs in them.
   */
  keyword: string;
  markColor?: string;
  /**
   * The memo depends on this and on `footer`. A caller that makes either anew at each render has
   * the whole list drawn again each time.
   */
  onChosen: (item: Item) => void;
  /** Follows the names. */
  footer?: ReactElement;
}

/** The names that a keyword has found, with the keyword marked in them. */
export function FoundNames<Item extends { id: Id; name: string; more?: string }>({
  items,
  keyword,
  markColor = Color.ZuzodiRizuz,
  onChosen,
  footer,
}: Props<Item>) {
  // When "수" becomes "수학", the first render still gets "수" here and can reuse the list; React then
  // renders again with "수학".
  const marked = useDeferredValue(keyword);
  // Drawn anew only for other names or another keyword, so that typing does not wait for it.
  return useMemo(
    () => (
      <View style={[Layout.fit, styles.list]}>
        <List
          data={items}
          extraData={marked}
          overrideProps={rowsAtOnce}
          ListFooterComponent={footer}
          renderItem={({ item }) => (
            <Row style={styles.row} onPress={() => onChosen(item)}>
              <VectorIcon name="search" size={18} color={Color.Grayscale_4} />
              <HighlightText
                text={item.name}
                more={item.more}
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
    [items, marked, footer, markColor, onChosen],
  );
}

const styles = {
  list: { marginTop: 8 },
  row: Style({ h: 54, g: 10, bb: 1, bColor: Color.Grayscale_2 }),
  name: Style({ t: 'b1-r', layout: ['fit'], tColor: Color.Grayscale_7 }),
};
