/*
 * Checks the pure functions of the post form without drawing anything. A table runs `isComplete`
 * over boards with different rules, and a last test sends a stored post through `startForm` and
 * `toPost` and compares what comes back.
 */
import type { CommunityType } from '@/records/community';

import { isComplete, type PostForm, startForm, toPost } from './postForm';

/**
 * The opening form lacks pictures, so an empty list completes it; each case lays its own fields
 * over this.
 */
const empty = { ...startForm(), images: [] };
const topic = { categories: [{ code: 1, name: '공부법' }] };
const picture = { images: [{ fileUrl: 'a.png' }] };

/**
 * Each row holds the label, the board, the fields that are filled in, and whether the post may be
 * sent.
 */
const cases: [string, CommunityType, Partial<PostForm>, boolean][] = [
  ['nothing', 'tutee', {}, false],
  ['a title alone', 'tutee', { title: '급식' }, false],
  ['a title of blanks', 'tutee', { title: '  ', ment: '맛있다' }, false],
  ['a title and a text', 'tutee', { title: '급식', ment: '맛있다' }, true],
  ['a title, blanks and a picture', 'salon', { title: '급식', ment: ' ', ...picture }, true],
  ['a title of 51 letters', 'salon', { title: '가'.repeat(51), ment: '맛있다' }, false],
  ['no topic', 'tutor', { title: '교재', ment: '추천' }, false],
  ['a topic', 'tutor', { title: '교재', ment: '추천', ...topic }, true],
  ['a text without a topic', 'mentoring', { ment: '왜요?' }, false],
  ['a text with one', 'mentoring', { ment: '왜요?', ...topic }, true],
  ['a picture alone', 'tutor_parent', picture, true],
  ['a text alone', 'learning_suggestion', { ment: '더 주세요' }, true],
];

test.each(cases)('with %s a post on the board "%s" is complete or not', (_, board, written, is) => {
  expect(isComplete({ ...empty, ...written }, board)).toBe(is);
});

test('a post that is changed keeps what its form does not touch, and loses what its board has not', () => {
  const post = {
    title: '"분수" 수업',
    ment: '첫 줄<br>둘째 &quot;줄&quot;',
    categories: [{ id: 3, name: '교재·자료' }],
    subjects: [{ id: 'math', name: '수학' }],
    grades: [{ id: 4, name: '초4' }],
    authOnly: true,
  };
  const form = { ...startForm(post), images: [] };
  // The form opens with a line break for `<br>` and a plain quotation mark for `&quot;`, and sends
  // them like that. The grades are held as `lessonGrades` in between and return as `grades`.
  const kept = { ...post, ment: '첫 줄\n둘째 "줄"', images: [] };
  expect(toPost(form, 'tutor')).toEqual({ ...kept, type: 'tutor' });
  // This board has no titles and is not among tutors, so both fields are emptied although the form
  // still holds them.
  expect(toPost(form, 'tutor_parent')).toMatchObject({ title: '', authOnly: undefined });
});
