/*
 * Posts the learners' lesson requests and returns one for each of four learners, for callers to
 * build on. postRequests works from the accounts made by addLearners, so the members have to be in
 * the town first. Two further requests, 2012 and 3012, are posted but not returned. The request of
 * 고래밥 is then completed with an extra profile, put together from the common code lists.
 */
import type { LessonRequestExtraProfile } from '@/records/request';
import { DefaultCommonCode } from '@/utils/codes/DefaultCommonCode';
import type { Town } from '../town';
import { picture, post, SEOUL } from './build';
import type { addLearners } from './members';

/**
 * The same ids as the home address in members.ts, in the flat form that requests take. Several
 * requests share this object.
 */
const daechi = { stateId: SEOUL, cityId: 1, townId: 3 };
/**
 * Used by 밤새는올빼미, whose request thus lies in another town than the member's own address.
 */
const jamsil = { stateId: SEOUL, cityId: 18, townId: 214 };

/**
 * Keeps the order of rows, not of names, and a name without a match is dropped silently. The rows
 * are the very objects of the common lists, which is why extraProfile copies a place before adding
 * etcPlace to it.
 */
const named = <T extends { name: string }>(rows: T[], ...names: string[]) =>
  rows.filter(({ name }) => names.includes(name));

/** A student who tells all there is to tell. */
const extraProfile = (): LessonRequestExtraProfile => ({
  listPlace: named(DefaultCommonCode.lessonRequestPlaces, '스터디룸', '기타 공간').map((place) =>
    place.name === '기타 공간' ? { ...place, etcPlace: '대치도서관 세미나실' } : place,
  ),
  schoolStateId: SEOUL,
  schoolStateName: '서울',
  schoolName: '대치고등학교',
  authSchool: {
    authSchoolState: 'approved',
    authSchoolName: '대치고등학교',
    authSchoolDocument: '학생증',
  },
  schoolGrade: '수학 3등급, 전체 평균 2.7등급',
  mockExamGrade: '23224',
  listPersonality: named(DefaultCommonCode.personalities, '차분한', '유머있는'),
  reason: '기말에서 미적분 1등급을 받고 싶어요.',
  extraPhoto: [picture('note'), picture('gorae')],
});

/**
 * Follows what addLearners returns, through a type import that leaves no dependency at run time.
 */
type Learners = ReturnType<typeof addLearners>;

export function postRequests(town: Town, { gorae, bamsae, seojun, jiwoo }: Learners) {
  // Spread into three requests. It agrees with the extraSchedule text of 2011, which speaks of
  // Monday, Wednesday and Friday evenings, so change the two together.
  const evenings = { monSchedule: true, wedSchedule: true, friSchedule: true };
  // An older request, 90 days back against 3 for 2011, so that 고래밥 has a past one beside the
  // current one.
  post(town, gorae, {
    id: '2012',
    daysAgo: 90,
    title: '영어 내신 단기 과외',
    requirementState: 'not_needed',
    gender: 'M',
    lessonGradeId: 4,
    lessonGradeDepartmentId: 2,
    canOfflineClass: true,
    subjectIds: ['308'],
    address: daechi,
    budgetPrice: 40,
    requestComment: '중간고사 대비 한 달만 부탁드려요.',
    ...evenings,
  });
  // Gives 서준맘 a second request for another child, posted 2 days ago, while the returned 3011 is 45
  // days old.
  post(town, seojun, {
    id: '3012',
    daysAgo: 2,
    title: '초3 둘째 영어 첫걸음',
    requirementState: 'thinking',
    gender: 'F',
    lessonGradeId: 12,
    canOfflineClass: true,
    subjectIds: ['301', '302'],
    address: daechi,
    budgetPrice: 30,
    requestComment: '노래를 좋아하는 아이예요. 놀이처럼 시작해 주실 분을 찾아요.',
    paymentMethod: 'direct',
    satSchedule: true,
  });
  // The keys repeat those of the learners. Ids are the member's id plus a digit, and 3011 is also
  // named in a notice to 서준맘, so it can't be renumbered here alone.
  const requests = {
    gorae: post(town, gorae, {
      id: '2011',
      daysAgo: 3,
      title: '고2 미적분, 기말 전까지 구해주세요!',
      requirementState: 'needed',
      gender: 'M',
      lessonGradeId: 4,
      lessonGradeDepartmentId: 2,
      canOfflineClass: true,
      canOnlineClass: true,
      subjectIds: ['208', '207'],
      address: daechi,
      budgetPrice: 60,
      extraSchedule: '학원이 없는 월수금 저녁 7시 이후',
      requestComment: '개념은 아는데 응용에서 막혀요. 질문 많이 해도 괜찮은 선생님이면 좋겠어요.',
      ...evenings,
    }),
    bamsae: post(town, bamsae, {
      id: '2021',
      daysAgo: 6,
      title: 'N수생 국어 비문학 잡아주실 분',
      requirementState: 'thinking',
      gender: 'F',
      lessonGradeId: 2,
      lessonGradeDepartmentId: 1,
      canOnlineClass: true,
      subjectIds: ['101', '105'],
      address: jamsil,
      budgetPrice: 999,
      requestComment: '새벽에 공부해요. 늦은 시간 화상 수업 가능하신가요?',
      tueSchedule: true,
      thuSchedule: true,
    }),
    seojun: post(town, seojun, {
      id: '3011',
      daysAgo: 45,
      title: '중2 아들 수학, 오래 함께할 선생님',
      requirementState: 'needed',
      gender: 'M',
      lessonGradeId: 7,
      canOfflineClass: true,
      subjectIds: ['201', '204'],
      address: daechi,
      budgetPrice: 50,
      requestComment: '수학에 자신감을 잃은 아이예요. 칭찬을 많이 해주세요.',
      paymentMethod: 'escrow',
      tueSchedule: true,
      thuSchedule: true,
    }),
    jiwoo: post(town, jiwoo, {
      id: '3021',
      daysAgo: 1,
      title: '초5 지우 영어책 같이 읽어주세요',
      requirementState: 'needed',
      gender: 'F',
      lessonGradeId: 10,
      canOfflineClass: true,
      subjectIds: ['301'],
      address: daechi,
      budgetPrice: 40,
      requestComment: '동화책은 좋아하는데 문법책은 싫어해요.',
      ...evenings,
    }),
  };
  // Set on the request that post returned rather than passed in, and just for this one, so the
  // other three show a request without these extras.
  requests.gorae.extraProfile = extraProfile();
  return requests;
}
