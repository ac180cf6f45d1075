/*
 * Shows partner academies to members as banners, by region and one by one, and takes their wishes
 * to be called. An academy that has left stays stored with hasLeft set: lists go through partners,
 * which drops it, and seen removes the flag from what is sent. Reservations exist only as log
 * entries, and the page of an academy searches the log to tell whether the member has one.
 */
import { sameId } from '@/utils/ids';
import { Refusal, type Call, type Operations } from '../../call';
import { pageOf } from '../../page';
import type { StoredPartner } from '../../records/academy';
import type { Town } from '../../town';
import { regionFits } from './search';

/**
 * The regions below read town.academies directly instead, as they include academies that have
 * left.
 */
const partners = (town: Town) => town.academies.filter(({ hasLeft }) => !hasLeft);

const seen = ({ hasLeft: _, ...academy }: StoredPartner) => academy;

/**
 * Tells an unknown academy from one that has left, so the member learns which of the two it is.
 */
function academyOf({ town, params }: Call): StoredPartner {
  const academy = town.academies.get(params.id);
  if (!academy) throw new Refusal('학원을 찾을 수 없어요.');
  if (academy.hasLeft) throw new Refusal('제휴가 끝난 학원이에요.');
  return academy;
}

/**
 * Log entries come in different shapes, so both keys are tested before they are compared. The
 * comparison is strict, which is why the entry is written with academyId as a string.
 */
const reservation = (userId: string | undefined, academyId: string) => (entry: object) =>
  'academyId' in entry &&
  'userId' in entry &&
  entry.academyId === academyId &&
  entry.userId === userId;

export const academyOperations: Operations = {
  'GET /api/lesson/academy/adBanner': ({ town, query }) => ({
    banner: [
      ...partners(town)
        .filter(({ address }) => regionFits(query, address))
        .map((academy) => ({ academy: seen(academy), isVelmoAd: false })),
      ...town.adBanners
        .filter(({ isForTutors }) => !isForTutors)
        .map(({ isForTutors: _, ...velmoAdBanner }) => ({ velmoAdBanner, isVelmoAd: true })),
    ],
  }),
  // Also regions that have lost their last academy.
  'GET /api/lesson/academy/address': ({ town }) => {
    // Keyed by id so that a region shared by several academies appears once. Two academies in one
    // city give one state with one city. Maps keep the order in which ids were first added.
    const states = new Map<string, { id: string; name: string; cities: Map<number, object> }>();
    for (const { address } of town.academies.all()) {
      const { state, city } = address ?? {};
      // An academy without a full address adds no region.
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
    // State and city must both fit. sameId is used because the params come from the path.
    const found = partners(town).filter(
      ({ address }) =>
        sameId(address?.state?.id, params.stateId) && sameId(address?.city?.id, params.cityId),
    );
    // The count covers the whole region, not just the page sent.
    return { academies: pageOf(found, query.page).map(seen), totalCount: found.length };
  },
  'GET /api/lesson/academy/:id': (call) => {
    const isMine = reservation(call.query.text('userId'), call.params.id);
    const isReserved = call.town.logs.find(isMine) !== undefined;
    return { academy: { ...seen(academyOf(call)), isReserved } };
  },
  // Whoever asks twice is called twice.
  'POST /api/lesson/academy/:id': (call) => {
    const { id: userId } = call.town.member(call.query.text('userId'));
    // academyOf runs before the entry is written, so nothing is logged for an academy that is
    // unknown or has left.
    call.town.log('reservation', { academyId: String(academyOf(call).id), userId });
  },
  'POST /api/lesson/academy/recommend': ({ town, query }) =>
    town.log('recommendation', query.values),
};
