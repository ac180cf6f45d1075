/*
 * Maps each step name that `contentStepOf` can return to the component that draws it.
 */
import type { ComponentType } from 'react';

import { PageMessage } from '@/ui/components/layout/PageMessage';

import { EscrowPaymentClassInfoStepView } from './Classes/EscrowPaymentClassInfoStepView';
import type { contentStepOf } from './requestForm';
import type { RequestStepProps } from './RequestStep';

const ToCome = () => (
  <PageMessage
    title="준비 중인 화면이에요"
    text={'조금만 기다려 주세요.\n곧 만나보실 수 있어요.'}
  />
);

/**
 * Keyed by that function's return type, so a new step name does not compile until it has a
 * component here.
 */
export const contentSteps: Record<
  ReturnType<typeof contentStepOf>,
  ComponentType<RequestStepProps>
> = {
  SettlementLessonInfo: EscrowPaymentClassInfoStepView,
  SettlementLessonInfoNextPlan: ToCome,
  SettlementLessonInfoMakeupSession: ToCome,
};
