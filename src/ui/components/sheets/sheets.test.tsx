/*
 * Checks what the confirm, radio and check-box sheets tell their callers, and at what moment. Each
 * test gets a fresh stack with HomePage at the bottom, puts a sheet on it by its opener or its
 * route name, and presses it. Answers gather in `answers` as pairs of value and screen count: 2
 * means the sheet was still open, 1 that it had gone. Timers are fake, so a delayed answer needs
 * `wait`.
 */
import { act } from 'react';

import { rootNavigation as navigation } from '@/platform/navigation';
import type { SelectorItem } from '@/records/selection';
import { openStack } from '@/testing/stack';

import CheckBoxBottomSheetModal from './CheckBoxBottomSheetModal';
import ConfirmBottomSheetModal from './ConfirmBottomSheetModal';
import {
  OpenConfirmBottomSheet,
  ShowCheckBoxBottomSheet,
  ShowRadioButtonBottomSheet,
} from './openers';
import type { CheckBoxBottomSheetParams } from './params';
import { OpenChangePaymentMethodAndSendOfferBottomSheet } from './paymentMethodOpeners';
import RadioButtonBottomSheetModal from './RadioButtonBottomSheetModal';

let stack: Awaited<ReturnType<typeof openStack>>;
let answers: unknown[];
const HomePage = () => null;
/** Notes what the caller is told, and how many screens are open by then. */
const answer = (value: unknown) => answers.push([value, stack.routes().length]);

// The fake clock goes in before the stack opens, so that timers set by the screens obey `wait`.
beforeEach(async () => {
  jest.useFakeTimers();
  answers = [];
  stack = await openStack({
    HomePage: { component: HomePage },
    ConfirmBottomSheetModal: { component: ConfirmBottomSheetModal, header: 'none' },
    CheckBoxBottomSheetModal: { component: CheckBoxBottomSheetModal, header: 'none' },
    RadioButtonBottomSheetModal: { component: RadioButtonBottomSheetModal, header: 'hidden' },
  });
});

afterEach(async () => {
  await stack.close();
  jest.useRealTimers();
});

const wait = (time: number) => act(async () => jest.advanceTimersByTime(time));
const all = (selector: string) =>
  [...stack.page.querySelectorAll(selector)].map(
    (element) => element.getAttribute('aria-label') ?? element.textContent,
  );
const pressOutside = () =>
  act(async () => stack.page.querySelector<HTMLElement>('[data-testid=sheet-outside]')!.click());

describe('the confirm sheet', () => {
  test('closes at once, answers 100 ms later, and only once', async () => {
    await stack.run(() =>
      OpenConfirmBottomSheet(navigation, { title: '마칠까요?', onConfirm: answer }),
    );
    // A tap beside this sheet is no answer: both screens stay.
    await pressOutside();
    expect(stack.routes()).toHaveLength(2);
    await stack.press('확인', 2);
    expect(stack.routes()).toHaveLength(1);
    // One millisecond short of the delay. The long wait that follows would also bring out a second
    // answer, had the second press made one.
    await wait(99);
    expect(answers).toEqual([]);
    await wait(1000);
    expect(answers).toEqual([[false, 1]]);
  });

  // The cancel button needs an `onConfirm` and no `isSingleButton`. In the last row
  // `cancelButtonTitle` wins over the title inside `cancelButtonProps`.
  test.each([
    [{}, ['확인']],
    [{ onConfirm: answer }, ['취소', '확인']],
    [{ onConfirm: answer, isSingleButton: true }, ['확인']],
    [
      { onConfirm: answer, cancelButtonTitle: '닫기', cancelButtonProps: { title: '취소' } },
      ['닫기', '확인'],
    ],
  ])('with %j shows the buttons %j', async (params, buttons) => {
    await stack.run(() => OpenConfirmBottomSheet(navigation, params));
    expect(all('[role=dialog] [role=button]')).toEqual(buttons);
  });

  // The second press takes the tick back, hence false. Without a user id even a ticked box answers
  // false.
  test.each([
    ['me', 1, true],
    ['me', 2, false],
    [undefined, 1, false],
  ])('of user %s, after %i presses on the check box, answers %s', async (userId, times, result) => {
    await stack.run(() =>
      OpenChangePaymentMethodAndSendOfferBottomSheet(navigation, answer, undefined, userId),
    );
    for (let time = 0; time < times; time++) {
      await stack.press('안심결제에 항상 동의하고 이 팝업 다시 보지 않기');
    }
    await stack.press('동의하고 과외 제안하기');
    await wait(100);
    expect(answers).toEqual([[result, 1]]);
  });
});

/**
 * `전체` has no code and brings its own mark, which holds only while the caller passes no chosen
 * code.
 */
const items: SelectorItem[] = [
  { name: '전체', selected: true },
  { code: 5, name: '다섯' },
  { code: 6, name: '여섯' },
];

describe('the radio sheet', () => {
  const show = (selectedItemCode?: string | number) =>
    stack.run(() =>
      ShowRadioButtonBottomSheet(navigation, {
        title: '수',
        items,
        selectedItemCode,
        onItemSelected: answer,
      }),
    );

  // Picking what is already chosen closes the sheet without an answer. Codes are compared with
  // their type: the text '5' marks nothing, so picking 다섯, whose code is the number 5, is reported
  // as a new choice.
  test.each([
    [undefined, ['전체'], '전체', []],
    [5, ['다섯'], '다섯', []],
    [5, ['다섯'], '여섯', [[{ code: 6, name: '여섯', selected: true }, 1]]],
    ['5', [], '다섯', [[{ code: 5, name: '다섯', selected: true }, 1]]],
  ])('with %j chosen marks %j; picking %s answers %j', async (code, marked, name, expected) => {
    await show(code);
    expect(all('[aria-checked=true]')).toEqual(marked);
    await stack.press(name, 2);
    await wait(100);
    expect(answers).toEqual(expected);
    expect(stack.routes()).toEqual(['HomePage']);
  });

  // The wait of 1000 ms outlasts the delay of 100 ms, so an answer still on its way would show.
  test.each([
    ['a tap outside', pressOutside],
    ['the back arrow', () => stack.press('뒤로가기')],
    ['the back key', () => stack.pressBackKey()],
  ])('says nothing when %s closes it', async (_, leave) => {
    await show();
    await leave();
    await wait(1000);
    expect(stack.routes()).toEqual(['HomePage']);
    expect(answers).toEqual([]);
  });
});

describe('the check-box sheet', () => {
  const afterCloseAction = () => answer('closed');
  const show = (params: Partial<CheckBoxBottomSheetParams> = {}) =>
    stack.run(() =>
      ShowCheckBoxBottomSheet(navigation, {
        type: 'checkbox',
        title: '수',
        items,
        onItemSelected: (chosen) => answer(chosen.map(({ name }) => name).join(' ')),
        afterCloseAction,
        ...params,
      }),
    );

  // Item 6 starts ticked and item 5 joins it. The choice is handed over with the sheet still on
  // the stack, count 2, and `afterCloseAction` runs with it gone, count 1; the second press adds
  // nothing.
  test('answers once before it closes, the last ticked first', async () => {
    await show({ selectedItemCodes: [6] });
    await stack.press('다섯');
    await stack.press('선택 완료', 2);
    expect(answers).toEqual([
      ['다섯 여섯', 2],
      ['closed', 1],
    ]);
  });

  const next = { type: 'checkbox' as const, title: '다음', items, onItemSelected: answer };
  // The new screen goes on top before the old sheet has left, so the old one must take out itself
  // and not whatever is topmost. In the second row both share a route name, and the title 다음 tells
  // the new one from the old 수.
  test.each([
    ['ConfirmBottomSheetModal', () => OpenConfirmBottomSheet(navigation, next)],
    ['CheckBoxBottomSheetModal', () => ShowCheckBoxBottomSheet(navigation, next)],
  ])('leaves open the %s that its caller opens while it hears the answer', async (name, open) => {
    await show({ onItemSelected: open, afterCloseAction: undefined });
    await stack.press('선택 완료');
    expect(stack.routes()).toEqual(['HomePage', name]);
    expect(stack.page.textContent).toContain('다음');
  });

  test('undoes the tick that is one too many, and says why', async () => {
    await show({ selectedItemCodes: [5], maxSize: 1, afterCloseAction: undefined });
    await stack.press('여섯');
    expect(all('[role=alert]')).toEqual(['최대 1개까지 선택 가능합니다.']);
    expect(all('[aria-checked=true]')).toEqual(['다섯']);
    await stack.press('다섯');
    await stack.press('여섯');
    expect(all('[aria-checked=true]')).toEqual(['여섯']);
  });

  // The reset leaves no tick, so the done button does nothing. A tap outside still closes the
  // sheet and runs `afterCloseAction`, but no choice is reported.
  test('waits for a choice where one is needed', async () => {
    await show({ selectedItemCodes: [5], mustSelect: true });
    await stack.press('초기화');
    await stack.press('선택 완료');
    expect(answers).toEqual([]);
    await pressOutside();
    expect(answers).toEqual([['closed', 1]]);
  });
});

// Each of these texts has the wrong type: mapping over 'b' or calling 'd' would throw. The wait
// runs past the delay, after which such a call would come.
test.each([
  ['ConfirmBottomSheetModal', '확인'],
  ['RadioButtonBottomSheetModal', '뒤로가기'],
  ['CheckBoxBottomSheetModal', '선택 완료'],
])('a link may open %s, with texts in the place of lists and callbacks', async (name, way) => {
  const texts = {
    type: 'a',
    items: 'b',
    onItemSelected: 'c',
    onConfirm: 'd',
    body: 'e',
    icon: 'f',
  };
  await stack.open(name, { title: '제목', ...texts });
  expect(stack.page.textContent).toContain('제목');
  await stack.press(way);
  await wait(1000);
  expect(stack.routes()).toEqual(['HomePage']);
});

// Default parameter values step in for undefined but not for null, so the sheet has to take null
// itself as nothing given.
test('a list of choices that a server left out does no harm', async () => {
  const params = { type: null, items, selectedItemCodes: null, maxSize: null, description: null };
  await stack.open('CheckBoxBottomSheetModal', { title: '수', onItemSelected: answer, ...params });
  await stack.press('다섯');
  await stack.press('선택 완료');
  expect(answers).toEqual([[[expect.objectContaining({ code: 5 })], 2]]);
});
