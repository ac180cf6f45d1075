/*
 * Sends a journal and makes sure that a lost answer doesn't lead to a second one. Each attempt
 * first loads the journals there are, looks among them for one sent earlier in doubt, checks that
 * the lesson number still fits, and only then sends. Whichever way the journal turns out to have
 * arrived, finish announces it and opens the sheet that leads on. Refs carry the doubt and the
 * leaving of the page across the awaits, where state would be read as it was at the start.
 */
import { useEffect, useRef, useState } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { SessionReport } from '@/records/escrow';
import { EscrowLessonClassApiService as api } from '@/services/EscrowLessonClassApiService';
import { journalSent } from '@/state/changes/journals';
import { changeClassList, classLists, reloadClassList } from '@/state/hooks/classLists';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import type { ShowToast } from '@/ui/components/toast/useToast';
import type { Id } from '@/utils/ids';
import { Utility } from '@/utils/Utility';

import type { JournalFormParams } from '../params';
import { findLostJournal, type Lost } from './journalForm';
import { useNextStep } from './useNextStep';
import { type BegunPlace, type JournalPlace, refusalOfPlace } from './nextJournal';

interface Sending {
  journal: SessionReport;
  place: BegunPlace;
}

/** Sends a journal once, and leads on when it has arrived. */
export function useSendJournal(params: JournalFormParams, showToast: ShowToast) {
  const { classItem, targetUser, sessionId } = params;
  const classId = classItem.id!;
  const navigation = useAppNavigation();
  const { user } = useLoginUser();
  const goOn = useNextStep(params);
  // Set once the journal has arrived on an open page; from then on send returns at once.
  const [sent, setSent] = useState<JournalPlace>();
  /** What was sent without a clear answer: it may have arrived all the same. */
  const inDoubt = useRef<Lost>(undefined);
  const isLeft = useRef(false);
  useEffect(() => {
    // Set again on each run, because the cleanup of a former run has left it true.
    isLeft.current = false;
    return () => {
      isLeft.current = true;
      // The outcome may still be open when the page goes, so the list is loaded again to show the
      // journal if it arrived.
      if (inDoubt.current) void reloadClassList(classLists.reports, classId);
    };
  }, [classId]);

  function finish(report: SessionReport, place: JournalPlace) {
    // Cleared before anything else, so that leaving afterwards doesn't reload for a doubt already
    // settled.
    inDoubt.current = undefined;
    const isMakeUp = sessionId !== undefined;
    const isTrial = classItem.lessonType === 'demo_class';
    journalSent(report, { classId, isTrial, isMakeUp });
    // The number the server stored may differ from the one begun: if 4 comes back for lesson 3,
    // the tutor is told and the list is reloaded. An answer without a number counts as the
    // expected one.
    const { seq = place.number } = report.session ?? {};
    if (!isMakeUp && seq !== place.number) {
      Utility.NormalToast(`${seq}회차의 일지로 저장되었어요. 수업일지 목록을 확인해주세요.`);
      void reloadClassList(classLists.reports, classId);
    }
    const title = `${targetUser?.nickname ?? ''} 학부모님에게\n수업일지를 전송했어요`.trim();
    // With the page gone there is nothing to lead on from, so a toast takes the place of the
    // sheet.
    if (isLeft.current) return void Utility.NormalToast(title);
    setSent(place);
    navigation.navigate('EscrowSimpleBottomSheetModal', {
      title,
      showGuide: true,
      onComplete: () => goOn(place),
    });
  }

  /** The journals there are by now, also for the pages beneath, and the one in doubt among them. */
  async function findOut(userId: Id) {
    const answer = await api.getSessionReportList({ userId, classId });
    const { isSuccess, reports } = answer;
    if (!isSuccess || !reports) return { answer };
    changeClassList(classLists.reports, classId, () => reports);
    const arrived = inDoubt.current && findLostJournal(reports, inDoubt.current);
    return { answer, reports, arrived };
  }

  const key = ['send_session_report', String(classId)];
  const { mutate: send } = useSyncMutation<Sending>(key, async ({ journal, place }) => {
    if (!user || sent) return;
    // Looks before sending: a journal found from an earlier try is finished here and not sent
    // again. If the list can't be loaded, nothing is sent.
    const { answer: asked, reports: known, arrived: before } = await findOut(user.id);
    if (!known) return sayRefusal(asked, showToast);
    if (before) return finish(before, place);
    // Make-up lessons skip this, as they are told apart by sessionId and not by number.
    const refusal = sessionId === undefined && refusalOfPlace(place, known);
    if (refusal) return showToast(refusal);
    // Noted before the request goes out, so the doubt remains even if the call throws. It holds
    // the list from before, which lets a later search tell the new journal from older ones.
    inDoubt.current = { journal, sessionId, known };
    const ids = { userId: user.id, classId, sessionId };
    const answer = await api.sendSessionReport({ ...ids, report: journal });
    if (answer.isSuccess && answer.report) return finish(answer.report, place);
    // A refusal may be the answer to a repeat: phones and browsers repeat what broke off.
    const { arrived } = await findOut(user.id);
    // If it isn't found, the doubt is kept and the next try searches for it first.
    if (arrived) finish(arrived, place);
    else sayRefusal(answer, isLeft.current ? undefined : showToast);
  });

  return { sent, send, goOn };
}
