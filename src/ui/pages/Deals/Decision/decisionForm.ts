import type { LessonMatching } from '@/records/matching';
import type { DateParts } from '@/ui/hooks/dateRange';
import { firstFailure } from '@/utils/validation';

import { checkDateParts, dateOfParts, datePartsOf } from '../shared/lessonDate';

/** What the student or parent tells of a deal. */
export interface DecisionForm {
  date: DateParts;
  /** Digits in won. */
  fee: string;
  bankName?: string;
  /** These two are missing while nobody knows what the server holds. */
  holder?: string;
  accountNumber?: string;
}

/** Of a trial nothing is taken over: what was agreed for the lessons after it counts. */
export function prefill(
  deal: LessonMatching,
  isConversion: boolean,
  known: LessonMatching = {},
): DecisionForm {
  const { firstLessonDate, lessonFee, rewardLessonFee, lessonType, completedAt } = deal;
  const isOfTutor = lessonType !== 'demo_class' && !rewardLessonFee && !!completedAt;
  const isOfLearner = !!deal.demoMatching && !!firstLessonDate && !!rewardLessonFee;
  const isTold = !isConversion || isOfTutor || isOfLearner;
  return {
    date: isTold ? datePartsOf(firstLessonDate) : {},
    fee: isTold ? String(rewardLessonFee || lessonFee || '') : '',
    bankName: deal.rewardBankName || known.rewardBankName,
    holder: deal.rewardBankAccountHolder ?? known.rewardBankAccountHolder ?? '',
    accountNumber: deal.rewardBankAccountNumber ?? known.rewardBankAccountNumber ?? '',
  };
}

export function checkDecision({ date, fee }: DecisionForm) {
  const parts = checkDateParts(date);
  return parts.isSuccess ? firstFailure([Number(fee), '수업료를 입력해주세요.']) : parts;
}

/** What is sent: the whole record. Of the lessons after a trial the tutor tells the rest. */
export function writtenDecision(
  { offer, request, ...deal }: LessonMatching,
  { date, fee, bankName, holder, accountNumber }: DecisionForm,
  isConversion: boolean,
): LessonMatching {
  const written = {
    ...deal,
    firstLessonDate: dateOfParts(date),
    rewardLessonFee: Number(fee),
    rewardBankName: bankName,
    rewardBankAccountHolder: holder,
    rewardBankAccountNumber: accountNumber,
  };
  if (!isConversion) return written;
  const {
    lessonType,
    lessonFee,
    usageFee,
    usageFeeRate,
    vbankName,
    vbankAccountNumber,
    vbankAccountHolder,
    vbankExpireTime,
    ...told
  } = written;
  return { ...told, isChangeToNormal: true };
}

/** The words over the form, by what was known when it opened. */
export function headingOf(
  { completedAt, rewardLessonFee }: LessonMatching,
  isConversion: boolean,
): { title: string; text?: string } {
  if (completedAt && !rewardLessonFee) {
    return {
      title: '선생님이 먼저 성사등록을 진행해주셨어요!',
      text: '내용이 다른 경우에는 수정하여 입력완료를 눌러주세요.\n혜택을 지급받을 계좌번호를 입력하면 페이백 혜택을 받을 수 있어요.',
    };
  }
  const lessons = isConversion ? '정규과외를' : '과외를';
  return { title: `이 선생님과 ${lessons} 진행하기로 하셨나요?\n수업정보를 알려주세요!` };
}
