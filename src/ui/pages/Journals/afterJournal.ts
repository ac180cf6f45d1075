import type { ShowToast } from '@/ui/components/toast/useToast';

import type { WrittenJournal } from './params';

export const AFTER_TRIAL =
  '정규수업 성사 여부를 알려주셔서 감사합니다.\n만약, 정규수업이 성사된다면 학부모님에게 다음 회차의 정규 수업료 결제를 요청해주세요.';

const AFTER_SHORT_TERM =
  '수업료 정산이 완료되면, 안심결제 종료상태로 전환됩니다. 정규수업으로 전환될 경우 벨모과외 고객센터에 정규수업 성사 여부를 알려주세요.';

/** Tells a tutor after a journal what there is to say beside that it was sent. */
export const tellAfterJournal =
  (showToast: ShowToast | undefined) =>
  ({ seq, class_ }: WrittenJournal): void => {
    if (seq === -1) showToast?.(AFTER_TRIAL);
    else if (class_?.lessonType === 'short_term') showToast?.(AFTER_SHORT_TERM);
  };
