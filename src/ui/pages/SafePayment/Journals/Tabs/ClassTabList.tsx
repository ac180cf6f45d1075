/*
 * Draws a scrolling list of rows, with an optional footer held in view beneath it. With no rows to
 * draw it shows a retry view after a failure, the caller's own empty text once `rows` has come,
 * and nothing while `rows` is undefined, so a list still loading is not taken for an empty one.
 */
import type { ReactElement } from 'react';
import { View } from 'react-native';

import { Layout, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { EmptyView } from '@/ui/components/layout/EmptyView';
import { TabFlashList } from '@/ui/layouts/TabView';
import type { Id } from '@/utils/ids';

interface Props<Row> {
  /** Missing until they have come. */
  rows?: readonly Row[];
  /**
   * Matters only while no row is drawn: the failure view is the list's empty component, so rows
   * already there stay on screen when a later load fails.
   */
  hasFailed: boolean;
  reload: () => unknown;
  header?: ReactElement | null;
  emptyTitle: string;
  emptyText?: string;
  /**
   * The list sets the keys itself: the row's `id`, or `at 0`, `at 1` and so on by position for a
   * row without one.
   */
  renderItem: (row: Row) => ReactElement;
  /** Stays in view below the rows. */
  footer?: ReactElement | false;
}

/** What belongs to a class, under the header of its page. */
export const ClassTabList = <Row extends { id?: Id }>({
  rows,
  hasFailed,
  reload,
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
        hasFailed ? (
          <EmptyView
            picture={AppAssets.images.illustration.noWrite}
            title="목록을 불러오지 못했어요"
            text={'인터넷 연결을 확인하고\n다시 시도해 주세요.'}
          >
            <TextButton title="다시 시도" style={styles.retry} onPress={reload} />
          </EmptyView>
        ) : rows ? (
          <EmptyView
            picture={AppAssets.images.illustration.noWrite}
            title={emptyTitle}
            text={emptyText}
          />
        ) : undefined
      }
    />
    {!!footer && <View style={styles.footer}>{footer}</View>}
  </View>
);

const styles = {
  retry: Style({ mt: 16 }),
  footer: Style({ px: 16, pt: 12, pb: 16 }),
};
