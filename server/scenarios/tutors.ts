/*
 * Holds four sample tutor profiles as plain constants, along with the small helpers that build
 * their regions, subjects and weekly schedules. The profiles are partial and differ on purpose in
 * what they leave out, so together they cover full and sparse data, online and offline teaching,
 * and documents in different states. They are module-level objects, so whoever changes one in
 * place changes it for every importer. The seekers scenario clones the documents of minji for that
 * reason.
 */
import type { ClassInfo, LessonTutor, TutorRegion } from '@/records/tutor';
import { SEOUL, picture } from './build';

/**
 * Puts the given cities under the single region of Seoul. Each call makes a new array and region,
 * but the city objects are the shared constants below.
 */
const seoul = (...cities: { id: number; name: string }[]): TutorRegion[] => [
  { id: SEOUL, name: '서울특별시', shortName: '서울', cities },
];
/**
 * The same city id stands in the seekers scenario, both in its requests and in its tutor's
 * addresses, so the two have to stay equal for the places to match.
 */
const gangnam = { id: 1, name: '강남구' };
const seocho = { id: 15, name: '서초구' };
const songpa = { id: 18, name: '송파구' };
const mapo = { id: 13, name: '마포구' };

/**
 * Subjects count as not specialized unless the third argument says so: subject('206', '수학Ⅰ') gives
 * isSpecialized false, not undefined.
 */
const subject = (id: string, name: string, isSpecialized = false) => ({ id, name, isSpecialized });

/**
 * Days without lessons are left out rather than set to false, so a reader of the profile has to
 * treat a missing day like one that is not offered.
 */
const weekdays: ClassInfo = {
  monSchedule: true,
  tueSchedule: true,
  wedSchedule: true,
  thuSchedule: true,
  friSchedule: true,
};
/**
 * Shares no key with weekdays, so spreading both, as doyun does, gives all seven days in either
 * order.
 */
const weekend: ClassInfo = { satSchedule: true, sunSchedule: true };

/**
 * The fullest of the four profiles, the only one with a pass note, lesson photos and priority
 * addresses. The priority addresses name 강남구, which is also among the addresses. All three
 * documents are approved, and addSeekers copies them for its own tutor, so a change of state here
 * shows there too.
 */
export const minji: Partial<LessonTutor> = {
  univInfo: {
    id: 127,
    name: '서울대학교',
    shortName: '서울대',
    campus: { id: 150, name: '본교', department: { id: 6042, name: '수학교육과' } },
  },
  univGrade: { id: 23, name: '23학번' },
  attendingState: 'attending',
  highschool: {
    id: 12068,
    name: '숙명여자고등학교',
    address: { state: { name: '서울특별시', shortName: '서울' } },
  },
  openHighSchool: true,
  listPersonality: [
    { id: '077f7c32-37d1-e411-9018-cafe0600b00b', name: '차분한' },
    { id: '99c61a42-37d1-e411-9018-cafe0600b00b', name: '상냥한' },
  ],
  academyRequirementState: 'get',
  lessonRecruitmentCount: 1,
  isEscrowAgreed: true,
  isPopular: true,
  ranking: 1,
  longTermGrade: '3s',
  openWebProfile: true,
  passNote: {
    passCategory: { id: 1, name: '수시' },
    passType: { id: 2, name: '학생부종합' },
    highschoolType: '일반고',
    score: '내신 1.2 / 모의고사 11211',
    spec: '수학 동아리 부장, 교내 수학 멘토링 3년',
    ment: '3년 동안 친구들의 수학 멘토를 했던 경험을 자기소개서에 담았어요. 가르치며 배운 것이 저를 합격으로 이끌었답니다.',
    openPassSugi: true,
  },
  classInfo: {
    ...weekdays,
    simpleIntroduction: '수학이 무서운 학생도 "아하!" 하게 만드는 수업',
    canOfflineClass: true,
    canOnlineClass: true,
    subjects: [
      subject('201', '수학', true),
      subject('204', '수학내신', true),
      subject('206', '수학Ⅰ'),
      subject('207', '수학Ⅱ'),
      subject('208', '미적분', true),
    ],
    minPayPrice: 50,
    payDescription: '주 2회, 회당 2시간 기준이에요. 시험 기간 보충은 따로 받지 않아요.',
    extraSchedule: '평일 저녁 6시 이후가 좋아요.',
    demoClassState: 'free',
    addresses: seoul(gangnam, seocho, songpa),
    priorityAddresses: seoul(gangnam),
    subjectDescription:
      '개념은 그림으로, 문제는 손으로! 매 수업 10분은 지난 시간 오답을 스스로 설명하는 시간이에요.',
    classDescription: '학생이 설명하고 제가 질문하는 거꾸로 수업으로 진행해요.',
    onlineClassDescription:
      '태블릿 필기를 실시간으로 나누고, 수업 영상은 한 달 동안 다시 볼 수 있어요.',
    differentiation: '수업이 없는 날에도 질문 사진을 보내면 24시간 안에 풀이를 보내드려요.',
    appeal: '지난 학기 담당 학생 네 명 중 세 명이 두 등급 이상 올랐어요.',
    photos: [{ id: 9001, ...picture('note') }],
  },
  listAuthDoc: [
    { id: 9101, docType: 'IN_SCHOOL_CERTIFICATE', state: 'approved', docIssuedAt: '2026-11-02' },
    { id: 9102, docType: 'ONLINE_BUSINESS_LICENSE', state: 'approved' },
    { id: 9103, docType: 'BUSINESS_LICENSE', state: 'approved' },
  ],
};

/**
 * Covers a tutor who has graduated, teaches only offline and asks for pay for the demo lesson. The
 * one document is rejected, so it carries the reason and the photo that was sent, and unlike those
 * of minji it has no id.
 */
export const doyun: Partial<LessonTutor> = {
  univInfo: {
    id: 150,
    name: '연세대학교',
    shortName: '연세대',
    campus: { id: 181, name: '본교', department: { id: 7106, name: '영어영문학과' } },
  },
  univGrade: { id: 19, name: '19학번' },
  attendingState: 'graduate',
  highschool: {
    id: 13486,
    name: '휘문고등학교',
    address: { state: { name: '서울특별시', shortName: '서울' } },
  },
  listPersonality: [{ id: '087f7c32-37d1-e411-9018-cafe0600b00b', name: '유머있는' }],
  academyRequirementState: 'want',
  ranking: 2,
  longTermGrade: '2s',
  listAuthDoc: [
    {
      docType: 'TUTORING_LICENSE',
      state: 'rejected',
      rejectMent: '교육지원청 날인이 보이지 않아요.',
      authPhotos: [picture('note')],
    },
  ],
  classInfo: {
    ...weekdays,
    ...weekend,
    simpleIntroduction: '웃다 보면 지문이 읽히는 영어',
    canOfflineClass: true,
    canOnlineClass: false,
    subjects: [
      subject('301', '영어', true),
      subject('305', '영어독해', true),
      subject('308', '영어내신'),
      subject('309', '수능영어'),
    ],
    minPayPrice: 40,
    demoClassState: 'pay',
    addresses: seoul(gangnam, mapo),
    subjectDescription: '초등은 원서 읽기, 중고등은 학교 프린트까지 챙기는 내신 수업이에요.',
    appeal: '토론 동아리에서 배운 말하기로 수행평가까지 함께 준비해요.',
  },
};

/**
 * Covers a tutor who teaches only online, so classInfo has no addresses at all. Ranking, long-term
 * grade and high school are missing too, and readers have to cope with each being undefined. One
 * document is rejected with a reason while the other still waits, so both states appear in one
 * list.
 */
export const haeun: Partial<LessonTutor> = {
  univInfo: {
    id: 136,
    name: '이화여자대학교',
    shortName: '이화여대',
    campus: { id: 166, name: '본교', department: { id: 6461, name: '컴퓨터공학과' } },
  },
  univGrade: { id: 25, name: '25학번' },
  attendingState: 'attending',
  academyRequirementState: 'no',
  listAuthDoc: [
    {
      docType: 'ONLINE_BUSINESS_LICENSE',
      state: 'rejected',
      rejectMent: '구청 날인이 보이지 않아요.',
      authPhotos: [picture('note')],
    },
    { docType: 'BUSINESS_LICENSE', state: 'waiting', authPhotos: [picture('note')] },
  ],
  classInfo: {
    ...weekend,
    simpleIntroduction: '과학은 질문에서 시작해요',
    canOfflineClass: false,
    canOnlineClass: true,
    subjects: [subject('402', '통합과학', true), subject('403', '물리학')],
    minPayPrice: 30,
    demoClassState: 'free',
    subjectDescription: '집에 있는 물건으로 실험하고, 그래프로 정리해요.',
  },
};

/**
 * Covers a tutor on leave who offers no demo lesson and has no document list, which leaves
 * listAuthDoc undefined rather than empty. 송파구 comes before 강남구 in the addresses, the reverse of
 * their order in minji.
 */
export const taeo: Partial<LessonTutor> = {
  univInfo: {
    id: 119,
    name: '고려대학교',
    shortName: '고려대',
    campus: { id: 145, name: '본교', department: { id: 5477, name: '국어국문학과' } },
  },
  univGrade: { id: 22, name: '22학번' },
  attendingState: 'rest',
  ranking: 3,
  longTermGrade: '1s',
  isEscrowAgreed: true,
  classInfo: {
    ...weekdays,
    simpleIntroduction: '글이 길어도 길을 잃지 않는 국어',
    canOfflineClass: true,
    canOnlineClass: true,
    subjects: [subject('101', '국어', true), subject('103', '수능국어', true)],
    minPayPrice: 45,
    demoClassState: 'impossible',
    addresses: seoul(songpa, gangnam),
    subjectDescription: '지문 하나를 세 번 다르게 읽는 연습을 해요.',
  },
};
