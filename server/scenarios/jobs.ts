/*
 * Puts job offers of academies into a town, together with the conversations, letters and bookmarks
 * of tutors around them. The offers are assembled by small builders, where position makes one
 * department with its pay and job wraps departments into an offer; both start from defaults that
 * the caller can replace. fillJobs stores the offers first and then opens conversations through
 * talkOfJob, which refers to offers, tutors and academies by id without checking them. The offers
 * are built once when the module loads, so their dates count from that moment, while conversations
 * and letters are dated when fillJobs runs.
 */
import type { JobOfferDepartment, JobOfferSalary } from '@/records/academy';
import type { JobApply, StoredJob } from '../records/academy';
import { openingOf } from '../roles/academy/rooms';
import type { Town } from '../town';
import { daysAgo, hoursAgo } from './build';

/**
 * A negative age lies in the future: inDays(18) is the date 18 days from now, and inDays(-2) is
 * the day before yesterday.
 */
const inDays = (days: number) => daysAgo(-days).slice(0, 10);

/**
 * With one argument salary_max stays undefined, which leaves an open upper end. Equal numbers, as
 * in hourly(3, 3), give a range of a single value.
 */
const hourly = (salary_min: number, salary_max?: number): JobOfferSalary => ({
  salary_type: 'SALARY_TYPE_03',
  salary_min,
  salary_max,
});
const monthly = (salary_min: number, salary_max?: number): JobOfferSalary => ({
  salary_type: 'SALARY_TYPE_02',
  salary_min,
  salary_max,
});

/**
 * One pay or a list of them is accepted, and `[pay].flat()` makes a list of either. `more` is
 * spread last, so it wins over the defaults, and an explicit undefined wins too: offer 8104 clears
 * offer_count that way.
 */
const position = (
  subject_name: string,
  pay: JobOfferSalary | JobOfferSalary[],
  more: JobOfferDepartment = {},
): JobOfferDepartment => ({
  work_type: '파트',
  subject_name,
  offer_count: 1,
  list_target: ['중등', '고등'],
  working_time_start: '17:00',
  working_time_end: '21:00',
  list_working_day: ['월', '수', '금'],
  career: '무관',
  educational_background: '대학(4년) 재학',
  list_salary: [pay].flat(),
  ...more,
});

/**
 * The counts in `elsewhere` are derived from the id, so they vary between offers but stay the same
 * in each run. For 8102 they are 56714 % 12 = 2 applied and 40510 % 9 = 1 bookmarked. An
 * `elsewhere` in `more` replaces the whole object, so it must give both counts.
 */
const job = (
  id: number,
  academyId: string,
  title: string,
  list_department: JobOfferDepartment[],
  more: Partial<StoredJob> = {},
): StoredJob => ({
  id,
  academyId,
  title,
  wish: '학생들과 오래 함께할 선생님을 기다려요. 궁금한 점은 편하게 물어봐 주세요.',
  recruit_method_1: '서류',
  recruit_method_2: '시범 강의',
  recruit_method_3: '면접',
  list_document: ['이력서'],
  list_department,
  elsewhere: { applied: (id * 7) % 12, bookmarked: (id * 5) % 9 },
  ...more,
});

/**
 * A template string keeps its line breaks and leading spaces, so the text has to start at the left
 * margin. It gives offer 8101 a wish with blank lines, bullets and a web address in it, where the
 * default wish is a single line.
 */
const longWish = `안녕하세요, 생각자람 수학학원입니다.

저희는 한 반이 여섯 명을 넘지 않아요. 문제를 많이 푸는 것보다 왜 그렇게 생각했는지 말해보는 시간을 더 소중하게 여깁니다.

● 이런 일을 해요
- 중2, 중3 내신반 수업 (한 주에 세 번, 90분씩)
- 수업이 끝난 뒤 질문 받기와 오답 정리 도와주기
- 한 달에 한 번 학부모님께 보낼 수업 이야기 쓰기

● 이런 분이면 좋겠어요
- 아이의 틀린 답에서 좋은 생각을 찾아내는 분
- 여섯 달 이상 함께할 수 있는 분

첫 달에는 다른 선생님 수업에 함께 들어가서 천천히 익히실 수 있어요. 학원 이야기는 https://sprout.example/teachers 에서 더 보실 수 있습니다.`;

/**
 * The entries differ in what they have or lack: 8101 has two departments, one with two kinds of
 * pay, 8107 has none, 8108 is closed and the end date of 8109 has passed. fillJobs picks offers by
 * these ids, so changing the state of one also changes what its conversations and bookmarks show.
 */
const jobs: StoredJob[] = [
  job(
    8101,
    '8001',
    '중등 수학 선생님을 모셔요',
    [
      position('수학', hourly(2.5, 4), { list_target: ['중등'], offer_count: 2 }),
      position('수학', [hourly(3, 3), monthly(180, 240)], {
        work_type: '전임',
        list_target: ['고등/재수'],
        working_time_start: '15:00',
        working_time_end: '22:30',
        list_working_day: ['월', '화', '수', '목', '금'],
        working_start: inDays(21),
        career: '1~3년 미만',
        educational_background: '대학(4년) 졸업',
      }),
    ],
    {
      wish: longWish,
      is_vip: '1',
      end_date: inDays(18),
      list_document: ['이력서', '자기소개서'],
      elsewhere: { applied: 11, bookmarked: 24 },
      isAdvertised: true,
    },
  ),
  job(8102, '8002', '주말 논술 첨삭 선생님', [
    position('국어', hourly(2.2), {
      work_type: '알바',
      list_working_day: ['토', '일'],
      working_time_start: '09:00',
      working_time_end: '13:30',
    }),
  ]),
  job(
    8103,
    '8003',
    '초등 영어 회화반을 함께 꾸려갈 선생님 (재택 수업 준비 가능, 교재와 자료 모두 제공)',
    [position('영어', monthly(250), { list_target: ['초등'], career: '신입' })],
    { is_vip: '1', isAdvertised: true, elsewhere: { applied: 132, bookmarked: 1204 } },
  ),
  job(
    8104,
    '8004',
    '통합과학 실험 수업 보조 강사',
    [position('과학', hourly(1.13), { work_type: '단기', offer_count: undefined })],
    { end_date: inDays(3), recruit_method_2: undefined, elsewhere: { applied: 0, bookmarked: 0 } },
  ),
  job(8105, '8005', '주니어 코딩 선생님을 찾습니다', [
    position(
      '',
      {
        salary_type: 'SALARY_TYPE_05',
        salary_ratio_tutor: 40,
        salary_min_origin: 1_200_000,
      },
      { subject_etc: '코딩,로봇,수학', list_target: ['초등', '중등'] },
    ),
  ]),
  job(8106, '8006', '방과 후 돌봄과 숙제 지도', [
    position(
      '',
      { salary_type: 'SALARY_TYPE_01', salary_min: 2800, salary_max: 3200 },
      {
        work_type: '전임',
        subject_etc: '국어,수학,영어',
        list_target: ['초등'],
        working_time_start: '13:00',
        working_time_end: '19:00',
        list_working_day: ['월', '화', '수', '목', '금'],
      },
    ),
    position('미술', hourly(2)),
    position('체육', hourly(2)),
  ]),
  // Says hardly more than that there is one.
  job(8107, '8007', '강사 모집', [], {
    wish: undefined,
    recruit_method_1: undefined,
    recruit_method_2: undefined,
    recruit_method_3: undefined,
    list_document: undefined,
    elsewhere: { applied: 0, bookmarked: 0 },
  }),
  job(8108, '8001', '여름방학 수학 특강 강사', [position('수학', hourly(3.5, 5))], {
    offer_state: 'closed',
  }),
  job(8109, '8003', '중3 영어 내신 대비반', [position('영어', hourly(3, 4))], {
    end_date: inDays(-2),
  }),
  job(8110, '8004', '고등 물리학 전임 강사', [
    position(
      '과학',
      { salary_type: 'SALARY_TYPE_06', salary_ratio_academy: 45, salary_ratio_tutor: 55 },
      { work_type: '전임', list_target: ['고등/재수'], career: '3~5년 미만' },
    ),
  ]),
  job(
    8111,
    '8002',
    '독서 토론 수업 선생님',
    [position('논술', hourly(2.8, 3.2), { list_target: ['초등', '중등'] })],
    { isAdvertised: true },
  ),
  job(8112, '8001', '수학 질문 조교', [
    position('수학', hourly(1.2), { work_type: '알바', working_time_end: '20:00' }),
  ]),
  job(8113, '8003', '영어 원서 읽기 선생님', [position('영어', monthly(120, 160))]),
  job(8114, '8005', '토요일 파이썬 교실', [
    position('코딩', hourly(4), { list_working_day: ['토'], working_time_start: undefined }),
  ]),
  job(8115, '8006', '초등 수학 선생님', [position('수학', monthly(200, 200))]),
  job(8116, '8004', '중등 과학 선생님', [position('과학', hourly(2.4, 3))]),
  job(8117, '8002', '수능 국어 문법 특강', [position('국어', hourly(5, 7))]),
  job(8118, '8003', '영어 도서관 사서 선생님', [position('영어', monthly(210))]),
  job(8119, '8006', '겨울방학 한자 교실', [position('국어', hourly(1.8))]),
  job(8120, '8001', '고3 미적분 오답 클리닉', [position('수학', hourly(4, 6))]),
  job(8121, '8005', '로봇 대회 준비반', [position('코딩', hourly(3))]),
  job(8122, '8004', '생명과학 탐구 보고서 지도', [position('과학', hourly(3, 3.5))]),
  job(8123, '8002', '자기소개서 첨삭 선생님', [position('논술', hourly(3))]),
  job(8124, '8003', '유치부 영어 놀이 선생님', [position('영어', hourly(2, 2.2))]),
];

interface Talk extends Pick<JobApply, 'id' | 'tutorId' | 'jobOfferId' | 'apply_type'> {
  /**
   * Hours since the tutor applied; left out where the academy made the first move.
   */
  applied?: number;
  /** What the academy wrote, and how many hours ago. */
  academyId: string;
  /**
   * Must be given oldest first, because the messages are numbered in this order and not sorted.
   */
  says: [text: string, hours: number][];
}

/** A talk between a tutor and an academy; a letter opens it where the tutor has applied. */
export function talkOfJob(
  town: Town,
  { applied, academyId, says, ...who }: Talk,
  letter?: string,
): JobApply {
  // Compared with undefined and not tested for truth, so that 0 still means a tutor who applied
  // just now.
  const apply_at = applied === undefined ? undefined : hoursAgo(applied);
  const opening = letter && {
    user_id: who.tutorId,
    message: openingOf(who.jobOfferId, letter),
    send_at: apply_at,
  };
  // Carries academy_id where the letter carries user_id, which is how the two sides of the
  // conversation differ.
  const answers = says.map(([message, hours]) => ({
    academy_id: academyId,
    message,
    send_at: hoursAgo(hours),
  }));
  // Without a letter the empty array disappears in flat(), so the answers start at index 0. Each
  // conversation has room for four ids: 8203 starts at 8300 + 3 * 4 = 8312 and 8204 at 8316, so a
  // fifth message would take the first id of the next conversation.
  const messages = [opening || [], answers]
    .flat()
    .map((message, i) => ({ id: 8300 + (who.id % 100) * 4 + i, ...message }));
  // After an application the tutor has read as far as their own letter, and the answers come after
  // it. Without a letter the mark is 0, below the message ids made here.
  return town.jobApplies.add({
    ...who,
    apply_at,
    lastReadId: letter ? messages[0].id : 0,
    isAlarmed: true,
    isBookmarked: false,
    hasLeft: false,
    messages,
  });
}

/**
 * The position matters: fillJobs sends the text of the first letter as an application. The second
 * has no title.
 */
const letters: [id: number, text: string, days: number, title?: string][] = [
  [
    8401,
    '안녕하세요, 생각자람 수학학원 질문 조교에 지원합니다. 중고등 수학 과외를 2년째 하고 있고, 월요일과 수요일 저녁은 언제든 괜찮습니다.',
    9,
    '수학 조교용',
  ],
  [
    8402,
    '안녕하세요.\n학생들이 먼저 말을 거는 선생님, 가람입니다.\n\n대학에서 수학교육을 전공하고 있고, 중2부터 고2까지 네 명의 학생과 함께하고 있어요. 설명을 줄이고 질문을 늘리는 수업을 좋아합니다. 토요일 오전 특강이라면 교안부터 직접 준비해 보고 싶어요.\n\n읽어주셔서 감사합니다.',
    30,
  ],
];

/** 가람쌤 looks for work at academies, and has come far with some. */
const garam = '106';

export function fillJobs(town: Town) {
  // Each offer is copied one level deep, so setting a field on a stored offer leaves this list as
  // it is for the next town.
  jobs.forEach((one) => town.jobOffers.add({ ...one }));
  // The academy writes first, so there is no letter and no `applied`. The one message gets id 8304
  // and lastReadId stays 0.
  talkOfJob(town, {
    id: 8201,
    tutorId: '101',
    jobOfferId: 8101,
    apply_type: 'academy',
    academyId: '8001',
    says: [['안녕하세요, 소개서를 보고 연락드렸어요. 주 2회 중등반을 맡아주실 수 있을까요?', 30]],
  });

  for (const [id, text, days, title] of letters) {
    town.jobLetters.add({ id, tutorId: garam, text, createdAt: daysAgo(days), title });
  }
  // The application is nine days old, like the saved letter it is taken from. The letter becomes
  // message 8312 and the academy's answer, a day later, 8313.
  talkOfJob(
    town,
    {
      id: 8203,
      tutorId: garam,
      jobOfferId: 8112,
      apply_type: 'tutor',
      academyId: '8001',
      applied: 24 * 9,
      says: [['지원 감사해요! 이번 주 수요일에 잠깐 들러주실 수 있나요?', 24 * 8]],
    },
    letters[0][1],
  );
  // One offer that is open, one past its end date and one that is closed. The academy id repeats
  // the owner of the offer and has to agree with it.
  const invitations: [id: number, jobOfferId: number, academyId: string, text: string][] = [
    [8204, 8116, '8004', '중등 과학반 선생님을 찾고 있어요. 소개서가 인상 깊어 먼저 연락드립니다.'],
    [8205, 8109, '8003', '내신 대비반 3주만 도와주실 수 있을까요?'],
    [8206, 8108, '8001', '여름방학 특강을 함께해 주세요!'],
  ];
  for (const [id, jobOfferId, academyId, text] of invitations) {
    // The annotation makes the inner pair a tuple; without it the type would be an array of mixed
    // strings and numbers, which talkOfJob does not accept.
    const says: Talk['says'] = [[text, 24 * 12]];
    const one = { id, tutorId: garam, jobOfferId, apply_type: 'academy' as const };
    const talk = talkOfJob(town, { ...one, academyId, says });
    // Moves the mark to the last message, so these invitations count as read, unlike conversation
    // 8201 above.
    talk.lastReadId = talk.messages.at(-1)!.id;
  }
  // The last of these is the closed offer, so the bookmarks hold one that no longer takes
  // applications.
  for (const id of [8101, 8103, 8108]) town.setMark(town.jobBookmarks, garam, id, true);
}
