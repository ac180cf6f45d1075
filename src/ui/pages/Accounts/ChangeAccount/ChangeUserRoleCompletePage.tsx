/*
 * Leads a new tutor through a fixed row of slides. StepView holds the current step and renders
 * SlideStep for it, which looks up its slide by the step number and moves on through goNext. On
 * the last slide the button calls complete instead, and that takes the page off the stack.
 */
import { useLayoutEffect } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import { useScreenSize } from '@/platform/screen';
import { Layout, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { SlideDots } from '@/ui/components/images/SlideDots';
import { Column } from '@/ui/components/layout/Column';
import { PageView } from '@/ui/components/layout/PageView';
import { type StepProps, StepView } from '@/ui/components/steps/StepView';
import { lightGreen } from '@/ui/components/buttons/looks';

import { newTutorSlides } from '../Welcome/slides';
import { SlideView } from '../Welcome/SlideView';

function SlideStep({ step, stepSize, goNext, complete }: StepProps) {
  // The picture must fit both ways: on a screen of 390 by 700 it is the smaller of 195 and 175, so
  // 175.
  const { width, height } = useScreenSize();
  const isLast = step === stepSize - 1;
  return (
    <>
      <Column style={styles.middle}>
        <SlideView {...newTutorSlides[step]} pictureSize={Math.min(width / 2, height / 4)} />
        <SlideDots count={stepSize} current={step} style={styles.dots} />
      </Column>
      {isLast ? (
        <TextButton title="확인했어요!" onPress={() => complete()} />
      ) : (
        <TextButton {...lightGreen} title="다음" onPress={goNext} />
      )}
    </>
  );
}

/**
 * One step for each slide, in the same order, since SlideStep uses its step as the index into
 * newTutorSlides.
 */
const steps = newTutorSlides.map(({ title }) => ({ name: title, component: SlideStep }));

/**
 * What a member who has just become a tutor reads, from the first slide to the last. None of them
 * comes back: the back key closes the page.
 */
export default function ChangeUserRoleCompletePage() {
  const navigation = useAppNavigation();
  // Switches off the swipe back for this screen. As a layout effect it runs before the first
  // paint, so there is no moment in which the gesture works.
  useLayoutEffect(() => navigation.setOptions({ gestureEnabled: false }), [navigation]);
  return (
    <PageView>
      <StepView
        items={steps}
        canNavigationBack={false}
        processosBarEnabled={false}
        onComplete={navigation.goBack}
      />
    </PageView>
  );
}

const styles = {
  middle: [Layout.fit, Style({ flex: 'center' })],
  dots: Style({ my: 24 }),
};
