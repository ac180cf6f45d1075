/*
 * Turns a room, its messages and its offer into what a list row shows. `chatRowOf` finds the other
 * member and the newest message visible to the viewer, and derives the preview, time and
 * description from them. The labels are separate: one function serves each side, and both branch
 * on the payment method into shared rules. No state is kept here.
 */
import type { ChatMember, ChatMessage, ChatRoom } from '@/records/chat';
import type { LessonOffer } from '@/records/offer';
import type { LoginUser } from '@/records/user';
import type { Id } from '@/utils/ids';
import { GetGender } from '@/utils/labels';
import { Parser } from '@/utils/Parser';
import { getUniversityInfoText } from '@/utils/universityText';
import { isFinished } from '@/rules/class';
import { memberIdOf } from '@/rules/member';
import { givesCashReceipts } from '@/rules/tutor';

/** A message in one line: of what it links to, only the names. */
export function previewOf(message: ChatMessage | undefined): string {
  // A card may have nothing but its title.
  const text = message?.message || message?.data?.body?.title || '';
  // Headers go first, content included; the lookahead keeps a match from running across a second
  // opening header. Links and buttons lose just their tags, each replaced by a space so that
  // neighbouring words do not merge.
  const shown = text
    .replace(/<header(?:(?!<header).)*?<\/header>/g, '')
    .replace(/<\/?(a|button)\b[^<>]*>/g, ' ');
  // Whitespace collapses last, so the spaces put in for tags end up as single ones or are trimmed
  // away.
  return Parser.escapeCharacters(shown).replace(/\s+/g, ' ').trim();
}

/** What a row of a chat list tells of its room. */
export function chatRowOf(
  room: ChatRoom,
  viewer: Partial<LoginUser> | undefined,
  messages: readonly ChatMessage[] = [],
) {
  // Ids are compared as lower-case strings, so 'aB7' equals 'Ab7' and the number 2 equals '2'.
  const isOwn = (id: Id | undefined) =>
    String(id).toLowerCase() === String(viewer?.id).toLowerCase();
  const isMe = (member: ChatMember) => isOwn(memberIdOf(member));
  const { members = [], lessonOffer } = room;
  const me = members.find(isMe);
  const target = members.find((member) => !isMe(member));
  const asksForProgress = viewer?.userRole === 'tutor' && !!lessonOffer?.showProgressPopup;
  // The messages must run from oldest to newest, since the search starts at the end. Visibility
  // goes by the viewer's role within this room, not by the role of the login.
  const shown = messages.findLast(
    ({ data }) => !data?.body?.invisibleUserRole?.some((role) => role === me?.userRole),
  );
  const text = previewOf(shown);
  // The time falls back to the room's creation when no visible message has a `sentAt`. The
  // question about progress replaces whatever message there is and keeps the row from being quiet.
  return {
    target,
    time: shown?.sentAt ?? room.createdAt,
    preview: asksForProgress ? '과외 진행상황을 알려주세요!' : shown ? text : '메시지가 없습니다.',
    isQuiet: !asksForProgress && !text,
    description: describeTutor(target, lessonOffer),
  };
}

/** Where the tutor studies, and whether it is a man or a woman. */
function describeTutor(target: ChatMember | undefined, offer: LessonOffer | undefined) {
  if (target?.userRole !== 'tutor' || !offer?.tutor || target.user?.deletedAt) return undefined;
  const { univInfo, univGrade } = offer.tutor;
  const studies = [getUniversityInfoText(univInfo), univInfo?.campus?.department?.name];
  const text = [...studies, univGrade?.name].filter(Boolean).join(' ');
  // Empty parts drop out before each join, so a tutor of whom only the gender is known gets no
  // leading comma.
  return [text, GetGender(target.user?.gender)].filter(Boolean).join(', ');
}

export type ChatRowLabel =
  | '미성사'
  | '시범'
  | '단기'
  | '정규'
  | '현금영수증'
  | '특별추천'
  | '안심결제'
  | '안심결제 종료'
  | `${'정규' | '단기' | '시범'} 외 ${number}`;

const TYPES = { demo_class: '시범', short_term: '단기', normal: '정규' } as const;

/** How far a deal outside safe payment has come. */
function matchingLabel({
  matching,
  matchingState,
}: Partial<LessonOffer>): ChatRowLabel | undefined {
  // A completed matching wins over 'matching_not', and a missing lesson type reads as 'normal', so
  // a bare `completedAt` gives '정규'. The demo key counts only when neither applies.
  if (matching?.completedAt) return TYPES[matching.lessonType ?? 'normal'];
  if (matchingState === 'matching_not') return '미성사';
  return matching?.demoClassKey ? '시범' : undefined;
}

const recommendations = ({ tutor }: Partial<LessonOffer>): ChatRowLabel[] => [
  ...(tutor && givesCashReceipts(tutor) ? (['현금영수증'] as const) : []),
  ...(tutor?.isPopular ? (['특별추천'] as const) : []),
];

/** How far a deal under safe payment has come. */
function escrowLabels(offer: Partial<LessonOffer>, targetIsTutor: boolean): ChatRowLabel[] {
  const { classes = [], matchingState } = offer;
  const isFailed = matchingState === 'matching_not';
  // One class past 'wait_payment' is enough; a class without a state does not count.
  const isPaid = classes.some(({ state }) => state && state !== 'wait_payment');
  // Before any payment the row does not mention escrow, and only students and parents see
  // recommendations.
  if (!isPaid) {
    return [
      ...(isFailed ? (['미성사'] as const) : []),
      ...(targetIsTutor ? recommendations(offer) : []),
    ];
  }
  const isOver = classes.every(isFinished);
  const running = classes.filter(({ state }) => state !== 'wait_payment');
  // The order of this array sets the priority, not that of the classes: a demo class listed before
  // two normal ones still gives '정규 외 2'.
  const type = (['normal', 'short_term', 'demo_class'] as const).find((one) =>
    running.some(({ lessonType }) => lessonType === one),
  );
  // Counts the remaining classes of whatever type. It cannot be negative, because `isPaid`
  // guarantees at least one running class.
  const others = running.length - 1;
  const typeLabel: ChatRowLabel | undefined =
    type && (others > 0 ? `${TYPES[type]} 외 ${others}` : TYPES[type]);
  // A failed matching takes the place of the lesson type, so such an offer with all classes
  // finished gives '안심결제 종료' and '미성사'.
  return [
    isOver ? '안심결제 종료' : '안심결제',
    ...(isFailed ? (['미성사'] as const) : typeLabel ? [typeLabel] : []),
  ];
}

/** The labels that students and parents see of a tutor. */
export function tutorRowLabels(offer: LessonOffer, isGone: boolean): ChatRowLabel[] {
  if (offer.paymentMethod === 'escrow') return escrowLabels(offer, true);
  const label = matchingLabel(offer);
  // Recommendations end when the matching has a lesson type, not when it is completed:
  // `completedAt` with 'short_term' gives '단기' alone, while `completedAt` by itself keeps them.
  const isOpen = !isGone && !offer.matching?.lessonType;
  return [...(label ? [label] : []), ...(isOpen ? recommendations(offer) : [])];
}

/** The labels that a tutor sees of a student. */
export function requestRowLabels(offer: LessonOffer): ChatRowLabel[] {
  if (offer.paymentMethod === 'escrow') return escrowLabels(offer, false);
  const label = matchingLabel(offer);
  return label ? [label] : [];
}
