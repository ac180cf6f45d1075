import { type ComponentType, type Ref, useImperativeHandle, useReducer, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import type { AndroidWebViewProps, IOSWebViewProps } from 'react-native-webview/lib/WebViewTypes';

import { links } from '../links';
import { isWebAddress } from './isWebAddress';
import type { WebPageView } from './types';

// The library joins the props of all its systems, which contradict each other.
type Props = Omit<IOSWebViewProps, 'ref'> &
  Pick<
    AndroidWebViewProps,
    | 'overScrollMode'
    | 'setSupportMultipleWindows'
    | 'onRenderProcessGone'
    | 'downloadingMessage'
    | 'lackPermissionToDownloadMessage'
  > & { ref?: Ref<WebView> };
const NativeWebView = WebView as unknown as ComponentType<Props>;

const emptyPage = () => <View style={StyleSheet.absoluteFill} />;

export const WebPage = (({
  ref,
  uri,
  html,
  sharesCookies = false,
  cacheEnabled = true,
  script,
  onRequest,
  onAppAddress,
  onAddressChange,
  onMessage,
  onLoadEnd,
  onHttpError,
}) => {
  const view = useRef<WebView>(null);
  const canGoBack = useRef(false);
  const address = useRef<string>(undefined);
  const [mount, mountAnew] = useReducer((count: number) => count + 1, 0);

  const reload = (hasAddress: boolean) => {
    if (hasAddress) view.current?.reload();
    else mountAnew();
  };

  useImperativeHandle(ref, () => ({
    goBack() {
      if (!canGoBack.current) return false;
      view.current?.goBack();
      return true;
    },
    reload: () => reload(uri !== undefined),
  }));

  return (
    <NativeWebView
      key={mount}
      ref={view}
      source={uri === undefined ? { html: html ?? '' } : { uri }}
      style={styles.page}
      bounces={false}
      overScrollMode="never"
      javaScriptEnabled
      cacheEnabled={cacheEnabled}
      sharedCookiesEnabled={sharesCookies}
      setSupportMultipleWindows={false}
      // Early, so that the page can speak before its last picture has come, and where that is too early.
      injectedJavaScriptBeforeContentLoaded={script}
      injectedJavaScript={script}
      // The library hands what is not listed here to the system, whatever its scheme.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
        if (isWebAddress(url)) return isTopFrame === false || (onRequest?.(url) ?? true);
        if (/^about:/i.test(url)) return true;
        onAppAddress?.(url);
        return false;
      }}
      onLoadProgress={({ nativeEvent }) => {
        canGoBack.current = nativeEvent.canGoBack;
      }}
      onNavigationStateChange={(state) => {
        canGoBack.current = state.canGoBack;
        address.current = state.url;
        onAddressChange?.(state.url);
      }}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data, nativeEvent.url)}
      onLoad={() => onLoadEnd?.(true)}
      onHttpError={onHttpError}
      onError={() => onLoadEnd?.(false)}
      renderError={emptyPage}
      // Both systems take the memory of pages in the background, as behind a bank's app, and leave them
      // white. Android's view is dead by then; that of iOS can't load again what has no address.
      onRenderProcessGone={mountAnew}
      onContentProcessDidTerminate={() => reload(isWebAddress(address.current))}
      // Android saves by itself what a page offers, iOS only in its browser.
      onFileDownload={({ nativeEvent }) => void links.openUrl(nativeEvent.downloadUrl)}
      downloadingMessage="파일을 다운로드하고 있어요."
      lackPermissionToDownloadMessage="파일을 저장하려면 저장공간 권한을 허용해주세요."
    />
  );
}) satisfies WebPageView as WebPageView;

const styles = StyleSheet.create({ page: { flex: 1 } });

export type { WebPageHandle, WebPageProps } from './types';
