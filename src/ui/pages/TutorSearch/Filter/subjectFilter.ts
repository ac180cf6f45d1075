import type { SelectorItem } from '@/records/selection';

import type { SubjectFilter } from '../params';

type Subject = SelectorItem<string>;

/** What the page holds: either all subjects are asked for, or one that the tutor specialises in. */
export interface SubjectChoice {
  subjects: Subject[];
  onlyAllSubject: boolean;
  /** One of the subjects is to be named, and perhaps is. */
  wantsSpecialist: boolean;
  specializedSubject?: Subject;
}

export const openedWith = (filter: Partial<SubjectFilter>): SubjectChoice => ({
  subjects: filter.subjects ?? [],
  onlyAllSubject: filter.onlyAllSubject ?? false,
  wantsSpecialist: !!filter.specializedSubject,
  specializedSubject: filter.specializedSubject,
});

/** A subject that is no longer asked for is not the special one either. */
export const withSubjects = (choice: SubjectChoice, subjects: Subject[]): SubjectChoice => ({
  ...choice,
  subjects,
  specializedSubject: subjects.find(({ code }) => code === choice.specializedSubject?.code),
});

export const toggleAll = (choice: SubjectChoice): SubjectChoice => ({
  subjects: choice.subjects,
  onlyAllSubject: !choice.onlyAllSubject,
  wantsSpecialist: false,
});

export const toggleSpecialist = (choice: SubjectChoice): SubjectChoice => ({
  subjects: choice.subjects,
  onlyAllSubject: false,
  wantsSpecialist: !choice.wantsSpecialist,
});

export const toggleSubject = (choice: SubjectChoice, { code, name }: Subject): SubjectChoice => ({
  ...choice,
  specializedSubject: code === choice.specializedSubject?.code ? undefined : { code, name },
});

export const reset = ({ wantsSpecialist }: SubjectChoice): SubjectChoice => ({
  subjects: [],
  onlyAllSubject: false,
  wantsSpecialist,
});

export const answerOf = ({
  subjects,
  onlyAllSubject,
  specializedSubject,
}: SubjectChoice): Required<Omit<SubjectFilter, 'specializedSubject'>> & SubjectFilter => ({
  subjects,
  onlyAllSubject,
  specializedSubject,
});
