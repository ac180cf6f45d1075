/*
 * Keeps a list of academy ads in one shared atom, with the index shown last and an update flag.
 */
import type { AcademyAd } from '@/records/academy';

import { sharedAtom } from '../sharedAtom';

interface AcademyAds {
  list: AcademyAd[];
  /** -1 before the first. */
  lastShownIndex: number;
  needUpdateList: boolean;
}

export const AcademyAdState = sharedAtom<AcademyAds>('AcademyAdState', {
  list: [],
  lastShownIndex: -1,
  needUpdateList: false,
});
