import type { SafePlaceCommonCodes } from '@/records/safePlace';
import type { WeekCode } from '@/records/schedule';
import type { Picture } from '@/records/user';
import { sameId, type Id } from '@/utils/ids';
import { Refusal, type Call, type Operations } from '../../call';
import { pageOf } from '../../page';
import type { PlaceReview, StoredPlace } from '../../records/place';
import type { Town } from '../../town';
import { memberSeenBy } from '../../views/account';
import { oneOf } from './search';

const amenities = ['와이파이', '콘센트', '화이트보드', '주차', '프린터'].map((name, i) => ({
  id: i + 1,
  name,
}));

const commonCodes: SafePlaceCommonCodes = {
  type: [
    { type: 'study', name: '스터디카페' },
    { type: 'cafe', name: '카페' },
    { type: 'gathering', name: '모임장소' },
  ],
  amenity: amenities,
  businessDay: ['mon', 'tue', 'wed', 'thu', 'fri', 'sat', 'sun'],
  feature: ['조용해요', '깨끗해요', '친절해요', '찾기 쉬워요'],
};

const reviewsOf = (town: Town, place: StoredPlace) =>
  town.placeReviews.filter(({ placeId }) => placeId === place.id).reverse();

function scored(town: Town, place: StoredPlace) {
  const reviews = reviewsOf(town, place);
  const sum = reviews.reduce((total, { score }) => total + score, 0);
  return {
    ...place,
    score: reviews.length ? sum / reviews.length : 0,
    reviewCount: reviews.length,
  };
}

function reviewSeenBy(town: Town, review: PlaceReview, viewerId?: string) {
  const author = town.members.get(review.userId)!;
  return {
    ...review,
    user: memberSeenBy(town, author, viewerId),
    membershipLevel: author.membership.level,
    isMyReview: sameId(review.userId, viewerId),
  };
}

function searchPlaces({ town, query }: Call) {
  const [left, right] = [query.number('xLeft'), query.number('xRight')];
  const [top, bottom] = [query.number('yTop'), query.number('yBottom')];
  const keyword = query.text('keyword');
  const within = (value: string, a?: number, b?: number) =>
    a === undefined ||
    b === undefined ||
    (Number(value) >= Math.min(a, b) && Number(value) <= Math.max(a, b));
  const [from, to] = [query.number('openHour'), query.number('closeHour')];
  const found = town.places.filter(
    (place) =>
      oneOf(query.list('types'), place.type) &&
      query.list('businessDay').every((day) => place.businessDay.includes(day as WeekCode)) &&
      (from === undefined || place.isOpen24hour || place.openHour <= from) &&
      (to === undefined || place.isOpen24hour || place.closeHour >= to) &&
      oneOf(query.list('stateId'), place.stateId) &&
      oneOf(query.list('cityId'), place.cityId) &&
      oneOf(query.list('townId'), place.townId) &&
      query.list('amenityIds').every((id) => place.amenityIds.includes(Number(id))) &&
      (!query.flag('isOpen24hour') || place.isOpen24hour === true) &&
      within(place.x, left, right) &&
      within(place.y, top, bottom) &&
      (!keyword || place.name.includes(keyword)),
  );
  const byCost = query.text('searchOrder') === 'order_cost';
  found.sort((a, b) =>
    byCost ? (a.hourCost ?? 0) - (b.hourCost ?? 0) : a.name.localeCompare(b.name, 'ko'),
  );
  const average = (axis: 'x' | 'y') =>
    found.reduce((sum, place) => sum + Number(place[axis]), 0) / (found.length || 1);
  return {
    list: pageOf(found, query.page).map((place) => scored(town, place)),
    address: {
      stateId: query.text('stateId'),
      cityId: query.number('cityId'),
      townId: query.number('townId'),
    },
    avgX: average('x'),
    avgY: average('y'),
  };
}

function placeOf(town: Town, id: Id | undefined): StoredPlace {
  const place = town.places.get(id);
  if (!place) throw new Refusal('장소를 찾을 수 없어요.');
  return place;
}

function placeDetail({ town, query }: Call) {
  const place = placeOf(town, query.text('placeId'));
  const userId = query.text('userId');
  const reviews = reviewsOf(town, place).map((review) => reviewSeenBy(town, review, userId));
  return {
    item: {
      ...scored(town, place),
      amenity: amenities.filter(({ id }) => place.amenityIds.includes(id)),
      reservationMethod: 'phone',
      reviews,
      myReview: reviews.find(({ isMyReview }) => isMyReview),
    },
  };
}

function savePlaceReview({ town, body }: Call) {
  const written = body<PlaceReview>('review');
  const author = town.member(written.userId);
  const before = town.placeReviews.find(
    ({ userId, placeId }) => userId === author.id && sameId(placeId, written.placeId),
  );
  const review = town.placeReviews.add({
    ...written,
    createdAt: before?.createdAt ?? new Date().toISOString(),
    images: written.images?.map((image: Picture) => town.keepPicture(image)),
    id: before?.id ?? town.nextId(),
    userId: author.id,
    placeId: placeOf(town, written.placeId).id,
  });
  return { review: reviewSeenBy(town, review, author.id) };
}

export const placeOperations: Operations = {
  'GET /api/lesson/place': searchPlaces,
  'GET /api/lesson/place/detail': placeDetail,
  'GET /api/lesson/place/common': () => ({ item: commonCodes }),
  'POST /api/lesson/place/review': savePlaceReview,
  'PATCH /api/lesson/place/review': savePlaceReview,
  'POST /api/lesson/place/report': ({ town, body }) => {
    const report = body<{ images?: Picture[] }>('report');
    const images = report.images?.map((image) => town.keepPicture(image));
    town.log('placeReport', { ...report, images });
    return { alertMessage: '소중한 의견 감사해요. 확인 후 반영할게요.' };
  },
};
