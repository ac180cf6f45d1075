import type { LessonMatching } from '@/records/matching';
import type { ReviewHiddenType } from '@/records/review';
import { checkNotPastTwoWeeks, type ReviewState } from '@/rules/review';

function stateOf({ review, firstLessonDate, canWriteReview }: LessonMatching) {
  if (review) return 'alreadyWrite';
  if (firstLessonDate && checkNotPastTwoWeeks(firstLessonDate)) return 'needTwoWeeks';
  return canWriteReview ? 'canWrite' : undefined;
}

/** How far the viewer is with reviews of the deals with one tutor: the best of them counts. */
export function writeStateOf(matchings: readonly LessonMatching[]): ReviewState | undefined {
  const states = matchings.map(stateOf);
  const order = ['canWrite', 'alreadyWrite', 'needTwoWeeks'] as const;
  return order.find((state) => states.includes(state));
}

const CLOSED = '후기 작성이 불가능한 소개서입니다.';
const refusals: Partial<Record<ReviewHiddenType, string>> = {
  temp_delete: '권리침해 소지로 게시가 임시 중단된 후기는\n수정이 불가능합니다.',
  temp_hidden: '권리침해 소지로 방송통신위원회 심의 대기중인 후기는\n수정이 불가능합니다.',
  real_delete: '권리침해 소지로 영구삭제된 후기는 수정이 불가능합니다.',
};

interface Refusal {
  message: string;
  isRed?: boolean;
}

/** Why no review can be written now; nothing where one can. */
export function refusalOf(matchings: readonly LessonMatching[]): Refusal | undefined {
  const hidden = matchings.length === 1 ? matchings[0].review?.hiddenType : undefined;
  if (hidden)
    return refusals[hidden] ? { message: refusals[hidden], isRed: true } : { message: CLOSED };
  const state = writeStateOf(matchings);
  if (state === 'needTwoWeeks')
    return { message: '첫 수업일로부터 14일이 지나야 후기를 남길 수 있어요.' };
  return state ? undefined : { message: CLOSED };
}
