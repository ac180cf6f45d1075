/*
 * Fills a town with academies in two separate lists, and with the banners that lead members
 * onward. Employers go to the job board's store under string ids, partners to the store that
 * learners search under numeric ids. Both kinds are built when the module loads, from one table of
 * places and from helpers that supply defaults, and fillAcademies then adds them to the town it is
 * given. Some schools stand in both lists, such as 8001 and partner 1, but nothing except the name
 * ties the two entries together, so a change to one must be repeated in the other.
 */
import type { PartnerAcademy } from '@/records/academy';
import { namedAddress } from '../codes';
import type { JobAcademy, StoredAdBanner, StoredPartner } from '../records/academy';
import type { Town } from '../town';
import { picture, SEOUL } from './build';

/**
 * State ids in the form that namedAddress takes; the city and town numbers below are read together
 * with them.
 */
const GYEONGGI = 'fecec79e-37d1-e411-9018-cafe0600b00b';
const DAEGU = 'e05a4491-37d1-e411-9018-cafe0600b00b';

const region = (stateId: string, cityId: number, townId: number) =>
  namedAddress({ stateId, cityId, townId });
/**
 * Each region is looked up once, at load, and the same object then serves every academy in that
 * place. The key is just a label for use in this module: the names that members read come from the
 * lookup.
 */
const places = {
  대치동: region(SEOUL, 1, 3),
  역삼동: region(SEOUL, 1, 10),
  중계동: region(SEOUL, 9, 67),
  서교동: region(SEOUL, 13, 103),
  서초동: region(SEOUL, 15, 141),
  잠실동: region(SEOUL, 18, 214),
  정자동: region(GYEONGGI, 90, 1690),
  범어동: region(DAEGU, 48, 789),
};
/**
 * Taken from the table's keys, so a misspelt place fails to compile, and a new one has to be
 * entered in the table first.
 */
type Place = keyof typeof places;

/**
 * Gives an employer plausible details derived from its id: '8001' gets the business number
 * 120-00-08001 and the phone number 02-000-8001. Since more is spread last, it replaces any
 * default, and a key given as undefined wipes the default out. That is how 8007 comes to have no
 * address or phone number.
 */
function academy(
  id: string,
  name: string,
  place: Place,
  more: Partial<JobAcademy> = {},
): JobAcademy {
  // The record holds the region twice, whole and as flat names, and both come from the same entry
  // so that they agree. A part that the lookup did not find leaves its name undefined.
  const { state, city, town } = places[place];
  return {
    id,
    academy_id: id,
    name,
    region: places[place],
    state_name: state?.name,
    city_name: city?.name,
    dong_name: town?.name,
    address: '햇살빌딩 3층',
    business_type: 'BUSINESS_TYPE_01',
    business_number: `120-00-0${id}`,
    owner_name: '원장',
    owner_phone: `02-000-${id}`,
    ...more,
  };
}

/** Those that look for tutors. */
const employers: JobAcademy[] = [
  academy('8001', '생각자람 수학학원', '대치동', {
    logo_url: picture('academy-maths').fileUrl,
    owner_name: '박서영',
    email: 'hello@sprout.example',
    homepage_url: 'https://sprout.example',
  }),
  academy('8002', '글마루 국어논술', '대치동', {
    logo_url: picture('academy-korean').fileUrl,
    owner_name: '최은재',
    homepage_url: 'https://geulmaru.example',
  }),
  academy('8003', '별하 영어학원', '잠실동', {
    logo_url: picture('academy-english').fileUrl,
    business_type: 'BUSINESS_TYPE_02',
    owner_name: '이나래',
    email: 'hire@byeolha.example',
  }),
  academy('8004', '한결 과학탐구', '서초동', {
    logo_url: picture('academy-science').fileUrl,
    owner_name: '정한결',
  }),
  academy('8005', '물결 코딩교실', '정자동', {
    logo_url: picture('academy-code').fileUrl,
    business_type: 'BUSINESS_TYPE_06',
    owner_name: '오지훈',
    homepage_url: 'https://wave.example',
  }),
  academy('8006', '도토리 초등보습', '서교동', {
    logo_url: picture('academy-kids').fileUrl,
    business_type: 'BUSINESS_TYPE_05',
    owner_name: '한미소',
  }),
  // Has told little of itself.
  academy('8007', '새터학원', '범어동', {
    address: undefined,
    business_type: undefined,
    business_number: undefined,
    owner_phone: undefined,
  }),
];

/**
 * Grades default to elementary and middle school, and subjects to none. Lists in more replace
 * these and are not merged with them, so partner 1 has to name all three grades to add high
 * school. Partner 6 keeps both defaults.
 */
const partner = (
  id: number,
  academyName: string,
  place: Place,
  more: Omit<PartnerAcademy, 'id'> & { hasLeft?: boolean },
): StoredPartner => ({
  id,
  academyName,
  address: places[place],
  grades: ['초등', '중등'],
  subjects: [],
  ...more,
});

/** Those that students and parents find. */
const partners: StoredPartner[] = [
  partner(1, '생각자람 수학학원', '대치동', {
    bannerTitle: '첫 달 레벨 테스트 무료',
    academyLogo: picture('academy-maths'),
    introTitle: '답보다 생각을 먼저 묻는 학원',
    introImages: [picture('academy-room'), picture('academy-timetable'), picture('academy-shelf')],
    addressEtc: '햇살빌딩 3층',
    grades: ['초등', '중등', '고등'],
    subjects: [{ name: '수학' }, { name: '사고력 수학' }],
    homepage: 'https://sprout.example',
  }),
  partner(2, '글마루 국어논술', '대치동', {
    bannerTitle: '벨모과외 회원은 교재비 무료',
    academyLogo: picture('academy-korean'),
    introTitle: '읽고, 말하고, 다시 쓰는 두 시간. 한 학기에 책 열두 권을 끝까지 읽습니다',
    introImages: [picture('academy-shelf')],
    addressEtc: '은행나무길 12, 2층',
    subjects: [{ name: '국어' }, { name: '논술' }],
  }),
  // Has sent neither a logo nor pictures.
  partner(3, '온빛 영어도서관', '역삼동', {
    bannerTitle: '영어책 대여 한 달 무료',
    introTitle: '하루 한 권, 소리 내어 읽는 영어',
    addressEtc: '2층',
    grades: ['초등'],
    subjects: [{ name: '영어' }],
    homepage: 'https://onbit.example',
  }),
  partner(4, '별하 영어학원', '잠실동', {
    bannerTitle: '형제자매 함께 다니면 10% 할인',
    academyLogo: picture('academy-english'),
    introTitle: '틀려도 끝까지 말해보는 교실',
    introImages: [picture('academy-room')],
    addressEtc: '물빛프라자 5층',
    subjects: [{ name: '영어' }, { name: '영어회화' }],
  }),
  partner(5, '도토리 초등보습', '서교동', {
    bannerTitle: '방학 특강 20% 할인',
    academyLogo: picture('academy-kids'),
    introTitle: '숙제까지 마치고 집에 가요',
    introImages: [picture('academy-room')],
    grades: ['초등'],
    subjects: [{ name: '국어' }, { name: '수학' }, { name: '영어' }, { name: '과학' }],
  }),
  partner(6, '한결 과학탐구', '중계동', { academyLogo: picture('academy-science'), hasLeft: true }),
  partner(7, '물결 코딩교실', '정자동', {
    bannerTitle: '첫 수업은 무료로 만나보세요',
    academyLogo: picture('academy-code'),
    introTitle: '게임을 하던 손으로 게임을 만들어요',
    introImages: [picture('academy-shelf')],
    addressEtc: '느티마을상가 204호',
    subjects: [{ name: '코딩' }],
    homepage: 'https://wave.example',
  }),
];

/**
 * Where a press leads is worked out from the address: one that starts with "http" opens in a web
 * view, and anything else, such as 'goods', counts as a screen of the app. The small line of text
 * comes first in the pair, the main line second.
 */
const banner = (
  id: number,
  isForTutors: boolean,
  [subTitle, mainTitle]: [string, string],
  landingUrl: string,
  imageUrl = picture('badge').fileUrl,
): StoredAdBanner => ({
  id,
  isForTutors,
  type: 'icon',
  subTitle,
  mainTitle,
  boldTitle: 'main',
  landingType: landingUrl.startsWith('http') ? 'webview' : 'inApp',
  landingUrl,
  imageUrl,
});

/**
 * One banner for tutors and one for the others. The first names no picture and so gets the badge.
 */
const banners = [
  banner(9001, true, ['벨모과외 선생님이라면', '명함과 홍보물을 무료로 받아보세요'], 'goods'),
  banner(
    9002,
    false,
    ['과외할 곳이 마땅치 않다면', '안심하고 만날 수 있는 과외장소 찾기'],
    'safePlace',
    picture('banner-3').fileUrl,
  ),
];

export function fillAcademies(town: Town) {
  employers.forEach((one) => town.jobAcademies.add(one));
  // What members do to them stays in this town.
  partners.forEach((one) => town.academies.add({ ...one }));
  banners.forEach((one) => town.adBanners.add(one));
}
