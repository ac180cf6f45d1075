/*
 * Mounts the hook in a small stack and checks two things: empty storage with no answer from the
 * server gives undefined, not an empty list, and coming back to the page asks once more.
 */
import { CommunityCodeService } from '@/storage/CommunityCodeService';
import { openStack } from '@/testing/stack';

import { useTopics } from './useTopics';

const ask = jest.spyOn(CommunityCodeService, 'initCommunityCategory');
const shown = jest.fn();

function Form() {
  shown(useTopics('mentoring').topics);
  return null;
}
const Sheet = () => null;

test('topics that a device has never had are asked for again, and are not taken for none', async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  jest.spyOn(CommunityCodeService, 'getCommunityCategories').mockResolvedValue([]);
  ask.mockResolvedValue(undefined);
  const stack = await openStack({ Form: { component: Form }, Sheet: { component: Sheet } });
  expect(shown).toHaveBeenLastCalledWith(undefined);

  const topics = [{ id: 1, name: '공부법' }];
  // From here on the server answers, so only the return from Sheet to Form can bring the topics.
  ask.mockResolvedValue(topics);
  await stack.open('Sheet');
  await stack.pressBackKey();
  expect(shown).toHaveBeenLastCalledWith(topics);
  await stack.close();
});
