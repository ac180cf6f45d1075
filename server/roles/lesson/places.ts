/*
 * Answers the map and list search for lesson places, the page of one place, its reviews and
 * reports about it. A search filters the stored places, sorts them, cuts a page and only then
 * builds the short form of each. Score and review count are worked out from town.placeReviews at
 * every read, so a saved review shows in the next answer without any total to update. Reviews are
 * passed through a viewer-dependent form before they leave. The handlers share no state but the
 * town, and the table at the end ties them to their routes.
 */
import type { SafePlaceCommonCodes, SafePlaceReport } from '@/records/safePlace';
import type { WeekCode } from '@/records/schedule';
import type { Picture } from '@/records/user';
import { sameId, type Id } from '@/utils/ids';
import { GetSafeTutoringPlaceType } from '@/utils/labels';
import { Refusal, type Call, type Operations } from '../../call';
import { FILES } from '../../http';
import { pageOf } from '../../page';
import type { PlaceReview, StoredPlace } from '../../records/place';
import { districtAt } from '../../regions';
import type { Town } from '../../town';
import { memberSeenBy } from '../../views/account';
import { mentions, oneOf } from './search';

/** A map shows more than a list. */
const PAGE_SIZE = 200;

/* prettier-ignore */
const amenities = [
  '와이파이', '콘센트', '화이트보드', '주차', '프린터', '정수기', '엘리베이터', '냉난방',
].map((name, i) => ({ id: i + 1, name }));

/**
 * Amenity ids are positions counted from 1, so 와이파이 is 1 and 주차 is 4. The ids held in a place's
 * amenityIds and the icon file names both rest on them, so a new amenity belongs at the end of the
 * list; put in the middle, it would shift the meaning of all ids after it.
 */
const commonCodes: SafePlaceCommonCodes = {
  type: [
    { type: 'study', name: '스터디카페' },
    { type: 'cafe', name: '카페' },
    { type: 'gathering', name: '모임장소' },
  ],
  amenity: amenities,
  businessDay: ['mon', 'tue', 'wed', 'thu', 'fri', 'sat', 'sun'],
  feature: ['조용해요', '깨끗해요', '친절해요', '찾기 쉬워요', '안전해요', '수업하기 편해요'],
};

/**
 * Newest first. The dates are compared as ISO text, and a review without a date counts as an empty
 * text, which puts it last.
 */
const reviewsOf = (town: Town, place: StoredPlace) =>
  town.placeReviews
    .filter(({ placeId }) => placeId === place.id)
    .sort((a, b) => (b.createdAt ?? '').localeCompare(a.createdAt ?? ''));

/** A search tells less than the page of a place. */
const listed = (town: Town, place: StoredPlace) => {
  // The score and reviewCount taken here are the ones that scored works out, not whatever the
  // stored place may carry.
  const { id, name, type, x, y, thumbnail, tag, hourCost, score, reviewCount } = scored(
    town,
    place,
  );
  const told = { id, name, type, x, y, thumbnail, tag, hourCost, score, reviewCount };
  return { ...told, address: place.addressText, hours: place.businessHourText };
};

/**
 * The average is left unrounded: scores 5 and 4 give 4.5 with a count of 2. A place without
 * reviews gets 0, since dividing by its zero reviews would give NaN. The spread comes first so
 * that the computed values win over stored ones.
 */
function scored(town: Town, place: StoredPlace) {
  const reviews = reviewsOf(town, place);
  const sum = reviews.reduce((total, { score }) => total + score, 0);
  return {
    ...place,
    score: reviews.length ? sum / reviews.length : 0,
    reviewCount: reviews.length,
  };
}

/**
 * The author must still be among the members, because the membership level is read from the
 * account itself. Of the author's member view just five fields are passed on, so a field added to
 * that view does not show up in reviews by itself.
 */
function reviewSeenBy(town: Town, review: PlaceReview, viewerId?: string) {
  const author = town.members.get(review.userId)!;
  const { id, userRole, gender, isBlock, deletedAt } = memberSeenBy(town, author, viewerId);
  return {
    ...review,
    user: { id, userRole, gender, isBlock, deletedAt },
    membershipLevel: author.membership.level,
    isMyReview: sameId(review.userId, viewerId),
  };
}

/**
 * The part of the map that is asked for. It counts for more than the region, which may lie
 * elsewhere.
 */
function boxOf({ query }: Call) {
  const [left, right] = [query.number('xLeft'), query.number('xRight')];
  const [top, bottom] = [query.number('yTop'), query.number('yBottom')];
  // A box needs all four edges; with one missing, the search falls back to the region ids. The
  // test is for undefined, so an edge at 0 still counts.
  if (left === undefined || right === undefined || top === undefined || bottom === undefined)
    return;
  // The district is looked up at the middle of the box, with y before x. Edges 37.4 and 37.5 with
  // 127.05 and 127.06 ask for the point 37.45, 127.055.
  return {
    region: districtAt((top + bottom) / 2, (left + right) / 2),
    // The plus signs turn the coordinates into numbers before they are compared. Edges belong to
    // the box, and yTop has to be the larger of the two y values, or nothing fits.
    holds: ({ x, y }: StoredPlace) => +x >= left && +x <= right && +y >= bottom && +y <= top,
  };
}

/**
 * Several types widen the search, while several business days or amenities narrow it: a place must
 * have every one that is asked for. The box replaces the state, city and town filters altogether,
 * so region ids sent along with it do not exclude a place.
 */
function searchPlaces(call: Call) {
  const { town, query } = call;
  const box = boxOf(call);
  // Each word has to be found, but each may be found in a different text, so '대치 책갈피' can match
  // one word in the address and the other in the name. Without a keyword the list is empty and
  // every place passes.
  const words = (query.text('keyword') ?? '').split(/\s+/).filter(Boolean);
  // The wanted hours must lie within the opening hours: asking for 9 to 22 keeps a place open from
  // 8 to 23 and drops one that opens at 10. Places open round the clock pass whatever their stored
  // hours say.
  const [from, to] = [query.number('openHour'), query.number('closeHour')];
  const found = town.places.filter(
    (place) =>
      oneOf(query.list('types'), place.type) &&
      query.list('businessDay').every((day) => place.businessDay.includes(day as WeekCode)) &&
      (from === undefined || place.isOpen24hour || place.openHour <= from) &&
      (to === undefined || place.isOpen24hour || place.closeHour >= to) &&
      (box
        ? box.holds(place)
        : oneOf(query.list('stateId'), place.stateId) &&
          oneOf(query.list('cityId'), place.cityId) &&
          oneOf(query.list('townId'), place.townId)) &&
      query.list('amenityIds').every((id) => place.amenityIds.includes(Number(id))) &&
      (!query.flag('isOpen24hour') || place.isOpen24hour === true) &&
      words.every((word) =>
        mentions(word, place.name, place.addressText, GetSafeTutoringPlaceType(place.type)),
      ),
  );
  const byCost = query.text('searchOrder') === 'order_cost';
  // A place without a cost counts as 0 and so comes first when sorted by cost. Otherwise names go
  // in Korean order.
  found.sort((a, b) =>
    byCost ? (a.hourCost ?? 0) - (b.hourCost ?? 0) : a.name.localeCompare(b.name, 'ko'),
  );
  // Places without a coordinate would count as zero or NaN and spoil the average.
  const onMap = found.filter(({ x }) => x);
  // The centre is taken over all matches, not just the page that is sent. With no match the
  // divisor is 1, which gives 0 instead of NaN.
  const average = (axis: 'x' | 'y') =>
    onMap.reduce((sum, place) => sum + Number(place[axis]), 0) / (onMap.length || 1);
  return {
    list: pageOf(found, query.page, PAGE_SIZE).map((place) => listed(town, place)),
    address: {
      stateId: box?.region.stateId ?? query.text('stateId'),
      cityId: box?.region.cityId ?? query.number('cityId'),
      townId: box ? undefined : query.number('townId'),
    },
    // Who searches a part of the map has it before them.
    ...(!box && { avgX: average('x'), avgY: average('y') }),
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
  // The amenities come out in the order of the common list, and an id that the list does not know
  // is dropped. If none is left, the field is undefined rather than an empty list.
  const known = amenities.filter(({ id }) => place.amenityIds.includes(id));
  return {
    item: {
      ...scored(town, place),
      amenity: known.length
        ? known.map(({ id, name }) => ({ name, icon: { fileUrl: `${FILES}amenity-${id}.png` } }))
        : undefined,
      reviews,
      myReview: reviews.find(({ isMyReview }) => isMyReview),
    },
  };
}

/**
 * Serves both POST and PATCH, because it decides by itself whether the review is new: if the
 * author has already reviewed this place, the earlier id and creation date are used again,
 * otherwise new ones are made.
 */
function savePlaceReview({ town, body }: Call) {
  const written = body<PlaceReview>('review');
  const author = town.member(written.userId);
  const before = town.placeReviews.find(
    ({ userId, placeId }) => userId === author.id && sameId(placeId, written.placeId),
  );
  // The written fields are spread first, so id, dates and author from the body give way to the
  // values set below them.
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
    // The images are taken out of the report so that only what keepPicture returns goes into the
    // log.
    const { images, ...report } = body<SafePlaceReport>('report');
    const placeId = placeOf(town, report.placeId).id;
    const isKnown = town.logs.find(
      (entry) =>
        entry.kind === 'placeReport' &&
        sameId(entry.placeId as Id, placeId) &&
        sameId(entry.userId as Id, report.userId) &&
        entry.ment === report.ment,
    );
    // A repeat is the same member sending the same ment about the same place. It is answered
    // before the pictures are kept, so a second attempt stores nothing.
    if (isKnown) return { alertMessage: '이미 제보해주신 내용이에요. 확인 후 반영할게요.' };
    const kept = images?.map((image) => town.keepPicture(image));
    town.log('placeReport', { ...report, placeId, images: kept });
  },
};
