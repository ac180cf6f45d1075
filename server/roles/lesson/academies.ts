import { sameId } from '@/utils/ids';
import { Refusal, type Operations } from '../../call';
import { pageOf } from '../../page';
import type { PartnerAcademy } from '../../records/academy';
import type { Town } from '../../town';
import { regionFits } from './search';

function academyOf(town: Town, id: string): PartnerAcademy {
  const academy = town.academies.get(id);
  if (!academy) throw new Refusal('학원을 찾을 수 없어요.');
  return academy;
}

const reservation = (userId: string | undefined, academyId: string) => (entry: object) =>
  'academyId' in entry &&
  'userId' in entry &&
  entry.academyId === academyId &&
  entry.userId === userId;

export const academyOperations: Operations = {
  'GET /api/lesson/academy/adBanner': ({ town, query }) => ({
    banner: town.academies
      .filter(({ address }) => regionFits(query, address))
      .map((academy) => ({ academy, isVelmoAd: false })),
  }),
  'GET /api/lesson/academy/address': ({ town }) => {
    const states = new Map<string, { id: string; name: string; cities: Map<number, object> }>();
    for (const { address } of town.academies.all()) {
      const { state, city } = address;
      if (!state || !city) continue;
      if (!states.has(state.id)) states.set(state.id, { ...state, cities: new Map() });
      states.get(state.id)!.cities.set(city.id, city);
    }
    return {
      addresses: [...states.values()].map((state) => ({
        ...state,
        cities: [...state.cities.values()],
      })),
    };
  },
  'GET /api/lesson/academy/:stateId/:cityId': ({ town, params, query }) => {
    const found = town.academies.filter(
      ({ address }) =>
        sameId(address.state?.id, params.stateId) && sameId(address.city?.id, params.cityId),
    );
    return { academies: pageOf(found, query.page), totalCount: found.length };
  },
  'GET /api/lesson/academy/:id': ({ town, params, query }) => {
    const isMine = reservation(query.text('userId'), params.id);
    return {
      academy: { ...academyOf(town, params.id), isReserved: town.logs.find(isMine) !== undefined },
    };
  },
  'POST /api/lesson/academy/:id': ({ town, params, query }) => {
    const { id: userId } = town.member(query.text('userId'));
    town.log('reservation', { academyId: String(academyOf(town, params.id).id), userId });
  },
  'POST /api/lesson/academy/recommend': ({ town, query }) =>
    town.log('recommendation', query.values),
};
