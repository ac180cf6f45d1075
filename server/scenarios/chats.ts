/*
 * Fills the chat list with the less usual rooms: a service room, a talk with a member who has
 * withdrawn, a talk about payment and a job application. addChats creates the official member
 * first, because the greetings are said in its name. It also expects gorae and doyun to sit in a
 * room already, since each greeting links to one.
 */
import type { Account } from '../records/account';
import { addPlan, sayRejected } from '../roles/escrow/offers';
import type { StoredRoom } from '../records/chat';
import { openRoom, say, sayCard } from '../rooms';
import { requestPayment } from '../safePayment';
import type { Town } from '../town';
import { seatOf } from '../views/room';
import { paymentSeenBy } from '../views/safePayment';
import { addMember, daysAgo, hoursAgo, picture, post, talk } from './build';
import { talkOfJob } from './jobs';

/** The service itself, as members meet it in their chats. */
export const OFFICIAL = '1';

const greeting =
  '벨모과외에 오신 것을 환영해요!<br/>궁금한 점은 언제든 이 채팅방에 남겨주세요.<a href="https://example.com/guide">이용 안내 보기</a>';

function greet(town: Town, member: Account, talk: StoredRoom) {
  const since = daysAgo(30);
  // The member's id comes second here, and the read mark below relies on that seat order.
  const room = openRoom(town, undefined, [OFFICIAL, member.id], since);
  say(town, room, OFFICIAL, greeting, { sentAt: since });
  const body = { buttonsWithUrl: [{ name: '과외비 안내', url: 'https://example.com/fees' }] };
  say(town, room, OFFICIAL, '이번 달 과외비 동향을 정리했어요.', {
    data: { ver: 1, body },
    sentAt: hoursAgo(30),
  });
  say(town, room, OFFICIAL, '선생님과 이야기를 이어가 보세요.', {
    data: { ver: 1, body: { chatRoom: { id: talk.id } } },
    sentAt: hoursAgo(29),
  });
  // Pointing at the newest message leaves nothing unread for the member, so this has to follow the
  // last line said.
  room.seats[1].lastReadMessageId = room.messages.at(-1)!.id;
}

interface Friends {
  gorae: Account;
  doyun: Account;
  haeun: Account;
}

/** Talks in the states that a chat can show beside the usual one. */
export function addChats(town: Town, { gorae, doyun, haeun }: Friends) {
  addMember(town, 'admin', {
    id: OFFICIAL,
    nickname: '벨모과외',
    phoneNumber: '01000000001',
    primaryProfileImage: picture('official'),
  });
  // The room is looked up before greet opens the official one, so the link leads to an earlier
  // talk of the member and not back to the greeting. Without such a talk there would be no id to
  // link to.
  for (const member of [gorae, doyun]) {
    greet(
      town,
      member,
      town.rooms.find((room) => seatOf(room, member.id) !== undefined)!,
    );
  }
  leaveBehind(town, doyun);
  askForPayment(town, haeun);

  talkOfJob(
    town,
    {
      id: 8202,
      tutorId: doyun.id,
      jobOfferId: 8102,
      apply_type: 'tutor',
      academyId: '8002',
      applied: 24 * 4,
      says: [['지원 감사합니다!', 20]],
    },
    '주말 논술 첨삭에 지원합니다.',
  );
}

/** A talk whose other side has withdrawn since. */
function leaveBehind(town: Town, tutor: Account) {
  const gone = addMember(town, 'tutee', {
    id: '903',
    nickname: '작별인사',
    phoneNumber: '01000000903',
    gender: 'F',
  });
  const request = post(town, gone, {
    id: '9031',
    daysAgo: 60,
    title: '한국사 한 달만',
    requirementState: 'not_needed',
    gender: 'F',
    lessonGradeId: 4,
    canOnlineClass: true,
    subjectIds: ['308'],
    address: {},
  });
  talk(town, {
    tutor,
    request,
    startedBy: gone,
    since: 24 * 50,
    lines: [
      [tutor, '안녕하세요, 언제부터 시작할까요?', 24 * 49],
      [gone, '죄송해요, 다른 방법을 찾았어요.', 24 * 48],
    ],
  });
  gone.deletedAt = daysAgo(40);
}

/** A request for money that was turned down, and the next one, which waits. */
function askForPayment(town: Town, tutor: Account) {
  const parent = addMember(town, 'parent', {
    id: '303',
    nickname: '하린맘',
    phoneNumber: '01000000303',
    gender: 'F',
  });
  const request = post(town, parent, {
    id: '3031',
    daysAgo: 12,
    title: '초4 하린이 영어 회화',
    requirementState: 'not_needed',
    gender: 'F',
    lessonGradeId: 11,
    canOfflineClass: true,
    subjectIds: ['301'],
    address: {},
    paymentMethod: 'escrow',
  });
  const { offer } = talk(town, {
    tutor,
    request,
    startedBy: parent,
    since: 24 * 10,
    lines: [[tutor, '하린이와 첫 수업 날짜를 정해볼까요?', 24 * 9]],
  });
  offer.isEscrowAgreed = true;
  // Each round makes its own class, plan, payment and card under the same offer. The rejected one
  // goes first, so the card still waiting for an answer ends up as the latest in the room.
  for (const state of ['rejected', 'requested'] as const) {
    const class_ = town.classes.add({
      id: town.nextId(),
      offerId: offer.id,
      state: 'wait_payment',
      createdAt: hoursAgo(20),
      benefit: {},
    });
    // The plan needs the id of its class, and the payment below needs the id of the plan. The
    // first lesson is five days ahead, cut to the date alone, which is the date in UTC.
    const plan = addPlan(town, class_.id, 1, {
      subjects: offer.subjects,
      plan: { firstLessonDate: daysAgo(-5).slice(0, 10), totalSessionCount: 4, lessonFee: 240_000 },
    });
    const payment = requestPayment(town, offer, { planIds: [plan.id], sessionIds: [] }, state);
    // The link back can be set only now, because the payment did not exist when the plan was
    // added.
    plan.paymentId = payment.id;
    // The card carries the payment as the tutor sees it, since the tutor is the one who sends it.
    sayCard(town, offer, tutor.id, {
      type: 'tutor_request_payment',
      title: '안심결제로 수업료를 요청했어요.',
      transaction: paymentSeenBy(town, payment, tutor.id),
    });
    // The refusal is said in the parent's name and follows the card that it answers.
    if (state === 'rejected') sayRejected(town, offer, parent.id, [payment.id]);
  }
}
