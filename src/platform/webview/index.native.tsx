import { type ComponentType, type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import type { AndroidWebViewProps, IOSWebViewProps } from 'react-native-webview/lib/WebViewTypes';

import { isWebAddress } from './isWebAddress';
import type { WebPageView } from './types';

// The library joins the props of all its systems, which contradict each other.
type Props = Omit<IOSWebViewProps, 'ref'> &
  Pick<AndroidWebViewProps, 'overScrollMode' | 'setSupportMultipleWindows'> & {
    ref?: Ref<WebView>;
  };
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

  useImperativeHandle(ref, () => ({
    goBack() {
      if (!canGoBack.current) return false;
      view.current?.goBack();
      return true;
    },
    reload: () => view.current?.reload(),
  }));

  return (
    <NativeWebView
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
        onAddressChange?.(state.url);
      }}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data, nativeEvent.url)}
      onLoad={() => onLoadEnd?.(true)}
      onHttpError={onHttpError}
      onError={() => onLoadEnd?.(false)}
      renderError={emptyPage}
      // iOS takes the memory of pages in the background and leaves them white.
      onContentProcessDidTerminate={() => view.current?.reload()}
    />
  );
}) satisfies WebPageView as WebPageView;

const styles = StyleSheet.create({ page: { flex: 1 } });

export type { WebPageHandle, WebPageProps } from './types';
