/*
 * Shows a web page that talks to the app: its messages close the screen or tell whether it has a
 * close button, and links meant for the browser open outside.
 */
import { useRef, useState } from 'react';

import { useBackKey } from '@/platform/backKey/useBackKey';
import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import type { WebPageHandle } from '@/platform/webview';
import { Utility } from '@/utils/Utility';

import { asksForBrowser, withoutTarget } from './addresses';
import { CLOSE_BUTTON, CLOSE_MESSAGE, closeScript } from './closeScript';
import { readWebPage } from './params';
import { WebPageFrame } from './WebPageFrame';

/** A page of the app's own web site, which closes its screen itself. */
export default function ControlledWebViewPage() {
  const navigation = useAppNavigation();
  const page = readWebPage(useScreenParams<'ControlledWebView'>(), false);
  const view = useRef<WebPageHandle>(null);
  const [isOpenEnded, setOpenEnded] = useState<boolean>();

  useBackKey(() => {
    // The page's own history comes first; the screen closes when the view can't go back or isn't
    // there yet.
    if (!view.current?.goBack()) navigation.goBack();
  });

  return (
    <WebPageFrame
      key={page.uri}
      {...page}
      view={view}
      script={closeScript}
      isOpenEnded={isOpenEnded}
      onRequest={(address) => {
        if (!asksForBrowser(address)) return true;
        Utility.OpenURL(withoutTarget(address));
        return false;
      }}
      onMessage={(message) => {
        if (message === CLOSE_MESSAGE) navigation.goBack();
        if (message === CLOSE_BUTTON.found) setOpenEnded(false);
        // On iOS a missing button makes `WebPageFrame` ask for the way out without delay, unless
        // the header is shown anyway.
        if (message === CLOSE_BUTTON.missing) setOpenEnded(true);
      }}
    />
  );
}
