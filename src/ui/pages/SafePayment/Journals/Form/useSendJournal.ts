/*
 * Sends a journal and leads the tutor to what follows from it. A successful send goes through
 * finish, which announces the journal and opens a sheet, and completing the sheet calls goOn with
 * the same place. When no report comes back, the journals known before are kept in inDoubt, and
 * the next try first looks in a fresh list for one that did arrive.
 */
import { useRef, useState } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { SessionReport } from '@/records/escrow';
import { type JournalPlace, stepAfterJournal } from '@/rules/journal';
import { EscrowLessonClassApiService } from '@/services/EscrowLessonClassApiService';
import { journalSent } from '@/state/changes/journals';
import { reloadClass } from '@/state/hooks/useEscrowClass';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { openSheet } from '@/ui/components/sheets/openSheet';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';

import type { JournalFormParams } from '../../params';
import { findLostJournal } from './journalForm';

interface Sending {
  journal: SessionReport;
  place: JournalPlace;
}

/** Sends a journal once, and leads on when it has arrived. */
export function useSendJournal(
  { classItem, targetUser, sessionId, onWriteComplete }: JournalFormParams,
  loaded: readonly SessionReport[] | undefined,
  showToast: ShowToast,
) {
  const navigation = useAppNavigation();
  const { user } = useLoginUser();
  // Compared with undefined, so a session whose id is 0 still counts as a make-up lesson.
  const isMakeUp = sessionId !== undefined;
  const [sent, setSent] = useState<JournalPlace>();
  /** The journals there were before a send that failed: it may have arrived all the same. */
  const inDoubt = useRef<readonly SessionReport[]>(undefined);

  function goOn(place: JournalPlace) {
    const step = stepAfterJournal(classItem, place, isMakeUp);
    if (step === 'trialDecision') {
      openSheet(navigation, 'ChangeEscrowLessonTypeModal', {
        class_: classItem,
        targetUser,
        closeOpener: navigation.goBack,
        onLeave: navigation.goBack,
        // The opener hears of a trial only when it has ended; one that goes on reports nothing
        // here.
        onChangeComplete: (isEnded) => isEnded && onWriteComplete?.({ seq: -1 }),
      });
      return;
    }
    if (step === 'month') {
      // Takes the place of the form, so that going back does not return to a journal already sent.
      navigation.replace('RequestNextPlanEscrowPaymentPage', { classItem });
      return;
    }
    navigation.goBack();
    // A next period that is paid begins.
    if (place.isLast) void reloadClass(classItem.id!);
    if (step === 'makeUpDone') onWriteComplete?.({ id: sessionId, class_: classItem });
    if (step === 'shortTermDone') onWriteComplete?.({ id: 0, class_: classItem });
  }

  function finish(report: SessionReport, place: JournalPlace) {
    const isTrial = classItem.lessonType === 'demo_class';
    journalSent(report, { classId: classItem.id!, isTrial, isMakeUp });
    // From the next render on, send returns at once, so the same form cannot send a second
    // journal.
    setSent(place);
    openSheet(navigation, 'EscrowSimpleBottomSheetModal', {
      title: `${targetUser?.nickname ?? ''} 학부모님에게\n수업일지를 전송했어요`.trim(),
      showGuide: true,
      onComplete: () => goOn(place),
    });
  }

  const { mutate: send } = useSyncMutation<Sending>(
    'send_session_report',
    async ({ journal, place }) => {
      if (!user || sent) return;
      const ids = { userId: user.id, classId: classItem.id! };
      let known = loaded;
      // The list at hand will do for a first try. It is read anew when there is none, or when an
      // earlier try is in doubt and the old list cannot tell whether that journal arrived.
      if (!known || inDoubt.current) {
        const answer = await EscrowLessonClassApiService.getSessionReportList(ids);
        // Leaves inDoubt as it was, so the next try makes the same check again.
        if (!answer.isSuccess || !answer.reports) return sayRefusal(answer, showToast);
        known = answer.reports;
        // Sent again it would stand for the next lesson.
        const lost =
          inDoubt.current && findLostJournal(known, { sessionId, known: inDoubt.current });
        // Cleared only after the comparison has used it. If journals 1 and 2 were known and the
        // list now has 3 as well, 3 may be the lost one; when it is, it is finished like a fresh
        // success and nothing more is sent.
        inDoubt.current = undefined;
        if (lost) return finish(lost, place);
      }
      const answer = await EscrowLessonClassApiService.sendSessionReport({
        ...ids,
        sessionId,
        report: journal,
      });
      if (answer.isSuccess && answer.report) return finish(answer.report, place);
      // A refusal may be the answer to a repeat: phones and browsers repeat what broke off.
      inDoubt.current = known;
      // A failure without a message says nothing here, while a success that brings no report is
      // still told to the tutor.
      if (answer.alertMessage || answer.isSuccess) sayRefusal(answer, showToast);
    },
  );

  return { sent, send, goOn };
}
