import { ownLinks } from './ownLinks';
import type { Links } from './types';

const KEPT = 'stack';
// The stack leaves its mark on each page that it shows.
const placeInHistory = (): string | undefined => window.history.state?.id;

const isWeb = (url: string) => /^https?:/i.test(url);
const hasApp = (url: string) => /^(tel|mailto):/i.test(url);

export const links = {
  async openUrl(url) {
    if (ownLinks.has(url)) ownLinks.open(url);
    else if (isWeb(url)) window.open(url, '_blank', 'noopener');
    else if (hasApp(url)) window.location.assign(url);
    else return false;
    return true;
  },
  canOpenUrl: async (url) => ownLinks.has(url) || isWeb(url) || hasApp(url),
  openOtherApp: async () => false,
  // The page's own address names the first screen.
  getLaunchUrl: async () => null,
  placeInHistory,
  keepOverReload(read) {
    window.addEventListener('pagehide', () => {
      sessionStorage.removeItem(KEPT);
      const value = read();
      if (value) sessionStorage.setItem(KEPT, JSON.stringify({ id: placeInHistory(), value }));
    });
  },
  takeKept() {
    const { id, value } = JSON.parse(sessionStorage.getItem(KEPT) ?? '{}');
    sessionStorage.removeItem(KEPT);
    return id && id === placeInHistory() ? value : undefined;
  },
  addLinkListener: ownLinks.listen,
} satisfies Links as Links;
