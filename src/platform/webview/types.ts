import type { FunctionComponent, Ref } from 'react';

export interface WebPageHandle {
  /** Steps back to the page before; false when there is none. */
  goBack(): boolean;
  /** Loads the page anew, also one that could not be reached. One of the app's own begins again. */
  reload(): void;
}

/**
 * A web page inside the app. Scripts run, new windows open in the same view, and nothing but http
 * and https addresses load. A page speaks to the app by `window.ReactNativeWebView.postMessage`.
 */
export interface WebPageProps {
  ref?: Ref<WebPageHandle>;
  uri?: string;
  /** A page of the app's own making, in the place of an address. */
  html?: string;
  /** The page finds the cookies of the phone's browser, as payment pages ask. */
  sharesCookies?: boolean;
  cacheEnabled?: boolean;
  /** Runs in every page that loads. */
  script?: string;
  /** Asked before a web address loads; false keeps the page that is shown. */
  onRequest?: (address: string) => boolean;
  /** Told addresses that belong to another app, such as a bank's; without it they go nowhere. */
  onAppAddress?: (address: string) => void;
  onAddressChange?: (address: string) => void;
  /** What the page posts to the app, as text, and its address; Android tells only the origin. */
  onMessage?: (message: string, address?: string) => void;
  /** Told whether the page could be reached. */
  onLoadEnd?: (isReached: boolean) => void;
  /** The page answered with an error status. */
  onHttpError?: () => void;
}

export type WebPageView = FunctionComponent<WebPageProps>;
