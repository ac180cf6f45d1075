import { useWritten } from '@/platform/navigation';
import { toFilledText } from '@/utils/ownChanges';

import { useLeaveQuestion } from './useLeaveQuestion';

/** Asks before a form closes whose values are no longer those that it opened with. */
export function useUnsavedQuestion(values: readonly unknown[], isSaved = false) {
  // A page that comes back after the camera opened with less than it shows.
  const [opened] = useWritten('opened', () => toFilledText(values));
  useLeaveQuestion({
    title: '작성 화면을 나갈까요?',
    isNeeded: () => !isSaved && toFilledText(values) !== opened,
  });
}
