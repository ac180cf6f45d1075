/*
 * Puts the university part of the filter into words, in two forms. The chip gets a single text,
 * the first that applies in a fixed order, while the bubbles show the chosen parts side by side,
 * each with the members that a press clears.
 */
import type { LessonTutorSearchFilter } from '@/records/searchFilters';
import { getUniversityShortName } from '@/utils/universityText';

import type { FilterBubble } from './bubblesBelow';

type Filter = LessonTutorSearchFilter;

/** What the chip says. */
export function universityText(filter: Filter): string | undefined {
  const { university, universityMajor, passcaseCategory, passcaseType } = filter;
  // The order of these checks is the rule: flags come before the university, the university before
  // its major, and the passcase last. onlyGraduated gives the chip's plain title.
  if (filter.onlyGraduated) return '대학정보';
  if (filter.onlyMedicalSchool) return '의대';
  if (filter.onlyEducationRelated) return '교대,사범대';
  if (university) return `${university.name}${university.campus?.name ?? ''}`;
  if (universityMajor) return universityMajor.name;
  if (!passcaseCategory && !passcaseType) return undefined;
  // The space stays when one part is missing, so '수시' alone gives '수시 '.
  return `${passcaseCategory?.name ?? ''} ${passcaseType?.name ?? ''}`;
}

/** The parts of the university filter, each with what a press on it takes away. */
export function universityBubbles(filter: Filter): FilterBubble[] {
  const { university, universityMajor, passcaseCategory, passcaseType } = filter;
  // Either flag hides the major's bubble, but the major itself stays in the filter.
  const hasOwnMajors = filter.onlyEducationRelated || filter.onlyMedicalSchool;
  // Narrowed below to the parts with a value: a category alone gives a bubble that clears only
  // passcaseCategory.
  const passcases: FilterBubble['members'] = ['passcaseCategory', 'passcaseType'];
  // Parts that were not chosen leave a falsy entry, which the filter at the end drops; the others
  // keep this order.
  return [
    university && {
      name: `${getUniversityShortName(university.name)} ${university.campus?.name ?? ''}`.trim(),
      members: ['university' as const],
    },
    universityMajor &&
      !hasOwnMajors && { name: universityMajor.name ?? '', members: ['universityMajor' as const] },
    (passcaseCategory || passcaseType) && {
      name: passcaseText(filter) ?? '',
      members: passcases.filter((member) => filter[member]),
    },
    filter.onlyEducationRelated && {
      name: '교대, 사범대',
      members: ['onlyEducationRelated' as const],
    },
    filter.onlyGraduated && { name: '대학졸업 완료', members: ['onlyGraduated' as const] },
    filter.onlyMedicalSchool && { name: '의대', members: ['onlyMedicalSchool' as const] },
  ].filter((bubble) => !!bubble);
}

/**
 * A missing half reads '전체', as in '수시 > 전체'; with neither half there is no text.
 */
export const passcaseText = ({ passcaseCategory, passcaseType }: Filter) =>
  passcaseCategory || passcaseType
    ? `${passcaseCategory?.name ?? '전체'} > ${passcaseType?.name ?? '전체'}`
    : undefined;
