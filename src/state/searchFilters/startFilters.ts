import type { State } from '@/records/codes';
import type {
  LessonRequestSearchFilter,
  LessonTutorSearchFilter,
  SafePlaceSearchFilter,
} from '@/records/searchFilters';
import type { RegionSelection } from '@/records/selection';
import type { LoginUser, LoginUserRequest, Region } from '@/records/user';
import { isOpen } from '@/rules/request';
import { parseDate } from '@/utils/date';
import { sameId } from '@/utils/ids';

const toItems = (subjects: { id: string | number; name: string }[] = []) =>
  subjects.map(({ id, name }) => ({ code: String(id), name }));

/** A tutor who never searched starts with what the own introduction offers, over whole cities. */
export function requestFilterOfTutor(user: LoginUser): LessonRequestSearchFilter | undefined {
  const tutor = user.tutors?.[0];
  if (!tutor) return undefined;
  const addresses = (tutor.classInfo?.addresses ?? []) as RegionSelection;
  return {
    subjects: toItems(tutor.classInfo?.subjects),
    addresses: addresses.map((state) => ({
      ...state,
      cities: state.cities?.map((city) => ({ ...city, towns: [] })),
    })),
  };
}

const timeOf = ({ createdAt }: LoginUserRequest) => parseDate(createdAt)?.getTime() ?? 0;

/** The newest request that still looks for a tutor, or else the newest one. */
function requestToStartFrom(requests: LoginUserRequest[]): LoginUserRequest | undefined {
  const newestFirst = [...requests].sort((a, b) => timeOf(b) - timeOf(a));
  return newestFirst.find(isOpen) ?? newestFirst[0];
}

const regionOf = <T extends string | number>(region: Region<T> | undefined, none: T) => ({
  id: region?.id ?? none,
  name: region?.name ?? '',
  orderSeq: region?.orderSeq,
});

/** A student or parent who never searched starts with what the own request asks for. */
export function tutorFilterOfRequests(
  requests: LoginUserRequest[] = [],
): LessonTutorSearchFilter | undefined {
  const request = requestToStartFrom(requests);
  if (!request) return undefined;
  const { state, city, town } = request.address ?? {};
  return {
    subjects: toItems(request.subjects),
    addresses: [
      {
        ...regionOf(state, ''),
        shortName: state?.shortName,
        cities: [{ ...regionOf(city, 0), towns: [regionOf(town, 0)] }],
      },
    ],
  };
}

/** The device keeps the ids of a region only; the names come from the code tables. */
export function withRegionNames(
  filter: SafePlaceSearchFilter,
  states: State[],
): SafePlaceSearchFilter {
  const { state, city, town } = filter.address ?? {};
  const foundState = states.find(({ id }) => sameId(id, state?.id));
  const foundCity = foundState?.cities.find(({ id }) => sameId(id, city?.id));
  const foundTown = foundCity?.towns.find(({ id }) => sameId(id, town?.id));
  const address = {
    ...(state && {
      state: { ...state, name: foundState?.name ?? '', shortName: foundState?.shortName ?? '' },
    }),
    ...(state && city && { city: { ...city, name: foundCity?.name ?? '' } }),
    ...(state && city && town && { town: { ...town, name: foundTown?.name ?? '' } }),
  };
  return { ...filter, address: state || city || town ? address : undefined };
}
