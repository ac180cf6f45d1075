/*
 * Renders the payment page with a mocked session and navigation, then plays the part of the web
 * page. The script that the component injects is run against a fake document, and whatever it
 * posts is fired back at the web view as a message event. The result may reach onComplete only
 * when both the script's own address and the sender fit the return address.
 */
import { fireEvent, render } from '@testing-library/react-native';
import { Platform } from 'react-native';

import InicisPaymentPage from './InicisPaymentPage';
import { returnAddress, type Payment } from './paymentForm';

const fee: Payment = { payment: 'Card', type: 'sungsa', productName: '이용요금', price: 1000 };
const mockComplete = jest.fn();
const mockGoBack = jest.fn();
jest.mock('@/state/session/useLoginUser', () => ({
  useLoginUser: () => ({ user: { id: '12', nickname: '민지쌤' } }),
}));
// Jest lifts these mocks above the imports, and their factories may name outer variables only when
// these begin with "mock". The inner functions read them at render time, when the constants below
// are set.
jest.mock('@/platform/navigation', () => ({
  ...jest.requireActual('@/platform/navigation'),
  useAppNavigation: () => ({ goBack: mockGoBack, setOptions() {} }),
  useScreenParams: () => ({ ...mockFee(), onComplete: mockComplete }),
}));
/**
 * Wraps fee, whose own name a mock factory may not use.
 */
const mockFee = () => fee;

const address = returnAddress(fee, '12');
const paid = { is_success: 1 };

/** What a page that runs the app's script says, as the system hands it over. */
function speak(script: string, href: string, sender = href) {
  const said: object[] = [];
  const tell = (data: string) => {
    // On Android the event carries the origin alone, elsewhere the full address, so both forms of
    // sender are tried according to the platform under test.
    const url = Platform.OS === 'android' ? new URL(sender).origin : sender;
    said.push({ nativeEvent: { data, url } });
  };
  const window = { ReactNativeWebView: { postMessage: tell } };
  const text = JSON.stringify(paid);
  const document = {
    readyState: 'complete',
    documentElement: { style: {} },
    body: { innerText: text },
  };
  // The parameters stand in for the browser's globals of the same names, so the script sees href
  // as its location.
  new Function('window', 'document', 'location', script)(window, document, { href });
  return said;
}

test('the result of a payment is taken from the page at its end, and from no other', async () => {
  const { container } = await render(<InicisPaymentPage />);
  const [view] = container.queryAll(({ type }) => type === 'WebView');
  const script = view!.props.injectedJavaScript;
  expect(speak(script, address.replace('complete', 'other'))).toEqual([]);

  // Here the script believes it is on the return page, but the event names another host as sender;
  // the component has to drop it.
  const [forged] = speak(script, address, 'https://evil.example/inipay/complete');
  await fireEvent(view!, 'message', forged);
  expect(mockComplete).not.toHaveBeenCalled();

  const [told] = speak(script, address);
  await fireEvent(view!, 'message', told);
  // Exactly one call, with the parsed object as its single argument.
  expect(mockComplete.mock.calls).toEqual([[paid]]);
});
