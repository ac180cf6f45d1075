import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from 'react';
import { createRoot, type Root } from 'react-dom/client';

import { navigationRef, rootNavigation as navigation } from '@/platform/navigation';

import ConfirmBottomSheetModal from './ConfirmBottomSheetModal';
import { OpenConfirmBottomSheet } from './OpenConfirmBottomSheet';
import { OpenChangePaymentMethodAndSendOfferBottomSheet } from './paymentMethodOpeners';
import RadioButtonBottomSheetModal from './RadioButtonBottomSheetModal';
import { ShowRadioButtonBottomSheet } from './ShowRadioButtonBottomSheet';

class ResizeObserver {
  observe() {}
  unobserve() {}
  disconnect() {}
}
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true, ResizeObserver });
jest.spyOn(console, 'warn').mockImplementation(() => {});

const Stack = createNativeStackNavigator();
let root: Root;
let page: HTMLElement;
let answers: unknown[];

const routes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
/** Notes what the caller is told. By then the sheet has left the stack. */
const answer = (value: unknown) => {
  expect(routes()).toEqual(['HomePage']);
  answers.push(value);
};

beforeEach(async () => {
  jest.useFakeTimers();
  answers = [];
  page = document.body.appendChild(document.createElement('div'));
  root = createRoot(page);
  await act(async () =>
    root.render(
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="HomePage" component={() => null} />
          <Stack.Screen name="ConfirmBottomSheetModal" component={ConfirmBottomSheetModal} />
          <Stack.Screen
            name="RadioButtonBottomSheetModal"
            component={RadioButtonBottomSheetModal}
          />
        </Stack.Navigator>
      </NavigationContainer>,
    ),
  );
});

afterEach(async () => {
  await act(async () => root.unmount());
  page.remove();
  jest.useRealTimers();
});

const open = (run: () => void) => act(async () => run());
const wait = (time: number) => act(async () => jest.advanceTimersByTime(time));

const nameOf = (element: Element) => element.getAttribute('aria-label') ?? element.textContent;
const pressables = () => [...page.querySelectorAll<HTMLElement>('[role][tabindex="0"]')];
function press(...names: string[]) {
  const elements = names.map((name) => pressables().find((element) => nameOf(element) === name)!);
  return act(async () => elements.forEach((element) => element.click()));
}
const pressOutside = () =>
  act(async () => page.querySelector<HTMLElement>('[data-testid="sheet-outside"]')!.click());

describe('the confirm sheet', () => {
  it('closes at once, answers 100 ms later, and only once', async () => {
    await open(() => OpenConfirmBottomSheet(navigation, { title: '마칠까요?', onConfirm: answer }));
    await pressOutside();
    expect(routes()).toHaveLength(2);
    await press('확인', '확인', '취소');
    expect(routes()).toHaveLength(1);
    await wait(99);
    expect(answers).toEqual([]);
    await wait(1000);
    expect(answers).toEqual([false]);
  });

  it.each([
    [{}, ['확인']],
    [{ onConfirm: answer }, ['취소', '확인']],
    [{ onConfirm: answer, isSingleButton: true }, ['확인']],
    [
      { onConfirm: answer, cancelButtonTitle: '닫기', cancelButtonProps: { title: '취소' } },
      ['닫기', '확인'],
    ],
  ])('with %j shows the buttons %j', async (params, buttons) => {
    await open(() => OpenConfirmBottomSheet(navigation, params));
    expect(pressables().map(nameOf)).toEqual(buttons);
  });

  it.each([
    ['me', 1, true],
    ['me', 2, false],
    [undefined, 1, false],
  ])('of user %s, after %i presses on the check box, answers %s', async (userId, times, result) => {
    const cancel = () => answer('나중에');
    await open(() =>
      OpenChangePaymentMethodAndSendOfferBottomSheet(navigation, answer, cancel, userId),
    );
    for (let time = 0; time < times; time++) {
      await press('안심결제에 항상 동의하고 이 팝업 다시 보지 않기');
    }
    await press('동의하고 과외 제안하기');
    await wait(100);
    expect(answers).toEqual([result]);
  });
});

describe('the radio sheet', () => {
  const items = [
    { name: '전체', selected: true },
    { code: 5, name: '다섯' },
    { code: 6, name: '여섯' },
  ];
  const show = (selectedItemCode?: string | number) =>
    open(() =>
      ShowRadioButtonBottomSheet(navigation, {
        title: '수',
        items,
        selectedItemCode,
        onItemSelected: answer,
      }),
    );
  const chosen = () =>
    pressables()
      .filter((element) => element.getAttribute('aria-checked') === 'true')
      .map(nameOf);

  it.each([
    [undefined, ['전체'], '전체', []],
    [5, ['다섯'], '다섯', []],
    [5, ['다섯'], '여섯', [{ code: 6, name: '여섯', selected: true }]],
    ['5', [], '다섯', [{ code: 5, name: '다섯', selected: true }]],
  ])('with %j chosen marks %j; picking %s answers %j', async (code, marked, name, expected) => {
    await show(code);
    expect(chosen()).toEqual(marked);
    await press(name);
    await wait(100);
    expect(answers).toEqual(expected);
    expect(routes()).toEqual(['HomePage']);
  });

  it('says nothing when it is left', async () => {
    await show();
    await pressOutside();
    await show();
    await press('뒤로가기');
    await wait(1000);
    expect(routes()).toEqual(['HomePage']);
    expect(answers).toEqual([]);
  });
});

it.each([
  ['ConfirmBottomSheetModal', '확인'],
  ['RadioButtonBottomSheetModal', '뒤로가기'],
] as const)(
  'a link may open %s, with texts in the place of lists and callbacks',
  async (name, way) => {
    const texts = { title: '제목', items: 'a', onItemSelected: 'b', onConfirm: 'c', body: 'd' };
    await open(() => navigation.navigate(name, texts as never));
    expect(page.textContent).toContain('제목');
    await press(way);
    await wait(1000);
    expect(routes()).toEqual(['HomePage']);
  },
);
