import { useState } from 'react';

import { toFilledText } from '@/utils/ownChanges';

import { useLeaveQuestion } from './useLeaveQuestion';

/** Asks before a form closes whose values are no longer those that it opened with. */
export function useUnsavedQuestion(values: readonly unknown[], isSaved = false) {
  const [opened] = useState(values);
  useLeaveQuestion({
    title: '작성 화면을 나갈까요?',
    isNeeded: () => !isSaved && toFilledText(values) !== toFilledText(opened),
  });
}
