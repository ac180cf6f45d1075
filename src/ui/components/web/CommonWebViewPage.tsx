import { useScreenParams } from '@/platform/navigation';

import { WebPageFrame } from './WebPageFrame';

/** Any web page: a guide, terms, an outside site. */
export default function CommonWebViewPage() {
  const { headerShown = true, ...params } = useScreenParams<'CommonWebView'>();
  return <WebPageFrame {...params} headerShown={headerShown} />;
}
