/*
 * Turns parts of the request filter into the Korean texts of its chips and rows. Most of these
 * functions give undefined when nothing is chosen, leaving the fallback to the caller; the order
 * always has a text.
 */
import type { LessonRequestSearchFilter } from '@/records/searchFilters';
import type { RegionSelection } from '@/records/selection';

type Filter = LessonRequestSearchFilter;

const NO_LIMIT = 999;
export function budgetText({ budgetPrice }: Filter, noLimit: string): string | undefined {
  // Zero counts as unset, too. A price of 30 gives '30만원 이상 전체', while 999 gives the caller's
  // phrase.
  if (!budgetPrice) return undefined;
  return budgetPrice === NO_LIMIT ? noLimit : `${budgetPrice}만원 이상 전체`;
}

const stateNames: Record<string, string | undefined> = { needed: '과외급함', thinking: '생각중' };
/**
 * The table comes before the stored name, which may be empty; the name serves only codes the table
 * lacks.
 */
export const stateText = ({ requirementState }: Filter) =>
  requirementState?.code ? (stateNames[requirementState.code] ?? requirementState.name) : undefined;

/**
 * Both flags give '자녀, 학교'. With neither, the empty string becomes undefined so that a fallback
 * can apply.
 */
export const authText = ({ authChild, authSchool }: Filter) =>
  [authChild && '자녀', authSchool && '학교'].filter(Boolean).join(', ') || undefined;

/**
 * Any code other than 'order_created' reads as the order by last access.
 */
export const orderText = ({ searchOrder }: Filter) =>
  !searchOrder?.code || searchOrder.code === 'order_created' ? '최근 등록 순' : '최근 접속 순';

/**
 * Lists the narrowest level chosen: a region without cities and a city without towns are each one
 * entry ending in '전체', otherwise each town is an entry. The region's full name replaces a missing
 * short one.
 */
export const townNames = (regions: RegionSelection = []) =>
  regions.flatMap(({ name, shortName = name, cities }) => {
    if (!cities?.length) return { name: `${shortName} 전체` };
    return cities.flatMap((city) =>
      city.towns?.length
        ? city.towns.map((town) => ({ name: `${shortName} ${city.name} ${town.name}` }))
        : { name: `${shortName} ${city.name} 전체` },
    );
  });

/**
 * Names the single kind that has a code, or says '모두' when both have one.
 */
export function temperatureText(filter: Filter): string | undefined {
  const kinds = [
    filter.temperatureChat?.code && '상담과 시범과외',
    filter.temperatureLesson?.code && '수업과 마무리',
  ].filter(Boolean);
  if (kinds.length === 0) return undefined;
  return `${kinds.length === 2 ? '모두' : kinds[0]} 36.5도 이상`;
}
