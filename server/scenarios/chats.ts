import type { ChatMessageContent } from '@/records/chat';
import type { Account } from '../records/account';
import { openRoom, say } from '../rooms';
import type { Town } from '../town';
import { addMember, daysAgo, hoursAgo, post, talk } from './build';

/** The service itself, as members meet it in their chats. */
export const OFFICIAL = '1';

const greeting =
  '벨모과외에 오신 것을 환영해요!<br/>궁금한 점은 언제든 이 채팅방에 남겨주세요.<a href="https://example.com/guide">이용 안내 보기</a>';

function greet(town: Town, member: Account) {
  const since = daysAgo(30);
  const room = openRoom(town, undefined, [OFFICIAL, member.id], since);
  say(town, room, OFFICIAL, greeting, { sentAt: since });
  const body = { buttonsWithUrl: [{ name: '과외비 안내', url: 'https://example.com/fees' }] };
  say(town, room, OFFICIAL, '이번 달 과외비 동향을 정리했어요.', {
    data: { ver: 1, body },
    sentAt: hoursAgo(30),
  });
  room.seats[1].lastReadMessageId = room.messages[1].id;
}

interface Friends {
  gorae: Account;
  jiwoo: Account;
  doyun: Account;
  haeun: Account;
}

/** Talks in the states that a chat can show beside the usual one. */
export function addChats(town: Town, { gorae, jiwoo, doyun, haeun }: Friends) {
  addMember(town, 'admin', { id: OFFICIAL, nickname: '벨모과외', phoneNumber: '01000000001' });
  greet(town, gorae);
  greet(town, doyun);
  leaveBehind(town, doyun);
  sendCards(town, haeun, jiwoo);

  town.jobApplies.add({
    id: 8202,
    tutorId: doyun.id,
    jobOfferId: 8102,
    apply_type: 'tutor',
    apply_at: daysAgo(4),
    lastReadId: 0,
    isAlarmed: true,
    isBookmarked: false,
    hasLeft: false,
    messages: [
      {
        id: 8302,
        user_id: doyun.id,
        message:
          "<header>지원서</header>주말 논술 첨삭에 지원합니다.<button link='job_offer_id=8102'>채용공고 보기</button>",
        send_at: daysAgo(4),
      },
      { id: 8303, academy_id: '8002', message: '지원 감사합니다!', send_at: hoursAgo(20) },
    ],
  });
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

/** Safe payment from the first request to a rejection, told by the cards of the servers. */
function sendCards(town: Town, tutor: Account, parent: Account) {
  const request = town.requests.get('3021')!;
  const { offer, room } = talk(town, {
    tutor,
    request,
    startedBy: parent,
    since: 24 * 10,
    lines: [[tutor, '지우와 첫 수업 날짜를 정해볼까요?', 24 * 9]],
  });
  const lesson = { id: 5601, title: '지우 영어', lessonType: 'normal' as const };
  const waiting = { id: 5701, type: 'payment', state: 'requested', amount: 240_000 } as const;
  const rejected = { ...waiting, id: 5702, state: 'rejected', class_: lesson } as const;
  Object.assign(offer, {
    paymentMethod: 'escrow',
    isEscrowAgreed: true,
    transactions: [{ ...waiting, class_: lesson }, rejected],
  });
  const cards: [speaker: Account, text: string, body: ChatMessageContent][] = [
    [
      tutor,
      '첫 달 수업료 240,000원을 요청했어요.',
      { type: 'tutor_request_payment', title: '결제 요청', transaction: rejected },
    ],
    [
      parent,
      '수업 횟수를 다시 확인해주세요.',
      {
        type: 'parent_reject_payment',
        title: '결제 요청을 거절했어요',
        transactionIds: [rejected.id],
        invisibleButtonUserRole: ['parent'],
      },
    ],
    [
      tutor,
      '',
      {
        type: 'tutor_request_payment_again',
        title: '결제를 다시 요청했어요',
        transaction: { ...waiting, class_: lesson },
      },
    ],
  ];
  for (const [i, [speaker, text, body]] of cards.entries()) {
    say(town, room, speaker.id, text, {
      data: { ver: 1, body },
      sentAt: hoursAgo(24 * 8 - i),
    });
  }
}
