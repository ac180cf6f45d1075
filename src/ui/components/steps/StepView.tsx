/*
 * Shows a form as a row of steps within a single route. One state, the index `step`, picks the
 * item to draw; the functions in moves.ts compute the target and `move` sets it. The body gets
 * these moves as props, while the route's own way back runs through `leave`, which walks the steps
 * backwards before it lets the route go. Links that lead away go through `leaveForLink` instead.
 */
import {
  type ComponentType,
  type ReactNode,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';

import { askBeforeLeaving, useAppNavigation } from '@/platform/navigation';
import { Color } from '@/theme';

import { Column } from '../layout/Column';
import { Row } from '../layout/Row';
import { firstStep, stepAfter, stepAt, stepBefore } from './moves';

/** What a step's body gets to move the wizard. */
export interface StepProps<Value = unknown> {
  /** From 0. */
  step: number;
  stepSize: number;
  goBack: () => void;
  goNext: () => void;
  goTo: (index: number) => void;
  complete: (value?: Value) => unknown;
  /** The step that completes the wizard. */
  completeStep: number;
}

export interface StepItem {
  name: string;
  // Each body has its own props, which `props` brings.
  // eslint-disable-next-line @typescript-eslint/no-explicit-any
  component: ComponentType<any>;
  /**
   * Spread last onto the body, so a key such as `goNext` in here replaces the wizard's own.
   */
  props?: object;
}

interface Props<Value> {
  items: StepItem[];
  initialStep?: number;
  /** Takes over the way back of the route. */
  canNavigationBack?: boolean;
  onComplete?: (value: Value) => unknown;
  /**
   * Only handed on to the body, which decides when to call `complete`.
   */
  completeStep?: number;
  onGoBack?: () => void;
  onGoNext?: () => void;
  /** Skips the second step, both ways. */
  goAfterNext?: boolean;
  /**
   * The bar shares its width by flex, step + 1 against the rest: 2 to 2 at step 1 of 4, 4 to 0 at
   * the last.
   */
  processosBarEnabled?: boolean;
  processorBarHeight?: number;
  processorBarColor?: string;
  processorBarBackgroundColor?: string;
  /** Asked on the first step instead of leaving the route, and on each before a link leads on. */
  onNavigationBack?: (goOn?: () => void) => void;
  onCurrentStep?: (step: number) => void;
}

const DOUBLE_TAP = 300;

/** Takes no touch at first: the second tap of a double tap was meant for what stood here before. */
function StepFrame({ children }: { children: ReactNode }) {
  // StepView keys the frame by step, so a change of step mounts a new one, closed again. The
  // body's local state goes with the old frame; what must last belongs above the wizard.
  const [isOpen, setOpen] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setOpen(true), DOUBLE_TAP);
    return () => clearTimeout(timer);
  }, []);
  return <View style={[styles.fit, !isOpen && styles.closed]}>{children}</View>;
}

/** A form as a sequence of screens inside one route. */
export function StepView<Value = unknown>({
  items,
  initialStep,
  canNavigationBack = true,
  onComplete,
  completeStep = items.length - 1,
  onGoBack,
  onGoNext,
  goAfterNext,
  processosBarEnabled = true,
  processorBarHeight = 2,
  processorBarColor = Color.ZuzodiRizuz,
  processorBarBackgroundColor = Color.White,
  onNavigationBack,
  onCurrentStep,
}: Props<Value>) {
  const navigation = useAppNavigation();
  const size = items.length;
  // `initialStep` counts at mount alone; a later change doesn't move the wizard.
  const [step, setStep] = useState(() => firstStep(initialStep, size));

  // A move that leads nowhere, such as `goNext` on the last step, tells no one. `goTo` passes no
  // callback, so jumps are reported through `onCurrentStep` alone.
  const move = (next: number, then?: () => void) => {
    if (next === step) return;
    setStep(next);
    then?.();
  };
  const goNext = () => move(stepAfter(step, size, goAfterNext), onGoNext);
  const goBack = () => move(stepBefore(step, goAfterNext), onGoBack);
  const goTo = (index: number) => move(stepAt(index, step, size));
  const complete = (value?: Value) => onComplete?.(value as Value);

  // True lets the route go. As an effect event it reads the current step, though the effect that
  // registers it doesn't run again when the step changes.
  const leave = useEffectEvent(() => {
    if (step > 0) goBack();
    else if (onNavigationBack) onNavigationBack();
    else return true;
    return false;
  });
  useLayoutEffect(() => {
    if (!canNavigationBack) return;
    navigation.setOptions({ onGoBack: () => leave() });
    return () => navigation.setOptions({ onGoBack: undefined });
  }, [navigation, canNavigationBack]);
  // True says that the question was put and that `goOn` now rests with `onNavigationBack`. Unlike
  // `leave`, it asks on later steps too.
  const leaveForLink = useEffectEvent((goOn: () => void) => {
    onNavigationBack?.(goOn);
    return !!onNavigationBack;
  });
  useEffect(
    () => askBeforeLeaving(navigation.key ?? '', (goOn) => leaveForLink(goOn)),
    [navigation],
  );

  // Runs for the starting step too, and again when the caller passes a new function, so a stable
  // one avoids repeated reports.
  useEffect(() => {
    onCurrentStep?.(step);
  }, [step, onCurrentStep]);

  // Undefined for an empty list: then no body is drawn.
  const item = items[step];
  const Body = item?.component;
  return (
    <Column style={styles.fit}>
      {processosBarEnabled && (
        <Row
          role="progressbar"
          aria-label="단계"
          aria-valuemin={0}
          aria-valuemax={size}
          aria-valuenow={step + 1}
          style={{ height: processorBarHeight }}
        >
          <View style={[styles.bar, { flex: step + 1, backgroundColor: processorBarColor }]} />
          <View
            style={[
              styles.bar,
              { flex: size - step - 1, backgroundColor: processorBarBackgroundColor },
            ]}
          />
        </Row>
      )}
      {Body && (
        <StepFrame key={step}>
          <Body
            step={step}
            stepSize={size}
            goBack={goBack}
            goNext={goNext}
            goTo={goTo}
            complete={complete}
            completeStep={completeStep}
            {...item.props}
          />
        </StepFrame>
      )}
    </Column>
  );
}

const styles = StyleSheet.create({
  fit: { flex: 1 },
  closed: { pointerEvents: 'none' },
  bar: { height: '100%' },
});
