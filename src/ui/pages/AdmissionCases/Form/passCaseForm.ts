import type { University, UniversityDepartment } from '@/records/codes';
import type { TutorPassNote } from '@/records/tutor';
import { type Id, sameId } from '@/utils/ids';

import type { PassCaseWriteParams } from '../params';

interface Named {
  id: Id;
  name: string;
}

export interface PassCaseForm extends Pick<TutorPassNote, 'passCategory' | 'passType'> {
  university?: Named;
  /** Of the campus that was picked. */
  departments?: readonly UniversityDepartment[];
  department?: Named;
  grade?: Named;
  highschoolType: string;
  score: string;
  passResult: string;
  spec: string;
}

const preset = (id: Id | undefined, name = ''): Named | undefined =>
  Number(id) ? { id: id!, name } : undefined;

/** What the opener knows of the place is filled in. */
export const startForm = (place: Partial<PassCaseWriteParams>): PassCaseForm => ({
  university: preset(place.univId, place.univName),
  department: preset(place.deptId, place.deptName),
  highschoolType: '',
  score: '',
  passResult: '',
  spec: '',
});

/** Those to choose from: of the picked campus, or else of the one that the opener has named. */
export const departmentsOf = (
  { departments, university }: PassCaseForm,
  campusId: Id | undefined,
  universities: readonly University[],
) =>
  departments ??
  universities
    .find(({ id }) => sameId(id, university?.id))
    ?.campuses.find(({ id }) => sameId(id, campusId))?.departments;

/** Only what else the tutor has done may be missing. */
export const isComplete = (form: PassCaseForm): boolean =>
  [
    form.university,
    form.department,
    form.grade,
    form.passCategory,
    form.passType,
    form.highschoolType,
    form.score,
    form.passResult,
  ].every(Boolean);
