/*
 * Lets a tutor say why no payment is asked for the next month, and passes the reason to the
 * opener. That the lessons end is not sent from here: the opener's callback goes to
 * closeAndAnswerLater. That the two are still talking goes to the server first, and the sheet
 * closes once it is accepted.
 */
import { useAnswer, useAppNavigation, useCheckedParams } from '@/platform/navigation';
import { EscrowLessonClassApiService } from '@/services/EscrowLessonClassApiService';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Style } from '@/theme';
import { lightGreen, quiet } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { ScrollBottomSheet } from '@/ui/components/sheets/ScrollBottomSheet';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';

/** The sheet is gone before the page beneath it goes. */
const DELAY_OF_PAGE = 300;

/** Why the tutor doesn't ask for the next month. */
export default function EscrowNotRequestBottomSheetModal() {
  const { classId, onCancelEscrowPayment, onDiscuss } =
    useCheckedParams<'EscrowNotRequestBottomSheetModal'>('classId');
  const navigation = useAppNavigation();
  const { closeAndAnswerLater } = useAnswer();
  const { user } = useLoginUser();

  const { mutate: discuss } = useSyncMutation('discuss_next_escrow_plan', async () => {
    // Without a user or a class nothing is sent and the sheet stays. The test is for falsy values,
    // so a classId of 0 counts as missing, too.
    if (!user || !classId) return;
    const ids = { userId: user.id, classId };
    const answer = await EscrowLessonClassApiService.discussNextEscrowPlan(ids);
    // A refusal returns before goBack, so the sheet stays open and either reason can still be
    // chosen.
    if (!answer.isSuccess) return sayRefusal(answer);
    navigation.goBack();
    // RequestNextPlanEscrowPaymentPage passes its own goBack as onDiscuss. Two steps back follow
    // each other then: the sheet at once, the page 300 ms later.
    if (onDiscuss) setTimeout(onDiscuss, DELAY_OF_PAGE);
  });

  return (
    <ScrollBottomSheet
      title={'다음 수업료 결제를\n요청하지 않는 이유를 알려주세요'}
      contentContainerStyle={styles.body}
    >
      <TextButton
        title="더이상 수업을 진행하지 않아요"
        {...quiet}
        onPress={() => closeAndAnswerLater(onCancelEscrowPayment)}
      />
      <TextButton
        title="다음 수업에 대해 아직 협의중이에요"
        {...lightGreen}
        style={styles.second}
        onPress={() => void discuss()}
      />
    </ScrollBottomSheet>
  );
}

const styles = {
  body: Style({ mt: 24, px: 15, pt: 12, mb: 34 }),
  second: Style({ mt: 8 }),
};
