/*
 * Checks both shapes in which a grade can arrive, and that a missing grade or request gives
 * undefined.
 */
import { firstRequestOf } from './firstRequest';

test.each([
  ['the id of the grade', [{ id: 1, lessonGradeId: 5 }], { requestId: 1, lessonGradeId: 5 }],
  ['its record', [{ id: 1, lessonGrade: { id: 5, name: '' } }], { requestId: 1, lessonGradeId: 5 }],
  ['no grade', [{ id: 1 }], undefined],
  ['no request', [], undefined],
])('a request with %s', (_name, requests, expected) => {
  expect(firstRequestOf({ requests })).toEqual(expected);
});
