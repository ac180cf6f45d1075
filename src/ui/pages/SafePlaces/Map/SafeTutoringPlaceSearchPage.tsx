/*
 * Shows found places on a map and lists the same rows in a sheet over it. The rows from
 * `usePlaceSearch` become markers through `withPosition` and `markersOf`, while the ids of a
 * pressed marker narrow the list and pick out its pin. `index` chooses among the six heights of
 * `useSheetHeights`; search outcomes, marker presses, the filter bar, the footer and the sheet
 * itself all set it. The map waits for `isReady`, the sheet for a measured page.
 */
import { useAtomValue } from 'jotai';
import { useCallback, useEffect, useMemo, useState } from 'react';
import { Platform } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { MapView } from '@/platform/map';
import { useAppNavigation } from '@/platform/navigation';
import type { SafePlace } from '@/records/safePlace';
import {
  SafeTutoringPlaceSearchFilterData,
  SafeTutoringPlaceSearchFilterState,
} from '@/state/atoms/searchFilters';
import { Layout, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { HeaderImageButton } from '@/ui/components/header/HeaderImageButton';
import { HeaderRight } from '@/ui/components/header/HeaderRight';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { PageView } from '@/ui/components/layout/PageView';
import { useSafeTutoringPlaceSearchOrderBottomSheet } from '@/ui/components/sheets/placeSheets';
import { sameId } from '@/utils/ids';
import { Utility } from '@/utils/Utility';

import { SafeTutoringPlaceSearchFilter } from '../Filter/SafeTutoringPlaceSearchFilter';
import { BottomSheetCustomFooter } from '../List/BottomSheetCustomFooter';
import { SafeTutoringPlaceListBottomSheetModal } from '../List/SafeTutoringPlaceListBottomSheetModal';
import { useSheetHeights } from '../List/useSheetHeights';
import { markersOf } from './markers';
import { DEFAULT_ZOOM, searchedBox, withPosition } from './overlaps';
import { SearchAreaChip } from './SearchAreaChip';
import { useMapCamera } from './useMapCamera';
import { type FoundPlaces, usePlaceSearch } from './usePlaceSearch';

/** Safe places to meet for lessons, on a map. */
export default function SafeTutoringPlaceSearchPage() {
  const navigation = useAppNavigation();
  // Ids are held, not places, so a selection is looked up anew in whatever rows are loaded. An
  // empty array means that nothing is picked and the list shows all rows.
  const [selectedIds, setSelectedIds] = useState<readonly (number | undefined)[]>([]);
  const [index, setIndex] = useState(0);
  const {
    isOpened,
    isFocused,
    isLoading: isReady,
  } = useAtomValue(SafeTutoringPlaceSearchFilterState);
  const { map, camera, isAreaOffered, offerArea, ...view } = useMapCamera(isReady);
  const { heights, isMeasured, measure } = useSheetHeights();
  const filter = useAtomValue(SafeTutoringPlaceSearchFilterData);

  // The selection is dropped first, as its ids came from earlier rows. An empty outcome rests the
  // sheet at 2, high enough for the word that there is none, and leaves the offer to search this
  // area as it stands; any other outcome withdraws the offer unless the map has moved on since.
  const search = usePlaceSearch(({ isEmpty, centre, hasMovedOn }: FoundPlaces) => {
    setSelectedIds([]);
    if (centre)
      map.current?.moveTo({ latitude: centre.y, longitude: centre.x, zoom: DEFAULT_ZOOM });
    if (isEmpty) {
      setIndex(2);
      Utility.NormalToast(NOTHING_FOUND, 0);
    } else if (!hasMovedOn) offerArea(false);
  });
  const { pages, change } = search;
  const { rows, hasFailed } = pages;

  // A place without a usable position gets no marker here, yet stays in the list, which reads
  // `pages` itself.
  const places = useMemo(() => rows?.flatMap(withPosition) ?? [], [rows]);
  // An id that has no row drops out through the empty array, so this can be shorter than
  // `selectedIds`, down to none, which brings back the whole list.
  const selected = useMemo(
    () => selectedIds.flatMap((id) => rows?.find((place) => sameId(place.id, id)) ?? []),
    [rows, selectedIds],
  );
  const markers = useMemo(() => markersOf(places, camera, selected), [places, camera, selected]);

  const isFetched = !!rows || hasFailed;
  const isOne = selected.length === 1;
  // The way to load again needs more room than the first rows.
  const restingIndex = isOne ? 1 : rows ? 2 : 3;
  // Runs when the resting place changes, not when more rows arrive, so a sheet that was dragged
  // elsewhere stays there. Letting go of a single place turns 1 into 2 and raises the sheet.
  useEffect(() => {
    if (isFetched) setIndex(restingIndex);
  }, [isFetched, restingIndex]);
  // Where both effects run after the same render, this one comes last and its 1 wins.
  useEffect(() => {
    if (isFocused) setIndex(1);
  }, [isFocused]);

  const pressMarker = (id: string) => {
    const marker = markers.find((one) => one.id === id);
    if (!marker) return;
    const { latitude, longitude, places: members, isCluster } = marker;
    if (isCluster) {
      setSelectedIds([]);
      // Zoom 11 becomes 13, where `markersOf` draws places and small groups; 9 becomes 11, which
      // still gives clusters and takes another press.
      const zoom = Math.min(camera.zoom + 2, 20);
      return map.current?.moveTo({ latitude, longitude, zoom }, 500);
    }
    setSelectedIds(members.map((place) => place.id));
    // The effect above can't be relied on here: with rows loaded and nothing selected, pressing a
    // group leaves `restingIndex` at 2, so a sheet dragged to 0 would stay down.
    setIndex(members.length === 1 ? 1 : 2);
  };

  const openPlace = useCallback(
    (safePlaceItem: SafePlace) =>
      navigation.navigate('SafeTutoringPlaceDetailPage', { safePlaceItem }),
    [navigation],
  );
  const openOrder = useSafeTutoringPlaceSearchOrderBottomSheet({
    selectedItemCode: filter.searchOrder ?? 'order_alpabet',
    onItemSelected: ({ code }) => change({ searchOrder: code }),
  });

  const highest = heights.length - 1;

  return (
    <PageView title="안전한 과외장소 찾기" style={Layout.noPadding}>
      <HeaderRight>
        <HeaderImageButton
          label="안내"
          icon={<SizedImage source={AppAssets.images.illustration.Loudspeaker_B} size={24} />}
          onPress={() => navigation.navigate('SafeTutoringPlaceGuidePage')}
        />
      </HeaderRight>
      <GestureHandlerRootView style={styles.body} onLayout={measure('page')}>
        {isReady && (
          <MapView
            ref={map}
            style={styles.map}
            firstCamera={view.firstCamera}
            markers={markers}
            onMarkerPress={pressMarker}
            onPress={() => setSelectedIds([])}
            onMove={(next, isByHand) => {
              if (isByHand) search.moveOn(next);
              view.follow(next, isByHand);
            }}
          />
        )}
        {isAreaOffered && (
          <SearchAreaChip
            isLower={isOpened}
            onPress={() => {
              offerArea(false);
              // The box spans half the width and height within which markers are drawn, so some
              // markers near the rim lie outside the new search.
              change(searchedBox(view.stop()));
            }}
          />
        )}
        {isMeasured && (
          <SafeTutoringPlaceListBottomSheetModal
            pages={pages}
            search={search.current}
            selected={selected}
            onSelectItem={openPlace}
            searchOrder={filter.searchOrder}
            onPressSearchOrder={openOrder}
            heights={heights}
            index={index}
            onIndexChange={setIndex}
          />
        )}
        {isFetched && selected.length === 0 && (index === 0 || index === highest) && (
          <BottomSheetCustomFooter
            isListOpen={index === highest}
            onPress={() => setIndex(index === highest ? 0 : highest)}
          />
        )}
        <SafeTutoringPlaceSearchFilter {...search} onLayout={measure('bar')} />
      </GestureHandlerRootView>
    </PageView>
  );
}

const NOTHING_FOUND = '일치하는 장소가 없습니다.\n필터 또는 검색어를 다시 설정해주세요.';

const styles = {
  body: [
    Layout.fit,
    // What is merely hidden, a browser scrolls to what has the focus.
    { overflow: (Platform.OS === 'web' ? 'clip' : 'hidden') as 'hidden' },
  ],
  map: Style({ position: { t: 60, b: 0, l: 0, r: 0 } }),
};
