/*
 * A week with Sunday ticked passes; one with only `extraSchedule` gets the prompt.
 */
import { ValidateLessonSchedule } from './lessonSchedule';

test('a schedule names a time', () => {
  expect(ValidateLessonSchedule({ sunSchedule: true }).isSuccess).toBe(true);
  expect(ValidateLessonSchedule({ extraSchedule: '저녁' } as object).systemMessage).toBe(
    '수업 가능 일정을 선택해주세요.',
  );
});
