/*
 * Pins the wording of periodText for full, partial, open and empty periods.
 */
import type { LessonCareer } from '@/records/tutor';

import { periodText } from './period';

const from = (startYear?: number, startMonth?: number) => ({ startYear, startMonth });
const to = (endYear?: number, endMonth?: number) => ({ endYear, endMonth });

// Both end months count: November 2019 to February 2021 is 24 - 9 + 1 = 16. An end year of 0 reads
// as ongoing, and a missing month drops the total.
test.each<[LessonCareer, string]>([
  [{ ...from(2021, 3), ...to(2021, 3) }, '21.03 ~ 21.03 (1개월)'],
  [{ ...from(2019, 11), ...to(2021, 2) }, '19.11 ~ 21.02 (16개월)'],
  [{ ...from(2021, 12), ...to(2022, 1) }, '21.12 ~ 22.01 (2개월)'],
  [{ ...from(2021, 3), ...to(0) }, '21.03 ~ 진행중'],
  [{ ...from(2020), ...to(2021, 5) }, '2020년 ~ 21.05'],
  [{ ...from(2009, 1), ...to(2010) }, '09.01 ~ 2010년'],
  [{}, '미지정 ~ 미지정'],
])('%j reads %s', (career, text) => {
  expect(periodText(career)).toBe(text);
});
