/*
 * Drives the dialogs through a real page stack: opening them from a page, pressing buttons and the
 * back key, then looking at the remaining routes and at what the caller was told. Before each test
 * the stack holds `Start` and `Page`, so a third route means an open dialog. `tell` serves as the
 * caller's callback and notes the moment as well as the value.
 */
import { useEffect } from 'react';

import { type AppNavigation, useAppNavigation } from '@/platform/navigation';
import { openStack } from '@/testing/stack';

import { closeButton } from './closeButton';
import CommonDialogModal from './CommonDialogModal';
import FormDialogModal from './FormDialogModal';
import { OpenAuthMatchingPhoneDialog, OpenAuthUnder14Dialog } from './openers';
import { ShowAlertDialog, ShowConfirmDialog, ShowDialog } from './ShowDialog';

const Start = () => null;
let navigation: AppNavigation;
function Page() {
  const own = useAppNavigation();
  // Hands the page's own navigation to the tests, which open dialogs with it as a page would.
  useEffect(() => {
    navigation = own;
  }, [own]);
  return null;
}

let stack: Awaited<ReturnType<typeof openStack>>;
/** What the caller was told, and whether the dialog was gone by then. */
let told: [unknown, string][];
/**
 * Counts any route above the two pages as open, so with two dialogs stacked the first answer is
 * still noted as "open".
 */
const tell = (value?: unknown) =>
  void told.push([value, stack.routes().length > 2 ? 'open' : 'closed']);

beforeEach(async () => {
  told = [];
  stack = await openStack({
    Start: { component: Start },
    Page: { component: Page },
    CommonDialogModal: { component: CommonDialogModal, header: 'hidden' },
    FormDialogModal: { component: FormDialogModal, header: 'none' },
  });
  // `Page` has to be open before a test runs, since it fills in `navigation`.
  await stack.open('Page');
});
afterEach(() => stack.close());

/**
 * Exactly one dialog: two stacked ones make this false as well.
 */
const isOpen = () => stack.routes().length === 3;
const show = async (open: () => void) => {
  await stack.run(open);
  expect(isOpen()).toBe(true);
};

test.each([
  ['나가기', [[undefined, 'closed']]],
  ['취소', []],
])('two presses on "%s" of a question close it once and tell %j', async (name, calls) => {
  await show(() =>
    ShowAlertDialog(navigation, { title: '?', buttonTitle: '나가기', onButtonPress: tell }),
  );
  // The second press finds the dialog no longer focused and is dropped, so the caller is told once
  // at most.
  await stack.press(name, 2);
  expect(stack.routes()).toEqual(['Start', 'Page']);
  expect(told).toEqual(calls);
});

test('the back key closes a notice without telling its caller', async () => {
  await show(() => ShowConfirmDialog(navigation, { title: '!', onButtonPress: tell }));
  await stack.pressBackKey();
  expect(stack.routes()).toEqual(['Start', 'Page']);
  expect(told).toEqual([]);
});

test('a notice that must be answered stays until its button is pressed', async () => {
  await show(() => OpenAuthUnder14Dialog(navigation, tell));
  await stack.pressBackKey();
  expect(isOpen()).toBe(true);
  await stack.press('확인');
  expect(told).toEqual([[undefined, 'closed']]);
});

// The first confirm reports `false` and leaves the dialog open. After the tick, the double press
// reports `true` once, as the dialog has closed by the second one.
test('an agreement is told before closing, and closes only when given', async () => {
  await show(() => ShowDialog(navigation, { title: '?', onCompleteAgree: tell }));
  await stack.press('확인');
  await stack.press('위 내용에 동의합니다.');
  await stack.press('확인', 2);
  expect(stack.routes()).toEqual(['Start', 'Page']);
  expect(told).toEqual([
    [false, 'open'],
    [true, 'open'],
  ]);
});

test('a refused agreement closes', async () => {
  await show(() => ShowDialog(navigation, { title: '?', onCompleteAgree: tell }));
  await stack.press('닫기', 2);
  expect(stack.routes()).toEqual(['Start', 'Page']);
  expect(told).toEqual([[false, 'open']]);
});

// `tell` neither calls `close` nor returns a promise, so no press blocks the next.
test("a caller's button that keeps the dialog open may be pressed again", async () => {
  await show(() => ShowDialog(navigation, { buttons: [{ title: '더 보기', onPress: tell }] }));
  await stack.press('더 보기', 2);
  expect(isOpen()).toBe(true);
  expect(told).toHaveLength(2);
});

test('what runs until its answer comes can neither be repeated nor called off', async () => {
  const { promise, resolve } = Promise.withResolvers<void>();
  const onPress = (close: () => void) => {
    tell();
    // Returns the chained promise, so the dialog stays blocked until `close` has run.
    return promise.then(close);
  };
  const buttons = [closeButton('취소'), { title: '구매하기', onPress }];
  await show(() => ShowDialog(navigation, { buttons }));
  // A repeated press, the cancel button and the back key are all tried while the promise is
  // pending; none may get through.
  await stack.press('구매하기', 2);
  await stack.press('취소');
  await stack.pressBackKey();
  expect(isOpen()).toBe(true);
  expect(told).toHaveLength(1);
  await stack.run(resolve);
  expect(isOpen()).toBe(false);
});

// `show` expects a single dialog, so a second one on the stack would fail here.
test('pressing twice what opens a dialog asks once', async () => {
  await show(() => {
    ShowDialog(navigation, { title: '?' });
    ShowDialog(navigation, { title: '?' });
  });
});

test('questions that only a picture tells apart stack, and each gets its answer', async () => {
  await show(() => OpenAuthUnder14Dialog(navigation, () => tell('under 14')));
  // Not opened with `show`, because two dialogs make four routes.
  await stack.run(() => OpenAuthMatchingPhoneDialog(navigation, () => tell('phone')));
  // Closes only the upper dialog. Its answer is noted as "open" because the one below is still
  // there.
  await stack.press('재시도');
  expect(isOpen()).toBe(true);
  await stack.press('확인');
  expect(told).toEqual([
    ['phone', 'open'],
    ['under 14', 'closed'],
  ]);
});

// An empty text disables the button, so the dialog stays and nothing is told; blanks are enough to
// send and arrive untrimmed.
test.each([
  ['', []],
  ['  ', [['  ', 'closed']]],
  [' 제목 ', [[' 제목 ', 'closed']]],
])('the text "%s" is handed over as %j', async (initialValue, calls) => {
  await stack.open('FormDialogModal', { initialValue, onComplete: tell });
  await stack.press('등록', 2);
  expect(isOpen()).toBe(calls.length === 0);
  expect(told).toEqual(calls);
});

test('the back key first leaves the field of a dialog, then closes the dialog', async () => {
  await stack.open('FormDialogModal', { initialValue: '글', onComplete: tell });
  // The field takes the focus on opening, which is why the first back key goes to it and the
  // second to the dialog.
  expect(document.activeElement?.tagName).toBe('INPUT');
  await stack.pressBackKey();
  expect(document.activeElement?.tagName).not.toBe('INPUT');
  expect(isOpen()).toBe(true);
  await stack.pressBackKey();
  expect(isOpen()).toBe(false);
  expect(told).toEqual([]);
});
