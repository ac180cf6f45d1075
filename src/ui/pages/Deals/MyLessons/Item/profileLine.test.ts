/*
 * Pins down the lengths at which the texts beside a nickname are cut, with made-up names of an
 * exact number of letters.
 */
import { factsForTutor, textForLearner } from './profileLine';

const info = (firstInfoText: string, secondInfoText: string) => ({ firstInfoText, secondInfoText });
const name = (length: number) => '가'.repeat(length);

// The limit is 27 letters in all: 5 + 2 + 20 = 27 keeps the second text, 6 + 2 + 20 = 28 replaces
// it with dots.
test.each([
  [name(5), info('고2', name(20)), name(20)],
  [name(6), info('고2', name(20)), '...'],
])('a tutor reads of %s the second text whole or not at all', (nickname, text, second) => {
  expect(factsForTutor(nickname, text)).toEqual([nickname, '고2', second]);
});

// A nickname of 3 leaves 23 - 3 = 20 letters. A first text of 21 is cut to 20; after one of 10, a
// second text that is too long keeps 10. Nicknames of 23 and 30 leave nothing but the space and
// the dots.
test.each([
  [name(3), info('가나대[본교]', '수학과'), '가나대[본교] 수학과'],
  // 26 letters still fit, one more does not.
  [name(3), info(name(10), '나'.repeat(13)), `${name(10)} ${'나'.repeat(13)}`],
  [name(3), info(name(10), '나'.repeat(14)), `${name(10)} ${'나'.repeat(10)}...`],
  [name(3), info(name(21), '수학과'), `${name(20)} ...`],
  [name(23), info('가나대', '수학과'), ' ...'],
  [name(30), info('가나대', '수학과'), ' ...'],
])('a student reads beside %s, of %j: %s', (nickname, text, line) => {
  expect(textForLearner(nickname, text)).toBe(line);
});
