/*
 * Draws the rows of one tab of a class page as a list, with an optional header above and a footer
 * below. When there are no rows, a failed load and a truly empty list get different views. The
 * caller supplies the rows, how one is drawn and the texts for the empty case.
 */
import type { ReactElement } from 'react';
import { View } from 'react-native';

import type { Missing } from '@/state/queries/useSyncQuery';
import { Layout, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { EmptyView } from '@/ui/components/lists/EmptyView';
import { TabFlashList } from '@/ui/layouts/TabView';
import type { Id } from '@/utils/ids';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';

interface Props<Row> {
  /**
   * Rows are keyed by id. One without an id goes by its place, the third as 'at 2', so its key
   * changes when a row is put in before it.
   */
  rows?: readonly Row[];
  /**
   * Takes the place of the empty text, but just while there are no rows: rows already held stay in
   * view when a load fails.
   */
  missing?: Missing;
  header?: ReactElement | null;
  emptyTitle: string;
  emptyText?: string;
  /**
   * Gets the row itself, not the list's wrapper with item and index.
   */
  renderItem: (row: Row) => ReactElement;
  /** Stays in view below the rows. */
  footer?: ReactElement | false;
}

/** What belongs to a class, under the header of its page. */
export const ClassTabList = <Row extends { id?: Id }>({
  rows,
  missing,
  header,
  emptyTitle,
  emptyText,
  renderItem,
  footer,
}: Props<Row>) => (
  <View style={Layout.fit}>
    <TabFlashList
      data={rows}
      keyExtractor={({ id }, index) => `${id ?? `at ${index}`}`}
      renderItem={({ item }) => renderItem(item)}
      ListHeaderComponent={header}
      ListEmptyComponent={
        missing ? (
          <NotLoaded {...missing} />
        ) : (
          <EmptyView
            picture={AppAssets.images.illustration.noWrite}
            title={emptyTitle}
            text={emptyText}
          />
        )
      }
    />
    {!!footer && <View style={styles.footer}>{footer}</View>}
  </View>
);

const styles = {
  footer: Style({ px: 16, pt: 12, pb: 16 }),
};
