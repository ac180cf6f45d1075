import { atom } from 'jotai';

import type { LessonTutorSearchFilter } from '@/records/searchFilters';
import type { RegionSelection } from '@/records/selection';
import { LessonTutorSearchFilterData } from '@/state/atoms';
import { firstAndRest } from '@/utils/format/texts';
import { GetGender } from '@/utils/labels';
import { getUniversityShortName } from '@/utils/universityText';

type Filter = LessonTutorSearchFilter;

/** What the chips above the list say. */
export const LessonTutorSearchFilterValue = atom((get) =>
  chipValues(get(LessonTutorSearchFilterData)),
);

/** A name may be missing in what the device kept, so the code tells the method. */
const methodName = ({ lessonMethod }: Filter) => {
  if (!lessonMethod?.code) return undefined;
  return lessonMethod.code === 'offline' ? '대면과외' : '화상과외';
};

const payText = ({ payPrice }: Filter) => (payPrice ? `${payPrice}만원 이하` : undefined);

/** An age of 0 is as good as none, and -1 is no upper limit. */
function ageText({ age }: Filter): string | undefined {
  const { min, max } = age ?? {};
  if (!min && !max) return undefined;
  if (!min) return max === -1 ? '전체' : `${max}세 이하`;
  if (!max || max === -1) return `${min}세 이상`;
  return min === max ? `만 ${min}세` : `만 ${min}세 ~ 만 ${max}세`;
}

const subjectText = ({ subjects, specializedSubject }: Filter) =>
  specializedSubject?.code ? `${specializedSubject.name} 전문` : firstAndRest(subjects);

const regionNames = (regions: RegionSelection = []) =>
  regions.flatMap(({ shortName, cities }) =>
    cities?.length ? cities : { name: `${shortName} 전체` },
  );

function universityText(filter: Filter): string | undefined {
  const { university, universityMajor, passcaseCategory, passcaseType } = filter;
  if (filter.onlyGraduated) return undefined;
  if (filter.onlyMedicalSchool) return '의대';
  if (filter.onlyEducationRelated) return '교대,사범대';
  if (university) return `${university.name}${university.campus?.name ?? ''}`;
  if (universityMajor) return universityMajor.name;
  if (!passcaseCategory && !passcaseType) return undefined;
  return `${passcaseCategory?.name ?? ''} ${passcaseType?.name ?? ''}`;
}

export const chipValues = (filter: Filter) => ({
  genderValue: GetGender(filter.gender) ?? '성별',
  payPriceValue: payText(filter) ?? '수업료',
  ageValue: ageText(filter) ?? '나이',
  subjectValue: subjectText(filter) ?? '과목',
  lessonMethodValue: methodName(filter) ?? '과외방식',
  addressValue: firstAndRest(regionNames(filter.addresses)) ?? '지역',
  universityValue: universityText(filter) ?? '대학정보',
  universityGradeValue: firstAndRest(filter.universityGrades) ?? '학번',
  highschoolValue: filter.highschool?.name ?? '고등학교',
  middleschoolValue: filter.middleschool?.name ?? '중학교',
});

/** The first region with its state, unless it is that state. */
function regionText(regions: RegionSelection = []): string | undefined {
  const text = firstAndRest(regionNames(regions));
  const state = regions[0]?.shortName;
  return text && state && text.split(' ')[0] !== state ? `${state} ${text}` : text;
}

/** What the rows of the filter page say. */
export const getTutorFilterIndexValues = (filter: Filter) => ({
  genderValue: GetGender(filter.gender) ?? '전체',
  payPriceValue: payText(filter) ?? '전체',
  ageValue: ageText(filter) ?? '전체',
  subjectValue: subjectText(filter) ?? '전체',
  lessonMethodValue: methodName(filter) ?? '전체',
  addressValue: regionText(filter.addresses) ?? '지역',
  universityValue: '',
  universityGradeValue: firstAndRest(filter.universityGrades) ?? '전체',
});

const hasUniversity = (filter: Filter) =>
  !!(filter.university || filter.universityMajor) ||
  !!(filter.passcaseCategory || filter.passcaseType) ||
  !!(filter.onlyEducationRelated || filter.onlyGraduated || filter.onlyMedicalSchool);

/** Which chips are marked. While a keyword applies, only the first may be. */
export function chipMarks(filter: Filter) {
  const marks = {
    gender: !!filter.gender,
    payPrice: !!filter.payPrice,
    age: !!(filter.age?.min || filter.age?.max),
    subjects: !!filter.subjects?.length,
    lessonMethod: !!filter.lessonMethod?.code,
    addresses: !!filter.addresses?.length,
    university: hasUniversity(filter),
    universityGrades: !!filter.universityGrades?.length,
    highschool: !!filter.highschool,
    middleschool: !!filter.middleschool,
  };
  const isPlain = !filter.keyword;
  return {
    ...(Object.fromEntries(
      Object.entries(marks).map(([name, isMarked]) => [name, isPlain && isMarked]),
    ) as typeof marks),
    more: !!(
      filter.onlyFreeDemoClass ||
      filter.onlyCashReceipt ||
      filter.onlyGraduated ||
      filter.onlyEducationRelated ||
      filter.onlyMedicalSchool
    ),
  };
}

type Member = keyof Filter;

/** The parts of the university filter, each with what a press on it takes away. */
export function universityBubbles(filter: Filter): { name: string; members: Member[] }[] {
  const { university, universityMajor, passcaseCategory, passcaseType } = filter;
  const hasOwnMajors = filter.onlyEducationRelated || filter.onlyMedicalSchool;
  const passcases: Member[] = ['passcaseCategory', 'passcaseType'];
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

export const passcaseText = ({ passcaseCategory, passcaseType }: Filter) =>
  passcaseCategory || passcaseType
    ? `${passcaseCategory?.name ?? '전체'} > ${passcaseType?.name ?? '전체'}`
    : undefined;
