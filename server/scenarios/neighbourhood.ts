import type { StoredPlace } from '../records/place';
import type { Town } from '../town';
import { fillAcademies } from './academies';
import { daysAgo, picture, SEOUL } from './build';
import { fillJobs } from './jobs';

const place = (id: number, name: string, more: Partial<StoredPlace>): StoredPlace => ({
  id,
  name,
  type: 'study',
  x: '127.0586',
  y: '37.4969',
  stateId: SEOUL,
  cityId: 1,
  townId: 3,
  thumbnail: picture('banner-3'),
  tag: ['조용해요'],
  hourCost: 3000,
  amenityIds: [1, 2],
  addressText: '서울특별시 강남구 대치동',
  phoneNumber: '02-000-0000',
  isOpen24hour: false,
  businessDay: ['mon', 'tue', 'wed', 'thu', 'fri', 'sat', 'sun'],
  openHour: 9,
  closeHour: 23,
  businessHourText: '매일 09:00 - 23:00',
  capacityText: '2명부터 6명까지',
  description: '과외하기 좋은 밝고 조용한 공간이에요.',
  ...more,
});

/** What lies around the people: places to meet, academies and their jobs. */
export function fillNeighbourhood(town: Town) {
  town.places.add(place(1, '대치 햇살스터디', { isOpen24hour: true, tag: ['24시간', '1인석'] }));
  town.places.add(
    place(2, '카페 책갈피', {
      type: 'cafe',
      x: '127.0621',
      y: '37.4941',
      hourCost: 2000,
      businessDay: ['mon', 'tue', 'wed', 'thu', 'fri', 'sat'],
      businessHourText: '월요일부터 토요일까지 10:00 - 21:00',
      openHour: 10,
      closeHour: 21,
      amenityIds: [1, 4],
    }),
  );
  town.places.add(place(3, '도곡 모임방 둥지', { type: 'gathering', townId: 4, x: '127.0466' }));
  town.placeReviews.add({
    id: 7101,
    placeId: 1,
    userId: '301',
    comment: '문이 유리라 안이 보여서 마음이 놓여요.',
    score: 10,
    visitDate: daysAgo(20).slice(0, 10),
    feature: ['조용해요', '깨끗해요'],
    createdAt: daysAgo(19),
  });
  fillAcademies(town);
  fillJobs(town);
}
