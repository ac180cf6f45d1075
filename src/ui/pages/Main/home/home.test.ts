/*
 * Pins down the rounding of member counts, the tiles that lead the home of each role, and the
 * texts with and without a count.
 */
import { homeLayoutOf } from './layout';
import { memberCountText } from './memberCount';

// 10,999 is cut to 10,000, which isn't above the limit; 11,000 is the first count that shows.
test.each([
  [9_800, undefined],
  [10_999, undefined],
  [11_000, '1만'],
  [25_300, '2만'],
  [123_456, '12만'],
])('%s members read %s', (count, text) => {
  expect(memberCountText(count)).toBe(text);
});

test.each([
  ['tutor', ['과외학생 찾기', '선생님 광장'], ['내 수업', '안전한 과외장소 찾기']],
  ['tutee', ['과외선생님 찾기'], ['내 수업', '멘토링 게시판']],
  ['parent', ['과외선생님 찾기'], ['내 수업', '지역별 엄마살롱']],
] as const)('the first tiles of a %s', (role, left, right) => {
  const { columns } = homeLayoutOf(role, {});
  expect(columns.map((tiles) => tiles.map(({ title }) => title))).toEqual([left, right]);
});

test('counts show once they are known', () => {
  const textOf = (tutors?: string) => homeLayoutOf('tutee', { tutors }).columns[0][0].description;
  expect(textOf()).toBe('선생님과\n무제한 무료 상담');
  expect(textOf('2만')).toBe('2만 선생님과\n무제한 무료 상담');
});
