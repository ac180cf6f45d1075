/*
 * Checks how many reasons each pairing of reporter and reported member gets, with one sample text
 * per pairing, and that a role without a side yields an empty array.
 */
import { ReportTypeOptions } from './reportTypes';

test.each([
  ['tutor', 'tutor', 7, '성사미등록이 의심돼요'],
  ['tutor', 'parent', 12, '수업료를 미지급했어요'],
  ['parent', 'tutor', 12, '수업료를 환불받지 못했어요'],
  ['tutee', 'parent', 7, '본인인증 정보가 이상해요'],
] as const)('a %s reports a %s for one of %i things', (reporter, target, count, name) => {
  const options = ReportTypeOptions(reporter, target);
  expect(options).toHaveLength(count);
  expect(options.map((option) => option.name)).toContain(name);
});

test('the staff are reported for nothing', () => {
  expect(ReportTypeOptions('tutee', 'admin')).toEqual([]);
  expect(ReportTypeOptions(undefined, 'tutor')).toEqual([]);
});
