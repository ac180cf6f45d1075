/*
 * Loads the advertisements for the regions of a search and puts them into a shared atom, turned so
 * that they go on after the one shown last. The hook returns two functions and no list, which is
 * read from `AcademyAdState` instead. Setting regions asks the server, while raising
 * `needUpdateList` on the atom only turns the list that is held already.
 */
import { useAtomValue } from 'jotai';
import { useEffect, useState } from 'react';

import { device } from '@/platform/device';
import type { AcademyAd } from '@/records/academy';
import type { LoginUser } from '@/records/user';
import { AcademyAdApiService } from '@/services/AcademyAdApiService';
import { LessonApiService } from '@/services/LessonApiService';
import { AcademyAdService } from '@/storage/AcademyAdService';
import { Parser } from '@/utils/Parser';

import { AcademyAdState } from '../atoms/academyAds';
import { useSyncQuery } from '../queries/useSyncQuery';
import { useLoginUser } from '../session/useLoginUser';
import { store } from '../store';
import { adKey, rotateAds } from './adOrder';

/** The regions of a search, by their ids. */
export interface AdRegions {
  stateIds: string[];
  cityIds: number[];
  townIds?: number[];
}

/**
 * Tutors are served by another service than everybody else, whose banners are converted to the
 * same type. A refusal gives undefined, and the list on show stays.
 */
async function load({ id, userRole }: LoginUser, regions: AdRegions, signal: AbortSignal) {
  const query = { userId: id, userRole, device: device.systemName, ...regions };
  if (userRole === 'tutor') {
    const { isSuccess, list } = await AcademyAdApiService.GetAcademyAdBanner(query, signal);
    return isSuccess ? list : undefined;
  }
  const { isSuccess, list } = await LessonApiService.GetAcademyAdBanner(query, signal);
  return isSuccess && list ? Parser.convertChatBannerToJobOffer(list) : undefined;
}

/** The list begins after the advertisement that this device showed last. */
async function show(ads: AcademyAd[], isWanted = () => true) {
  const lastShown = await AcademyAdService.GetLastShownID();
  // Asked after the storage has been read, since a newer search may have aborted this one during
  // the wait.
  if (!isWanted()) return;
  store.set(AcademyAdState, (held) => ({
    ...held,
    list: rotateAds(ads, lastShown),
    needUpdateList: false,
  }));
}

/**
 * Neither write is awaited, so showing an advertisement does not wait for the storage. One without
 * a number is remembered by its key, but not passed to `ShowAd`.
 */
function setLastShownAd(ad: AcademyAd) {
  void AcademyAdService.SetLastShownID(adKey(ad));
  if (ad.job_offer_id !== undefined) void AcademyAdService.ShowAd(Number(ad.job_offer_id));
}

/** The advertisements of a list, which follow the regions that it searches. */
export function useAdList() {
  const { user } = useLoginUser();
  const [regions, setAdListAddress] = useState<AdRegions>();
  const { needUpdateList } = useAtomValue(AcademyAdState, { store });

  const { refetch } = useSyncQuery(
    ['academy-ad', regions],
    async ({ signal }) => {
      if (!user?.userRole || !regions) return;
      const ads = await load(user, regions, signal);
      if (ads) await show(ads, () => !signal.aborted);
      return ads;
    },
    { enabled: false },
  );
  useEffect(() => {
    // The query is disabled, so this effect starts it. A new `regions` object counts as a change
    // even if its ids are the same.
    if (regions) void refetch();
  }, [regions, refetch]);
  useEffect(() => {
    // `show` lowers the flag again, which ends the matter after one turn.
    if (needUpdateList) void show(store.get(AcademyAdState).list);
  }, [needUpdateList]);

  return { setLastShownAd, setAdListAddress };
}
