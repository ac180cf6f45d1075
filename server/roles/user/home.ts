import type { CallToAction, CallToActionData } from '@/records/cta';
import { isOpen } from '@/rules/request';
import type { Operations } from '../../call';
import { FILES } from '../../http';
import { isAccepted, type Account } from '../../records/account';
import type { StoredOffer } from '../../records/offer';
import { classesOf, paymentsOf } from '../../safePayment';
import type { Town } from '../../town';
import { isFullyAuthenticated } from '../../views/account';

type Card = Omit<CallToAction, 'userRole'>;

const forOffer = (town: Town, offer: StoredOffer, otherId: string): CallToActionData => {
  const other = town.members.get(otherId);
  return {
    userId: otherId,
    nickname: other?.nickname,
    primaryProfileImage: other?.primaryProfileImage,
    roomId: offer.chatRoomId,
    offerId: offer.id,
  };
};

const isAfterTrial = ({ matchings }: StoredOffer) => !!matchings.at(-1)?.demoMatching;

/** What a tutor should do next; a card is gone once its step is done. */
function tutorCards(town: Town, tutor: Account): Card[] {
  const offers = town.offers.filter((offer) => offer.tutorId === tutor.id);
  const academic = tutor.authentications.find(({ type }) => type === 'auth_academic')?.state;
  const cards: Card[] = [];
  if (academic === 'reject') {
    cards.push({ name: 'user_auth_academic_rejected', landing: 'user_auth' });
  } else if (!isFullyAuthenticated(tutor)) {
    cards.push({ name: 'user_auth_not_completed', landing: 'user_auth' });
  } else if (!offers.some((offer) => offer.sentBy === tutor.id)) {
    cards.push({ name: 'user_auth_completed', landing: 'lesson_request_list' });
  }
  const documents = town.tutors.get(tutor.id)?.listAuthDoc ?? [];
  if (!documents.some(({ docType }) => docType === 'BUSINESS_LICENSE')) {
    const name = 'lesson_tutor_auth_business_license';
    cards.push({ name, landing: 'tutor_auth_business_doc_business_license' });
  }
  for (const offer of offers) {
    const owner = town.requests.get(offer.requestId)?.userId ?? '';
    const data = forOffer(town, offer, owner);
    if (offer.matchingState === 'matching_tutee') {
      const name = isAfterTrial(offer)
        ? 'lesson_matching_parent_to_normal_from_demo'
        : 'lesson_matching_tutee_first';
      cards.push({ name, landing: 'lesson_matching_register_check', data });
    }
    if (offer.showProgressPopup) {
      cards.push({ name: 'lesson_progress_first_not_answer', landing: 'chat_room_list', data });
    }
    const payments = paymentsOf(town, offer.id);
    const paid = payments.findLast(({ state }) => state === 'completed');
    if (paid) {
      const plan = town.plans.get(paid.planIds[0]);
      const paymentCount = payments.length;
      cards.push({
        name: 'escrow_payment_completed',
        landing: 'lesson_class_info',
        data: {
          ...data,
          classId: plan?.classId,
          lessonType: plan?.lessonType,
          paymentCount,
          seq: plan?.seq ?? 1,
        },
      });
    }
  }
  return cards;
}

function learnerCards(town: Town, learner: Account): Card[] {
  const requests = town.requestsOf(learner.id);
  const cards: Card[] = [];
  if (!requests.some(isOpen)) {
    cards.push({ name: 'lesson_request_not_registered', landing: 'lesson_request_register' });
  }
  if (!isAccepted(learner, 'auth_self')) {
    cards.push({ name: 'user_auth_self_not_completed', landing: 'user_auth_self' });
  }
  const isEscrow = requests.some(({ paymentMethod }) => paymentMethod === 'escrow');
  if (learner.userRole === 'parent' && !isEscrow) {
    cards.push({ name: 'escrow_request_not_registered', landing: 'escrow_info_parent' });
  }
  const mine = new Set(requests.map(({ id }) => id));
  for (const offer of town.offers.filter(({ requestId }) => mine.has(requestId))) {
    const data = forOffer(town, offer, offer.tutorId);
    if (offer.matchingState === 'matching_payback') {
      const name = isAfterTrial(offer)
        ? 'lesson_matching_tutor_to_normal_from_demo'
        : 'lesson_matching_tutor_first';
      cards.push({ name, landing: 'lesson_matching_register_tutor_first', data });
    }
    const asked = paymentsOf(town, offer.id).find(
      ({ state, isReplaced }) => state === 'requested' && !isReplaced,
    );
    if (asked) {
      const isFirst = !classesOf(town, offer.id).some(({ state }) => state !== 'wait_payment');
      const classId = town.plans.get(asked.planIds[0])?.classId;
      cards.push({
        name: 'lesson_class_tutor_payment_requested',
        landing: 'lesson_escrow_payment_request',
        data: { ...data, transactionId: asked.id, classId, isFirst },
      });
    }
  }
  return cards;
}

const banner = (id: number, mainTitle: string, subTitle: string, landingUrl: string) => ({
  id,
  mainTitle,
  subTitle,
  boldTitle: 'main',
  imageUrl: `${FILES}banner-${id}.png`,
  landingType: 'inApp',
  landingUrl,
});

const banners = {
  safePay: banner(1, '수업료, 안전하게 맡기세요', '벨모과외 안심결제', 'escrow'),
  membership: banner(2, '과외할수록 쌓이는 혜택', '벨모과외 멤버십', 'membership'),
  places: banner(3, '우리 동네 안전한 과외장소', '지금 바로 찾아보기', 'safePlace'),
};

/** News rather than tasks: a press is all they ask for. */
const readOnce = new Set(['escrow_payment_completed', 'escrow_request_not_registered']);

export const homeOperations: Operations = {
  'GET /api/main/cta': ({ town, query }) => {
    const account = town.member(query.text('userId'));
    const cards =
      account.userRole === 'tutor' ? tutorCards(town, account) : learnerCards(town, account);
    const isRead = ({ name }: Card) =>
      readOnce.has(name) &&
      town.logs.find(
        (entry) => entry.kind === 'cta' && entry.userId === account.id && entry.ctaName === name,
      ) !== undefined;
    const open = cards.filter((card) => !isRead(card));
    return {
      list: open.map((card, i) => ({ id: i + 1, ...card, userRole: account.userRole })),
    };
  },
  'POST /api/main/cta/log': ({ town, query }) =>
    town.log('cta', { userId: query.text('userId'), ctaName: query.text('ctaName') }),
  'GET /api/user/adBanner': ({ query }) => ({
    mainList: [banners.safePay, banners.membership, banners.places],
    chatList: [query.text('userRole') === 'tutor' ? banners.membership : banners.safePay],
    rankingList: [{ ...banners.membership, imageUrl: `${FILES}ranking.png` }],
  }),
};
