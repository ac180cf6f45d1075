import type { UniversityCampus, UniversityDepartment } from '@/records/codes';
import type { AttendingState } from '@/records/tutor';
import type { Id } from '@/utils/ids';

export interface Named {
  id: number;
  name: string;
}

/** A campus of the list, or one typed in, with the department chosen at it. */
export interface ChosenCampus extends Named {
  department?: Named;
  departments?: UniversityDepartment[];
}

export interface ChosenUniversity extends Named {
  campus?: ChosenCampus | null;
  campuses?: UniversityCampus[];
}

export interface UniversityChoice {
  university?: ChosenUniversity;
  universityGrade?: Named;
  attendingState?: AttendingState;
}

export interface SelectUniversityResult {
  university?: Named;
  /** The whole campus where the picker ends with it. */
  universityCampus?: ChosenCampus;
  universityDepartment?: Named;
  universityGrade?: Named;
  attendingState?: AttendingState;
}

/** Callers keep names with ids of their own kind, and may lack either. */
interface Known {
  id?: Id;
  name?: string;
}

export type UniversitySeed = {
  [Field in keyof Omit<SelectUniversityResult, 'attendingState'>]?: Known;
} & { attendingState?: AttendingState };

/** What is known of a university: a level counts once it has an id. */
export interface KnownUniversity extends Known {
  campus?: (Known & { department?: Known | null }) | null;
}

type SearchMode = 'to_campus' | 'to_department' | undefined;

/** The last step: the campus, the department, or the enrolment. */
export const lastStepOf = (mode: SearchMode): number =>
  mode === 'to_campus' ? 1 : mode === 'to_department' ? 2 : 4;

const named = (record?: Named | null): Named | undefined =>
  record ? { id: record.id, name: record.name } : undefined;

export function resultOf(choice: UniversityChoice, mode: SearchMode): SelectUniversityResult {
  const campus = choice.university?.campus ?? undefined;
  return {
    university: named(choice.university),
    universityCampus: mode === 'to_campus' ? campus : named(campus),
    universityDepartment: named(campus?.department),
    universityGrade: named(choice.universityGrade),
    attendingState: choice.attendingState,
  };
}

const seeded = (record?: Known): Named | undefined =>
  record && { id: Number(record.id ?? 0), name: record.name ?? '' };

export function choiceOf(seed: UniversitySeed): UniversityChoice {
  const university = seeded(seed.university);
  const campus = seeded(seed.universityCampus);
  const department = seeded(seed.universityDepartment);
  return {
    university: university && { ...university, campus: campus && { ...campus, department } },
    universityGrade: seeded(seed.universityGrade),
    attendingState: seed.attendingState,
  };
}
