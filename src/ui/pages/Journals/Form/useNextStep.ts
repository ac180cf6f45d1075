/*
 * Carries out the step that stepAfterJournal picks once a journal is sent: it opens the decision
 * after a trial, swaps the form for the payment request, or goes back and tells the opener.
 */
import { useAppNavigation } from '@/platform/navigation';
import { reloadClass } from '@/state/hooks/useEscrowClass';

import type { JournalFormParams } from '../params';
import { type JournalPlace, stepAfterJournal } from './nextJournal';

/** Leads on from a journal that has arrived. */
export function useNextStep({
  classItem,
  targetUser,
  sessionId,
  onWriteComplete,
}: JournalFormParams) {
  const navigation = useAppNavigation();

  return (place: JournalPlace) => {
    // A sessionId marks a make-up lesson, and comparing with undefined lets an id of 0 count as
    // one.
    const step = stepAfterJournal(classItem, place, sessionId !== undefined);
    if (step === 'trialDecision') {
      navigation.navigate('ChangeEscrowLessonTypeModal', {
        class_: classItem,
        targetUser,
        closeOpener: navigation.goBack,
        onLeave: navigation.goBack,
        // The opener hears of the change only if it ended the class, told by a seq of -1.
        onChangeComplete: (isEnded) => isEnded && onWriteComplete?.({ seq: -1 }),
      });
      return;
    }
    if (step === 'month') {
      // Replaces the form, so going back from the request doesn't return to a journal already
      // sent.
      navigation.replace('RequestNextPlanEscrowPaymentPage', { classItem });
      return;
    }
    navigation.goBack();
    // A next period that is paid begins.
    if (place.isLast) void reloadClass(classItem.id!);
    if (step === 'makeUpDone') onWriteComplete?.({ id: sessionId, class_: classItem });
    if (step === 'shortTermDone') onWriteComplete?.({ id: 0, class_: classItem });
  };
}
