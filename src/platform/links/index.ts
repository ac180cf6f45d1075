import { settings } from '@/settings';

import type { Links } from './types';

const listeners = new Set<(url: string) => void>();

const isWeb = (url: string) => /^https?:/i.test(url);
const isOwn = (url: string) => url.startsWith(settings.scheme);
const hasApp = (url: string) => /^(tel|mailto):/i.test(url);

export const links = {
  async openUrl(url) {
    if (isOwn(url)) listeners.forEach((listener) => listener(url));
    else if (isWeb(url)) window.open(url, '_blank', 'noopener');
    else if (hasApp(url)) window.location.assign(url);
    else return false;
    return true;
  },
  canOpenUrl: async (url) => isOwn(url) || isWeb(url) || hasApp(url),
  openPaymentApp: async () => false,
  // The page's own address names the first screen.
  getLaunchUrl: async () => null,
  // The stack leaves its mark on each page that it shows.
  isReturning: () => !!window.history.state?.id,
  addLinkListener(listener) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
} satisfies Links;
