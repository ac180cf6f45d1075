import { useState } from 'react';

import { useLeaveQuestion } from './useLeaveQuestion';

/** What was emptied again is as good as never filled in. */
const toText = (values: readonly unknown[]) =>
  JSON.stringify(values, (_, value: unknown) => value || undefined);

/** Asks before a form closes whose values are no longer those that it opened with. */
export function useUnsavedQuestion(values: readonly unknown[], isSaved = false) {
  const [opened] = useState(values);
  useLeaveQuestion({
    title: '작성 화면을 나갈까요?',
    isNeeded: () => !isSaved && toText(values) !== toText(opened),
  });
}
