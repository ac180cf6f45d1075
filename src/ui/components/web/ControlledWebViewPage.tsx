import { useRef } from 'react';

import { useBackKey } from '@/platform/backKey/useBackKey';
import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import type { WebPageHandle } from '@/platform/webview';
import { Utility } from '@/utils/Utility';

import { asksForBrowser, withoutTarget } from './addresses';
import { CLOSE_MESSAGE, closeScript } from './closeScript';
import { WebPageFrame } from './WebPageFrame';

/** A page of the app's own web site, which closes its screen itself. */
export default function ControlledWebViewPage() {
  const navigation = useAppNavigation();
  const { headerShown = false, ...params } = useScreenParams<'ControlledWebView'>();
  const page = useRef<WebPageHandle>(null);

  useBackKey(() => {
    if (!page.current?.goBack()) navigation.goBack();
  });

  return (
    <WebPageFrame
      {...params}
      ref={page}
      headerShown={headerShown}
      script={closeScript}
      onRequest={(address) => {
        if (!asksForBrowser(address)) return true;
        Utility.OpenURL(withoutTarget(address));
        return false;
      }}
      onMessage={(message) => {
        if (message === CLOSE_MESSAGE) navigation.goBack();
      }}
    />
  );
}
