/*
 * Checks for each role, and for none, which rewards are listed, which tabs they open and whose
 * text the first one shows.
 */
import { getRewardDescription, rewardsFor } from './rewards';

test.each([
  ['tutor', [0, 1, 2, 3], '스페셜 명함'],
  ['tutee', [0, 1, 2], '대입 컨설팅'],
  ['parent', [0, 1, 2, 3], '교육 세미나'],
  [undefined, [0, 1, 2, undefined, 3], '레어 이벤트'],
] as const)('the guide leads a %s to the tabs %j', (role, tabs, text) => {
  const rewards = rewardsFor(role);
  expect(rewards.map(({ tabOf }) => tabOf(role))).toEqual(tabs);
  expect(getRewardDescription(rewards[0], role)).toContain(text);
});
