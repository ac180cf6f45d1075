import type { University, UniversityDepartment } from '@/records/codes';
import type { AttendingState, UniversityInfo } from '@/records/tutor';
import type { ChosenUniversity, SelectUniversityResult } from '@/ui/pages/Schools';
import { sameId } from '@/utils/ids';
import { firstFailure } from '@/utils/validation';

export interface UniversityForm {
  university?: UniversityInfo;
  universityGrade?: { id: number; name: string };
  attendingState?: AttendingState;
}

/** A campus of the lists brings its departments. */
export interface HeldUniversity extends UniversityInfo {
  campus?: UniversityInfo['campus'] & { departments?: UniversityDepartment[] };
}

/** The first thing that is missing, from the top of the form down. */
export const checkUniversity = ({ university, universityGrade, attendingState }: UniversityForm) =>
  firstFailure(
    [university?.name, '대학명을 입력해주세요'],
    [university?.campus?.department?.name, '학과를 입력해주세요'],
    [universityGrade?.name, '학번을 입력해주세요'],
    [attendingState, '학적상태를 입력해주세요'],
  );

/** Another university comes without a department, unless it was typed in with one. */
export const pickedUniversity = ({
  university,
  universityCampus,
}: SelectUniversityResult): HeldUniversity | undefined =>
  university && { id: university.id, name: university.name, campus: universityCampus };

export const withDepartment = (
  { id, name, campus }: UniversityInfo = {},
  department: NonNullable<UniversityInfo['campus']>['department'],
): UniversityInfo => ({
  id,
  name,
  campus: { id: campus?.id, name: campus?.name, department },
});

/** What the form had not named yet was typed in as well. */
export const withRegistered = (
  held: UniversityInfo | undefined,
  { id, name, campus }: ChosenUniversity,
): UniversityInfo =>
  held?.id && held.campus?.id
    ? withDepartment(held, campus?.department)
    : { id, name, campus: campus ?? undefined };

/** The departments of the campus, none where the lists lack it. */
export const departmentsOf = (
  universities: readonly University[],
  held: UniversityInfo | undefined,
): UniversityDepartment[] =>
  universities
    .find(({ id }) => sameId(id, held?.id))
    ?.campuses.find(({ id }) => sameId(id, held?.campus?.id))?.departments ?? [];
