/*
 * Runs what is behind the consultation button of a tutor's page. The viewer's requests, each with
 * its offer between the two, decide the button's state through consultationBarOf. A press on start
 * passes the gate, picks an open request and its subjects, and sends the inquiry; showHistory
 * needs the agreed rules and then opens the room of an earlier talk. The gates read the session
 * from the store when they run, so they see a record newer than the last render.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { LessonRequest, NamedSubject } from '@/records/request';
import type { LessonTutor } from '@/records/tutor';
import { isOpen } from '@/rules/request';
import { LessonOfferApiService } from '@/services/LessonOfferApiService';
import { LessonRequestApiService } from '@/services/LessonRequestApiService';
import { LoginUserState } from '@/state/atoms/session';
import { useMyLessonRequests } from '@/state/hooks/useMyLessonRequests';
import { useSentOnce } from '@/state/queries/useSentOnce';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { requests as requestHome, useShownRecords, withOwn } from '@/state/records';
import { store } from '@/state/store';
import { sayDone } from '@/ui/components/toast/sayDone';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { LEFT_ROOM, useOpenChatRoom } from '@/ui/hooks/useOpenChatRoom';
import { type Id, sameId } from '@/utils/ids';

import { consultationBarOf, consultationGate } from './consultation';

interface Inquiry {
  requestId: Id;
  subjectIds: Id[];
}

/** What has just been given; the session may not tell it yet. */
interface Given {
  identity?: boolean;
  consent?: boolean;
}

const ownRequests = withOwn(requestHome, 'offer');

/** Leads a student or parent to a consultation with the tutor, or back to an earlier one. */
export function useConsultation(tutorId: Id, tutor: LessonTutor | undefined, showToast: ShowToast) {
  const navigation = useAppNavigation();
  const userId = store.get(LoginUserState)?.id;
  const { allLessonRequestsWithTutor, setAllLessonRequestsWithTutor, missing, refetch } =
    useMyLessonRequests(true, tutorId);
  const requests = useShownRecords(ownRequests, allLessonRequestsWithTutor);
  const { handleOpenChatRoom } = useOpenChatRoom({ userId, showToast, navigation });

  const sendOnce = useSentOnce<Inquiry & { userId: Id }, true>({
    async send(inquiry) {
      return { ...(await LessonOfferApiService.SendOffer({ ...inquiry, tutorId })), stored: true };
    },
    // Looks on the server for an offer that the list on this page did not hold. The result is
    // undefined when the lookup itself failed, null when there is no offer or only the known one,
    // and true when a new one is there. With offer 5 shown and 9 found it is true; with 5 both
    // times it is null.
    async find({ userId: ownId, requestId }) {
      const offerOf = (all: readonly LessonRequest[] = []) =>
        all.find(({ id }) => sameId(id, requestId))?.offer?.id;
      const now = await LessonRequestApiService.GetMyRequestWithTutor(ownId, tutorId);
      if (!now.isSuccess) return undefined;
      const offerId = offerOf(now.requests);
      return offerId && !sameId(offerId, offerOf(requests)) ? true : null;
    },
    findsNewOnly: true,
    onFailed: sayRefusal,
  });
  const { mutate: send, isLoading: isSending } = useSyncMutation(
    'sendOffer',
    async (inquiry: Inquiry) => {
      // Ends here when nobody is signed in or sendOnce gives nothing back, so that neither the
      // success message nor the change to the list follows.
      if (!userId || !(await sendOnce({ ...inquiry, userId }))) return;
      const title = `${tutor?.user?.nickname ?? ''} 선생님께\n과외 상담 메시지를 전송했어요!`;
      sayDone(navigation, title, () => navigation.navigate('LessonOfferCompleteModal', { title }));
      // Until the list with the new room is there, the request counts as taken.
      setAllLessonRequestsWithTutor((held) =>
        held?.map((request) =>
          sameId(request.id, inquiry.requestId) ? { ...request, offer: { id: '' } } : request,
        ),
      );
      // The placeholder set above is an offer without a chatRoomId: enough to take the request out
      // of 'ask', not enough for 'history'. This fetch asks for the real offer.
      await refetch();
    },
  );

  /** Goes on once the member has given what is still owed. */
  function pass(given: Given, goOn: (given: Given) => void) {
    // Read anew in each round, as the screen in between may have changed it. A user with neither
    // flag goes from 'identity' to 'rules' once identity is given, and consent then leads to goOn.
    const user = store.get(LoginUserState);
    if (!user) return;
    switch (consultationGate(user, given)) {
      case 'identity':
        return navigation.navigate('NeedCertiCompleteModal', {
          onNext: () => pass({ ...given, identity: true }, goOn),
        });
      case 'rules':
        return agreeToRules(() => pass({ ...given, consent: true }, goOn));
      default:
        return goOn(given);
    }
  }

  function agreeToRules(onAgreed?: () => void) {
    navigation.navigate('StdRuleAgreePage', {
      onComplete() {
        showToast('표준 규정에 동의하셨습니다.');
        onAgreed?.();
      },
    });
  }

  function chooseSubjects({ id: requestId, subjects = [] }: LessonRequest) {
    // flatMap drops subjects without an id: ids 3, none and 5 become [3, 5].
    const ask = (chosen: readonly NamedSubject[]) =>
      void send({ requestId, subjectIds: chosen.flatMap(({ id }) => id || []) });
    if (subjects.length === 1) return ask(subjects);
    if (!subjects.length) return;
    navigation.navigate('SelectLessonSubjectModal', {
      title: '어떤 과목을 상담받고 싶으세요?',
      subjects,
      buttonName: '다음',
      onComplete: ask,
    });
  }

  function start() {
    // The request on its way would be offered again.
    if (isSending) return;
    pass({}, () => {
      const open = requests?.filter(isOpen) ?? [];
      // The bar says 'ask' only while some open request has no offer, so a single open request is
      // one that can still be asked about.
      if (open.length === 1) return chooseSubjects(open[0]);
      navigation.navigate('SelectLessonRequestModal', {
        requests: open,
        description: '선택이 불가능한 공고는 이 선생님과\n이미 상담이 진행중인 공고예요.',
        onComplete: chooseSubjects,
      });
    });
  }

  function openHistory({ offer }: LessonRequest) {
    if (offer?.isChatDeleted) showToast(LEFT_ROOM);
    else void handleOpenChatRoom(offer?.chatRoomId);
  }

  function showHistory() {
    // No callback goes along, so agreeing shows the toast and opens no room; that takes another
    // press.
    if (!store.get(LoginUserState)?.isAgreeStandardRule) return agreeToRules();
    const talked = requests?.filter(({ offer }) => offer?.chatRoomId) ?? [];
    if (talked.length === 1) return openHistory(talked[0]);
    navigation.navigate('SelectLessonRequestModal', {
      requests: talked,
      title: '어떤 공고의 상담내역을 확인할까요?',
      fromTutorDetail: true,
      buttonName: '선택된 공고의 채팅방으로 이동',
      onComplete: openHistory,
    });
  }

  return { bar: consultationBarOf(tutor ?? {}, requests), missing, start, showHistory };
}
