/*
 * Checks which presses reach a handler and how a TextButton is coloured and sized. Each test draws
 * into the shared page, finds the button by its role and reads back either the calls or the
 * computed style. Time is faked throughout, so a press happens at exactly the millisecond that
 * `pressAt` sets.
 */
import { act } from 'react';

import { draw, page } from '@/testing/page';
import { Color } from '@/theme';

import { ButtonRow } from './ButtonRow';
import { TextButton } from './TextButton';
import { ThrottledPressable } from './ThrottledPressable';

/**
 * Looks the button up anew on each call, since a redraw may replace the element.
 */
const button = () => page.querySelector<HTMLElement>('[role=button]')!;
/**
 * Sets the clock before the click, because the tests measure a throttle by the time between
 * presses.
 */
const pressAt = (time: number) => {
  jest.setSystemTime(time);
  return act(async () => button().click());
};

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

describe('ThrottledPressable', () => {
  // Each row gives `needThrottle`, `throttleTime` and the press times that must get through. With
  // 300 ms, 400 passes as it is 400 after the first, 1000 passes too, and 1100 is dropped as only
  // 100 after the last. In the first row the default of 1000 ms lets the press at exactly 1000
  // through.
  test.each([
    [true, undefined, [0, 1000]],
    [true, 300, [0, 400, 1000]],
    [undefined, undefined, [0, 400, 1000, 1100]],
    [false, 5000, [0, 400, 1000, 1100]],
  ])('needThrottle %s with %s ms passes the presses at %j', async (needThrottle, time, passed) => {
    const seen: number[] = [];
    const onPress = () => void seen.push(Date.now());
    // Drawn anew between the presses: the throttle belongs to the handler.
    for (const press of [0, 400, 1000, 1100]) {
      await draw(
        <ThrottledPressable needThrottle={needThrottle} throttleTime={time} onPress={onPress} />,
      );
      await pressAt(press);
    }
    // Lets pending timers run out, so a dropped press that was merely postponed would still show
    // up in `seen`.
    await act(async () => jest.runAllTimers());
    expect(seen).toEqual(passed);
  });

  // The throttle is memoized on `onPress` alone. The press at 10 is dropped although the time
  // changed, while the press at 20 meets a fresh throttle because the handler is another one.
  test('another handler may run at once, and another time does not forget the last press', async () => {
    const [first, second] = [jest.fn(), jest.fn()];
    await draw(<ThrottledPressable needThrottle throttleTime={30_000} onPress={first} />);
    await pressAt(0);
    await draw(<ThrottledPressable needThrottle throttleTime={20_000} onPress={first} />);
    await pressAt(10);
    await draw(<ThrottledPressable needThrottle throttleTime={20_000} onPress={second} />);
    await pressAt(20);
    expect([first.mock.calls.length, second.mock.calls.length]).toEqual([1, 1]);
  });
});

describe('TextButton', () => {
  test.each([
    [{}, 1, '1'],
    [{ disabled: true }, 0, '0.5'],
    [{ disabled: true, disabledButtonPressable: true }, 1, '0.5'],
  ])('%j answers %i presses at opacity %s', async (props, presses, opacity) => {
    const onPress = jest.fn();
    await draw(<TextButton title="보내기" {...props} onPress={onPress} />);
    await pressAt(0);
    expect(onPress).toHaveBeenCalledTimes(presses);
    expect(getComputedStyle(button()).opacity).toBe(opacity);
  });

  // The last row passes empty strings, which fall back to the default colours like missing ones.
  test.each([
    [{}, Color.ZuzodiRizuz, Color.White],
    [{ isOutline: true }, Color.White, Color.ZuzodiRizuz],
    [{ isOutline: true, textColor: Color.Grayscale_6 }, Color.White, Color.Grayscale_6],
    [{ buttonColor: '', textColor: '' }, Color.ZuzodiRizuz, Color.White],
  ])('%j is drawn in %s with its caption in %s', async (props, fill, text) => {
    // Red must never show: TextButton puts its own colours behind the caller's styles in the list.
    const style = { backgroundColor: 'red', color: 'red' };
    await draw(<TextButton title="보내기" buttonStyle={style} textStyle={style} {...props} />);
    // Reads the expected colour back from a real element, so that both sides of the comparison
    // have the same notation. The keyword `white` becomes a hex value first, as a keyword could be
    // read back unchanged.
    const drawn = (color: string) => {
      const probe = document.body.appendChild(document.createElement('i'));
      probe.style.color = color === 'white' ? '#fff' : color;
      return probe.style.color;
    };
    expect(getComputedStyle(button()).backgroundColor).toBe(drawn(fill));
    // Without an icon the caption is the button's first child.
    expect(getComputedStyle(button().firstElementChild!).color).toBe(drawn(text));
  });

  test.each([
    ['in a row fills its height', ButtonRow, '1'],
    ['elsewhere is as high as its words', 'div', '0'],
  ] as const)('one %s', async (_, Around, flexGrow) => {
    await draw(
      <Around>
        <TextButton title="보내기" />
      </Around>,
    );
    expect(getComputedStyle(button()).flexGrow || '0').toBe(flexGrow);
  });
});
