/*
 * Checks how the native `WebPage` brings back a lost page and where it sends a download, against a
 * stub of the web view library. The stub counts mounts and reloads, which tells a view made anew
 * from one that loads again. Events fired at the root run the component's own handlers.
 */
import { act, fireEvent, render } from '@testing-library/react-native';
import { Platform } from 'react-native';

import { links } from '../links';
import { WebPage, type WebPageHandle } from '.';

const mockReload = jest.fn();
const mockMount = jest.fn();
// Jest lifts this call above the imports, so outside variables must begin with `mock` and are read
// only once a view renders.
jest.mock('react-native-webview', () => {
  const { createElement, useEffect, useImperativeHandle } = jest.requireActual('react');
  return {
    WebView: ({ ref, ...props }: { ref: object }) => {
      useImperativeHandle(ref, () => ({ reload: mockReload }));
      // The empty list counts mounts, not renders: a changed `key` adds one.
      useEffect(() => mockMount(), []);
      return createElement('WebView', props);
    },
  };
});

const bank = 'https://bank.example/pay';

test.each([
  ['a page of the app', { html: 'pay' }, 'about:blank', 'begins again'],
  ['a page of the bank after it', { html: 'pay' }, bank, 'loads again'],
  ['a page of the web site', { uri: bank }, bank, 'loads again'],
])('%s that the system has ended in the background %s', async (_, source, url, onIphone) => {
  jest.clearAllMocks();
  const { root } = await render(<WebPage {...source} />);
  // Leaves the address that iOS later decides by: `about:blank` mounts anew, the bank's reloads.
  await fireEvent(root!, 'navigationStateChange', { url });
  const isAndroid = Platform.OS === 'android';
  await fireEvent(root!, isAndroid ? 'renderProcessGone' : 'contentProcessDidTerminate');
  // Android leaves a view behind that can't load anything.
  const isMountedAnew = isAndroid || onIphone === 'begins again';
  // The first render is one mount, so a fresh view makes two.
  expect(mockMount).toHaveBeenCalledTimes(isMountedAnew ? 2 : 1);
  expect(mockReload).toHaveBeenCalledTimes(isMountedAnew ? 0 : 1);
});

test('a file that a page offers on an iPhone goes to the browser, which can keep it', async () => {
  const openUrl = jest.spyOn(links, 'openUrl').mockResolvedValue(true);
  const { root } = await render(<WebPage uri={bank} />);
  const downloadUrl = 'https://bank.example/form.hwp';
  await fireEvent(root!, 'fileDownload', { nativeEvent: { downloadUrl } });
  expect(openUrl.mock.calls).toEqual([[downloadUrl]]);
});

test('a page of the app that led nowhere begins again', async () => {
  jest.clearAllMocks();
  const view = { current: null as WebPageHandle | null };
  await render(<WebPage ref={view} html="pay" />);
  // Without a `uri`, `reload` raises the key instead of calling the view.
  await act(async () => view.current!.reload());
  expect(mockMount).toHaveBeenCalledTimes(2);
});
