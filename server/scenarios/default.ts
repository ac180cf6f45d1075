import type { EscrowClass } from '@/records/escrow';
import type { AuthenticationItem, AuthenticationState } from '@/records/verification';
import type { Account } from '../records/account';
import { addTutor } from '../roles/lesson/tutors';
import type { Town } from '../town';
import type { Person } from '.';
import { addMember, daysAgo, hoursAgo, picture, post, SEOUL, talk } from './build';
import { fillNeighbourhood } from './neighbourhood';
import { doyun, haeun, minji, taeo } from './tutors';

/** Numbers that begin with 0100 are given to nobody: no real phone is meant. */
export const people: Person[] = [
  { role: '선생님', name: '민지쌤', phoneNumber: '01000000101' },
  { role: '선생님', name: '도윤쌤', phoneNumber: '01000000102' },
  { role: '학생', name: '고래밥', phoneNumber: '01000000201' },
  { role: '학부모', name: '서준맘', phoneNumber: '01000000301' },
  { role: '학부모', name: '지우아빠', phoneNumber: '01000000302', note: '선생님 계정도 있어요' },
];

const studies = (state: AuthenticationState, rejectMent?: string): AuthenticationItem[] => [
  { type: 'auth_self', state: 'accept' },
  { type: 'auth_academic', state, rejectMent },
];
const daechi = { stateId: SEOUL, cityId: 1, townId: 3 };
const jamsil = { stateId: SEOUL, cityId: 18, townId: 214 };

/** A corner of Seoul where everyone knows someone. */
export function fill(town: Town) {
  const tutors = addTutors(town);
  const { gorae, bamsae, seojun, jiwoo } = addLearners(town);
  const requests = postRequests(town, { gorae, bamsae, seojun, jiwoo });

  startClass(town, tutors.minji, seojun, requests.seojun);
  talk(town, {
    tutor: tutors.minji,
    request: requests.gorae,
    startedBy: gorae,
    since: 50,
    lines: [
      [tutors.minji, '안녕하세요! 미적분 어디가 제일 막히세요?', 49],
      [gorae, '치환적분이요... 보면 알겠는데 혼자 하면 모르겠어요 ㅠㅠ', 48],
      [tutors.minji, '다들 거기서 한 번 넘어져요. 시범 수업으로 같이 풀어볼까요?', 47],
      [gorae, '좋아요! 토요일 오후 3시 괜찮으세요?', 5],
      [gorae, '아 그리고 교재는 학교 프린트로 해도 될까요?', 4.9],
    ],
  }).offer.showProgressPopup = true;
  talk(town, {
    tutor: tutors.doyun,
    request: requests.jiwoo,
    startedBy: tutors.doyun,
    since: 20,
    comment:
      '지우가 영어 동화책을 좋아한다고 하셔서 바로 연락드렸어요. 초등 원서 읽기 수업을 3년째 하고 있습니다. 첫 수업은 지우가 고른 책으로 시작하면 어떨까요?',
    lines: [],
  });
  talk(town, {
    tutor: tutors.taeo,
    request: requests.bamsae,
    startedBy: tutors.taeo,
    since: 70,
    comment: '재수 시절 국어 4등급에서 1등급까지 올린 방법을 그대로 알려드릴게요.',
    lines: [
      [bamsae, '헉 어떻게요...?', 60],
      [tutors.taeo, '지문에 밑줄을 안 긋는 것부터 시작했어요 ㅎㅎ 자세히 이야기해요!', 59],
    ],
  });

  for (const [fan, tutor] of [
    [seojun, tutors.minji],
    [seojun, tutors.doyun],
    [gorae, tutors.minji],
    [jiwoo, tutors.haeun],
  ]) {
    town.setTie(town.bookmarks, fan.id, tutor.id, true);
  }
  fillNeighbourhood(town);
}

function addTutors(town: Town) {
  const add = (who: Parameters<typeof addMember>[2], written: Parameters<typeof addTutor>[2]) => {
    const account = addMember(town, 'tutor', who);
    addTutor(town, account, written);
    return account;
  };
  return {
    minji: add(
      {
        id: '101',
        nickname: '민지쌤',
        phoneNumber: '01000000101',
        gender: 'F',
        birthday: '2004-05-12',
        primaryProfileImage: picture('minji'),
        authentications: studies('accept'),
        matchingCount: 14,
        averagePay: 520_000,
        temperatureChat: 41.2,
        temperatureLesson: 43.5,
        membership: { level: 3, point: 268_000 },
      },
      minji,
    ),
    doyun: add(
      {
        id: '102',
        nickname: '도윤쌤',
        phoneNumber: '01000000102',
        gender: 'M',
        birthday: '2000-09-03',
        primaryProfileImage: picture('doyun'),
        authentications: studies('accept'),
        matchingCount: 6,
        averagePay: 410_000,
        temperatureChat: 38.1,
        membership: { level: 1, point: 74_000 },
      },
      doyun,
    ),
    haeun: add(
      {
        id: '103',
        nickname: '하은쌤',
        phoneNumber: '01000000103',
        gender: 'F',
        birthday: '2006-01-27',
        primaryProfileImage: picture('haeun'),
        authentications: studies('reject', '학생증의 학과 이름이 보이지 않아요. 다시 올려주세요.'),
      },
      haeun,
    ),
    // The same person as 지우아빠: the number opens the choice between two accounts.
    taeo: add(
      {
        id: '104',
        nickname: '태오쌤',
        phoneNumber: '01000000302',
        gender: 'M',
        birthday: '1987-11-20',
        authentications: studies('accept'),
        matchingCount: 3,
        averagePay: 450_000,
      },
      taeo,
    ),
  };
}

function addLearners(town: Town) {
  const address = {
    state: { id: SEOUL, name: '서울특별시', shortName: '서울' },
    city: { id: 1, name: '강남구' },
    town: { id: 3, name: '대치동' },
  };
  addMember(town, 'tutee', {
    id: '901',
    nickname: '멈춘시계',
    phoneNumber: '01000000901',
    isBlack: true,
    blackReason: '연락처를 반복해서 공유하여 이용이 정지되었어요.',
  });
  addMember(town, 'tutee', {
    id: '902',
    nickname: '안녕히',
    phoneNumber: '01000000902',
    deletedAt: daysAgo(1),
  });
  return {
    gorae: addMember(town, 'tutee', {
      id: '201',
      nickname: '고래밥',
      phoneNumber: '01000000201',
      gender: 'M',
      birthday: '2009-07-08',
      primaryProfileImage: picture('gorae'),
      address,
    }),
    bamsae: addMember(town, 'tutee', {
      id: '202',
      nickname: '밤새는올빼미',
      phoneNumber: '01000000202',
      gender: 'F',
      authentications: [],
      address,
    }),
    seojun: addMember(town, 'parent', {
      id: '301',
      nickname: '서준맘',
      phoneNumber: '01000000301',
      gender: 'F',
      birthday: '1983-03-15',
      primaryProfileImage: picture('seojun'),
      authentications: [
        { type: 'auth_self', state: 'accept' },
        { type: 'auth_child', state: 'accept' },
      ],
      temperatureChat: 39.4,
      matchingCount: 1,
      averagePay: 500_000,
      address,
    }),
    jiwoo: addMember(town, 'parent', {
      id: '302',
      nickname: '지우아빠',
      phoneNumber: '01000000302',
      gender: 'M',
      birthday: '1987-11-20',
      address,
    }),
  };
}

type Learners = ReturnType<typeof addLearners>;

function postRequests(town: Town, { gorae, bamsae, seojun, jiwoo }: Learners) {
  const evenings = { monSchedule: true, wedSchedule: true, friSchedule: true };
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
  return {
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
}

/** 민지쌤 teaches 서준 under safe payment, in the second month. */
function startClass(
  town: Town,
  tutor: Account,
  parent: Account,
  request: Parameters<typeof talk>[1]['request'],
) {
  const { offer } = talk(town, {
    tutor,
    request,
    startedBy: tutor,
    since: 24 * 44,
    comment: '서준이가 수학을 다시 좋아하게 만들어볼게요. 첫 시간엔 문제집 없이 퍼즐부터 풀어요!',
    lines: [
      [parent, '퍼즐이라니 벌써 좋아할 것 같아요. 시범 수업 부탁드려도 될까요?', 24 * 43],
      [tutor, '그럼요! 화요일 저녁 7시에 찾아뵐게요.', 24 * 43 - 1],
      [
        parent,
        '서준이가 선생님 언제 오시냐고 매일 물어봐요 ㅎㅎ 안심결제로 계속 진행할게요.',
        24 * 41,
      ],
      [
        tutor,
        '이번 단원평가 92점이래요! 🎉 서준이가 직접 말씀드리고 싶다고 했는데 못 참았어요.',
        26,
      ],
      [tutor, '다음 주 화요일은 학교 행사라고 해서 수요일로 옮겨도 괜찮을까요?', 2],
    ],
  });
  const firstLessonDate = daysAgo(40).slice(0, 10);
  const subjects = offer.subjects;
  const lesson: EscrowClass = {
    id: 5001,
    title: '서준이 수학',
    state: 'in_progress',
    lessonType: 'normal',
    subjects,
    firstLessonDate,
  };
  Object.assign(offer, {
    isEscrowAgreed: true,
    matchingState: 'matching_complete',
    classes: [{ ...lesson, plan: { id: 5101, seq: 2, lessonFee: 500_000, totalSessionCount: 8 } }],
    transactions: [
      ...[1, 2].map((seq) => ({
        id: 5200 + seq,
        type: 'payment' as const,
        state: 'completed' as const,
        amount: 500_000,
        completedAt: daysAgo(42 - (seq - 1) * 30),
        plan: { id: 5099 + seq, seq, title: `${seq}개월` },
        class_: lesson,
      })),
      { id: 5203, type: 'settlement', state: 'in_progress', amount: 62_500, class_: lesson },
    ],
    matchings: [
      {
        key: 5301,
        firstLessonDate,
        lessonType: 'normal',
        subjects,
        lessonFee: 500_000,
        completedAt: daysAgo(40),
        class_: lesson,
      },
    ],
  } satisfies Partial<typeof offer>);
  town.tutors.get(tutor.id)!.matchingCareers.push({
    matching: offer.matchings[0],
    ment: '중2 학생과 한 학기째 함께하고 있어요.',
    gender: 'M',
    lessonGrade: request.lessonGrade,
  });
  town.reviews.add({
    id: 5401,
    offerId: offer.id,
    classId: 5001,
    userId: parent.id,
    comment: '아이가 먼저 문제집을 펴요. 설명이 차분하고 숙제도 딱 할 수 있는 만큼만 내주세요.',
    expertiseScore: 10,
    teachingAbilityScore: 10,
    preparationScore: 9,
    onTimeScore: 10,
    createdAt: daysAgo(12),
  });
  town.reviews.add({
    id: 5402,
    offerId: offer.id,
    classId: 5001,
    userId: tutor.id,
    comment: '수업 준비를 늘 따뜻하게 챙겨주시고, 변경도 미리 알려주셔서 감사해요.',
    score: 10,
    createdAt: hoursAgo(24 * 11),
  });
}
