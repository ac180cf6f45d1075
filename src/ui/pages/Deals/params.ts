import type { ProgressAnswer } from '@/records/matching';

export interface ProgressAnswerParams {
  /** Chosen when the sheet opens. */
  initialValue?: ProgressAnswer;
  /** With the reason why there will be no lessons, where the sheet has asked for it. */
  onComplete: (answerCode: ProgressAnswer, reason?: string) => void;
}

export interface NoDealReasonParams {
  onComplete: (reason: string) => void;
}
