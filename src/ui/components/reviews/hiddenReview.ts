/*
 * Turns the hidden type of a review into a message and shows it as a toast. The red toast goes
 * with a type that has its own reason.
 */
import type { ReviewHiddenType } from '@/records/review';
import { NormalToast, RedToast } from '@/utils/toasts';

const reasons: Partial<Record<ReviewHiddenType, string>> = {
  temp_delete: '권리침해 소지로 게시가 임시 중단된 후기는\n수정이 불가능합니다.',
  temp_hidden: '권리침해 소지로 방송통신위원회 심의 대기중인 후기는\n수정이 불가능합니다.',
  real_delete: '권리침해 소지로 영구삭제된 후기는 수정이 불가능합니다.',
};

export const CLOSED_TO_REVIEWS = '후기 작성이 불가능한 소개서입니다.';

interface Refusal {
  message: string;
  isRed?: boolean;
}

/** Why a review that is withheld can't be changed. */
export function refusalOfHidden(hiddenType: ReviewHiddenType): Refusal {
  // The map is partial, so a type without an entry yields undefined and gets the general notice in
  // a normal toast.
  const reason = reasons[hiddenType];
  return reason ? { message: reason, isRed: true } : { message: CLOSED_TO_REVIEWS };
}

export const tellRefusal = ({ message, isRed }: Refusal) =>
  (isRed ? RedToast : NormalToast)(message);
