/*
 * Fills a town in place, where each step hands accounts and requests to the next: tutors and
 * learners come first, then the learners' requests, then the talks that join one tutor to one
 * request. startClass takes one of those talks further, into a paid class with plans, payments,
 * lessons and reviews that point at each other through fixed ids. The remaining helpers add their
 * part straight to the town. The list of people creates no accounts; it says whom one can sign in
 * as, so its phone numbers have to agree with those the helpers give to members.
 */
import type { Account } from '../records/account';
import type { StoredRequest } from '../records/request';
import type { Town } from '../town';
import type { Person } from '.';
import { addMemberships, fillBenefits } from './benefits';
import { daysAgo, hoursAgo, talk } from './build';
import { addChats } from './chats';
import { fillCommunity } from './community';
import { addDeals } from './deals';
import { addNewTutor, addVideos } from './introductions';
import { addLearners, addTutors } from './members';
import { fillLibrary } from './library';
import { tellEverything } from './longCareers';
import { fillNeighbourhood } from './neighbourhood';
import { addNotices } from './notices';
import { postRequests } from './requests';
import { addSeekers } from './seekers';

/** Numbers that begin with 0100 are given to nobody: no real phone is meant. */
export const people: Person[] = [
  { role: '선생님', name: '민지쌤', phoneNumber: '01000000101' },
  { role: '선생님', name: '도윤쌤', phoneNumber: '01000000102' },
  { role: '선생님', name: '새봄쌤', phoneNumber: '01000000105', note: '소개서가 비어 있어요' },
  { role: '선생님', name: '다온쌤', phoneNumber: '01000000116', note: '직접결제로 과외해요' },
  { role: '선생님', name: '가람쌤', phoneNumber: '01000000106', note: '과외를 여럿 제안했어요' },
  { role: '학생', name: '고래밥', phoneNumber: '01000000201' },
  { role: '학부모', name: '서준맘', phoneNumber: '01000000301' },
  { role: '학부모', name: '지우아빠', phoneNumber: '01000000302', note: '선생님 계정도 있어요' },
  { role: '학부모', name: '하늘맘', phoneNumber: '01000000313', note: '다온쌤과 상담하고 있어요' },
];

/** A corner of Seoul where everyone knows someone. */
export function fill(town: Town) {
  const tutors = addTutors(town);
  // Needs the tutor's record in the town already, because addVideos looks it up by id and writes
  // into its classInfo.
  addVideos(town, tutors.doyun.id);
  addNewTutor(town);
  const { gorae, bamsae, seojun, jiwoo } = addLearners(town);
  // The requests come back under the names of their owners, which is how the talks below pick the
  // right one.
  const requests = postRequests(town, { gorae, bamsae, seojun, jiwoo });

  startClass(town, tutors.minji, seojun, requests.seojun);
  // Times are in hours before now. The learner's last two lines, at 5 and 4.9, are six minutes
  // apart and have no answer from the tutor yet. The popup flag is set afterwards, on the offer
  // that talk returns.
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
  // The tutor opened this one with a comment and nobody has written since, so the list of lines is
  // empty.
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

  // Each pair is the one who bookmarks, then the tutor. 서준맘 marks two tutors and 민지쌤 is marked by
  // two people, so both directions have more than one entry.
  for (const [fan, tutor] of [
    [seojun, tutors.minji],
    [seojun, tutors.doyun],
    [gorae, tutors.minji],
    [jiwoo, tutors.haeun],
  ]) {
    town.setMark(town.bookmarks, fan.id, tutor.id, true);
  }
  tellEverything(town, tutors.taeo);
  fillNeighbourhood(town);
  addChats(town, { gorae, ...tutors });
  addDeals(town);
  addSeekers(town, tutors.taeo);
  fillLibrary(town);
  fillCommunity(town);
  fillBenefits(town);
  addMemberships(town);
  addNotices(town);
}

/** 민지쌤 teaches 서준 under safe payment, in the second month. */
function startClass(town: Town, tutor: Account, parent: Account, request: StoredRequest) {
  // Hours again, written as days times 24: the talk starts 44 days ago, before the first payment
  // at 42 days, and its last line is two hours old.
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
  // The date part of the timestamp, without the time. It has to be the day on which the first plan
  // below begins: 70 - 1 * 30 = 40 days ago.
  const firstLessonDate = daysAgo(40).slice(0, 10);
  const { subjects } = offer;
  // The class id and title are repeated here and must match the class added below. Without `as
  // const` the lesson type would widen to string, and the plans reuse it.
  const deal = {
    key: 5301,
    firstLessonDate,
    lessonType: 'normal' as const,
    subjects,
    lessonFee: 500_000,
    completedAt: daysAgo(40),
    class_: { id: 5001, title: '서준이 수학' },
  };
  // Has to happen before the tutor's career is written at the end, which takes matchings[0] from
  // this offer.
  Object.assign(offer, {
    isEscrowAgreed: true,
    matchingState: 'matching_complete',
    matchings: [deal],
  });
  town.classes.add({
    id: 5001,
    offerId: offer.id,
    title: '서준이 수학',
    state: 'in_progress',
    createdAt: daysAgo(42),
    benefit: { firstLessonDate, lessonFee: 500_000 },
  });
  // One round for each paid month. For seq 1 the payment is 42 days ago and the plan begins 40
  // days ago; for seq 2 these are 12 and 10. Payment thus comes two days before the start in both.
  for (const seq of [1, 2]) {
    const [paidAt, begin] = [daysAgo(72 - seq * 30), daysAgo(70 - seq * 30)];
    // Gives plans 5100 and 5101, while their payments are 5201 and 5202.
    const planId = 5099 + seq;
    const plan = {
      totalSessionCount: 8,
      lessonFee: 500_000,
      lessonType: deal.lessonType,
      subjects,
    };
    // Plan and payment name each other, through paymentId here and planIds in the payment, so the
    // two numbers have to change together.
    town.plans.add({
      ...plan,
      id: planId,
      classId: 5001,
      seq,
      firstLessonDate: begin.slice(0, 10),
      createdAt: paidAt,
      paymentId: 5200 + seq,
    });
    town.payments.add({
      id: 5200 + seq,
      offerId: offer.id,
      planIds: [planId],
      sessionIds: [],
      state: 'completed',
      createdAt: paidAt,
      completedAt: paidAt,
    });
    // The second month has come to its third lesson, whose journal waits for an answer.
    for (let i = 1; i <= (seq === 1 ? 8 : 3); i++) {
      // Lessons are three days apart. In the first month they run from 37 days ago (70 - 30 - 3)
      // to 16 days ago (70 - 30 - 24), in the second they are 7, 4 and 1 days ago.
      const at = daysAgo(70 - seq * 30 - i * 3);
      // True for one lesson, the third of the second month. Its journal is three hours old, though
      // the lesson slot is a day ago, and it stays 'created' without a settlement.
      const isOpen = seq === 2 && i === 3;
      const writtenAt = isOpen ? hoursAgo(3) : at;
      // The tens digit of the id is the month and the last digit the lesson, so session 5523 has
      // report 5623. A settlement pays 62,500, which is 500,000 divided by 8 lessons; it is
      // written by hand and must follow the fee and the session count.
      town.sessions.add({
        id: 5500 + seq * 10 + i,
        classId: 5001,
        planId,
        seq: i,
        type: 'normal_session',
        report: {
          id: 5600 + seq * 10 + i,
          lessonDate: writtenAt.slice(0, 10),
          content: JSON.stringify(['4d597e68-5bd6-43ba-940b-84317b841abe']),
          homeworkGrade: '100',
          comment: '오늘은 일차함수의 그래프를 그려봤어요. 기울기를 스스로 찾아냈습니다!',
          state: isOpen ? 'created' : 'confirmed',
          createdAt: writtenAt,
        },
        settlement: isOpen ? undefined : { id: 5700 + seq * 10 + i, amount: 62_500, startedAt: at },
      });
    }
  }
  // Throws if the tutor has no record in the town, so addTutors must have run. The career holds
  // the same matching object as the offer, not a copy.
  town.tutors.get(tutor.id)!.matchingCareers.push({
    matching: offer.matchings[0],
    ment: '중2 학생과 한 학기째 함께하고 있어요.',
    gender: 'M',
    lessonGrade: request.lessonGrade,
  });
  // The parent's side of the class: four separate scores. The tutor's review below is about the
  // same class but carries a single score, and userId tells the two apart.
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
    createdAt: daysAgo(11),
  });
}
