import type { FlashListRef } from '@shopify/flash-list';
import {
  type ReactNode,
  useCallback,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { RefreshControl, View } from 'react-native';

import { pause } from '@/platform/pause';
import type { Pages } from '@/state/queries/usePages';
import { Color, Layout, Style } from '@/theme';
import type { TabFlashList } from '@/ui/layouts/TabView';

import { NotLoaded } from '../loaders/NotLoaded';
import { List } from './List';
import { rowsAtOnce } from './rowsAtOnce';
import { LoadingRows, type RowShape } from '../loaders/LoadingRows';
import { ListCell } from './ListCell';
import { ListEnd } from './ListEnd';
import { ListTop, renderScroll, type Top } from './ListTop';
import { useView } from './useView';

interface Props<Row> extends Top {
  /** From `usePages`. */
  pages: Pages<Row>;
  /** Must stay the same function as long as it draws the same. */
  renderRow: (row: Row) => ReactNode;
  /** Without it, rows have only what they hold to be pressed. */
  onRowPress?: (row: Row) => void;
  /** How many rows stand side by side. */
  columns?: 1 | 2;
  /** That of the grey rows that stand there until the first have come. */
  shape?: RowShape;
  /** Stands in the place of rows when there are none. */
  empty: ReactNode;
  /** Follows the last row of all. */
  end?: ReactNode;
  /**
   * The list of a tab under a shared header, which scrolls by itself. There the bar scrolls away.
   */
  frame?: typeof TabFlashList;
  /** What stands after every sixth row, counted from 0. As constant as `renderRow`. */
  renderAd?: (place: number) => ReactNode;
}

const ROWS_BETWEEN_ADS = 6;
/** So far beyond the screen rows stand ready, or a quick flick would show a gap. */
const READY_BEYOND = 1000;
/** The sign of a refresh stays for this long, however fast the answer is. */
const REFRESH_TIME = 2000;
/** A list without a row to show looks no further: some servers never come to an end. */
const PAGES_WITHOUT_ROWS = 10;

/**
 * The frame of long lists: a `header` that scrolls away, a `bar` that stays, rows that load as they
 * are needed, advertisements between them, and pulling down to load again.
 */
export function PagedList<Row>({
  pages,
  header,
  bar,
  onRowPress,
  shape,
  empty,
  end,
  renderAd,
  frame: Frame = List,
  ...props
}: Props<Row>) {
  const { next, isReloading, isLoadingMore, loadMore, restart, retry } = pages;
  const hasFailed = pages.hasFailed && !isLoadingMore;
  // The screen may leave out all that has come, such as blocked members: others may follow.
  const isSeeking = pages.rows?.length === 0 && !!next && next <= PAGES_WITHOUT_ROWS;
  const rows = isSeeking ? undefined : pages.rows;
  const seekOn = useEffectEvent(loadMore);
  useEffect(() => {
    if (isSeeking && !isReloading && !isLoadingMore && !hasFailed) seekOn();
  }, [isSeeking, next, isReloading, isLoadingMore, hasFailed]);
  const list = useRef<FlashListRef<Row[]>>(null);
  const { columns, renderRow } = useView(list, {
    columns: props.columns ?? 1,
    renderRow: props.renderRow,
  });
  const isSearch = bar !== undefined;
  useLayoutEffect(() => {
    if (isSearch && isReloading) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [isSearch, isReloading]);

  const [isRefreshing, setRefreshing] = useState(false);
  const refresh = async () => {
    setRefreshing(true);
    restart();
    await pause(REFRESH_TIME);
    setRefreshing(false);
  };

  const lines = useMemo(
    () =>
      Array.from({ length: Math.ceil((rows?.length ?? 0) / columns) }, (_, line) =>
        rows!.slice(line * columns, (line + 1) * columns),
      ),
    [rows, columns],
  );
  const latestPress = useRef(onRowPress);
  useLayoutEffect(() => {
    latestPress.current = onRowPress;
  });
  const pressLatest = useCallback((row: Row) => latestPress.current?.(row), []);
  const press = onRowPress && pressLatest;
  const linesBetweenAds = ROWS_BETWEEN_ADS / columns;
  const renderItem = useCallback(
    ({ item, index }: { item: Row[]; index: number }) => {
      const place = (index + 1) / linesBetweenAds - 1;
      return (
        <>
          <View style={[styles.line, columns > 1 && styles.cards]}>
            {item.map((row, column) => (
              <ListCell key={column} row={row} renderRow={renderRow} onPress={press} />
            ))}
            {item.length < columns && <View style={Layout.fit} />}
          </View>
          {Number.isInteger(place) && item.length === columns && renderAd?.(place)}
        </>
      );
    },
    [renderRow, press, renderAd, columns, linesBetweenAds],
  );

  return (
    <ListTop value={useMemo(() => ({ header, bar }), [header, bar])}>
      <Frame
        ref={list}
        data={lines}
        renderItem={renderItem}
        {...(Frame === List
          ? { renderScrollComponent: renderScroll }
          : {
              ListHeaderComponent: (
                <>
                  {header}
                  {bar}
                </>
              ),
            })}
        maintainVisibleContentPosition={stillness}
        drawDistance={READY_BEYOND}
        overrideProps={rowsAtOnce}
        bounces
        refreshControl={
          <RefreshControl
            refreshing={isRefreshing}
            colors={[Color.ZuzodiRizuz]}
            tintColor={Color.ZuzodiRizuz}
            onRefresh={() => void refresh()}
          />
        }
        onEndReachedThreshold={5}
        onEndReached={loadMore}
        ListFooterComponent={
          <>
            {!rows && !hasFailed && (
              <View style={Layout.bgWhite}>
                <LoadingRows shape={shape} columns={columns} />
              </View>
            )}
            {rows?.length === 0 && empty}
            {hasFailed && !rows && <NotLoaded hasFailed reload={retry} />}
            {rows && <ListEnd pages={pages}>{rows.length > 0 && end}</ListEnd>}
          </>
        }
      />
    </ListTop>
  );
}

const stillness = { disabled: true };
const styles = {
  line: Style({ layout: ['row'], item: 'stretch' }),
  cards: Style({ px: 8, bgColor: Color.White }),
};
