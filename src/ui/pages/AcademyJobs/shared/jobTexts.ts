import type { Academy, JobOffer, JobOfferDepartment } from '@/records/academy';
import { Parser } from '@/utils/Parser';

/** Several subjects in one text count as so many. */
function subjectOf({ subject_name, subject_etc = '' }: JobOfferDepartment): string {
  if (subject_name) return subject_name;
  const subjects = subject_etc.split(',').map((name) => ({ name: name.trim() }));
  return Parser.firstAndRest(subjects) ?? '';
}

const regionOf = ({ state_name, city_name }: Academy = {}) =>
  [state_name && Parser.convertShortStateName(state_name), city_name].filter(Boolean).join(' ');

/** Where, what and for how much, by the first position of a job. */
export function summaryOf({ list_department: positions = [] }: JobOffer, academy?: Academy) {
  const [first] = positions;
  const pay = first?.list_salary?.[0];
  const others = positions.length - 1;
  return [
    regionOf(academy),
    first && [subjectOf(first), others > 0 && `외 ${others}`].filter(Boolean).join(' '),
    pay && Parser.getSalaryDescription(pay),
  ];
}

/** What a position is about, in the academy's own words. */
export const subjectsOf = ({ subject_name, subject_etc }: JobOfferDepartment) =>
  subject_name?.trim() ? subject_name : subject_etc;

/** Anything else stands as the academy wrote it. */
const timeText = (time: string) => {
  const [, hours, minutes] = /^(\d+):(\d+)/.exec(time) ?? [];
  if (!hours) return time;
  return `${Number(hours)}시${Number(minutes) ? ` ${minutes}분` : ''}`;
};

export const hoursText = ({
  working_time_start: start,
  working_time_end: end,
}: JobOfferDepartment) => (start && end ? `${timeText(start)} ~ ${timeText(end)}` : '추후 협의');

export const deadlineText = ({ end_date }: JobOffer) => Parser.formatDate(end_date) || '상시 채용';

/** The steps of the hiring, counted without those that are left out. */
export const stepsText = ({ recruit_method_1, recruit_method_2, recruit_method_3 }: JobOffer) =>
  [recruit_method_1, recruit_method_2, recruit_method_3]
    .filter(Boolean)
    .map((step, index) => `${index + 1}차 ${step}`)
    .join(' - ') || '-';
