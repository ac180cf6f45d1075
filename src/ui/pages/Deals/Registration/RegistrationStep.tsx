/*
 * Gives the steps of the registration their common frame: a scrolling part with the header and the
 * question, and below it a fixed footer with the guide and the button. It knows nothing of the
 * form; what the button does is up to the step that renders it. The props type for the steps takes
 * save and finish from useRegistration itself, so a change of their signatures reaches the steps
 * at compile time.
 */
import type { ReactNode } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import { Color, Layout, Style } from '@/theme';
import { TextButton, type TextButtonProps } from '@/ui/components/buttons/TextButton';
import { UnderlineTextButton } from '@/ui/components/buttons/UnderlineTextButton';
import { Column } from '@/ui/components/layout/Column';
import { ScrollView } from '@/ui/components/native';
import { StepHeader } from '@/ui/components/steps/StepHeader';
import type { StepProps } from '@/ui/components/steps/StepView';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { OpenMatchingGuide } from '@/ui/components/web/openers';

import type { useRegistration } from './useRegistration';

/** What each step gets from the page. */
export interface RegistrationStepProps
  extends StepProps, Pick<ReturnType<typeof useRegistration>, 'save' | 'finish'> {
  showToast: ShowToast;
  /** Closes the registration. */
  leave: () => void;
}

/**
 * Whatever is neither button nor children is passed on to StepHeader, so a prop added here ends up
 * there as well. The button's props are spread last: a title given as undefined would also replace
 * the default.
 */
interface Props extends Pick<StepProps, 'step' | 'stepSize'> {
  title: string;
  description?: string;
  descriptionColor?: string;
  children: ReactNode;
  /** "다음" unless it says otherwise. */
  button: TextButtonProps;
}

/** One question of the registration, with its button and the guide below. */
export function RegistrationStep({ button, children, ...header }: Props) {
  const navigation = useAppNavigation();
  return (
    <>
      <ScrollView style={Layout.fit} contentContainerStyle={styles.body}>
        <StepHeader unit="단계" {...header} />
        {children}
      </ScrollView>
      <Column style={styles.footer}>
        <UnderlineTextButton
          title="성사등록 가이드"
          color={Color.Grayscale_6}
          style={styles.guide}
          onPress={() => OpenMatchingGuide(navigation)}
        />
        <TextButton title="다음" {...button} />
      </Column>
    </>
  );
}

/**
 * The guide is a plain object, and as const keeps 'center' a literal where it would otherwise
 * widen to string.
 */
const styles = {
  body: Style({ layout: ['grow'], px: 16, pb: 24 }),
  footer: Style({ px: 16, pt: 12, pb: 16, g: 16 }),
  guide: { alignSelf: 'center' },
} as const;
