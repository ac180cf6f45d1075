/*
 * Sets up one tutor with a consultation for each entry in a table of direct payment states. For
 * every entry a member, a request and a talk are made in that order, and the resulting offer is
 * then moved to the wanted state. The state is written straight onto the offer instead of being
 * reached step by step, so the table itself has to keep state and matching in agreement.
 */
import type { LessonMatching, MatchingState } from '@/records/matching';
import type { UserRole } from '@/records/user';
import { withFees } from '../deals';
import { gainsOf } from '../records/usageFee';
import { addTutor } from '../roles/lesson/introduction';
import type { Town } from '../town';
import { addMember, daysAgo, picture, post, SEOUL, talk } from './build';

interface Deal {
  userRole: UserRole;
  /** Of the member; the request has the same with a 1 behind it. */
  id: string;
  nickname: string;
  title: string;
  matchingState: MatchingState;
  /**
   * Left out while nothing has been registered, as for 313, whose offer then gets a state but no
   * matchings.
   */
  matching?: LessonMatching;
}

/** One consultation of 다온쌤 for each way in which lessons that are paid directly can stand. */
const deals: Deal[] = [
  {
    userRole: 'parent',
    id: '313',
    nickname: '하늘맘',
    title: '하늘이 초5 수학',
    matchingState: 'matching_ing',
  },
  {
    userRole: 'parent',
    id: '314',
    nickname: '이든아빠',
    title: '이든이 중1 영어',
    matchingState: 'matching_tutee',
    matching: {
      key: 5311,
      firstLessonDate: daysAgo(3).slice(0, 10),
      rewardLessonFee: 400_000,
      rewardBankName: '국민은행',
      rewardBankAccountHolder: '이든아빠',
      rewardBankAccountNumber: '12345678901234',
    },
  },
  {
    userRole: 'tutee',
    id: '213',
    nickname: '봄날',
    title: '고1 국어 내신',
    matchingState: 'matching_complete',
    matching: {
      key: 5312,
      firstLessonDate: daysAgo(10).slice(0, 10),
      lessonType: 'demo_class',
      demoAgree: true,
      lessonFee: 50_000,
      images: [picture('note')],
      vbankName: '국민은행',
      vbankAccountNumber: '901210005312',
      vbankAccountHolder: '벨모과외',
      completedAt: daysAgo(9),
      ...gainsOf(7500),
    },
  },
  {
    userRole: 'parent',
    id: '315',
    nickname: '라온맘',
    title: '라온이 고2 수학',
    matchingState: 'matching_payback',
    matching: {
      key: 5313,
      firstLessonDate: daysAgo(20).slice(0, 10),
      lessonType: 'normal',
      lessonFee: 600_000,
      images: [picture('note')],
      completedAt: daysAgo(19),
      ...gainsOf(150_000),
    },
  },
];

export function addDeals(town: Town) {
  const tutor = addMember(town, 'tutor', {
    id: '116',
    nickname: '다온쌤',
    phoneNumber: '01000000116',
    gender: 'F',
    authentications: [
      { type: 'auth_self', state: 'accept' },
      { type: 'auth_academic', state: 'accept' },
    ],
  });
  // The talks below name this tutor, so both the account and the tutor record are made once,
  // before the loop.
  addTutor(town, tutor, { lessonRequirementState: 'not_needed' });
  for (const { userRole, id, nickname, title, matchingState, matching } of deals) {
    const owner = addMember(town, userRole, {
      id,
      nickname,
      phoneNumber: `01000000${id}`,
      gender: nickname.endsWith('아빠') ? 'M' : 'F',
    });
    // Member 313 gets request 3131. It is 30 days old, the talk opens at 25 and the answers follow
    // at 24 and 23, so even the earliest first lesson, 20 days ago, comes after them.
    const request = post(town, owner, {
      id: `${id}1`,
      daysAgo: 30,
      title,
      requirementState: 'not_needed',
      gender: 'M',
      lessonGradeId: 4,
      canOfflineClass: true,
      subjectIds: ['208', '207'],
      address: { stateId: SEOUL, cityId: 1, townId: 3 },
      paymentMethod: 'direct',
    });
    const { offer } = talk(town, {
      tutor,
      request,
      startedBy: owner,
      since: 24 * 25,
      lines: [
        [tutor, '안녕하세요! 첫 수업 날짜를 정해볼까요?', 24 * 24],
        [owner, '네, 좋아요.', 24 * 23],
      ],
    });
    offer.matchingState = matchingState;
    if (!matching) continue;
    const { subjects } = offer;
    // Subjects are added only once a lessonType is known. For 314 there is none, so this is
    // undefined, and spreading it adds nothing.
    const taught = matching.lessonType && { subjects, subjectIds: subjects.map((one) => one.id) };
    // The fees are worked out last, over the matching together with its subjects.
    offer.matchings = [withFees({ ...matching, ...taught })];
  }
}
