/*
 * Reads the address from the route and shows it in `WebPageFrame`, which is mounted anew with
 * fresh loading state whenever the address changes.
 */
import { useRef } from 'react';

import { useScreenParams } from '@/platform/navigation';
import type { WebPageHandle } from '@/platform/webview';

import { readWebPage } from './params';
import { WebPageFrame } from './WebPageFrame';

/** Any web page: a guide, terms, an outside site. */
export default function CommonWebViewPage() {
  const page = readWebPage(useScreenParams<'CommonWebView'>(), true);
  const view = useRef<WebPageHandle>(null);
  return <WebPageFrame key={page.uri} {...page} view={view} />;
}
