/*
 * Sends the tutor's answer for one offer and keeps the stored offer in line with it. `changes`
 * derives the new matching state, `saveRecord` applies it and sends the answer, and the reply
 * decides between `onAccepted` and a message about the refusal.
 */
import type { ProgressAnswer } from '@/records/matching';
import type { LessonOffer } from '@/records/offer';
import { matchingStateAfterAnswer } from '@/rules/deal';
import { LessonOfferApiService } from '@/services/LessonOfferApiService';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { offers, saveRecord } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';

interface Answer {
  answerCode: ProgressAnswer;
  /** Why there will be no lessons. */
  comment?: string;
  /**
   * Runs only after the server has accepted. It is split off from the rest of the answer, so it
   * isn't sent along.
   */
  onAccepted?: () => void;
}

/**
 * Tells how the tutor's consultation stands. It shows at once, and leaves the screen again when
 * refused.
 */
export function useProgressAnswer(offer: LessonOffer | undefined) {
  const { user } = useLoginUser({ required: false });
  const [userId, offerId] = [user?.id, offer?.id];
  const { mutate } = useSyncMutation<Answer>(
    ['AnswerProgress', userId, offerId],
    async ({ onAccepted, ...answer }) => {
      // Without a user or an offer nothing is sent, and neither callback nor message follows.
      if (userId === undefined || offerId === undefined) return;
      // A function of the record rather than a fixed value, because the next state depends on the
      // one held when it is applied.
      const changes = ({ matchingState }: LessonOffer) => ({
        matchingState: matchingStateAfterAnswer(answer.answerCode, matchingState),
      });
      const reply = await saveRecord(offers, offerId, {
        changes,
        send: () => LessonOfferApiService.ProgressAnswer({ userId, offerId, ...answer }),
        // The question is taken away only here, with the accepted reply, so a refused answer
        // leaves it open to be given again.
        learn: () => (held) => ({ ...changes(held), showProgressPopup: false }),
      });
      if (reply.isSuccess) onAccepted?.();
      else sayRefusal(reply);
    },
  );
  // Callers can't wait for the result; whatever must follow success goes into `onAccepted`.
  return (answerCode: ProgressAnswer, more: Omit<Answer, 'answerCode'> = {}) =>
    void mutate({ answerCode, ...more });
}
