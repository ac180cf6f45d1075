import type { ComponentProps, ReactNode } from 'react';

import type { EscrowClass } from '@/records/escrow';
import { Style } from '@/theme';
import { StepHeader } from '@/ui/components/steps/StepHeader';
import type { StepProps } from '@/ui/components/steps/StepView';
import type { ShowToast } from '@/ui/components/toast/useToast';

import type { RequestEntry } from '../shared/sendRequest';
import { RequestFrame } from './RequestFrame';

/** What each step of a request gets from the page. */
export interface RequestStepProps extends StepProps<RequestEntry[]> {
  showToast: ShowToast;
  /** Of a first request no more than its offer. */
  classItem: EscrowClass;
  /** The parent has told date and fee before. */
  parentMakeDecisionFirst: boolean;
  isInitialPaymentRequest?: boolean;
  isChangeToNormal?: boolean;
  isMakeupSession?: boolean;
}

interface Props
  extends
    Omit<ComponentProps<typeof RequestFrame>, 'header'>,
    Pick<StepProps, 'step' | 'completeStep'> {
  title: string;
  /** Below the title. */
  notes?: ReactNode;
}

/** One step of a request for money. */
export const RequestStep = ({ step, completeStep, title, notes, ...frame }: Props) => (
  <RequestFrame
    {...frame}
    header={
      <StepHeader
        step={step}
        stepSize={completeStep + 1}
        unit=" 단계"
        title={title}
        style={atTheEdge}
      >
        {notes}
      </StepHeader>
    }
  />
);

const atTheEdge = Style({ mt: 0, mb: 0 });
