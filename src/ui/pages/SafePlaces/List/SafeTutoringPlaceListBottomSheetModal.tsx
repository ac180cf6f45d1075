import { useMemo, useState } from 'react';
import { View, type ViewStyle } from 'react-native';

import type { SafePlace } from '@/records/safePlace';
import type { Pages } from '@/state/queries/usePages';
import { Color, Style } from '@/theme';
import { EmptyView } from '@/ui/components/lists/EmptyView';
import { ListEnd } from '@/ui/components/lists/ListEnd';
import { rowsAtOnce } from '@/ui/components/lists/rowsAtOnce';
import { TopList } from '@/ui/components/lists/TopList';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { FilterButton } from '@/ui/components/search/FilterSelector';

import { SafeTutoringPlaceItem } from './SafeTutoringPlaceItem';
import { SnapSheet } from './SnapSheet';

interface Props {
  pages: Pages<SafePlace>;
  /** Another search begins at the top of the list. */
  search: unknown;
  /** Those whose marker was pressed; none shows all. */
  selected: readonly SafePlace[];
  onSelectItem: (place: SafePlace) => void;
  searchOrder?: string;
  onPressSearchOrder: () => void;
  heights: readonly number[];
  index: number;
  onIndexChange: (index: number) => void;
}

/** The places of the map as a list, which is drawn up over it. */
export function SafeTutoringPlaceListBottomSheetModal({
  pages,
  search,
  selected,
  onSelectItem,
  searchOrder,
  onPressSearchOrder,
  ...sheet
}: Props) {
  const { rows, hasFailed, isReloading, isLoadingMore, loadMore, retry } = pages;
  const isSelected = selected.length > 0;
  const items = isSelected ? selected : rows;
  const [isScrolled, setScrolled] = useState(false);
  const isOpen = sheet.index === sheet.heights.length - 1;
  const list = useMemo(
    () => (
      <TopList
        topOf={isSelected ? selected : search}
        data={items}
        keyExtractor={({ id }, index) => String(id ?? index)}
        renderItem={({ item }) => (
          <SafeTutoringPlaceItem item={item} onPress={() => onSelectItem(item)} />
        )}
        overrideProps={rowsAtOnce}
        scrollEnabled={isOpen}
        onScroll={({ nativeEvent }) => setScrolled(nativeEvent.contentOffset.y > 0)}
        contentContainerStyle={[styles.list, !isScrolled && styles.pullable]}
        onEndReached={isSelected ? undefined : loadMore}
        ListFooterComponent={
          !isSelected && rows?.length ? (
            <View style={styles.end}>
              <ListEnd pages={pages} />
            </View>
          ) : undefined
        }
        ListEmptyComponent={
          // Nothing here waits below the edge of the sheet: a focus needn't open it.
          <View
            onFocus={(event) => event.stopPropagation()}
            style={(rows || hasFailed) && styles.nothing}
          >
            {rows && !hasFailed ? (
              <EmptyView title="일치하는 검색 결과가 없어요." />
            ) : (
              <NotLoaded hasFailed={hasFailed} shape="picture" reload={retry} />
            )}
          </View>
        }
      />
    ),
    // What loads more and again does the same as before.
    // eslint-disable-next-line react-hooks/exhaustive-deps
    [items, rows, search, hasFailed, isLoadingMore, isSelected, isOpen, isScrolled, onSelectItem],
  );
  return (
    <SnapSheet
      {...sheet}
      isScrolled={isScrolled}
      isFixed={selected.length === 1}
      head={
        !isSelected &&
        !!items?.length && (
          <View style={styles.head} aria-busy={isReloading}>
            <FilterButton
              name={searchOrder === 'order_cost' ? '가격순' : '이름순'}
              style={styles.order}
              onPress={onPressSearchOrder}
            />
          </View>
        )
      }
    >
      {list}
    </SnapSheet>
  );
}

const styles = {
  list: Style({ px: 15, py: 12 }),
  // A browser scrolls the rows, and leaves a finger that pulls them down to the sheet.
  pullable: { touchAction: 'pan-down' } as ViewStyle,
  // Over the last row hangs the way back to the map.
  end: Style({ pb: 80 }),
  // Such a view keeps more room above it than a sheet has that is not wholly open.
  nothing: { marginTop: -64 },
  head: Style({ px: 11, item: 'start' }),
  order: Style({ w: 80, bgColor: Color.White }),
};
