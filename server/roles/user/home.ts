/*
 * Works out the cards on the home page that call a member to the next step, and the banners beside
 * them. Cards are not stored: each request derives them from the offers, payments and classes as
 * they stand, so a finished step makes its card vanish by itself. Cards with newsOf are the
 * exception, as they go once a press logged through the cta/log operation is late enough. Tutors
 * and learners have separate lists, and safe payment adds its own cards for tutors.
 */
import type { CallToAction, CallToActionData } from '@/records/cta';
import { offersSafePayment } from '@/rules/payment';
import { isOpen } from '@/rules/request';
import type { Operations } from '../../call';
import { FILES } from '../../http';
import { isAccepted, type Account } from '../../records/account';
import type { StoredOffer } from '../../records/offer';
import { awaitsNext, classesOf, paymentsOf, periodsOf, sessionsOf } from '../../safePayment';
import type { Town } from '../../town';
import { isFullyAuthenticated } from '../../views/account';

/**
 * The userRole is left out because the handler adds it to all cards at the end.
 */
interface Card extends Omit<CallToAction, 'userRole'> {
  /** News rather than a task: a press after this moment is all it asks for. */
  newsOf?: string;
}

const forOffer = (town: Town, offer: StoredOffer, otherId: string): CallToActionData => {
  // The other member may be missing, in which case the card still goes out, without name and
  // picture.
  const other = town.members.get(otherId);
  return {
    userId: otherId,
    nickname: other?.nickname,
    primaryProfileImage: other?.primaryProfileImage,
    roomId: offer.chatRoomId,
    offerId: offer.id,
  };
};

/**
 * Looks at the latest matching alone; an offer without matchings counts as not after a trial.
 */
const isAfterTrial = ({ matchings }: StoredOffer) => !!matchings.at(-1)?.demoMatching;

function safePaymentCards(town: Town, offer: StoredOffer, data: CallToActionData): Card[] {
  const classes = classesOf(town, offer.id);
  // A replaced payment counts neither as rejected nor as paid.
  const payments = paymentsOf(town, offer.id).filter(({ isReplaced }) => !isReplaced);
  const cards: Card[] = [];
  // Either the parent has made an entry on the offer, or a class was continued and has no next
  // period yet.
  if (offer.parentEntry || classes.some((one) => one.continued && !periodsOf(town, one).next)) {
    cards.push({ name: 'escrow_class_decided', landing: 'chat_room', data });
  }
  if (payments.some(({ state }) => state === 'rejected')) {
    const landing = 'lesson_class_info_wait_payment';
    cards.push({ name: 'escrow_class_rejected', landing, data });
  }
  // The first such class is enough, so an offer with several gives one card.
  const taught = classes.find((class_) => awaitsNext(town, class_));
  if (taught) {
    cards.push({
      name: 'escrow_need_payment_request',
      landing: 'lesson_class_info',
      data: { ...data, classId: taught.id },
    });
  }
  const paid = payments.filter(({ state }) => state === 'completed');
  // Payments are taken in stored order, so this is the last completed one in the list, without
  // comparing times.
  const last = paid.at(-1);
  if (last) {
    // A payment without a plan is taken to be for a make-up session: its class is then found
    // through the first session, and seq falls back to 1.
    const plan = town.plans.get(last.planIds[0]);
    const {
      classId,
      lessonType,
      seq = 1,
    } = plan ?? {
      classId: town.sessions.get(last.sessionIds[0])?.classId,
      lessonType: 'make_up_session',
    };
    cards.push({
      name: 'escrow_payment_completed',
      landing: 'lesson_class_info',
      newsOf: last.completedAt ?? last.createdAt,
      data: { ...data, classId, lessonType, paymentCount: paid.length, seq },
    });
  }
  return cards;
}

/** What a tutor should do next; a card is gone once its step is done. */
function tutorCards(town: Town, tutor: Account): Card[] {
  const offers = town.offers.filter((offer) => offer.tutorId === tutor.id);
  const academic = tutor.authentications.find(({ type }) => type === 'auth_academic')?.state;
  const cards: Card[] = [];
  // At most one of these three cards appears. A rejection goes before the general reminder, and
  // the nudge to send a first offer comes once authentication is complete.
  if (academic === 'reject') {
    cards.push({ name: 'user_auth_academic_rejected', landing: 'user_auth' });
  } else if (!isFullyAuthenticated(tutor)) {
    cards.push({ name: 'user_auth_not_completed', landing: 'user_auth' });
  } else if (!offers.some((offer) => offer.sentBy === tutor.id)) {
    cards.push({ name: 'user_auth_completed', landing: 'lesson_request_list' });
  }
  const documents = town.tutors.get(tutor.id)?.listAuthDoc ?? [];
  // Filing is enough to drop this card; the document's state does not matter.
  if (!documents.some(({ docType }) => docType === 'BUSINESS_LICENSE')) {
    const name = 'lesson_tutor_auth_business_license';
    cards.push({ name, landing: 'tutor_auth_business_doc_business_license' });
  }
  for (const offer of offers) {
    // An offer whose request is gone gets an empty owner id rather than stopping the whole list.
    const owner = town.requests.get(offer.requestId)?.userId ?? '';
    const data = forOffer(town, offer, owner);
    // Escrow offers follow their own steps, so the matching cards are for the others.
    if (offer.paymentMethod === 'escrow') {
      cards.push(...safePaymentCards(town, offer, data));
    } else if (offer.matchingState === 'matching_tutee') {
      const name = isAfterTrial(offer)
        ? 'lesson_matching_parent_to_normal_from_demo'
        : 'lesson_matching_tutee_first';
      cards.push({ name, landing: 'lesson_matching_register_check', data });
    }
    // Independent of the payment method, so it can stand beside the cards above for the same
    // offer.
    if (offer.showProgressPopup) {
      cards.push({ name: 'lesson_progress_first_not_answer', landing: 'chat_room_list', data });
    }
  }
  return cards;
}

function learnerCards(town: Town, learner: Account): Card[] {
  const requests = town.requestsOf(learner.id);
  const cards: Card[] = [];
  // One open request is enough to drop the card, even if others are closed.
  if (!requests.some(isOpen)) {
    cards.push({ name: 'lesson_request_not_registered', landing: 'lesson_request_register' });
  }
  if (!isAccepted(learner, 'auth_self')) {
    cards.push({ name: 'user_auth_self_not_completed', landing: 'user_auth_self' });
  }
  const isEscrow = requests.some(({ paymentMethod }) => paymentMethod === 'escrow');
  // Dating the news to the account's creation means that one press on the card, whenever it comes,
  // hides it for good.
  if (offersSafePayment(learner.userRole, learner.address?.city?.id) && !isEscrow) {
    const name = 'escrow_request_not_registered';
    cards.push({ name, landing: 'escrow_info_parent', newsOf: learner.createdAt });
  }
  // Offers name their request but not the learner, so they are matched through the learner's
  // request ids.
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
      // Who has an account has not paid yet.
      ({ state, isReplaced }) => ['requested', 'in_progress'].includes(state) && !isReplaced,
    );
    if (asked) {
      // The payment may cover plans or single sessions. Whichever is found first supplies the
      // class, and classId is undefined if neither is.
      const lessons = town.plans.get(asked.planIds[0]) ?? town.sessions.get(asked.sessionIds[0]);
      cards.push({
        name: 'lesson_class_tutor_payment_requested',
        landing: 'lesson_escrow_payment_request',
        data: {
          ...data,
          transactionId: asked.id,
          classId: lessons?.classId,
          isFirst: !!asked.isFirst,
        },
      });
    }
    for (const { id: classId } of classesOf(town, offer.id)) {
      // The first report that has been created but not settled. A class with three such reports
      // gives one card, and the next report takes its place once this one is settled.
      const unread = sessionsOf(town, classId).find(
        ({ report, settlement }) => report?.state === 'created' && !settlement,
      );
      if (!unread) continue;
      cards.push({
        name: 'lesson_class_session_report_not_confirmed',
        landing: 'lesson_escrow_session_report',
        data: { ...data, classId, sessionId: unread.id },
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

/**
 * The image address follows from the banner's id, so changing an id also changes which picture is
 * loaded.
 */
const banners = {
  safePay: banner(1, '수업료, 안전하게 맡기세요', '벨모과외 안심결제', 'escrow'),
  membership: banner(2, '과외할수록 쌓이는 혜택', '벨모과외 멤버십', 'membership'),
  places: banner(3, '우리 동네 안전한 과외장소', '지금 바로 찾아보기', 'safePlace'),
};

export const homeOperations: Operations = {
  'GET /api/main/cta': ({ town, query }) => {
    const account = town.member(query.text('userId'));
    const cards =
      account.userRole === 'tutor' ? tutorCards(town, account) : learnerCards(town, account);
    const presses = town.logs.filter(({ kind, userId }) => kind === 'cta' && userId === account.id);
    // Presses are matched by card name and time, not by offer. With payments completed at 10:00
    // and 12:00 on two offers, a press at 11:00 hides the first card and leaves the second. Cards
    // without newsOf are never read this way and stay until the step is done.
    const isRead = ({ name, newsOf }: Card) =>
      newsOf && presses.some(({ ctaName, at }) => ctaName === name && at >= newsOf);
    // Ids are given after filtering, so they run from 1 without gaps but may point to another card
    // on the next request. The newsOf field is for the server and is taken off before sending.
    return {
      list: cards
        .filter((card) => !isRead(card))
        .map(({ newsOf: _, ...card }, i) => ({ id: i + 1, ...card, userRole: account.userRole })),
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
