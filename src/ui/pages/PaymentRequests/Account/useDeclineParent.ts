/*
 * Gives back a function that asks the tutor to confirm and then turns the parent down on the
 * server. Two endpoints are possible: one for a trial class that the parent wants to continue as a
 * normal one, the other for a match that is still an offer. On success the local state is told of
 * the decision and the page closes.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { EscrowClass } from '@/records/escrow';
import { EscrowLessonClassApiService } from '@/services/EscrowLessonClassApiService';
import { EscrowLessonOfferApiService } from '@/services/EscrowLessonOfferApiService';
import { dropCallsOf } from '@/state/changes/calls';
import { decisionDeclined } from '@/state/changes/safePayment';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { OpenConfirmWillNotBottomSheet } from '@/ui/components/sheets/confirmOpeners';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import type { ShowToast } from '@/ui/components/toast/useToast';

interface Options {
  classItem: EscrowClass;
  /** The parent wants to go on after the trial. */
  isChangeToNormal?: boolean;
  showToast: ShowToast;
}

/** The tutor will not teach whom the parent has decided on. */
export function useDeclineParent({ classItem, isChangeToNormal, showToast }: Options) {
  const navigation = useAppNavigation();
  const { user } = useLoginUser();
  // The id falls back to 0 when the class has none.
  const { id: classId = 0, offer } = classItem;
  const { mutate: decline } = useSyncMutation('cancelchangeToNormalEscrowClass', async () => {
    if (!user) return;
    const ids = { userId: user.id, offerId: offer?.id ?? '', classId };
    const answer = await (isChangeToNormal
      ? EscrowLessonClassApiService.cancelchangeToNormalEscrowClass(ids)
      : EscrowLessonOfferApiService.cancelEscrowMatching(ids));
    // A refusal is told in a toast and ends here: the local state is left alone and the page stays
    // open.
    if (!answer.isSuccess) return sayRefusal(answer, showToast);
    // The class is named only when a trial was to become a normal class; otherwise the decision
    // concerns the offer alone.
    if (offer) decisionDeclined({ offer, classId: isChangeToNormal ? classId : undefined });
    navigation.goBack();
  });

  return () =>
    OpenConfirmWillNotBottomSheet(navigation, () => {
      // Happens once the tutor confirms, before the server has answered. Dismissing the sheet
      // drops nothing.
      dropCallsOf(
        offer?.id ?? '',
        'lesson_matching_tutee_first',
        'lesson_matching_parent_to_normal_from_demo',
      );
      void decline();
    });
}
