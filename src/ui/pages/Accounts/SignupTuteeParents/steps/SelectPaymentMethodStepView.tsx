/*
 * Asks how lessons are to be paid. A tapped card is held in local state and reaches the signup
 * data only when the button is pressed; the page then stays for DELAY before it moves on. The ref
 * leaving holds that timer and also serves as the lock on the choice.
 */
import { useEffect, useRef, useState } from 'react';

import type { LessonPaymentMethod } from '@/records/request';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { PaymentMethodCards } from '@/ui/components/payment/PaymentMethodCards';
import type { StepProps } from '@/ui/components/steps/StepView';
import { usePageToast } from '@/ui/components/toast/usePageToast';

import { StepPage } from '../../steps/StepPage';
import { useSignupData } from '../../steps/useSignupData';

/** Time to see what was chosen. */
const DELAY = 1000;

export function SelectPaymentMethodStepView({ goNext }: StepProps) {
  const [, change] = useSignupData();
  const [chosen, setChosen] = useState<LessonPaymentMethod>();
  const { toast, showToast } = usePageToast();
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(leaving.current), []);

  // What the page still shows while it leaves is what was stored.
  const choose = (method: LessonPaymentMethod) => {
    if (leaving.current === undefined) setChosen(method);
  };
  const next = () => {
    if (!chosen) return showToast('결제 방식을 선택해주세요.');
    change({ paymentMethod: chosen });
    // Only the first press starts the timer. A second press within the delay finds it set, so
    // goNext isn't scheduled twice and can't skip a step.
    leaving.current ??= setTimeout(goNext, DELAY);
  };
  return (
    <StepPage
      title="수업료 결제방식을 선택해주세요"
      toast={toast}
      footer={<TextButton title="다음" disabled={!chosen} disabledButtonPressable onPress={next} />}
    >
      <PaymentMethodCards chosen={chosen} onChosen={choose} />
    </StepPage>
  );
}
