/*
 * Maps the name of each content step to the component that draws it, for the page to look up with
 * the result of contentStepOf.
 */
import type { ComponentType } from 'react';

import { EscrowPaymentClassInfoNextPlanStepView } from './Classes/EscrowPaymentClassInfoNextPlanStepView';
import { EscrowPaymentClassInfoStepView } from './Classes/EscrowPaymentClassInfoStepView';
import { EscrowPaymentClassInfoMakeupLessonStepView } from './MakeUps/EscrowPaymentClassInfoMakeupLessonStepView';
import type { contentStepOf } from './requestForm';
import type { RequestStepProps } from './RequestStep';

/**
 * The keys come from the return type of contentStepOf, so a step name added there does not compile
 * until it has a component here.
 */
export const contentSteps: Record<
  ReturnType<typeof contentStepOf>,
  ComponentType<RequestStepProps>
> = {
  SettlementLessonInfo: EscrowPaymentClassInfoStepView,
  SettlementLessonInfoNextPlan: EscrowPaymentClassInfoNextPlanStepView,
  SettlementLessonInfoMakeupSession: EscrowPaymentClassInfoMakeupLessonStepView,
};
