import { isOpen, ValidateExtraProfile, ValidateLessonSchedule } from './request';

test('a request that nobody closed is open', () => {
  expect(isOpen({ requirementState: 'thinking' })).toBe(true);
  expect(isOpen({})).toBe(true);
  expect(isOpen({ requirementState: 'not_needed' })).toBe(false);
});

test.each([
  [ValidateLessonSchedule({ sunSchedule: true }), undefined],
  [ValidateLessonSchedule({ extraSchedule: '저녁' } as object), '수업 가능 일정을 선택해주세요.'],
  [ValidateExtraProfile({}), undefined],
  [ValidateExtraProfile({ schoolStateId: 's', schoolName: '한국고' }), undefined],
  [ValidateExtraProfile({ schoolName: '한국고' }), '학생 학교정보를 모두 입력해주세요.'],
])('%j', (result, message) => {
  expect(result).toEqual(
    message ? { isSuccess: false, systemMessage: message } : { isSuccess: true },
  );
});
