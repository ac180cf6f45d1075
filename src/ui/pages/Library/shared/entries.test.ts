import type { LearningContentCategory } from '@/records/codes';

import { entriesOf } from './entries';
import { scoreText } from './scoreText';

const shelves = ['고등', '중등', '초등', '입시', '멤버십전용'].map(
  (name, index) => ({ name, id: index === 4 ? 4 : 10 + index }) as LearningContentCategory,
);

test.each([
  [true, 5, '학습자료 홈 인기 고등 중등 초등 내_자료실 입시 멤버십전용:membership 후기'],
  [true, 2, '학습자료 홈 인기 고등 중등 내_자료실 후기'],
  [false, 5, '내_자료실 인기 고등 중등 초등 입시 멤버십전용:membership 후기 건의사항'],
])('the grid of a tutor (%s) with %i categories', (isTutor, count, expected) => {
  const shown = entriesOf(shelves.slice(0, count), isTutor).map(({ name, type }) =>
    type === 'membership' ? `${name}:${type}` : name!.replace('내 ', '내_'),
  );
  expect(shown.join(' ')).toBe(expected);
});

test.each([
  [9, '4.5'],
  [8, '4.0'],
  [8.5, '4.25'],
  [1, '0.5'],
  ['10', '5.0'],
  [0, '0.0'],
  [undefined, '0.0'],
])('a score of %s reads %s', (score, text) => {
  expect(scoreText(score)).toBe(text);
});
