/*
 * Checks how a request for make-up lessons is recognised by the dates and fees of its lessons.
 */
import { findRequestFor } from './findLostRequest';

const lesson = { makeUpSessionLessonDate: '2027-02-03', makeUpSessionLessonFee: 50_000 };

test('a request whose answer got lost is known by its lessons', () => {
  const other = { ...lesson, makeUpSessionLessonFee: 60_000 };
  const requests = [
    { id: 1, sessions: [{ id: 8, ...lesson }] },
    {
      id: 2,
      sessions: [
        { id: 9, ...lesson },
        { id: 10, ...other },
      ],
    },
  ];
  // The lessons are given in reverse order and without ids, so neither may matter.
  expect(findRequestFor([other, lesson], requests)?.id).toBe(2);
  // Request 2 contains this lesson but also another, and a partial match does not count.
  expect(findRequestFor([other], requests)).toBeUndefined();
});
