import type { LessonTutorSearchFilter } from '@/records/searchFilters';
import { Parser } from '@/utils/Parser';
import { regionNames } from '@/utils/regionIds';

type Filter = LessonTutorSearchFilter;

/** An age of 0 is as good as none, and -1 is no upper limit. */
export function ageText({ age }: Filter): string | undefined {
  const { min, max } = age ?? {};
  if (!min && !max) return undefined;
  if (!min) return max === -1 ? '전체' : `${max}세 이하`;
  if (!max || max === -1) return `${min}세 이상`;
  return min === max ? `만 ${min}세` : `만 ${min}세 ~ 만 ${max}세`;
}

export const subjectText = ({ subjects, specializedSubject }: Filter) =>
  specializedSubject?.code ? `${specializedSubject.name} 전문` : Parser.firstAndRest(subjects);

/** The first region with its state, unless it is that state. */
export function regionText({ addresses = [] }: Filter): string | undefined {
  const text = Parser.firstAndRest(regionNames(addresses));
  const state = addresses[0]?.shortName;
  return text && state && text.split(' ')[0] !== state ? `${state} ${text}` : text;
}
