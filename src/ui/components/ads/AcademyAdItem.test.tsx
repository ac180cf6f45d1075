/*
 * Renders an advertisement in a real navigation stack and checks when it is reported as shown. The
 * list is turned while another screen covers it, which must not count, and the new first
 * advertisement is reported on return.
 */
import type { AcademyAd } from '@/records/academy';
import { AcademyAdState } from '@/state/atoms/academyAds';
import { store } from '@/state/store';
import { openStack } from '@/testing/stack';

import { AcademyAdItem } from './AcademyAdItem';

const [first, second]: AcademyAd[] = [
  { job_offer_id: 1, title: '중등 수학' },
  { job_offer_id: 2, title: '주말 논술' },
];
/**
 * Swapping the order puts another advertisement at place 0 without a change of index.
 */
const turnTo = (list: AcademyAd[]) => store.set(AcademyAdState, (ads) => ({ ...ads, list }));
const count = jest.fn();
const List = () => <AcademyAdItem index={0} setLastShownAdId={count} />;
const Above = () => null;

test('an advertisement counts once somebody can see it, and once only', async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  turnTo([first, second]);
  const stack = await openStack({
    List: { component: List },
    Above: { component: Above },
  });
  expect(count.mock.calls).toEqual([[first, 0]]);
  await stack.open('Above');
  // The place now holds the second advertisement, but its screen is not focused.
  await stack.run(() => turnTo([second, first]));
  expect(count).toHaveBeenCalledTimes(1);
  await stack.pressBackKey();
  expect(count.mock.calls).toEqual([
    [first, 0],
    [second, 0],
  ]);
  await stack.close();
});
