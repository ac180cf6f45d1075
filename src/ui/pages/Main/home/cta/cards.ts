/*
 * Turns a call to action into the picture and texts of a card. Two tables hold the wording, one
 * for tutors and one for tutees and parents, keyed by the name of the call. A lookup bound to one
 * of them finds the entry, asks it for its picture and fills the title from the call's data; a
 * name without an entry gives undefined, so callers must be ready for no card. Apart from that,
 * inOrder picks and sorts the calls themselves by a list of names and doesn't consult the tables.
 */
import type { ImageSourcePropType } from 'react-native';

import type { CallToAction, CallToActionData } from '@/records/cta';
import { AppAssets } from '@/theme/assets';
import { Parser } from '@/utils/Parser';

export interface Card {
  icon: ImageSourcePropType;
  title: string;
  subTitle: string;
  /** The card goes away as soon as it is pressed. */
  isDoneOnPress?: boolean;
}

type Data = CallToActionData;
/**
 * What a table holds before a call is known. The fields not redefined here reach the card
 * unchanged through the spread in cardIn, so a new optional field of Card needs no further code
 * there.
 */
interface Entry extends Omit<Card, 'icon' | 'title'> {
  /**
   * A function, so that the picture is read when a card is built and not while the table is being
   * set up.
   */
  icon: () => ImageSourcePropType;
  title: string | ((data: Data) => string);
}

const pictures = AppAssets.images.illustration;

/**
 * Names the lesson inside the payment title. The type is tested before seq, so a demo or make-up
 * lesson never shows a month. Each text ends in its own space: seq 2 gives "2개월 차 " and a missing
 * seq gives "", which leaves no double space in the sentence around it.
 */
function paidLesson({ lessonType, seq }: Data) {
  if (lessonType === 'demo_class') return '시범수업 ';
  if (lessonType === 'make_up_session') return '보충수업 ';
  return seq == null ? '' : `${seq}개월 차 `;
}

/**
 * The keys are matched against the name of a call exactly, so renaming one here makes its card
 * disappear.
 */
const tutorCards: Record<string, Entry> = {
  user_auth_not_completed: {
    icon: () => pictures.uncertificated,
    title: '완전인증을 마쳐야 과외를 구할 수 있어요',
    subTitle: '지금 바로 완전인증하기',
  },
  user_auth_completed: {
    icon: () => pictures.paperAirplane,
    title: '완전인증 완료!\n이제 직접 과외를 제안해보세요',
    subTitle: '지금 바로 제안하기',
    isDoneOnPress: true,
  },
  user_auth_academic_rejected: {
    icon: () => pictures.uncertificated,
    title: '학력인증이 반려되었어요\n학력인증을 마쳐야 과외를 구할 수 있어요',
    subTitle: '반려 사유 확인하기',
  },
  lesson_matching_tutee_first: {
    icon: () => pictures.cstalk,
    title: ({ nickname = '' }) => `${nickname}님께서 선생님과의 과외 성사를 알려주셨어요`,
    subTitle: '지금 바로 성사등록하기',
  },
  lesson_progress_first_not_answer: {
    icon: () => pictures.cstalk,
    title: '과외가 성사되셨나요?',
    subTitle: '채팅방에서 대화중인 상대 회원님과의 상담 상태를 알려주세요.',
    isDoneOnPress: true,
  },
  lesson_matching_parent_to_normal_from_demo: {
    icon: () => pictures.cstalk,
    title: ({ nickname = '' }) =>
      `${nickname}님께서 시범과외가 정규수업으로 전환됐다고 알려주셨어요`,
    subTitle: '지금 바로 정규과외 성사등록하기',
  },
  escrow_class_decided: {
    icon: () => pictures.cstalk,
    title: ({ nickname = '' }) =>
      Parser.unbroken(`${nickname}님이 선생님과 안심결제로 수업을 진행한다고 알려주셨어요`),
    subTitle: '수업료 결제 요청하기',
  },
  escrow_payment_completed: {
    icon: () => pictures.cashback,
    // Takes the data whole because paidLesson needs the lesson type and seq besides the nickname.
    // With nickname "N" and seq 3 the sentence handed on is "N님이 3개월 차 수업료를 결제해주셨어요!".
    title: (data) =>
      Parser.unbroken(`${data.nickname ?? ''}님이 ${paidLesson(data)}수업료를 결제해주셨어요!`),
    subTitle: '이 학부모님의 수업정보',
    isDoneOnPress: true,
  },
  escrow_class_rejected: {
    icon: () => pictures.caution,
    title: ({ nickname = '' }) =>
      Parser.unbroken(
        `${nickname}님께 요청한 수업료 결제 내역중 잘못된 정보가 없는지 확인해주세요`,
      ),
    subTitle: '요청한 결제내역 보기',
  },
  escrow_need_payment_request: {
    icon: () => pictures.paperAirplane,
    title: ({ nickname = '' }) =>
      Parser.unbroken(`${nickname}님과 수업을 계속 진행하신다면 수업료 결제를 요청해주세요`),
    subTitle: '수업여부 응답하기',
  },
  lesson_tutor_auth_business_license: {
    icon: () => pictures.tax,
    title: '현금영수증 발급 가능 선생님이 되시면 더 많은 과외를 구할 수 있어요.',
    subTitle: '사업자등록증 등록하기',
  },
};

const tuteeParentCards: Record<string, Entry> = {
  lesson_request_not_registered: {
    icon: () => pictures.request,
    title: '모집공고를 등록해야\n과외를 구할 수 있어요',
    subTitle: '지금 바로 등록하기',
  },
  user_auth_self_not_completed: {
    icon: () => pictures.certificatedLabel,
    title: '본인인증을 마쳐야 선생님께 직접\n상담을 신청할 수 있어요',
    subTitle: '지금 바로 본인인증 하기',
  },
  lesson_matching_tutor_first: {
    icon: () => pictures.cashback,
    // Without a nickname the word 닉네임 takes its place, so the sentence keeps a subject.
    title: ({ nickname = '닉네임' }) =>
      `${nickname}님이 먼저 등록해주신 과외 성사내역을 확인해주세요`,
    subTitle: '확인하고 혜택 신청하기',
  },
  lesson_matching_tutor_to_normal_from_demo: {
    icon: () => pictures.cashback,
    title: ({ nickname = '' }) =>
      `${nickname} 선생님이 정규 수업으로 이어졌다고 알려주셨어요! 수업료가 맞는지 확인해보세요.`,
    subTitle: '확인하고 혜택받기',
  },
  escrow_request_not_registered: {
    icon: () => pictures._100.safe_payment,
    title:
      '수업료를 선생님께 직접 입금하기 부담되신다면, 이제는 벨모과외를 통해 결제하실 수 있어요!',
    subTitle: '안심결제 알아보기',
    isDoneOnPress: true,
  },
  lesson_class_tutor_payment_requested: {
    icon: () => pictures.turnOn,
    title: ({ nickname = '닉네임' }) => `${nickname} 선생님께서 수업료 결제를 요청했어요`,
    subTitle: '지금 결제하고 수업 전까지 보관하기',
  },
  lesson_class_session_report_not_confirmed: {
    icon: () => pictures.document,
    title: ({ nickname = '닉네임' }) =>
      `${nickname} 선생님이 작성한 수업일지가 도착했어요. 지금 바로 확인해보세요!`,
    subTitle: '수업일지 확인하기',
  },
};

const cardIn =
  (cards: Record<string, Entry>) =>
  (cta: CallToAction): Card | undefined => {
    // The name comes from outside the table. A plain index would find inherited members for a name
    // such as "constructor", and calling the icon of that would throw; the own-key test turns it
    // into no card.
    const entry = Object.hasOwn(cards, cta.name) ? cards[cta.name] : undefined;
    if (!entry) return undefined;
    const { icon, title } = entry;
    // The spread has to come first: icon and title then replace the entry's functions with
    // finished values. A call without data passes an empty object, since the title functions
    // destructure their argument.
    return {
      ...entry,
      icon: icon(),
      title: typeof title === 'string' ? title : title(cta.data ?? {}),
    };
  };

export const tutorCardOf = cardIn(tutorCards);
export const tuteeParentCardOf = cardIn(tuteeParentCards);

/** The first item of each known name, in the order of the names. */
export const inOrder = (ctas: CallToAction[], names: readonly string[]): CallToAction[] =>
  names.flatMap((name) => ctas.find((cta) => cta.name === name) ?? []);
