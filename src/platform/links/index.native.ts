import { Linking } from 'react-native';

import { paymentAppAddresses } from './paymentApp';
import type { Links } from './types';

const openUrl = (url: string) =>
  Linking.openURL(url).then(
    () => true,
    () => false,
  );

export const links = {
  openUrl,
  canOpenUrl: (url) => Linking.canOpenURL(url).catch(() => false),
  async openPaymentApp(url) {
    for (const address of paymentAppAddresses(url)) {
      if (await openUrl(address)) return true;
    }
    return false;
  },
  getLaunchUrl: () => Linking.getInitialURL(),
  isReturning: () => false,
  keepOverReload() {},
  kept: () => undefined,
  addLinkListener(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
} satisfies Links as Links;
