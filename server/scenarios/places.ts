/*
 * Fills the town with meeting places and reviews in two ways. fillPlaces adds a hand-written list
 * with its reviews, and scatterPlaces makes up further ones from region data and a roll function
 * passed in. Both rely on place(), which lays the facts of one place over the defaults of its
 * kind. Hand-written ids stay below 1000 and generated ones start there, so the two sets can live
 * in one town.
 */
import type { StoredPlace } from '../records/place';
import { centres, type Spot, towns } from '../regions';
import type { Town } from '../town';
import { namedAddress } from '../codes';
import { daysAgo, picture } from './build';

/**
 * Readonly through as const, so place() copies it into a fresh array for businessDay.
 */
const week = ['mon', 'tue', 'wed', 'thu', 'fri', 'sat', 'sun'] as const;
const photo = (name: string, source = '벨모과외 제공') => ({ ...picture(`place-${name}`), source });

/** What places of a kind have in common. */
const kinds = {
  study: {
    type: 'study',
    tag: ['스터디룸', '조용해요'],
    hourCost: 3000,
    safePlaceImage: [photo('study'), photo('room'), photo('lounge')],
    amenityIds: [1, 2, 3, 5, 8],
    capacityText: '1인석 24석, 스터디룸 2명부터 8명까지',
    safePlaceRoomInfo: [
      { roomSize: '2~4인실', roomAmount: 3 },
      { roomSize: '5~8인실', roomAmount: 1 },
    ],
    safePlaceRoomRateInfo: [
      { roomSize: '2~4인실', roomRate: 3000 },
      { roomSize: '5~8인실', roomRate: 5000 },
    ],
    description:
      '문이 유리로 되어 있어 안이 들여다보이는 스터디룸이에요. 방마다 화이트보드가 있고, 소리가 잘 새지 않아 소리 내어 읽는 수업도 편하게 할 수 있어요.',
    amenityText: '보드마카와 지우개는 카운터에서 빌릴 수 있어요.',
    caution: '음식물은 라운지에서만 드실 수 있어요.\n예약 시간 10분 전부터 입실할 수 있어요.',
    refundPolicy: '이용 하루 전까지 전액 환불, 당일에는 환불이 어려워요.',
  },
  cafe: {
    type: 'cafe',
    tag: ['넓은 테이블'],
    hourCost: 2000,
    safePlaceImage: [photo('cafe'), photo('window')],
    amenityIds: [1, 2, 8],
    capacityText: '2인석과 4인석, 모두 40석',
    description:
      '테이블 사이가 넓어 책을 펴기 좋은 카페예요. 평일 오후 4시까지는 한산해서 첫 상담을 하기에도 좋아요.',
    caution: '한 사람에 음료 한 잔을 주문해주세요.',
  },
  gathering: {
    type: 'gathering',
    tag: ['공공시설', '무료'],
    safePlaceImage: [photo('hall', '주민센터 제공'), photo('lounge', '주민센터 제공')],
    amenityIds: [1, 3, 6, 7],
    capacityText: '모임방 4개, 방마다 6명까지',
    safePlaceRoomInfo: [{ roomSize: '6인실', roomAmount: 4 }],
    description: '주민이면 누구나 빌릴 수 있는 모임 공간이에요. 안내 데스크에 늘 직원이 있어요.',
    caution: '사용한 뒤에는 의자를 제자리에 놓아주세요.',
  },
} satisfies Record<string, Partial<StoredPlace>>;

/**
 * An unknown id gives undefined despite the assertion, and near() then throws when it unpacks the
 * result.
 */
const spotOf = (townId: number) => towns.find((town) => town.townId === townId)!;

/**
 * Builds a record in layers, later ones winning: values derived from id and region, the defaults
 * of the kind, a thumbnail, then more. A key set to undefined in more wins too, which is how 삼성
 * 주민사랑방 loses its photos and description. The spread of kinds is shallow, so places of a kind
 * share their tag, amenityIds and image arrays unless more replaces them; replace such an array,
 * don't edit it in place.
 */
function place(
  id: number,
  name: string,
  kind: keyof typeof kinds,
  { latitude, longitude, ...region }: Spot,
  more: Partial<StoredPlace> = {},
): StoredPlace {
  const { state, city, town } = namedAddress(region);
  // The id drives the made-up details, so the same id gives the same address. Id 1 gets 4길 2, a
  // phone number ending in 0001, a collectedAt 21 days back and the image at index 1. x is
  // longitude and y is latitude, as text with five decimals. Region names that are missing drop
  // out of addressText without leaving a gap.
  return {
    id,
    name,
    x: longitude.toFixed(5),
    y: latitude.toFixed(5),
    ...region,
    addressText: [state?.name, city?.name, town?.name, `${(id % 90) + 3}길 ${(id % 40) + 1}`]
      .filter(Boolean)
      .join(' '),
    phoneNumber: `02-0000-${String(id).padStart(4, '0')}`,
    reservationMethod: 'phone',
    isOpen24hour: false,
    businessDay: [...week],
    openHour: 9,
    closeHour: 23,
    businessHourText: '매일 09:00 - 23:00',
    collectedAt: daysAgo(20 + (id % 60)),
    ...kinds[kind],
    thumbnail: kinds[kind].safePlaceImage[id % kinds[kind].safePlaceImage.length],
    ...more,
  };
}

/**
 * Spread into more, this turns the default reservationMethod 'phone' into 'both' and adds the
 * links.
 */
const booking = (id: number) => ({
  reservationMethod: 'both' as const,
  naverReservationLink: `https://booking.example/places/${id}`,
  mapUrl: `https://map.example/places/${id}`,
  reservationDescription:
    '전화로 빈 방을 확인한 뒤 예약해주세요.\n예약 안내: https://booking.example/help',
});
/**
 * Offsets are thousandths of a degree: near(3, -2.6, -1.4) lies 0.0026 south and 0.0014 west of
 * the town's point. Equal offsets from one town give equal x and y, which places 4 and 5 need to
 * share a marker.
 */
const near = (townId: number, north: number, east: number): Spot => {
  const { latitude, longitude, ...region } = spotOf(townId);
  return { ...region, latitude: latitude + north / 1000, longitude: longitude + east / 1000 };
};

/**
 * Built once when the module loads, so an unknown town or city id fails at import. fillPlaces
 * hands these same objects to whichever town it is given.
 */
const known = [
  place(1, '대치 햇살스터디', 'study', near(3, -2.6, -1.4), {
    ...booking(1),
    isOpen24hour: true,
    businessHourText: '공휴일에도 쉬지 않아요',
    tag: ['24시간', '1인석'],
    homepageUrl: 'https://sunstudy.example',
    locationSubway: '3호선 대치역 3번 출구에서 걸어서 4분',
    locationWalk: '은마아파트 건너편 햇살빌딩 3층. 1층에 약국이 있어요.',
  }),
  place(2, '카페 책갈피', 'cafe', near(3, -5.4, 2.1), {
    businessDay: ['mon', 'tue', 'wed', 'thu', 'fri', 'sat'],
    businessHourText: '월요일부터 토요일까지 10:00 - 21:00',
    openHour: 10,
    closeHour: 21,
    amenityIds: [1, 4],
  }),
  place(3, '도곡 모임방 둥지', 'gathering', near(4, 1.2, 0.6), { hourCost: 3000 }),
  // In the same house: one marker stands for both.
  place(4, '한티 스터디라운지', 'study', near(3, 1.5, -6.2), {
    ...booking(4),
    tag: ['스터디룸', '화이트보드', '역에서 2분'],
    hourCost: 4500,
    locationSubway: '수인분당선 한티역 1번 출구에서 걸어서 2분',
  }),
  place(5, '한티 북카페 느린오후', 'cafe', near(3, 1.5, -6.2)),
  place(6, '역삼 한칸스터디', 'study', near(10, 1.1, 1.9), {
    reservationMethod: 'naver',
    naverReservationLink: 'https://booking.example/places/6',
    phoneNumber: undefined,
    isOpen24hour: true,
    businessHourText: undefined,
    tag: ['24시간'],
  }),
  place(
    7,
    '강남역 11번 출구 앞 아주 넓고 조용한 프리미엄 스터디카페 배움터 본점',
    'study',
    near(10, -2.3, -8.1),
    {
      ...booking(7),
      hourCost: 6000,
    },
  ),
  place(8, '논현 작은서재', 'cafe', near(2, -1.8, 1.5)),
  // Has told next to nothing.
  place(9, '삼성 주민사랑방', 'gathering', near(5, 2.2, 1.1), {
    thumbnail: undefined,
    safePlaceImage: undefined,
    tag: undefined,
    amenityIds: [],
    capacityText: undefined,
    safePlaceRoomInfo: undefined,
    description: undefined,
    caution: undefined,
    collectedAt: undefined,
    reservationMethod: undefined,
  }),
  place(10, '개포 도서관옆 공부방', 'study', near(1, 1.3, -2.2), { hourCost: 2500 }),
  place(11, '압구정 창가자리', 'cafe', near(9, -1.6, -1.9)),
  place(12, '수서 배움마루', 'gathering', near(7, -1, -1.4)),
  // Nobody knows where exactly.
  place(13, '찾아가는 과외방 새싹', 'gathering', near(3, 0, 0), { x: '', y: '' }),
  place(14, '서초 스터디 온', 'study', near(141, 1.2, 1.6), booking(14)),
  place(15, '교대앞 카페 연필', 'cafe', near(141, 2.4, -2.1)),
  place(16, '반포 한강스터디', 'study', near(139, -0.7, 1.3), { hourCost: 4000 }),
  place(17, '양재 청년모임터', 'gathering', near(143, 1.5, -1.2)),
  place(18, '잠실 집중스터디', 'study', near(214, 1.1, 4.3), {
    ...booking(18),
    isOpen24hour: true,
  }),
  place(19, '송파 카페 모눈종이', 'cafe', near(211, -0.5, 1.4)),
  place(20, '성수 창고스터디', 'study', near(157, 1.2, -1.7), { hourCost: 5500 }),
  place(21, '서교동 카페 밑줄', 'cafe', near(103, 0.9, 1.5)),
  place(22, '신촌 과외하는 날', 'study', near(126, -2.5, -1.6), booking(22)),
  place(23, '중계 은행사거리 스터디룸', 'study', near(67, 1.2, 0.8), { hourCost: 3500 }),
  place(24, '목동 파란칠판', 'study', near(217, -2.1, 1.4), booking(24)),
  place(
    25,
    '정자 카페 나무그늘',
    'cafe',
    centres.find(({ cityId }) => cityId === 90)!,
  ),
  place(
    26,
    '범어 스터디숲',
    'study',
    centres.find(({ cityId }) => cityId === 48)!,
    booking(26),
  ),
  place(
    27,
    '해운대 바다스터디',
    'study',
    centres.find(({ cityId }) => cityId === 41)!,
  ),
];

/**
 * In order: id, place id, user id, score, days since the visit, comment, features. fillPlaces
 * unpacks by position, so a new column has to be added there too.
 */
const reviews = [
  [7101, 1, '301', 10, 20, '문이 유리라 안이 보여서 마음이 놓여요.', ['조용해요', '깨끗해요']],
  [7102, 2, '331', 7, 34, '', ['찾기 쉬워요']],
  [7103, 2, '102', 9, 12, '첫 상담을 여기서 했어요. 창가 자리가 특히 좋습니다.', ['친절해요']],
  [
    7104,
    4,
    '101',
    9,
    9,
    '방마다 화이트보드가 있어 수학 수업하기 좋아요.\n다만 주말 오후에는 금방 차니 하루 전에 꼭 예약하세요. 저는 토요일 2시에 갔다가 한 시간을 기다렸습니다.',
    ['조용해요', '수업하기 편해요'],
  ],
  [
    7105,
    4,
    '251',
    2,
    30,
    '옆방 소리가 다 들려요. 여기 말고 제가 아는 곳으로 오세요!!',
    ['찾기 쉬워요'],
  ],
  [7106, 4, '904', 8, 51, '기말고사 기간에 자주 갔어요.', ['깨끗해요', '친절해요', '조용해요']],
  [7107, 4, '333', 10, 15, '아이가 먼저 또 가자고 해요.', ['깨끗해요', '안전해요']],
  [7108, 7, '108', 8, 4, '자리가 많아요.', ['찾기 쉬워요']],
  [7109, 14, '302', 6, 44, '주차가 조금 불편했어요.', ['친절해요']],
  [7110, 18, '201', 9, 6, '밤늦게까지 해서 시험 기간에 최고예요', ['조용해요', '안전해요']],
] as const;

/** Safe places for lessons, and what members say of them. */
export function fillPlaces(town: Town) {
  for (const one of known) town.places.add(one);
  for (const [id, placeId, userId, score, days, comment, feature] of reviews) {
    // An empty comment is stored as undefined, as for 7102. The review is dated one day after the
    // visit: 7101 visited 20 days ago and wrote 19 days ago, so days should be at least 1.
    town.placeReviews.add({
      id,
      placeId,
      userId,
      score,
      comment: comment || undefined,
      feature: [...feature],
      visitDate: daysAgo(days).slice(0, 10),
      createdAt: daysAgo(days - 1),
      images: id === 7104 ? [picture('place-room'), picture('place-lounge')] : [],
    });
  }
}

const words = [
  '햇살',
  '책갈피',
  '배움',
  '연필',
  '나무',
  '한칸',
  '조용한',
  '파란',
  '모퉁이',
  '새벽',
];
/**
 * Needs an entry for whatever kind scatterPlaces can draw, since ends[kind] goes straight to pick.
 */
const ends = { study: ['스터디', '스터디룸'], cafe: ['카페', '북카페'], gathering: ['모임방'] };

/** Some hundred places all over the country. */
export function scatterPlaces(town: Town, roll: (sides: number) => number) {
  // roll(n) has to give a whole number from 0 to n - 1; n itself would read past the end of the
  // list.
  const pick = <T>(list: readonly T[]) => list[roll(list.length)];
  // Towns are listed twice, so each gets two places, a full pass apart. Centres in the state of
  // the first town are left out.
  const spots = [
    ...towns,
    ...towns,
    ...centres.filter(({ stateId }) => stateId !== towns[0].stateId),
  ];
  // The previous place's spot with its final coordinates, kept so that the next one can move in
  // with it.
  let last: Spot | undefined;
  for (const [index, spot] of spots.entries()) {
    // Starts above the hand-written ids 1 to 27, as 710000 does above reviews 7101 to 7110.
    const id = 1000 + index;
    // study is listed twice to get half of the draws.
    const kind = pick(['study', 'study', 'cafe', 'gathering'] as const);
    // Shifts by -0.0045 up to just under 0.0045 degrees: a roll of 0 gives -0.0045, a roll of 4500
    // gives 0.
    const away = () => (roll(9000) - 4500) / 1_000_000;
    // Every now and then two share a house.
    const isShared = last?.cityId === spot.cityId && roll(12) === 0;
    // Sharing takes over the last coordinates without a new shift, which would part the two. The
    // region still comes from spot, so the housemate may belong to another town of the same city.
    // roll(12) is drawn just when the cities match, so with a seeded roll, adding or moving a draw
    // changes the places after it.
    const { latitude, longitude } = isShared ? last! : spot;
    last = isShared
      ? { ...spot, latitude, longitude }
      : { ...spot, latitude: latitude + away(), longitude: longitude + away() };
    const { town: near, city } = namedAddress(spot);
    // includes compares by reference, so it needs spot itself and not the copy in last. Entries
    // from towns are named after the town, centres after the city, and of a name with spaces the
    // last word is kept.
    const where = (towns.includes(spot) ? near : city)?.name.split(' ').at(-1);
    // Study rooms cost 2000 to 6000 in steps of 500; a roll of 3 gives 3500. For other kinds the
    // explicit undefined overrides the defaults, so a cafe made here loses the 2000 of its kind.
    const hourCost = kind === 'study' ? 2000 + roll(9) * 500 : undefined;
    const name = `${where} ${pick(words)} ${pick(ends[kind])}`;
    // A roll of 0 spreads to nothing and leaves the place with 'phone'; a roll of 1 adds the
    // booking details.
    town.places.add(place(id, name, kind, last, { ...(roll(2) && booking(id)), hourCost }));
    // Rolls of 1 and 2 skip the review, which leaves one for about a third of the places.
    if (roll(3)) continue;
    // The visit lies 3 to 62 days back and the writing 2, so no review comes before its visit.
    // Scores run from 5 to 10.
    town.placeReviews.add({
      id: 710_000 + index,
      placeId: id,
      userId: String(200_001 + roll(4000)),
      score: 5 + roll(6),
      feature: ['조용해요'],
      visitDate: daysAgo(3 + roll(60)).slice(0, 10),
      createdAt: daysAgo(2),
    });
  }
}
