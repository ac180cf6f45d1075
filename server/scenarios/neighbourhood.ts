import type { JobOffer } from '../records/academy';
import type { StoredPlace } from '../records/place';
import type { Town } from '../town';
import { daysAgo, hoursAgo, picture, SEOUL } from './build';

const seoul = { id: SEOUL, name: '서울특별시', shortName: '서울' };
const gangnam = { id: 1, name: '강남구' };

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

const job = (id: number, academyId: string, title: string, subject: string): JobOffer => ({
  id,
  academyId,
  title,
  wish: '학생들과 오래 함께할 선생님을 기다려요.',
  recruit_method_1: '서류',
  recruit_method_2: '시범 강의',
  recruit_method_3: '면접',
  list_document: ['이력서'],
  list_department: [
    {
      work_type: '파트타임',
      subject_name: subject,
      offer_count: 1,
      list_target: ['중등', '고등'],
      working_time_start: '17:00',
      working_time_end: '21:00',
      list_working_day: ['월', '수', '금'],
      list_salary: [{ salary_type: 'SALARY_TYPE_03', salary_min: 2.5, salary_max: 4 }],
    },
  ],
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
  town.academies.add({
    id: 1,
    academyName: '생각자람 수학학원',
    bannerTitle: '첫 달 레벨 테스트 무료',
    academyLogo: picture('academy-maths'),
    introTitle: '답보다 생각을 먼저 묻는 학원',
    introImages: [picture('note')],
    address: { state: seoul, city: gangnam, town: { id: 3, name: '대치동' } },
    addressEtc: '1층',
    grades: ['초등', '중등'],
    subjects: [{ name: '수학' }],
  });
  for (const [academy_id, name, logo] of [
    ['8001', '생각자람 수학학원', 'academy-maths'],
    ['8002', '글마루 국어논술', 'academy-korean'],
  ]) {
    town.jobAcademies.add({
      id: academy_id,
      academy_id,
      name,
      logo_url: picture(logo).fileUrl ?? '',
      state_name: '서울특별시',
      city_name: '강남구',
      dong_name: '대치동',
      address: '1층',
      business_type: 'BUSINESS_TYPE_01',
      owner_name: '원장',
      owner_phone: '020000000',
    });
  }
  town.jobOffers.add(job(8101, '8001', '중등 수학 선생님을 모셔요', '수학'));
  town.jobOffers.add(job(8102, '8002', '주말 논술 첨삭 선생님', '국어'));
  town.jobApplies.add({
    id: 8201,
    tutorId: '101',
    jobOfferId: 8101,
    apply_type: 'academy',
    lastReadId: 0,
    isAlarmed: true,
    isBookmarked: false,
    hasLeft: false,
    messages: [
      {
        id: 8301,
        academy_id: '8001',
        message: '안녕하세요, 소개서를 보고 연락드렸어요. 주 2회 중등반을 맡아주실 수 있을까요?',
        send_at: hoursAgo(30),
      },
    ],
  });
}
