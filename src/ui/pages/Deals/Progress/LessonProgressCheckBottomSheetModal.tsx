/*
 * Collects the tutor's answer and, for 'progress_willnot', a reason as well, before telling the
 * caller. Other answers close the sheet and are reported after a delay. The negative one swaps the
 * sheet for the reason dialog, whose submission then completes the same callback with both values.
 */
import { useState } from 'react';

import { useAnswer, useAppNavigation, useCheckedParams } from '@/platform/navigation';
import { Layout, Style } from '@/theme';
import { ButtonRow } from '@/ui/components/buttons/ButtonRow';
import { lightGreen } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { BottomSheet } from '@/ui/components/sheets/BottomSheet';
import { progressAnswers } from '@/utils/labels';

import { AnswerList } from './AnswerList';
import { AFTER_CLOSING } from './delay';

/** Asks the tutor what became of the consultation, and why where nothing did. */
export default function LessonProgressCheckBottomSheetModal() {
  const navigation = useAppNavigation();
  const { initialValue, onComplete } =
    useCheckedParams<'LessonProgressCheckBottomSheetModal'>('initialValue');
  const { closeAndAnswerLater } = useAnswer();
  const [answer, setAnswer] = useState(initialValue);

  function complete() {
    // The button is disabled without an answer; the check also narrows the type for the calls
    // below.
    if (!answer) return;
    if (answer !== 'progress_willnot') {
      closeAndAnswerLater(() => onComplete?.(answer), AFTER_CLOSING);
      return;
    }
    // Replaces the sheet instead of stacking on it, so closing the dialog does not lead back here.
    // If the dialog is left without submitting, onComplete is not called and the answer is not
    // reported.
    navigation.replace('LessonMatchingReasonModal', {
      // The dialog calls this right after its own close, so the 200 ms count from there. The sheet
      // is gone by now, and a plain timer does the waiting.
      onComplete: (reason) => setTimeout(() => onComplete?.(answer, reason), AFTER_CLOSING),
    });
  }

  return (
    <BottomSheet
      title="과외 진행상황을 알려주세요!"
      backButtonEnabled={false}
      canClose
      contentContainerStyle={styles.body}
    >
      <AnswerList answers={progressAnswers} value={answer} onSelected={setAnswer} />
      <ButtonRow style={styles.buttons}>
        <TextButton
          {...lightGreen}
          title="성사등록 안내"
          style={Layout.fit}
          onPress={() => navigation.navigate('LessonMatchingGuidePage')}
        />
        <TextButton title="선택 완료" disabled={!answer} style={Layout.fit} onPress={complete} />
      </ButtonRow>
    </BottomSheet>
  );
}

const styles = {
  body: Style({ px: 16, pb: 8 }),
  buttons: Style({ g: 8, mt: 16 }),
};
