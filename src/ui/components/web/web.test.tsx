/*
 * Checks the address helpers, the script for the close button and the reading of parameters, and
 * then both web screens inside a real navigation stack. The web view is replaced by a mock that
 * draws nothing and keeps its props, so a test acts as the page by calling those props. Its
 * history is a mere counter, and links to the browser end in a spy. What a screen did is mostly
 * read from the routes left in the stack.
 */
import { links } from '@/platform/links';
import type { WebPageProps } from '@/platform/webview';
import { openStack } from '@/testing/stack';

import { asksForBrowser, withoutTarget } from './addresses';
import { closeScript } from './closeScript';
import CommonWebViewPage from './CommonWebViewPage';
import ControlledWebViewPage from './ControlledWebViewPage';
import { readWebPage } from './params';

/**
 * The props of the latest render; reading them afresh for each call reaches the current handlers.
 */
let mockView: WebPageProps;
/**
 * How many pages the web view could still go back.
 */
let mockHistory: number;
const mockReload = jest.fn();
jest.mock('@/platform/webview', () => ({
  WebPage: (props: WebPageProps) => {
    mockView = props;
    const { useImperativeHandle } = jest.requireActual('react');
    // Tells whether there was a page to go back to. With a history of 1 the first call gives true
    // and leaves 0, and the second gives false.
    useImperativeHandle(props.ref, () => ({ goBack: () => mockHistory-- > 0, reload: mockReload }));
    return null;
  },
}));
/**
 * Keeps the tests from opening a real browser, and records the address.
 */
const openUrl = jest.spyOn(links, 'openUrl').mockResolvedValue(true);

// The parameter stands first, last, in the middle or alone, with and without a fragment: what
// remains must have no stray "?" or "&".
test.each([
  ['https://h/p?target=_blank&id=5', 'https://h/p?id=5'],
  ['https://h/p?id=5&target=_blank', 'https://h/p?id=5'],
  ['https://h/p?a=1&target=_blank&id=5#top', 'https://h/p?a=1&id=5#top'],
  ['https://h/p?target=_blank', 'https://h/p'],
  ['https://h/p?target=_blank#top', 'https://h/p#top'],
])('%s opens in the browser as %s', (address, opened) => {
  expect(asksForBrowser(address)).toBe(true);
  expect(withoutTarget(address)).toBe(opened);
});

// Each row holds the parameters, the default for the header, and then the two flags expected. The
// cache is on unless it is turned off.
test.each([
  [{}, true, true, true],
  [{}, false, false, true],
  [{ headerShown: false, cacheEnabled: false }, true, false, false],
  // As a link brings them.
  [{ headerShown: 'false', cacheEnabled: 'true' }, true, false, true],
])('%j, header by default %s', (params, headerByDefault, headerShown, cacheEnabled) => {
  expect(readWebPage(params as object, headerByDefault)).toMatchObject({
    headerShown,
    cacheEnabled,
  });
});

// The script runs twice and `DOMContentLoaded` attaches once more, yet one listener remains, as
// each run uses the same function kept on `window`. The button is reported once too, by the first
// run only.
test('a click on the close button of a page tells the app once', () => {
  const postMessage = jest.fn();
  Object.assign(window, { ReactNativeWebView: { postMessage } });
  document.body.innerHTML = '<button id="controlledCloseButton"></button>';
  for (let run = 0; run < 2; run++) window.eval(closeScript);
  document.dispatchEvent(new Event('DOMContentLoaded'));
  document.querySelector('button')?.click();
  expect(postMessage.mock.calls).toEqual([['closeButtonFound'], ['closeEvent']]);
  document.body.innerHTML = '';
});

describe('screens', () => {
  const Start = () => null;
  let stack: Awaited<ReturnType<typeof openStack>>;
  // Start, Caller and the web page make three routes.
  const isOpen = () => stack.routes().length === 3;
  const pages = ['CommonWebView', 'ControlledWebView'];

  beforeEach(async () => {
    // No page to go back to, unless a test sets one.
    mockHistory = 0;
    openUrl.mockClear();
    stack = await openStack({
      Start: { component: Start },
      Caller: { component: Start },
      CommonWebView: { component: CommonWebViewPage, header: 'single' },
      ControlledWebView: { component: ControlledWebViewPage, header: 'single' },
    });
    // A screen between the start and the page, so that closing once too often would show.
    await stack.open('Caller');
  });
  afterEach(async () => {
    await stack.close();
    jest.useRealTimers();
  });

  // Four reasons to close arrive within one run, before the screen has gone. If each of them went
  // back, Caller would be closed as well.
  test.each(pages)('%s closes once, whatever asks for it and however often', async (name) => {
    await stack.open(name, { uri: 'https://h/' });
    await stack.run(() => {
      mockView.onAddressChange?.('https://h/calc/my/BackToApp?x=1');
      mockView.onAddressChange?.('https://h/calc/my/BackToApp?x=1');
      mockView.onHttpError?.();
      mockView.onMessage?.('closeEvent');
    });
    expect(stack.routes()).toEqual(['Start', 'Caller']);
  });

  // Only the exact message closes, and only in the controlled screen: the second row has a space
  // at its end.
  test.each([
    ['CommonWebView', 'closeEvent', true],
    ['ControlledWebView', 'closeEvent ', true],
    ['ControlledWebView', 'closeEvent', false],
  ])('%s and the message "%s": stays open %s', async (name, message, stays) => {
    await stack.open(name, { uri: 'https://h/' });
    await stack.run(() => mockView.onMessage?.(message));
    expect(isOpen()).toBe(stays);
  });

  test.each(pages)('%s loads no address that is not of the web', async (name) => {
    await stack.open(name, { uri: 'javascript:alert(1)' });
    expect(isOpen()).toBe(false);
  });

  // The answer false keeps the web view from loading the address, which goes to the browser
  // without its parameter instead.
  test('links to the browser leave the page as it is', async () => {
    await stack.open('ControlledWebView', { uri: 'https://h/' });
    expect(mockView.onRequest?.('https://h/a')).toBe(true);
    expect(mockView.onRequest?.('https://h/a?target=_blank&id=5')).toBe(false);
    expect(openUrl.mock.calls).toEqual([['https://h/a?id=5']]);
    expect(isOpen()).toBe(true);
  });

  // Runs without and with a header, as the back key must do the same in both.
  test.each([{}, { headerShown: true }])(
    'the back key walks through the pages before it closes the screen (%j)',
    async (params) => {
      await stack.open('ControlledWebView', { uri: 'https://h/', ...params });
      mockHistory = 1;
      await stack.pressBackKey();
      expect(isOpen()).toBe(true);
      await stack.pressBackKey();
      expect(stack.routes()).toEqual(['Start', 'Caller']);
    },
  );

  // Follows one page through failure, retry, success and a second failure. The button to close
  // must be there after each failure and gone after the success.
  test('a page that can not be reached says so, may be tried again and left', async () => {
    await stack.open('ControlledWebView', { uri: 'https://h/' });
    expect(() => stack.button('닫기')).toThrow();
    jest.useFakeTimers();
    const end = (isReached: boolean) =>
      stack.run(() => {
        mockView.onLoadEnd?.(isReached);
        jest.runOnlyPendingTimers();
      });
    await end(false);
    // A second round, as `runOnlyPendingTimers` leaves out timers that are set only after the
    // first one, such as by the render that follows it.
    await stack.run(() => void jest.runOnlyPendingTimers());
    expect(stack.button('닫기')).toBeTruthy();
    await stack.press('다시 시도');
    expect(mockReload).toHaveBeenCalledTimes(1);
    await end(true);
    expect(() => stack.button('다시 시도')).toThrow();
    expect(() => stack.button('닫기')).toThrow();
    await end(false);
    await stack.run(() => void jest.runOnlyPendingTimers());
    await stack.press('닫기');
    expect(stack.routes()).toEqual(['Start', 'Caller']);
  });
});
