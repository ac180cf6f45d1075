/*
 * Covers the arithmetic of the moves by itself, then a mounted wizard in a route above Start.
 * `openWizard` builds that stack with the props under test; the tests press the body's buttons or
 * the way back, then read the counter on the page, the callbacks and the open routes.
 */
import type { ComponentProps } from 'react';

import { openStack } from '@/testing/stack';

import { TextButton } from '../buttons/TextButton';
import { HeaderRight } from '../header/HeaderRight';
import { Text } from '../native';
import { firstStep, stepAfter, stepAt, stepBefore } from './moves';
import { type StepProps, StepView } from './StepView';

// Index 5 of 5 lies past the end and starts over at 0, not at the last step.
test.each([
  [undefined, 5, 0],
  [3, 5, 3],
  [5, 5, 0],
])('a wizard opened at step %s of %i starts at %i', (initialStep, size, step) => {
  expect(firstStep(initialStep, size)).toBe(step);
});

// Skipping leaves out index 1: 0 goes on to 2, and 2 goes back to 0. There is no way back from 0
// and none forward from 5, so these stay put.
test.each([
  // step, skips the second one, then forward and back
  [0, false, 1, 0],
  [5, false, 5, 4],
  [0, true, 2, 0],
  [1, true, 2, 0],
  [2, true, 3, 0],
  [3, true, 4, 2],
])('from step %i of 6 (skipping: %s) it goes on to %i and back to %i', (step, skip, next, last) => {
  expect([stepAfter(step, 6, skip), stepBefore(step, skip)]).toEqual([next, last]);
});

test.each([-1, 6, 2, NaN])('a jump from step 2 of 6 to %s changes nothing', (index) => {
  expect(stepAt(index, 2, 6)).toBe(2);
});

const Start = () => null;
/**
 * Gets what `complete` returns, to show that the body hears the result of `onComplete`.
 */
const answer = jest.fn();
function Body({ step, completeStep, goNext, complete }: StepProps) {
  return (
    <>
      <Text>{`${step + 1}/${completeStep + 1} 단계`}</Text>
      <TextButton title="다음" onPress={goNext} />
      <TextButton title="완료" onPress={() => answer(complete('끝'))} />
    </>
  );
}
const items = ['가', '나', '다'].map((name) => ({ name, component: Body }));

async function openWizard(props: Partial<ComponentProps<typeof StepView>>) {
  // Made once per call, so its identity holds between renders and the wizard keeps its step.
  const Wizard = () => <StepView items={items} {...props} />;
  const stack = await openStack({
    Start: { component: Start },
    Wizard: { component: Wizard },
  });
  await stack.open('Wizard');
  return stack;
}

test('the way back leads through the steps before it leaves the page', async () => {
  const [onGoBack, onGoNext, onCurrentStep] = [jest.fn(), jest.fn(), jest.fn()];
  const stack = await openWizard({ onGoBack, onGoNext, onCurrentStep });
  await stack.press('다음');
  await stack.press('다음');
  await stack.press('다음');
  expect(stack.page.textContent).toContain('3/3 단계');
  // The third press finds no step left and isn't counted.
  expect(onGoNext).toHaveBeenCalledTimes(2);

  await stack.pressBackKey();
  await stack.press('뒤로가기');
  expect(stack.page.textContent).toContain('1/3 단계');
  expect(onGoBack).toHaveBeenCalledTimes(2);
  // The first 0 comes from mounting, before any press.
  expect(onCurrentStep.mock.calls).toEqual([[0], [1], [2], [1], [0]]);

  // On the first step, with no `onNavigationBack` to ask, the route itself goes.
  await stack.pressBackKey();
  expect(stack.routes()).toEqual(['Start']);
  await stack.close();
});

test('a wizard that asks before it is left stays open on its first step', async () => {
  const onNavigationBack = jest.fn();
  const stack = await openWizard({ onNavigationBack });
  await stack.press('뒤로가기');
  expect(onNavigationBack).toHaveBeenCalledTimes(1);
  expect(stack.routes()).toEqual(['Start', 'Wizard']);
  await stack.close();
});

test('the buttons of a step leave the header with it', async () => {
  const Skippable = (props: StepProps) => (
    <>
      <HeaderRight>
        <TextButton title="건너뛰기" onPress={props.goNext} />
      </HeaderRight>
      <Body {...props} />
    </>
  );
  const stack = await openWizard({
    items: [
      { name: '가', component: Skippable },
      { name: '나', component: Body },
    ],
  });
  // Going on unmounts the first body, and its header button with it.
  await stack.press('건너뛰기');
  expect(stack.page.textContent).toContain('2/2 단계');
  expect(stack.page.textContent).not.toContain('건너뛰기');
  await stack.close();
});

test('completing hands over the value and the answer', async () => {
  const stack = await openWizard({ onComplete: (value) => `${value}!` });
  await stack.press('완료');
  expect(answer).toHaveBeenCalledWith('끝!');
  await stack.close();
});
