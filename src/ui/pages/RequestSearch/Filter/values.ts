/*
 * Derives two sets of display texts from the request filter: one for the chips above the list,
 * recomputed through an atom when the filter changes, and one for the rows of the filter page.
 * Both share the small helpers here, but differ in their fallbacks: an unset chip mostly shows the
 * name of its filter, an unset row mostly '전체'. Regions are also told in finer detail in the rows.
 */
import { atom } from 'jotai';

import type { LessonRequestSearchFilter } from '@/records/searchFilters';
import type { RegionSelection } from '@/records/selection';
import { LessonRequestSearchFilterData } from '@/state/atoms';
import { GetGender, GetLessonMethod } from '@/utils/labels';
import { Parser } from '@/utils/Parser';
import { regionNames } from '@/utils/regionIds';

type Filter = LessonRequestSearchFilter;

/** What the chips above the list say. */
export const LessonRequestSearchFilterValue = atom((get) =>
  chipValues(get(LessonRequestSearchFilterData)),
);

/**
 * The price that stands for no limit; it is replaced by a phrase and never shown as an amount.
 */
const NO_LIMIT = 999;
/**
 * Gives undefined for a missing or zero price, so each caller adds its own fallback; 30 gives
 * '30만원 이상 전체'.
 */
const budgetText = ({ budgetPrice }: Filter, noLimit: string) => {
  if (!budgetPrice) return undefined;
  return budgetPrice === NO_LIMIT ? noLimit : `${budgetPrice}만원 이상 전체`;
};

const stateNames: Record<string, string | undefined> = { needed: '과외급함', thinking: '생각중' };
/**
 * A known code takes its name from the table, even if the stored name is empty; an unknown one
 * shows the stored name.
 */
const stateText = ({ requirementState }: Filter) =>
  requirementState?.code ? (stateNames[requirementState.code] ?? requirementState.name) : undefined;

/**
 * Gives '' and not undefined when neither flag is set. The chip therefore needs || for its
 * fallback, where ?? would keep the blank, and the row shows the blank as it is.
 */
const authText = ({ authChild, authSchool }: Filter) =>
  [authChild && '자녀', authSchool && '학교'].filter(Boolean).join(', ');

/**
 * A missing order reads like 'order_created', so this text needs no fallback.
 */
const orderText = ({ searchOrder }: Filter) =>
  !searchOrder?.code || searchOrder.code === 'order_created' ? '최근 등록 순' : '최근 접속 순';

/**
 * The atom above may name this constant before it is defined, because its function runs only when
 * the atom is read. The temperature chip keeps a fixed text whatever is chosen, and the keyword
 * has no fallback.
 */
export const chipValues = (filter: Filter) => ({
  keywordValue: filter.keyword,
  genderValue: GetGender(filter.gender) ?? '성별',
  budgetPriceValue: budgetText(filter, '제한없이 협의가능') ?? '수업료',
  lessonGradeValue: Parser.firstAndRest(filter.lessonGrades) ?? '학년',
  subjectValue: Parser.firstAndRest(filter.subjects) ?? '과목',
  lessonMethodValue: GetLessonMethod(filter.lessonMethod?.code) ?? '과외방식',
  addressValue: Parser.firstAndRest(regionNames(filter.addresses)) ?? '지역',
  requirementStateValue: stateText(filter) ?? '상태',
  temperatureStateValue: '평판온도',
  placeValue: Parser.firstAndRest(filter.places) ?? '과외 장소',
  authValue: authText(filter) || '인증정보',
  searchOrderValue: orderText(filter),
});

/**
 * Flattens the regions to their narrowest chosen parts. A region with one city without towns and
 * one with two gives three entries, each led by the region's short name, or its full name if there
 * is no short one.
 */
const townNames = (regions: RegionSelection = []) =>
  regions.flatMap(({ name, shortName = name, cities }) => {
    if (!cities?.length) return { name: `${shortName} 전체` };
    return cities.flatMap((city) =>
      city.towns?.length
        ? city.towns.map((town) => ({ name: `${shortName} ${city.name} ${town.name}` }))
        : { name: `${shortName} ${city.name} 전체` },
    );
  });

/**
 * Unlike the helpers above, this one supplies '전체' itself when no temperature has a code, since
 * only the row uses it.
 */
function temperatureText({ temperatureChat, temperatureLesson }: Filter): string {
  const kinds = [
    temperatureChat?.code && '상담과 시범과외',
    temperatureLesson?.code && '수업과 마무리',
  ].filter(Boolean);
  if (kinds.length === 0) return '전체';
  // With both codes set the text opens with '모두'; with one, it opens with the name of that kind.
  return `${kinds.length === 2 ? '모두' : kinds[0]} 36.5도 이상`;
}

/** What the rows of the filter page say. */
export const rowValues = (filter: Filter) => ({
  subjects: Parser.firstAndRest(filter.subjects) ?? '전체',
  addresses: Parser.firstAndRest(townNames(filter.addresses)) ?? '전체',
  lessonMethod: GetLessonMethod(filter.lessonMethod?.code) ?? '전체',
  budgetPrice: budgetText(filter, '제한없이 협의 가능') ?? '전체',
  requirementState: stateText(filter) ?? '전체',
  temperature: temperatureText(filter),
  lessonGrades: Parser.firstAndRest(filter.lessonGrades) ?? '전체',
  gender: GetGender(filter.gender) ?? '전체',
  places: Parser.firstAndRest(filter.places),
  auth: authText(filter),
  searchOrder: orderText(filter),
});
