import type { AcademyAd } from '@/records/academy';

/** Tells a banner apart from a job or an academy with the same number. */
export const adKey = ({ job_offer_id, velmoAdBanner }: AcademyAd) =>
  job_offer_id === undefined ? '' : `${job_offer_id}${velmoAdBanner ? 'VelmoAdBanner' : ''}`;

/** The one after the last shown comes first. */
export function rotateAds(ads: AcademyAd[], lastShown: string | undefined): AcademyAd[] {
  const next = ads.findIndex((ad) => adKey(ad) === lastShown) + 1;
  return [...ads.slice(next), ...ads.slice(0, next)];
}
