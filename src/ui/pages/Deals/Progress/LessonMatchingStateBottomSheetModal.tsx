/*
 * Lets the tutor pick a consultation state and passes it on after the sheet has closed. Choosing a
 * row changes only local state, which also decides whether the warning is shown; the button is
 * what sends the answer.
 */
import { useState } from 'react';

import { useAnswer, useCheckedParams } from '@/platform/navigation';
import { Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Box } from '@/ui/components/layout/Box';
import { BottomSheet } from '@/ui/components/sheets/BottomSheet';
import type { progressAnswers } from '@/utils/labels';

import { AnswerList } from './AnswerList';
import { AFTER_CLOSING } from './delay';

/**
 * Typed like the shared list, so AnswerList takes it and the codes stay the same, while the
 * wording is this sheet's own.
 */
const answers: typeof progressAnswers = [
  { code: 'progress_will', name: '과외 성사 (시범과외 포함)' },
  { code: 'progress_ing', name: '과외 상담 진행중' },
  { code: 'progress_willnot', name: '과외 미성사' },
];

/** How the tutor's consultation stands. */
export default function LessonMatchingStateBottomSheetModal() {
  const { initialValue, onComplete } =
    useCheckedParams<'LessonMatchingStateBottomSheetModal'>('initialValue');
  const { closeAndAnswerLater } = useAnswer();
  // The parameter is read on the first render only. With a value given, the button is enabled from
  // the start; without one it waits for a choice.
  const [answer, setAnswer] = useState(initialValue);
  return (
    <BottomSheet
      title="과외 상담상태를 선택해주세요"
      backButtonEnabled={false}
      canClose
      contentContainerStyle={styles.body}
    >
      <AnswerList answers={answers} value={answer} onSelected={setAnswer} />
      {answer === 'progress_willnot' && (
        <Box style={styles.notice} title="꼭 읽어주세요!">
          과외를 진행하지 않기로 합의된 경우에만 선택해 주세요. 성사된 과외를 등록하지 않을 경우,
          내야 할 이용요금의 3배액을 추가로 배상하시게 됩니다.
        </Box>
      )}
      <TextButton
        title="선택 완료"
        disabled={!answer}
        style={styles.button}
        onPress={() => closeAndAnswerLater(() => answer && onComplete?.(answer), AFTER_CLOSING)}
      />
    </BottomSheet>
  );
}

const styles = {
  body: Style({ px: 16, pb: 8 }),
  notice: Style({ mt: 8 }),
  button: Style({ mt: 16 }),
};
