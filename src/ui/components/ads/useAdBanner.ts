/*
 * Loads the advertising banners for a member into a shared atom and says what a press on one does.
 * The query does not run by itself: one effect asks when the hook mounts or the user changes and
 * the stored lists are empty, another when the atom is reset. The answer goes into the atom, from
 * which the hook returns its lists, so screens share them. NoAdBanners marks by its identity that
 * nothing has been stored since the last reset.
 */
import { useAtomValue } from 'jotai';
import { useEffect } from 'react';

import { device } from '@/platform/device';
import type { AppNavigation } from '@/platform/navigation';
import type { AdBanner } from '@/records/banner';
import type { UserRole } from '@/records/user';
import { UserApiService } from '@/services/UserApiService';
import { AdBannerListState, LoginUserIDState, NoAdBanners } from '@/state/atoms/session';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { store } from '@/state/store';
import type { Id } from '@/utils/ids';
import { benefitsTab, tutorSquareTab } from '@/utils/tabs';

import { openSafeTutoringPlaceSearch } from './openSafeTutoringPlaceSearch';

/**
 * Judges by content, so a stored answer without banners is empty too, although it is no longer
 * NoAdBanners.
 */
const isEmpty = ({ chatList, mainList, rankingList }: typeof NoAdBanners) =>
  chatList.length + mainList.length + rankingList.length === 0;

function openInApp(navigation: AppNavigation, place?: string) {
  switch (place) {
    case 'goods':
      return navigation.navigate('MembershipBenefitPage', { tabIndex: benefitsTab.ofRole });
    case 'academy':
      return navigation.navigate('SearchAcademyPage');
    case 'escrow':
      return navigation.navigate('EscrowPaymentDetailPage', {});
    case 'membership':
      return navigation.navigate('MembershipBenefitPage', { tabIndex: benefitsTab.levels });
    case 'safePlace':
      // The search opens after an asynchronous check, so its promise is dropped here and the
      // caller does not wait for it.
      return void openSafeTutoringPlaceSearch(navigation);
    case 'best':
      return navigation.navigate('CommunityGalleryTutorPage', {
        initialTabIndex: tutorSquareTab.best,
      });
  }
}

/** What a press on a banner does. */
export function handleAction(navigation: AppNavigation, { landingType, landingUrl }: AdBanner) {
  // For an in-app banner the landingUrl is a key such as 'escrow', not an address; an unknown key
  // does nothing.
  if (landingType === 'inApp') return openInApp(navigation, landingUrl);
  if (landingType !== 'webview' || !landingUrl) return;
  navigation.navigate('ControlledWebView', { uri: landingUrl, title: '', headerShown: false });
}

export function useAdBanner(userId: Id | undefined, userRole: UserRole | undefined) {
  const lists = useAtomValue(AdBannerListState, { store });

  const { refetch } = useSyncQuery(
    ['getAdBanner', userId, userRole],
    // Without the signal: the banners are of use to the next screen too.
    async () => {
      // Both effects can ask before the user is known; then nothing is requested or stored.
      if (userId === undefined || !userRole) return;
      // Read before the request, to be compared with the member who is logged in when the answer
      // arrives.
      const owner = store.get(LoginUserIDState);
      const query = { userId, userRole, device: device.systemName };
      const { isSuccess, chatList, mainList, rankingList } =
        await UserApiService.GetAdBanner(query);
      // Tests whether a list was sent at all. An empty array is truthy, so an answer with three
      // empty lists still gets stored.
      if (!isSuccess || !(chatList || mainList || rankingList)) return;
      // After a logout or a change of member during the request, the answer belongs to somebody
      // else and is dropped.
      if (store.get(LoginUserIDState) !== owner) return;
      const lists = {
        chatList: chatList ?? [],
        mainList: mainList ?? [],
        rankingList: rankingList ?? [],
      };
      // Stores a new object even when the lists are empty, which ends the reset state and so keeps
      // the second effect from asking again.
      store.set(AdBannerListState, lists);
      return lists;
    },
    { enabled: false },
  );

  // An answer without banners is an answer: only a reset or another screen loads again.
  const isReset = lists === NoAdBanners;
  // Reads the store directly instead of depending on lists. With lists as a dependency, an empty
  // answer would run the effect again and load without end.
  useEffect(() => {
    if (isEmpty(store.get(AdBannerListState))) void refetch();
  }, [userId, userRole, refetch]);
  useEffect(() => {
    if (isReset) void refetch();
  }, [isReset, refetch]);

  // isLoaded turns true with the first stored answer, even an empty one, and stays false after a
  // failed request.
  return {
    isLoaded: !isReset,
    chatBannerList: lists.chatList,
    mainBannerList: lists.mainList,
    rankingBannerList: lists.rankingList,
    refetchAdBanner: refetch,
    handleAction,
  };
}
