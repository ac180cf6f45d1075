import { useSetAtom } from 'jotai';
import { useCallback, useEffect } from 'react';

import type { RegionSelection } from '@/records/selection';
import { AcademyAdState } from '@/state/atoms/academyAds';
import { useAdList } from '@/state/hooks/useAdList';
import { useLoginUser } from '@/state/session/useLoginUser';
import { AcademyAdService } from '@/storage/AcademyAdService';
import { regionIds } from '@/utils/regionIds';

import { AcademyAdItem } from './AcademyAdItem';

interface Options {
  /** Once the filter is that of the last time: nobody sees those of other regions. */
  isShown: boolean;
  /** The regions of the filter go down to towns. */
  toTowns?: boolean;
}

/**
 * Draws the advertisements of a search, for the regions of its filter. The next list goes on after
 * the last one shown.
 */
export function useListAds(
  filter: { addresses?: RegionSelection },
  { isShown, toTowns = false }: Options,
) {
  const { user, isTutor } = useLoginUser();
  const userId = user?.id;
  const { setLastShownAd, setAdListAddress } = useAdList();
  const setAds = useSetAtom(AcademyAdState);
  useEffect(() => {
    if (!isShown) return;
    const { townIds, ...regions } = regionIds(filter.addresses, toTowns);
    setAdListAddress(toTowns ? { ...regions, townIds } : regions);
  }, [isShown, filter, toTowns, setAdListAddress]);
  useEffect(() => {
    if (!isShown || userId === undefined) return;
    return () => {
      if (isTutor) void AcademyAdService.UpdateHistory(userId);
      setAds((ads) => ({ ...ads, needUpdateList: true }));
    };
  }, [isShown, isTutor, userId, setAds]);

  const renderAd = useCallback(
    (place: number) => <AcademyAdItem index={place} setLastShownAdId={setLastShownAd} />,
    [setLastShownAd],
  );
  return isShown ? renderAd : undefined;
}
