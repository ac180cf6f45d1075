import { screen, waitFor } from '@testing-library/react-native/pure';
import { NativeModules, Platform } from 'react-native';

// The package's own scripts: other tests replace them.
jest.unmock('react-native-webview');

const isAndroid = Platform.OS === 'android';
/** The phone's own half of web views, which waits for the app's word on where a page may lead. */
const decide = jest.fn<void, [isAllowed: boolean, question: number]>();
NativeModules.RNCWebViewModule = { shouldStartLoadWithLockIdentifier: decide };

const plain = (html: string) =>
  html
    .replace(/<(style|script)[\s\S]*?<\/\1>|<[^>]*>/g, '')
    .replace(/&#(\d+);/g, (_, code) => String.fromCharCode(code))
    .trim();
const valuesOf = (html: string, tag: string) =>
  [
    ...html.matchAll(
      new RegExp(`<${tag}[^>]*name="([^"]*)"[^>]*value="([^"]*)"[^>]*>([^<]*)`, 'g'),
    ),
  ].map(([, name, value, title]) => ({ name, value: plain(value), title }));

/** The page in the uppermost web view. The app hears of it what it hears on a phone. */
export async function openWebPage() {
  const view = await waitFor(
    () => {
      const found = screen.container.queryAll(({ type }) => type === 'RNCWebView').at(-1);
      if (!found) throw new Error('there is no web page');
      return found;
    },
    { timeout: 30_000 },
  );
  let address = 'about:blank';
  let html = '';

  function tell(event: string, more?: object) {
    const nativeEvent = { url: address, title: '', loading: false, canGoBack: false, ...more };
    view.props[event]?.({ nativeEvent, persist() {}, isDefaultPrevented: () => false });
  }
  /** Android names no more than the origin of a page that speaks (RNCWebView.java). */
  const say = (data: string) =>
    tell('onMessage', { data, url: isAndroid ? new URL(address).origin : address });

  function show(at: string, text: string) {
    [address, html] = [at, text];
    tell('onLoadingStart', { loading: true });
    const body = { innerText: plain(text) };
    const document = { readyState: 'complete', body, documentElement: { style: {} } };
    const window = { ReactNativeWebView: { postMessage: say } };
    const { injectedJavaScript: script = '' } = view.props;
    new Function('window', 'document', 'location', script)(window, document, new URL(at));
    tell('onLoadingFinish');
  }
  function isAllowed(url: string) {
    tell('onShouldStartLoadWithRequest', { url, lockIdentifier: 1, isTopFrame: true });
    return decide.mock.lastCall![0];
  }

  const page = {
    html: () => html,
    say,
    /** Leads on, if the app lets it. */
    async go(url: string, init?: RequestInit) {
      // Android doesn't ask for forms.
      if (!(isAndroid && init) && !isAllowed(url)) return;
      const answer = await fetch(url, init);
      show(url, await answer.text());
    },
    async press(title?: string) {
      const action = /<form[^>]*action="([^"]*)"/.exec(html)?.[1];
      if (!action) throw new Error(`${address} has no form: ${html}`);
      const pressed = valuesOf(html, 'button').filter((button) => button.title === title);
      const fields = [...valuesOf(html, 'input'), ...pressed].map(({ name, value }) => [
        name,
        value,
      ]);
      const headers = { 'content-type': 'application/x-www-form-urlencoded' };
      const body = new URLSearchParams(fields).toString();
      await page.go(plain(action), { method: 'POST', headers, body });
    },
  };
  const { html: own, uri } = view.props.newSource;
  if (uri) await page.go(uri);
  else show(address, own);
  if (html.includes('onload="document.')) await page.press();
  return page;
}
