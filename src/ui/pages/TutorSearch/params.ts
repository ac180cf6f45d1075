/*
 * Types the parameters of the tutor search page and its filter pages. Most filter pages follow one
 * pattern: they may get a starting value and give the choice back through onComplete.
 */
import type { LessonTutorSearchFilter } from '@/records/searchFilters';

type Filter = LessonTutorSearchFilter;

export interface SearchLessonTutorParams {
  /** The tab that shows first. */
  moveTabIndex?: number;
  _notification?: string;
  landing?: string;
  requestId?: string;
}

interface Choice<Value> {
  initialValue?: Value;
  onComplete: (value: Value) => void;
}

export type TutorFilterParams = Choice<Filter>;

export type SubjectFilter = Pick<Filter, 'subjects' | 'onlyAllSubject' | 'specializedSubject'>;
/**
 * The subject fields stand directly among the parameters, not under initialValue.
 */
export type SubjectFilterParams = SubjectFilter & Pick<Choice<SubjectFilter>, 'onComplete'>;

export type UniversityFilter = Pick<
  Filter,
  | 'university'
  | 'universityMajor'
  | 'passcaseCategory'
  | 'passcaseType'
  | 'onlyEducationRelated'
  | 'onlyGraduated'
  | 'onlyMedicalSchool'
>;
export type UniversityFilterParams = Choice<UniversityFilter>;
/**
 * Only the callback is passed, so this page is told of no earlier choice.
 */
export type UniversityParams = Pick<Choice<Pick<Filter, 'university'>>, 'onComplete'>;
export type MajorParams = Pick<Choice<Pick<Filter, 'universityMajor'>>, 'onComplete'>;
export type PasscaseParams = Choice<Pick<Filter, 'passcaseCategory' | 'passcaseType'>>;

/**
 * Age may be absent in the filter, but onComplete has to be given a range.
 */
export type AgeRange = NonNullable<Filter['age']>;
export type AgeParams = Choice<AgeRange>;
