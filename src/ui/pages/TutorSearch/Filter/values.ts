/*
 * Turns the tutor filter into what is shown of it: the chip texts, the row texts and the marks on
 * the chips. The chips follow the stored filter through a derived atom, while rows and marks are
 * computed from a filter passed in. The shared text functions return undefined when nothing is
 * chosen, and the caller adds the fallback, so the same filter can read '나이' on a chip and '전체' in
 * a row.
 */
import { atom } from 'jotai';

import type { LessonTutorSearchFilter } from '@/records/searchFilters';
import type { RegionSelection } from '@/records/selection';
import { LessonTutorSearchFilterData } from '@/state/atoms';
import { GetGender, GetLessonMethod } from '@/utils/labels';
import { Parser } from '@/utils/Parser';
import { regionNames } from '@/utils/regionIds';

import { hasUniversityFilter, universityText } from './universityTexts';

type Filter = LessonTutorSearchFilter;

/** What the chips above the list say. */
export const LessonTutorSearchFilterValue = atom((get) =>
  chipValues(get(LessonTutorSearchFilterData)),
);

const payText = ({ payPrice }: Filter) => (payPrice ? `${payPrice}만원 이하` : undefined);

/** An age of 0 is as good as none, and -1 is no upper limit. */
function ageText({ age }: Filter): string | undefined {
  const { min, max } = age ?? {};
  // -1 is truthy, so { max: -1 } gets past this line and reads '전체', while { min: 0 } stops here
  // and is left to the fallback.
  if (!min && !max) return undefined;
  if (!min) return max === -1 ? '전체' : `${max}세 이하`;
  // No greatest age and -1 read alike: { min: 20 } and { min: 20, max: -1 } are both '20세 이상'.
  if (!max || max === -1) return `${min}세 이상`;
  return min === max ? `만 ${min}세` : `만 ${min}세 ~ 만 ${max}세`;
}

/**
 * A specialised subject takes the place of the whole list. Its code is tested, so an object
 * without one still falls back to the list.
 */
const subjectText = ({ subjects, specializedSubject }: Filter) =>
  specializedSubject?.code ? `${specializedSubject.name} 전문` : Parser.firstAndRest(subjects);

/**
 * ?? steps in for null and undefined only, so an empty name would be shown as it is and not
 * replaced by the title.
 */
export const chipValues = (filter: Filter) => ({
  genderValue: GetGender(filter.gender) ?? '성별',
  payPriceValue: payText(filter) ?? '수업료',
  ageValue: ageText(filter) ?? '나이',
  subjectValue: subjectText(filter) ?? '과목',
  lessonMethodValue: GetLessonMethod(filter.lessonMethod?.code) ?? '과외방식',
  addressValue: Parser.firstAndRest(regionNames(filter.addresses)) ?? '지역',
  universityValue: universityText(filter) ?? '대학정보',
  universityGradeValue: Parser.firstAndRest(filter.universityGrades) ?? '학번',
  highschoolValue: filter.highschool?.name ?? '고등학교',
  middleschoolValue: filter.middleschool?.name ?? '중학교',
});

/** The first region with its state, unless it is that state. */
function regionText(regions: RegionSelection = []): string | undefined {
  const text = Parser.firstAndRest(regionNames(regions));
  const state = regions[0]?.shortName;
  // Only the first word is compared: '강남구 외 2' in '서울' becomes '서울 강남구 외 2', but '서울 전체' already
  // begins with its state and stays.
  return text && state && text.split(' ')[0] !== state ? `${state} ${text}` : text;
}

/** What the rows of the filter page say. */
export const getTutorFilterIndexValues = (filter: Filter) => ({
  genderValue: GetGender(filter.gender) ?? '전체',
  payPriceValue: payText(filter) ?? '전체',
  ageValue: ageText(filter) ?? '전체',
  subjectValue: subjectText(filter) ?? '전체',
  lessonMethodValue: GetLessonMethod(filter.lessonMethod?.code) ?? '전체',
  addressValue: regionText(filter.addresses) ?? '지역',
  universityValue: '',
  universityGradeValue: Parser.firstAndRest(filter.universityGrades) ?? '전체',
});

/** Which chips are marked. While a keyword applies, only the first may be. */
export function chipMarks(filter: Filter) {
  // An age is marked once either end is truthy: { min: 0 } is not, { min: 0, max: -1 } is, because
  // of the -1.
  const marks = {
    gender: !!filter.gender,
    payPrice: !!filter.payPrice,
    age: !!(filter.age?.min || filter.age?.max),
    subjects: !!filter.subjects?.length,
    lessonMethod: !!filter.lessonMethod?.code,
    addresses: regionNames(filter.addresses).length > 0,
    university: hasUniversityFilter(filter),
    universityGrades: !!filter.universityGrades?.length,
    highschool: !!filter.highschool,
    middleschool: !!filter.middleschool,
  };
  // A keyword switches off all the marks above. more is worked out apart from them and can stay on
  // beside a keyword.
  const isPlain = !filter.keyword;
  // Object.fromEntries forgets the key names, so the cast brings back the type of marks; it holds
  // because the map changes values and no keys.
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
