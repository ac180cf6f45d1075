/*
 * Takes a tutor from the offer button to a sent proposal. `startOffer` asks `offerStep` what is
 * still lacking, opens the matching page or sheet, and is called again by its callback until
 * nothing is left but the proposal form. The form's text goes to `send`, which either announces
 * success and marks the request as offered, or puts the text aside in a shared atom for the next
 * attempt. What was agreed to along the way travels in `Given`, because the session may lag
 * behind.
 */
import { useState } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { NamedSubject, LessonRequest } from '@/records/request';
import { LessonOfferApiService } from '@/services/LessonOfferApiService';
import { LessonRequestApiService } from '@/services/LessonRequestApiService';
import { isFullyVerified } from '@/rules/member';
import { useTutorEscrowPaymentAgree } from '@/state/hooks/useTutorEscrowPaymentAgree';
import { useInFront } from '@/state/queries/useInFront';
import { useSentOnce } from '@/state/queries/useSentOnce';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { requests } from '@/state/records';
import { saveSafePaymentConsent } from '@/state/session/consents';
import { loadUser } from '@/state/session/session';
import { useLoginUser } from '@/state/session/useLoginUser';
import { sharedAtom } from '@/state/sharedAtom';
import { store } from '@/state/store';
import { OpenChangePaymentMethodAndSendOfferBottomSheet } from '@/ui/components/sheets/paymentMethodOpeners';
import { sayDone } from '@/ui/components/toast/sayDone';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { NeedCertificationModal } from '@/ui/pages/Authentication';
import { type Id, sameId } from '@/utils/ids';
import { Parser } from '@/utils/Parser';

import { type Given, offerStep } from './offerStep';

interface Proposal {
  subjectIds: Id[];
  comment: string;
}

/**
 * Both the stored and the typed comment go through this before they are compared, so escaping and
 * outer blanks make no difference.
 */
const textOf = ({ comment }: { comment?: string }) => Parser.escapeCharacters(comment).trim();

/** What could not be sent: the form starts with it the next time. */
const unsentProposals = sharedAtom<Record<string, string | undefined>>('unsentProposals', {});
/** With a new offer on the request the text has arrived after all. */
const unsentKey = ({ id, offer }: LessonRequest) => `${id} ${offer?.id ?? ''}`;
/**
 * Texts are kept by request and offer: one written for request 12 while it has offer 7 is not
 * found again once the offer is 8. Passing undefined clears the entry.
 */
const keepUnsent = (request: LessonRequest, text: string | undefined) =>
  store.set(unsentProposals, (texts) => ({ ...texts, [unsentKey(request)]: text }));

/** The tutor's search shows that an offer was sent, and the page asks for no second one. */
const markOffered = (requestId: Id) =>
  requests.change(requestId, ({ offer }) => ({
    offer: { ...offer, id: offer?.id ?? '', isOffering: true, canResendOffer: false },
  }));

/** Leads a tutor through all that an offer needs, then sends it. */
export function useOffer(
  request: LessonRequest | undefined,
  reload: () => unknown,
  showToast: ShowToast,
) {
  const navigation = useAppNavigation();
  const { user } = useLoginUser({ required: false });
  const { agreeEscrowPayment } = useTutorEscrowPaymentAgree(user?.id, user?.id);
  // Remembers the consent for as long as the page lives, so a second tap on the button does not
  // ask for it again.
  const [hasConsented, setConsented] = useState(false);
  // The papers may have been accepted while the tutor was elsewhere.
  const isWaiting = user?.userRole === 'tutor' && !isFullyVerified(user);
  // Loads the user again only for a tutor who is not fully verified; for others there is nothing
  // to wait for.
  useInFront(() => isWaiting && loadUser());

  const sendOnce = useSentOnce<Proposal & { userId: Id; requestId: Id }, true>({
    async send(proposal) {
      // Any other payment method is left out of the call.
      const paymentMethod = request?.paymentMethod === 'escrow' ? 'escrow' : undefined;
      const answer = await LessonOfferApiService.SendOffer({ ...proposal, paymentMethod });
      return { ...answer, stored: true };
    },
    // Finds out whether a proposal has reached the server. True means it has, null that it has
    // not, and undefined that the server could not say.
    async find({ userId, requestId, comment }) {
      const { isSuccess, item } = await LessonRequestApiService.GetDetail({ userId, requestId });
      if (!isSuccess) return undefined;
      const id = item?.offer?.id;
      // The offer known to this render does not count as the new one. When a tutor with offer 7
      // sends again and the server still names 7, the new proposal has not arrived; if it names 8,
      // the text has to decide.
      if (!id || sameId(id, request?.offer?.id)) return null;
      // It may be another one, from another device of the tutor.
      const { recentOffers } = await LessonOfferApiService.GetBookmarks(userId);
      // An offer missing from the recent ones is taken as the one just sent. One that is listed
      // must carry the same text, or else it is a different proposal.
      const sent = recentOffers?.find((one) => sameId(one.id, id));
      if (!recentOffers) return undefined;
      return !sent || textOf(sent) === textOf({ comment }) ? true : null;
    },
    findsNewOnly: true,
    onFailed: sayRefusal,
  });
  const { mutate: send } = useSyncMutation<Proposal>('sendOffer', async (proposal) => {
    if (!user?.id || !request?.id) return;
    // A falsy result means the proposal did not get through, so the text is put aside and none of
    // the success steps below run.
    if (!(await sendOnce({ ...proposal, userId: user.id, requestId: request.id }))) {
      // The page has looked meanwhile what the server has.
      return keepUnsent(requests.get(request.id) ?? request, proposal.comment);
    }
    const title = `${request.user?.nickname || '닉네임'}님께 과외 제안서를 전송했어요!`;
    sayDone(navigation, title, () => navigation.navigate('LessonOfferCompleteModal', { title }));
    // Changes the shared record at once, so the page and the lists need not wait for the reload
    // that follows.
    markOffered(request.id);
    void reload();
  });

  function propose(subjects: readonly Partial<NamedSubject>[]) {
    if (!request) return;
    // The kept text is read while these params are built and cleared after the call. The other way
    // round, the form would open without it. Subjects that have no id are left out when the
    // proposal is sent.
    navigation.navigate('LessonOfferFormPage', {
      initialValue: store.get(unsentProposals)[unsentKey(request)],
      onComplete: (comment: string) =>
        void send({ subjectIds: subjects.flatMap(({ id }) => id || []), comment }),
    });
    // Who gives the text up in the form has deleted it.
    keepUnsent(request, undefined);
  }

  // Handles one obstacle for each call. The pages and sheets call it again with what was just
  // given, and `offerStep` then starts from the top and passes what is settled.
  function startOffer(given: Given) {
    if (!request) return;
    const subjects = request.subjects ?? [];
    switch (offerStep(request, user, { ...given, consent: given.consent || hasConsented })) {
      case 'noSubject':
        return showToast('과외를 구하는 과목이 없습니다.');
      case 'notTutor':
        return showToast('선생님 전환');
      case 'authenticate':
        return NeedCertificationModal({ navigation });
      case 'agreeToRules':
        return navigation.navigate('StdRuleAgreePage', {
          onComplete() {
            showToast('표준 규정에 동의하셨습니다.');
            setConsented(true);
            // `setConsented` takes effect with the next render, while this closure still sees the
            // old `hasConsented`. The consent is therefore handed over directly; without it the
            // same page would open again.
            startOffer({ consent: true });
          },
        });
      case 'agreeToSafePayment':
        return OpenChangePaymentMethodAndSendOfferBottomSheet(
          navigation,
          (isAlways) => {
            // The offer goes on meanwhile; only what the server accepted is remembered.
            if (isAlways) void agreeEscrowPayment(saveSafePaymentConsent);
            // The rules are settled by the time this sheet opens, but this closure may not know
            // it, so the consent is passed along with the new agreement.
            startOffer({ consent: true, safePayment: true });
          },
          () => showToast('이 학부모님께 과외를 제안하고 싶다면\n안심결제 요청에 동의해주세요.'),
          String(user?.id ?? ''),
        );
      // With several subjects the tutor picks first, and the choice goes to `propose` in place of
      // the full list.
      case 'chooseSubjects':
        return navigation.navigate('SelectLessonSubjectModal', {
          title: '제안할 과목을 선택해주세요',
          subjects,
          onComplete: propose,
        });
      case 'propose':
        return propose(subjects);
    }
  }

  return startOffer;
}
