import type { ReactNode, Ref } from 'react';
import { type ScrollViewInstance, View } from 'react-native';

import type { EscrowClass } from '@/records/escrow';
import { Color, Layout, Style } from '@/theme';
import { SizedImage, type SizedImageProps } from '@/ui/components/images/SizedImage';
import { ScrollView } from '@/ui/components/native';
import { StepHeader } from '@/ui/components/steps/StepHeader';
import type { StepProps } from '@/ui/components/steps/StepView';
import type { ShowToast } from '@/ui/components/toast/useToast';

import type { RequestEntry } from './requestForm';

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

interface Props extends Pick<StepProps, 'step' | 'completeStep'> {
  /** Above all else. */
  picture?: SizedImageProps['source'];
  title: string;
  /** Below the title. */
  notes?: ReactNode;
  children: ReactNode;
  /** The buttons, which stay in view. */
  footer: ReactNode;
  ref?: Ref<ScrollViewInstance>;
}

/** One step of a request for money. */
export const RequestStep = ({
  step,
  completeStep,
  picture,
  title,
  notes,
  children,
  footer,
  ref,
}: Props) => (
  <>
    <ScrollView
      ref={ref}
      style={Layout.fit}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
    >
      {picture && (
        <View style={styles.picture}>
          <SizedImage source={picture} size={100} />
        </View>
      )}
      <StepHeader
        step={step}
        stepSize={completeStep + 1}
        unit=" 단계"
        title={title}
        style={styles.header}
      >
        {notes}
      </StepHeader>
      <View style={styles.band} />
      {children}
    </ScrollView>
    <View style={styles.footer}>{footer}</View>
  </>
);

const styles = {
  picture: Style({ item: 'center', mt: 8 }),
  header: Style({ px: 16, mt: 8, mb: 24 }),
  band: Style({ h: 8, bgColor: Color.Grayscale_1 }),
  footer: Style({ px: 16, pt: 12, pb: 16, g: 16 }),
};
