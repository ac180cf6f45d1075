/*
 * Lets a tutor delete a journal after a warning. The hook returns a function that opens the
 * dialog; its delete button starts the mutation, which asks the server, updates the local records,
 * tells the opener and leaves the page. When the reply is a failure, the list of journals decides
 * whether the deletion went through after all.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { SessionReport } from '@/records/escrow';
import { EscrowLessonClassApiService } from '@/services/EscrowLessonClassApiService';
import { journalDeleted } from '@/state/changes/journals';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color } from '@/theme';
import { closeButton } from '@/ui/components/dialogs/closeButton';
import { ShowDialog } from '@/ui/components/dialogs/ShowDialog';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import { type Id, sameId } from '@/utils/ids';

import type { JournalParams } from '../params';

interface Options extends Partial<JournalParams> {
  journal?: SessionReport;
  showToast: (message: string) => void;
}

/** The deletion may have been carried out though its answer was lost, or refuses a repeat. */
async function isGone(journal: SessionReport, ids: { userId: Id; classId: Id }) {
  // A list that fails to come proves nothing, so it counts as not gone and the refusal is told. An
  // empty list counts as gone.
  const { isSuccess, reports } = await EscrowLessonClassApiService.getSessionReportList(ids);
  return isSuccess && !!reports && !reports.some(({ id }) => sameId(id, journal.id));
}

/** Lets a tutor write the journal of a lesson anew that the parent denies. */
export function useDeleteJournal({ journal, classId, sessionId, onDeleted, showToast }: Options) {
  const navigation = useAppNavigation();
  const { user } = useLoginUser();

  const { mutate: remove } = useSyncMutation('delete_session_report', async () => {
    if (!user || !journal || !classId || !sessionId) return;
    const ids = { userId: user.id, classId, sessionId };
    const answer = await EscrowLessonClassApiService.deleteSessionReport(ids);
    // The list is asked for only after a failure; a plain success goes straight on.
    if (!answer.isSuccess && !(await isGone(journal, ids))) {
      return sayRefusal(answer, showToast);
    }
    journalDeleted(journal, classId, sessionId);
    if (typeof onDeleted === 'function') onDeleted(true);
    navigation.goBack();
  });

  return () =>
    ShowDialog(navigation, {
      title: '일지를 삭제하시겠어요?',
      description:
        '작성하신 일지가 완전히 삭제되며, 해당 수업에 대한 일지를 새로 작성해주셔야 정산이 진행됩니다.',
      buttons: [
        closeButton('취소'),
        {
          title: '일지 삭제',
          buttonColor: Color.ZidudiVov,
          textColor: Color.White,
          onPress(close) {
            // Not awaited: the dialog is closed at once and does not wait for the server, whose
            // answer brings the `goBack` that leaves the page.
            void remove();
            close();
          },
        },
      ],
    });
}
