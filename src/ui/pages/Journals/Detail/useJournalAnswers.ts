/*
 * Gives a parent the two answers to a journal: confirm or refuse. Confirming sends the answer,
 * updates the records, reports it in a sheet and then goes back, or on to the choice of what
 * follows a trial. Refusing opens the sheet that asks for a reason, and a closing dialog comes
 * after it.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { EscrowClass, SessionReport } from '@/records/escrow';
import type { Member } from '@/records/member';
import { EscrowLessonClassApiService } from '@/services/EscrowLessonClassApiService';
import { journalConfirmed } from '@/state/changes/journals';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { AppAssets } from '@/theme/assets';
import { ShowConfirmDialog } from '@/ui/components/dialogs/ShowDialog';
import { OpenConfirmBottomSheet } from '@/ui/components/sheets/openers';
import { sayDone } from '@/ui/components/toast/sayDone';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';

import { answerHeard } from './answerHeard';
import { isSettledAlone, needsParentDecision } from './journalAnswer';

interface Options {
  journal?: SessionReport;
  /** The class itself, which knows more than the journal does. */
  class_?: EscrowClass;
  targetUser: Partial<Member>;
  showToast: (message: string) => void;
}

/**
 * In milliseconds: how long after the press in the last dialog the journal's page is left.
 */
const DELAY_OF_PAGE = 500;

/** What a parent can say of a journal. */
export function useJournalAnswers({ journal, class_, targetUser, showToast }: Options) {
  const navigation = useAppNavigation();
  const { user } = useLoginUser();

  function goOn(confirmed: SessionReport) {
    // A normal lesson ends here. So does a trial whose next plan is already paid, or whose class
    // was canceled or finished.
    if (!needsParentDecision(confirmed, class_)) return navigation.goBack();
    const { session } = confirmed;
    // Later entries win: the held class overrides the journal's view of it, and then the id and
    // the lesson type come from the journal, so a trial stays 'demo_class' here even if the held
    // class says otherwise.
    navigation.navigate('ChangeEscrowLessonTypeModal', {
      class_: {
        ...session?.class_,
        ...class_,
        id: confirmed.classId,
        lessonType: session?.plan?.lessonType,
      },
      targetUser: { ...targetUser, userRole: 'tutor' },
      closeOpener: navigation.goBack,
    });
  }

  const { mutate: confirm } = useSyncMutation('confirm_session_report', async () => {
    const { classId, sessionId } = journal ?? {};
    if (!user || !journal || !classId || !sessionId) return;
    const ids = { userId: user.id, classId, sessionId };
    const answer = await EscrowLessonClassApiService.confirmSessionReport(ids);
    // A failed reply still counts as done if the server holds 'confirmed', as when an earlier
    // request arrived and its reply was lost. A 'canceled' journal or a failed look-up ends in the
    // refusal.
    if (!answer.isSuccess && (await answerHeard(ids)) !== 'confirmed') {
      return sayRefusal(answer, showToast);
    }
    journalConfirmed(journal);
    const title = '수업일지 확인 완료!';
    const tell = () =>
      OpenConfirmBottomSheet(navigation, {
        icon: AppAssets.images.illustration._100.paper_check,
        title,
        description: isSettledAlone(journal)
          ? '선생님에게 더 빠른 수업료 정산을 위해 24시간 이내로 수업일지를 확인해주시는 것을 추천드려요.'
          : '선생님에게 이번 회차 수업료를 전달할게요.',
        isSingleButton: true,
        onConfirm: () => goOn(journal),
      });
    sayDone(navigation, title, tell);
  });

  const refuse = (report: SessionReport) =>
    navigation.navigate('EscrowSessionNotProgressBottomSheetModal', {
      report,
      onRefused: () =>
        ShowConfirmDialog(navigation, {
          title: '벨모과외 고객센터에서 선생님께 확인 후\n연락드릴게요',
          description:
            '수업 미진행이 확인되면 벨모과외 고객센터에서 수업료 환불 등을 도와드릴 예정이에요.',
          onButtonPress: () => void setTimeout(navigation.goBack, DELAY_OF_PAGE),
        }),
    });

  // Until the journal has come, both do nothing.
  return {
    confirm: () => void confirm(),
    refuse: () => journal && refuse(journal),
  };
}
