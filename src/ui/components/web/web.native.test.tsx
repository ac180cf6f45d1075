/*
 * Renders both web screens around the native web view and checks on which platform a page without
 * a header ends up with one. The tests play the page's part by firing load, message and navigation
 * events at the view, and read the outcome from the last options set on the navigation mock.
 */
import { fireEvent, render } from '@testing-library/react-native';
import { Platform } from 'react-native';

import { CLOSE_BUTTON } from './closeScript';
import CommonWebViewPage from './CommonWebViewPage';
import ControlledWebViewPage from './ControlledWebViewPage';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with "mock".
 */
const mockNavigation = { goBack: jest.fn(), setOptions: jest.fn() };
jest.mock('@/platform/navigation', () => ({
  ...jest.requireActual('@/platform/navigation'),
  // The same object at each render, so an effect that depends on the navigation does not start
  // again.
  useAppNavigation: () => mockNavigation,
  useScreenParams: () => ({ uri: 'https://h.example/', headerShown: false }),
}));
const isIphone = Platform.OS === 'ios';

// The second row first says that the button is missing and then that it is there: a header shown
// in between has to go again.
test.each([
  ['without a button to close it', ControlledWebViewPage, [CLOSE_BUTTON.missing], isIphone],
  ['with one', ControlledWebViewPage, [CLOSE_BUTTON.missing, CLOSE_BUTTON.found], false],
  ['of another host', CommonWebViewPage, ['https://other.example/'], isIphone],
  ['of its own host', CommonWebViewPage, ['https://h.example/b'], false],
])('a page %s can be left', async (_, Page, told, hasHeader) => {
  jest.useFakeTimers();
  const { container } = await render(<Page />);
  const [view] = container.queryAll(({ type }) => type === 'WebView');
  await fireEvent(view!, 'load');
  for (const one of told) {
    const isAddress = one.startsWith('https');
    const nativeEvent = { data: one, url: 'https://h.example/' };
    if (isAddress) await fireEvent(view!, 'navigationStateChange', { url: one });
    else await fireEvent(view!, 'message', { nativeEvent });
    // Lets a delayed header appear before the next thing is told.
    jest.runOnlyPendingTimers();
  }
  expect(mockNavigation.setOptions).toHaveBeenLastCalledWith({ headerShown: hasHeader });
  jest.useRealTimers();
});
