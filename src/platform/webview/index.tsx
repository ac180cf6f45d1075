import { useEffectEvent, useImperativeHandle, useLayoutEffect, useRef } from 'react';

import { followFrame, readableWindow } from './followFrame';
import { passFrameSteps } from './frameSteps';
import type { WebPageView } from './types';

passFrameSteps();

// A page may do anything but take the place of the app.
const rights =
  'allow-scripts allow-same-origin allow-forms allow-modals allow-downloads allow-popups allow-popups-to-escape-sandbox';

/** A page of the app's own making may speak or lead on before it has been found in its frame. */
const speaking = (html: string) =>
  html.replace(
    '<head>',
    "<head><script>ReactNativeWebView = { postMessage: (text) => parent.postMessage(String(text), origin) }; frameElement.dispatchEvent(new Event('begin'))</script>",
  );

export const WebPage = (({ ref, uri, html: page, ...events }) => {
  const html = page && speaking(page);
  const frame = useRef<HTMLIFrameElement>(null);
  const latest = useEffectEvent(() => events);
  // Before the frame begins with its page.
  useLayoutEffect(
    () => (frame.current ? followFrame(frame.current, uri, () => latest()) : undefined),
    [uri, html],
  );

  useImperativeHandle(ref, () => ({
    goBack() {
      const history = frame.current && readableWindow(frame.current)?.navigation;
      if (!history?.canGoBack) return false;
      history.back();
      return true;
    },
    reload() {
      if (!frame.current) return;
      if (html !== undefined) frame.current.srcdoc = html;
      else if (uri) frame.current.src = uri;
    },
  }));

  return (
    <iframe ref={frame} src={uri} srcDoc={html} title="웹 페이지" sandbox={rights} style={style} />
  );
}) satisfies WebPageView as WebPageView;

const style = { flex: 1, width: '100%', border: 0, backgroundColor: 'white' };

export type { WebPageHandle, WebPageProps } from './types';
