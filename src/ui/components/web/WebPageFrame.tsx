import { type RefObject, useEffect, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import { WebPage, type WebPageHandle, type WebPageProps } from '@/platform/webview';
import { isWebAddress } from '@/platform/webview/isWebAddress';
import { Layout } from '@/theme';

import { MissingPage } from '../layout/MissingPage';
import { PageView } from '../layout/PageView';
import { PageIndicator } from '../loaders/PageIndicator';
import { UnopenedPage } from '../loaders/UnopenedPage';
import { isOnSameHost, leadsBackToApp } from './addresses';
import type { WebPageParams } from './params';
import { useWayOut } from './useWayOut';

/** How long a page without a header may load before the header offers a way out. */
const PATIENCE = 5000;

interface Props
  extends Partial<WebPageParams>, Pick<WebPageProps, 'script' | 'onRequest' | 'onMessage'> {
  view: RefObject<WebPageHandle | null>;
  /** Whether the page that is shown lacks a button to close it; unknown while it loads. */
  isOpenEnded?: boolean;
}

/** What both web pages share: the page frame, the overlay of the first load, and when to close. */
export function WebPageFrame({ uri, title, headerShown, view, isOpenEnded, ...page }: Props) {
  const navigation = useAppNavigation();
  const [isLoading, setLoading] = useState(true);
  const [isUnreachable, setUnreachable] = useState(false);
  const [isElsewhere, setElsewhere] = useState(false);
  const isWeb = isWebAddress(uri);

  useEffect(() => {
    if (!isWeb) navigation.goBack();
  }, [isWeb, navigation]);

  // The page itself holds the only way out on a phone without a back key: not so when it is late, or
  // when a link has led elsewhere.
  const isDeadEnd = isUnreachable || (Platform.OS === 'ios' && (isOpenEnded ?? isElsewhere));
  const delay = isDeadEnd ? 0 : isLoading ? PATIENCE : undefined;
  useWayOut(headerShown ? undefined : delay);

  const retry = () => {
    setLoading(true);
    view.current?.reload();
  };

  // A route that stands alone has nothing to go back to.
  if (!isWeb) return <MissingPage />;
  return (
    <PageView title={title} headerShown={headerShown} style={Layout.noPadding}>
      <WebPage
        {...page}
        ref={view}
        uri={uri}
        onAddressChange={(address) => {
          if (leadsBackToApp(address)) navigation.goBack();
          else if (isWebAddress(address)) setElsewhere(!isOnSameHost(address, uri));
        }}
        onHttpError={navigation.goBack}
        onLoadEnd={(isReached) => {
          setUnreachable(!isReached);
          setLoading(false);
        }}
      />
      {isUnreachable && (
        <View style={StyleSheet.absoluteFill}>
          <UnopenedPage onRetry={retry} />
        </View>
      )}
      {isLoading && <PageIndicator />}
    </PageView>
  );
}
