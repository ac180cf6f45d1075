import type { EscrowClass, EscrowPlan } from '@/records/escrow';
import { isDecidedByParent } from '@/rules/class';
import { isFeeInRange, WRONG_FEE } from '@/rules/payment';
import { firstFailure } from '@/utils/validation';

/** What a parent tells of the lessons before the tutor asks for money. */
export const ValidateParentDecision = ({
  firstLessonDate,
  lessonFee,
}: Pick<EscrowPlan, 'firstLessonDate' | 'lessonFee'>) =>
  firstFailure(
    [firstLessonDate, '첫 수업일을 선택해주세요.'],
    [lessonFee, '수업료를 입력해주세요.'],
    [isFeeInRange(lessonFee), `${WRONG_FEE}.`],
  );

/** The class whose next lessons a parent has decided on, while nobody has asked for money. */
export const decidedClassOf = (classes: readonly EscrowClass[] = []) =>
  classes.find(isDecidedByParent);
