import { isWebAddress } from './isWebAddress';
import type { WebPageProps } from './types';

type Events = Pick<
  WebPageProps,
  | 'script'
  | 'onRequest'
  | 'onAppAddress'
  | 'onAddressChange'
  | 'onMessage'
  | 'onLoadEnd'
  | 'onHttpError'
>;

type PageWindow = Omit<Window, 'navigation'> & {
  ReactNativeWebView?: { postMessage: (message: string) => void };
  /** Not in every browser. */
  navigation?: Navigation;
};

/** The window of the page in a frame, which a browser shows for pages of the app's own origin. */
export function readableWindow(frame: HTMLIFrameElement): PageWindow | undefined {
  try {
    const page = frame.contentWindow as unknown as PageWindow | null;
    return page?.document ? page : undefined;
  } catch {
    return undefined;
  }
}

/** Pages of the app's own making have no address. */
const isOwnPage = (address: string) => address === 'about:srcdoc';
const isPage = (address: string) => isWebAddress(address) || isOwnPage(address);

const isOwnOrigin = (address: string) => new URL(address).origin === window.location.origin;

/** Gives a page what it finds in the app's web view on a phone. */
function prepare(page: PageWindow, events: () => Events) {
  const { document } = page;
  page.ReactNativeWebView = {
    postMessage: (message) => events().onMessage?.(String(message), page.location.href),
  };
  page.open = (address) => {
    if (address) page.location.assign(address);
    return null;
  };
  document.addEventListener(
    'click',
    ({ target }) => (target as Element).closest?.('a[target]')?.removeAttribute('target'),
    true,
  );
  page.navigation?.addEventListener('navigate', (event) => {
    const { url, sameDocument } = event.destination;
    if (sameDocument || !event.cancelable || isOwnPage(url)) return;
    if (!isWebAddress(url)) events().onAppAddress?.(url);
    else if (events().onRequest?.(url) ?? true) return;
    event.preventDefault();
  });

  const style = document.createElement('style');
  style.textContent = '::-webkit-scrollbar { display: none }';
  const script = document.createElement('script');
  script.textContent = events().script ?? '';
  document.documentElement.append(style, script);
}

/** Does for a page in a frame what a phone's web view reports by itself. */
export function followFrame(
  frame: HTMLIFrameElement,
  uri: string | undefined,
  events: () => Events,
) {
  let known: Document | undefined;
  let address = '';

  const look = () => {
    const page = readableWindow(frame);
    if (!page?.document.documentElement || !isPage(page.location.href)) return;
    if (page.document !== known) {
      known = page.document;
      prepare(page, events);
    }
    if (page.location.href === address) return;
    address = page.location.href;
    events().onAddressChange?.(address);
  };
  const onLoad = () => {
    look();
    const page = readableWindow(frame);
    const [entry] = page?.performance.getEntriesByType('navigation') ?? [];
    if (((entry as PerformanceNavigationTiming)?.responseStatus ?? 0) >= 400) {
      events().onHttpError?.();
    }
    // The pages of others can't be read, whether they came or not.
    events().onLoadEnd?.(!!page || !uri || !isOwnOrigin(uri));
  };
  const onMessage = ({ source, data }: MessageEvent) => {
    if (source === frame.contentWindow && typeof data === 'string') events().onMessage?.(data);
  };

  // Pages of others don't tell that they begin, and none that it changes its own address.
  const timer = setInterval(look, 100);
  frame.addEventListener('begin', look);
  frame.addEventListener('load', onLoad);
  window.addEventListener('message', onMessage);
  return () => {
    clearInterval(timer);
    frame.removeEventListener('begin', look);
    frame.removeEventListener('load', onLoad);
    window.removeEventListener('message', onMessage);
  };
}
