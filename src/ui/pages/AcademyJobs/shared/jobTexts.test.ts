/*
 * Checks the short texts made from a job: its summary row, the working hours and the steps of the
 * hiring.
 */
import type { JobOffer, JobOfferDepartment } from '@/records/academy';

import { hoursText, stepsText, summaryOf } from './jobTexts';

const academy = { state_name: '충청남도', city_name: '아산시' };
const list = { subject_etc: '국어,수학,영어' };
const pay = { list_salary: [{ salary_type: 'SALARY_TYPE_02', salary_max: 300 }] };

// In '국어 외 2 외 2' the first count is the other subjects of the first position, the second the
// other positions. A subject_name wins over subject_etc, so '물리' does not appear.
test.each<[JobOfferDepartment[], (string | undefined)[]]>([
  [[{ subject_name: '수학', ...pay }], ['충남 아산시', '수학', '월급 300만원']],
  [[list], ['충남 아산시', '국어 외 2', undefined]],
  [
    [list, {}, {}],
    ['충남 아산시', '국어 외 2 외 2', undefined],
  ],
  [
    [{ subject_name: '과학', subject_etc: '물리' }, {}],
    ['충남 아산시', '과학 외 1', undefined],
  ],
  [[], ['충남 아산시', undefined, undefined]],
])('the row of a job with the positions %j', (list_department, texts) => {
  expect(summaryOf({ list_department }, academy)).toEqual(texts);
});

// Seconds and zero minutes are dropped, and '협의' stays as written, but a missing end replaces the
// whole text.
test.each([
  ['09:00', '13:30', '9시 ~ 13시 30분'],
  ['18:05', '22:00', '18시 05분 ~ 22시'],
  ['09:00', undefined, '추후 협의'],
  ['14:00:00', '협의', '14시 ~ 협의'],
])('the hours from %s to %s', (working_time_start, working_time_end, text) => {
  expect(hoursText({ working_time_start, working_time_end })).toBe(text);
});

// The empty second step is removed before numbering, so '면접' becomes 2차.
test.each<[JobOffer, string]>([
  [
    { recruit_method_1: '서류', recruit_method_2: '', recruit_method_3: '면접' },
    '1차 서류 - 2차 면접',
  ],
  [{}, '-'],
])('the steps of %j', (job, text) => {
  expect(stepsText(job)).toBe(text);
});
