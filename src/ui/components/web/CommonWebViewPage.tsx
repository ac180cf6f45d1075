import { useScreenParams } from '@/platform/navigation';

import { readWebPage } from './params';
import { WebPageFrame } from './WebPageFrame';

/** Any web page: a guide, terms, an outside site. */
export default function CommonWebViewPage() {
  const page = readWebPage(useScreenParams<'CommonWebView'>(), true);
  return <WebPageFrame key={page.uri} {...page} />;
}
