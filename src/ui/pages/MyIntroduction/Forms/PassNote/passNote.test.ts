/*
 * Checks which message the pass story form gives at each stage of filling it in, and how a story's
 * openness is set at the start. The rows fill the fields in the order of the form, so each message
 * belongs to the first gap.
 */
import type { TutorPassNote } from '@/records/tutor';

import { checkStory, startStory } from './passNote';

const categories = { passCategory: { id: 1, name: '수시' }, passType: { id: 2, name: '논술' } };

// An empty string counts as missing, just like an absent field, as the third row shows.
test.each<[TutorPassNote, string | undefined]>([
  [{}, '모집구분을 선택해주세요.'],
  [{ passCategory: categories.passCategory }, '젼형을 선택해주세요.'],
  [{ ...categories, highschoolType: '' }, '고등학교 종류를 입력해주세요.'],
  [{ ...categories, highschoolType: '자사고' }, '성적을 입력해주세요.'],
  [{ ...categories, highschoolType: '자사고', score: '1.2' }, '합격 수기를 입력해주세요.'],
  [{ ...categories, highschoolType: '자사고', score: '1.2', ment: '수기' }, undefined],
])('%j asks for %s', (story, message) => {
  expect(checkStory(story).systemMessage).toBe(message);
});

test('a new story is open, and one that was kept private stays so', () => {
  expect(startStory()).toEqual({ openPassSugi: true });
  expect(startStory({ spec: '봉사', openPassSugi: false })).toEqual({
    spec: '봉사',
    openPassSugi: false,
  });
});
