import type { City, State } from '@/records/codes';
import type { TutorRegion } from '@/records/tutor';
import { sameId } from '@/utils/ids';

export const MOST_CITIES = 7;

type Regions = readonly TutorRegion[];
type RegionCity = NonNullable<TutorRegion['cities']>[number];

const find = (regions: Regions, id: string) => regions.find((region) => sameId(region.id, id));

/** The cities to choose among: the tutor's own or, where the whole state is meant, all of it. */
export const citiesToOffer = (region: TutorRegion | undefined, states: readonly State[]) =>
  region?.cities?.length
    ? region.cities
    : (states.find(({ id }) => sameId(id, region?.id))?.cities ?? []);

export const isChosen = (selection: Regions, stateId: string, cityId: number) =>
  !!find(selection, stateId)?.cities?.some(({ id }) => sameId(id, cityId));

/** A state without a city left keeps its place. */
export const withoutCity = (selection: Regions, stateId: string, cityId: number): TutorRegion[] =>
  selection.map((region) =>
    sameId(region.id, stateId)
      ? { ...region, cities: region.cities?.filter(({ id }) => !sameId(id, cityId)) }
      : region,
  );

export function withCity(selection: Regions, state: TutorRegion, city: RegionCity): TutorRegion[] {
  const { id, name, shortName, orderSeq } = state;
  const chosen = { id: city.id, name: city.name };
  if (!find(selection, id))
    return [{ id, name, shortName, orderSeq, cities: [chosen] }, ...selection];
  return selection.map((region) =>
    sameId(region.id, id) ? { ...region, cities: [...(region.cities ?? []), chosen] } : region,
  );
}

type Ranked = Pick<City, 'orderSeq'> | undefined;
const inOrder = (a: Ranked, b: Ranked) => (a?.orderSeq ?? 0) - (b?.orderSeq ?? 0);

/** The answer, in the order of the code table: what is chosen may not know its own place. */
export const inTableOrder = (selection: Regions, states: readonly State[]): TutorRegion[] => {
  const stateOf = ({ id }: TutorRegion) => states.find((state) => sameId(state.id, id));
  const cityOf = (region: TutorRegion, { id }: RegionCity) =>
    stateOf(region)?.cities.find((city) => sameId(city.id, id));
  return selection
    .map((region) => ({
      ...region,
      orderSeq: region.orderSeq ?? stateOf(region)?.orderSeq,
      cities: region.cities
        ?.map(({ id, name }) => ({ id, name }))
        .sort((a, b) => inOrder(cityOf(region, a), cityOf(region, b))),
    }))
    .sort(inOrder);
};

export const cityCountOf = (regions: readonly TutorRegion[] = []) =>
  regions.reduce((count, { cities = [] }) => count + cities.length, 0);

/** The priority regions that are still among the regions in which the tutor teaches. */
export const priorityWithin = (
  priority: readonly TutorRegion[] = [],
  regions: readonly TutorRegion[],
): TutorRegion[] =>
  priority.flatMap((entry) => {
    const region = regions.find(({ id }) => sameId(id, entry.id));
    if (!region) return [];
    // Without cities the whole state is meant.
    const allowed = region.cities?.length ? region.cities : undefined;
    const cities = (entry.cities ?? []).filter(
      ({ id }) => !allowed || allowed.some((city) => sameId(city.id, id)),
    );
    return cities.length ? { ...entry, cities } : [];
  });
