/*
 * Fills a town with one maths tutor and seven people who look for lessons, each with a posted
 * request. addSeekers creates the tutor first, then turns each entry of the list into a member and
 * that member's request, and last opens talks and sets bookmarks between some of them and the
 * tutor. The position in the list drives the ids, dates and budgets, and also which part an entry
 * plays in the talks. A member has to exist before the request, and the request before a talk
 * about it.
 */
import type { LessonRequestBody } from '@/records/request';
import { addTutor } from '../roles/lesson/introduction';
import type { Account } from '../records/account';
import type { Town } from '../town';
import { addMember, hoursAgo, post, SEOUL, talk } from './build';
import { minji } from './tutors';

/**
 * City 1 is also the one city in the searching tutor's addresses, so each request lies in the area
 * where that tutor teaches.
 */
const gangnam = (townId: number) => ({ stateId: SEOUL, cityId: 1, townId });

/** Teaches maths, and has an offer in every state that a search for students shows. */
function addSearchingTutor(town: Town): Account {
  // isFullyAuthenticated in the account view holds only when both of these are accepted.
  const account = addMember(town, 'tutor', {
    id: '106',
    nickname: '가람쌤',
    phoneNumber: '01000000106',
    gender: 'M',
    birthday: '2002-02-20',
    authentications: [
      { type: 'auth_self', state: 'accept' },
      { type: 'auth_academic', state: 'accept' },
    ],
  });
  const tutor = addTutor(town, account, {
    univInfo: {
      id: 119,
      name: '고려대학교',
      shortName: '고려대',
      campus: { id: 145, name: '본교', department: { id: 5477, name: '국어국문학과' } },
    },
    univGrade: { id: 21, name: '21학번' },
    attendingState: 'attending',
    isEscrowAgreed: true,
    classInfo: {
      satSchedule: true,
      sunSchedule: true,
      simpleIntroduction: '주말에 몰아서 끝내는 중등 수학',
      canOfflineClass: true,
      canOnlineClass: true,
      subjects: [{ id: '201', name: '수학', isSpecialized: true }],
      minPayPrice: 35,
      demoClassState: 'free',
      addresses: [
        {
          id: SEOUL,
          name: '서울특별시',
          shortName: '서울',
          cities: [{ id: 1, name: '강남구' }],
        },
      ],
    },
  });
  // Cloned, so that a later change to this tutor's documents does not reach the constant that is
  // shared through minji.
  tutor.listAuthDoc = structuredClone(minji.listAuthDoc);
  return account;
}

type Seeker = Omit<LessonRequestBody, 'id'> & {
  nickname: string;
  /**
   * Left out, the member is added as a tutee.
   */
  role?: 'parent';
  /** That of who asks. */
  ownGender?: 'M' | 'F';
};

/**
 * Order matters: addSeekers names the first six by position. The seventh gets a request, but no
 * talk and no bookmark.
 */
const seekers: Seeker[] = [
  { nickname: '파란우산', title: '중3 수학 선행', gender: 'F', lessonGradeId: 6 },
  { nickname: '별이엄마', title: '중1 첫 수학', gender: 'M', lessonGradeId: 8, role: 'parent' },
  { nickname: '새벽별', title: '고1 수학 내신', gender: 'M', lessonGradeId: 5 },
  { nickname: '하루한장', title: '중2 도형이 어려워요', gender: 'F', lessonGradeId: 7 },
  {
    nickname: '솔이아빠',
    title: '초6 수학, 중학교 준비',
    gender: 'F',
    lessonGradeId: 9,
    role: 'parent',
    ownGender: 'M',
  },
  { nickname: '김밥천사', title: '고1 모의고사 대비', gender: 'F', lessonGradeId: 5 },
  { nickname: '달리는거북이', title: '고3 수학 마지막 정리', gender: 'M', lessonGradeId: 3 },
];

/**
 * Speaks to 하루한장 by nickname, so it has to go to the fourth entry, the one addSeekers calls sent.
 */
const long = `안녕하세요, 도형을 눈으로 보게 해드리는 가람쌤입니다.
하루한장님처럼 보조선에서 막히는 학생들과 이렇게 공부해왔어요.
- 종이를 접고 잘라 성질 찾기
- 찾은 성질을 내 말로 증명하기
- 학교 기출로 서술형 다듬기
첫 수업은 부담 없이 무료로 만나보세요!`;

/** Enough people who look for a tutor of maths to fill a screen. */
export function addSeekers(town: Town, otherTutor: Account) {
  const tutor = addSearchingTutor(town);
  // The fields named here describe the member; what remains in written describes the request.
  const posted = seekers.map(({ nickname, role, ownGender, ...written }, i) => {
    // Without ownGender a parent counts as F, and a tutee takes the gender given for the request.
    // 별이엄마 is therefore F, although that request says M.
    const owner = addMember(town, role ?? 'tutee', {
      id: String(230 + i),
      nickname,
      phoneNumber: `01000000${230 + i}`,
      gender: ownGender ?? (role === 'parent' ? 'F' : written.gender),
      accessedAt: hoursAgo(i * 5 + 1),
    });
    // written is spread last, so an entry's own fields win over these defaults. At i = 2 the
    // request has id 2330, is 10 days old, is in the state thinking, allows online lessons, lies
    // in town 5 and has a budget of 40.
    const request = post(town, owner, {
      id: String(2310 + i * 10),
      daysAgo: 8 + i,
      requirementState: i % 3 === 2 ? 'thinking' : 'needed',
      canOfflineClass: true,
      canOnlineClass: i % 2 === 0,
      subjectIds: i % 2 === 0 ? ['201'] : ['201', '204'],
      address: gangnam(3 + (i % 3)),
      budgetPrice: 30 + i * 5,
      requestComment: '차근차근 알려주실 선생님을 찾아요.',
      satSchedule: true,
      ...written,
    });
    return { owner, request };
  });

  const [fresh, asked, read, sent, silent, busy] = posted;
  const offers = [
    { ...asked, since: 30, startedBy: asked.owner },
    {
      ...read,
      since: 40,
      startedBy: tutor,
      comment: '주말 오전에 두 시간씩, 개념 노트부터 함께 만들어요.',
    },
    { ...sent, since: 20, startedBy: tutor, comment: long },
    {
      ...silent,
      since: 24 * 16,
      startedBy: tutor,
      comment: '초6 겨울이 중학교 수학의 출발선이에요. 같이 준비해요!',
    },
  ].map((told) => talk(town, { tutor, lines: [], ...told }).offer);
  // map keeps the order of the list above, so index 1 is the talk about read. Adding a talk before
  // it would confirm another offer.
  offers[1].isConfirmed = true;
  const since = 50;
  // This talk is with the other tutor, so the request is already in discussion while the searching
  // tutor has no offer on it.
  talk(town, { tutor: otherTutor, request: busy.request, startedBy: busy.owner, since, lines: [] });

  // The seeker sets the mark and the tutor is its target. fresh ends up with a bookmark but no
  // talk, asked and silent with both.
  for (const { owner } of [fresh, asked, silent]) {
    town.setMark(town.bookmarks, owner.id, tutor.id, true);
  }
}
