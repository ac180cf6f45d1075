/*
 * Shows one place in two tabs, description and reviews, with pictures above and a booking bar
 * below. `usePlace` drives the page: a refusal without a place gives an error view, any other
 * failure without a place closes the page after a short wait, and until the place has come the
 * tabs stand without pictures and bar.
 */
import { useEffect, useMemo } from 'react';

import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import { Layout, Style } from '@/theme';
import { HeaderRight } from '@/ui/components/header/HeaderRight';
import { NoRecord } from '@/ui/components/layout/NoRecord';
import { PageView } from '@/ui/components/layout/PageView';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { ContextMenu } from '@/ui/components/menu/ContextMenu';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { HeaderTabView } from '@/ui/layouts/TabView';
import type { Id } from '@/utils/ids';
import { Parser } from '@/utils/Parser';

import { SafeTutoringPlaceReviewTab } from '../Reviews/SafeTutoringPlaceReviewTab';
import { BookingBar } from './BookingBar';
import { PlacePictures } from './PlacePictures';
import { SafeTutoringPlaceDetailTab } from './SafeTutoringPlaceDetailTab';
import { usePlace } from '../usePlace';

const DELAY_BEFORE_CLOSING = 1000;

export default function SafeTutoringPlaceDetailPage() {
  const { safePlaceItem } = useScreenParams<'SafeTutoringPlaceDetailPage'>();
  // Compares with `undefined`, so an id of 0 would still open. The split into two components lets
  // the hooks of `PlacePage` count on an id.
  return safePlaceItem?.id === undefined ? <NoRecord /> : <PlacePage placeId={safePlaceItem.id} />;
}

/** One place: what it offers, what members think of it, and how to book it. */
function PlacePage({ placeId }: { placeId: Id }) {
  const navigation = useAppNavigation();
  const { known, place, missing } = usePlace(placeId);
  const { toast, showToast } = usePageToast();

  // The client has said why.
  const isCutOff = !place && !!missing?.hasFailed && !missing.refusal;
  useEffect(() => {
    if (!isCutOff) return;
    // The wait leaves the message on screen for a second. The cleanup cancels it if the place
    // arrives after all or the user leaves first; otherwise a second step back could follow.
    const timer = setTimeout(navigation.goBack, DELAY_BEFORE_CLOSING);
    return () => clearTimeout(timer);
  }, [isCutOff, navigation]);

  const { reviewCount = 0 } = known ?? {};
  // Rebuilt only when the place or the review count changes. The review tab has a fixed `id`
  // because its name changes with the count.
  const tabItems = useMemo(
    () => [
      { name: '장소설명', contentTab: SafeTutoringPlaceDetailTab, tabProps: { placeId } },
      {
        id: 'reviews',
        name: `리뷰 (${Parser.numberWithCommas(reviewCount)})`,
        contentTab: SafeTutoringPlaceReviewTab,
        tabProps: { placeId },
      },
    ],
    [placeId, reviewCount],
  );
  const report = () =>
    navigation.navigate('SafeTutoringPlaceSuggestPage', {
      placeId,
      // The thanks appear on this page, not on the form that was sent.
      onComplete: () => showToast('제보해주셔서 감사합니다.'),
    });

  return (
    <PageView toast={toast} toastPosition={aboveBar} style={Layout.noPadding}>
      <HeaderRight dependency={[placeId]}>
        <ContextMenu menus={[{ name: '제보하기', onPress: report }]} wrapperStyle={menu} />
      </HeaderRight>
      {missing?.refusal && !place ? (
        <NotLoaded {...missing} />
      ) : (
        <>
          <HeaderTabView
            tabItems={tabItems}
            tabHeader={place && <PlacePictures pictures={place.safePlaceImage} />}
            showToast={showToast}
          />
          {place && <BookingBar place={place} />}
        </>
      )}
    </PageView>
  );
}

const aboveBar = { b: 60 };
const menu = Style({ w: 100 });
