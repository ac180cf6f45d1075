/*
 * Opens addresses from the phone app and brings in the links that reach it. The app's own links go
 * straight to the listeners in `ownLinks`, all others through the system. Pages put away earlier
 * travel from `away` through getLaunchUrl into `kept`, from where takeKept hands them out, so
 * getLaunchUrl has to run first.
 */
import { Linking } from 'react-native';

import { settings } from '@/settings';

import { away } from '../away';
import { ownLinks } from './ownLinks';
import { paymentAppAddresses } from './paymentApp';
import type { Kept, Links } from './types';

let kept: Kept<never> | undefined;

/** iOS escapes an address with any Korean in it, and the escapes that it holds already once more. */
const escaped = (url: string) => encodeURI(url).replaceAll('%25', '%');

/**
 * A refusal becomes false instead of an error, which lets openOtherApp go on to its next address.
 */
const open = (url: string) =>
  Linking.openURL(url).then(
    () => true,
    () => false,
  );

export const links = {
  async openUrl(url) {
    if (!ownLinks.has(url)) return open(escaped(url));
    ownLinks.open(url);
    return true;
  },
  canOpenUrl: (url) => Linking.canOpenURL(url).catch(() => false),
  async openOtherApp(url, schemes) {
    for (const address of paymentAppAddresses(url, schemes)) {
      if (await open(address)) return true;
    }
    return false;
  },
  async getLaunchUrl() {
    const pages = await away.take<never>();
    kept = pages && { pages, place: 'away' };
    // Kept pages win over the link that launched the app.
    return kept ? `${settings.scheme}MainPage` : Linking.getInitialURL();
  },
  placeInHistory: () => kept?.place,
  keepOverReload: away.keepBy,
  leaveClosedPage: async () => {},
  followClosing() {},
  takeKept() {
    // Emptying `kept` makes a second call return undefined, so the pages are restored once.
    const taken = kept;
    kept = undefined;
    return taken;
  },
  addLinkListener(listener) {
    const stop = ownLinks.listen(listener);
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => {
      stop();
      subscription.remove();
    };
  },
} satisfies Links as Links;
