/*
 * Lays out one question of the wizard as a scrolling page: a header with the step's place in the
 * total, the question's own fields as children, and a button that moves on. It holds no state and
 * checks no answer, so a step that needs one has to check it in its own onNext.
 */
import type { ReactNode } from 'react';

import { Layout, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { ScrollView } from '@/ui/components/native';
import { StepHeader } from '@/ui/components/steps/StepHeader';

/** Also where a learner without a school skips one of them. */
const STEPS = 6;

interface Props {
  step: number;
  title: string;
  description?: string;
  buttonTitle?: string;
  onNext: () => void;
  children?: ReactNode;
}

/** One question of the wizard. */
export const WizardStep = ({
  step,
  title,
  description,
  buttonTitle = '다음',
  onNext,
  children,
}: Props) => (
  <ScrollView style={Layout.fit} contentContainerStyle={styles.body} keyboardDismissMode="on-drag">
    <StepHeader step={step} stepSize={STEPS} title={title} description={description} />
    {children}
    <TextButton title={buttonTitle} style={styles.button} onPress={() => onNext()} />
  </ScrollView>
);

const styles = { body: Style({ px: 16, pb: 24 }), button: { marginTop: 16 } };
