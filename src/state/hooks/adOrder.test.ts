/*
 * Checks that the rotation starts a list behind the advertisement shown last, tells a banner from
 * a job of the same number, and leaves the order alone when the match is last or missing.
 */
import type { AcademyAd } from '@/records/academy';

import { rotateAds } from './adOrder';

const ads: AcademyAd[] = [
  { job_offer_id: 12 },
  { job_offer_id: 12, velmoAdBanner: { type: 'icon' } },
  { job_offer_id: 13 },
  { job_offer_id: 14 },
];
const [job, banner, third, last] = ads;

test.each([
  ['the one after it', '12VelmoAdBanner', [third, last, job, banner]],
  ['the one after the job of the same number', '12', [banner, third, last, job]],
  ['the first after the last one', '14', ads],
  ['the first where it is gone', '99', ads],
  ['the first on a new device', undefined, ads],
])('a list begins with %s', (_, lastShown, expected) => {
  expect(rotateAds(ads, lastShown)).toEqual(expected);
});
