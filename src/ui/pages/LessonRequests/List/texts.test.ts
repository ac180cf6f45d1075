/*
 * Pins the texts of a card: how many subjects are named before the rest is counted, and which tags
 * appear in which order.
 */
import type { LessonRequest } from '@/records/request';

import { subjectLine, tagsOf } from './texts';

/**
 * The cast lets a test give just the fields it looks at.
 */
const request = (fields: Partial<LessonRequest>) => ({ id: '1', ...fields }) as LessonRequest;
const named = (...names: string[]) => names.map((name, id) => ({ id: String(id), name }));

test.each([
  [undefined, ''],
  [named('국어', '영어', '수학'), '국어, 영어, 수학'],
  [named('국어', '영어', '수학', '과학', '미술'), '국어, 영어, 수학 외 2개'],
])('the subjects of a card', (subjects, line) => {
  // Of five subjects three are named and 5 - 3 = 2 are counted.
  expect(subjectLine(request({ subjects }))).toBe(line);
});

test('the tags of a card name what is there, in their order', () => {
  const told = request({
    gender: 'F',
    address: {
      state: { id: 's', name: '서울특별시', shortName: '서울' },
      city: { id: 1, name: '강남구' },
    },
    lessonGradeDepartment: { id: 2, name: '이과' },
    lessonGrade: { id: 4, name: '고2' },
  });
  expect(tagsOf(told)).toEqual(['고2', '이과', '여자', '서울 강남구']);
  // A city without a state gives no tag, because tagsOf looks at state.shortName first.
  expect(tagsOf(request({ address: { city: { id: 1, name: '강남구' } } }))).toEqual([]);
  expect(tagsOf(request({ requirementState: 'not_needed' }))).toEqual([]);
});
