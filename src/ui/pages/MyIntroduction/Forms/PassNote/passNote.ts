import type { TutorPassNote } from '@/records/tutor';
import { firstFailure } from '@/utils/validation';

/** A new story is for everyone to read. */
export const startStory = (story: TutorPassNote = {}): TutorPassNote => ({
  ...story,
  openPassSugi: story.openPassSugi ?? true,
});

/** The first thing that is missing, from the top of the form down. */
export const checkStory = (story: TutorPassNote) =>
  firstFailure(
    [story.passCategory, '모집구분을 선택해주세요.'],
    [story.passType, '젼형을 선택해주세요.'],
    [story.highschoolType, '고등학교 종류를 입력해주세요.'],
    [story.score, '성적을 입력해주세요.'],
    [story.ment, '합격 수기를 입력해주세요.'],
  );
