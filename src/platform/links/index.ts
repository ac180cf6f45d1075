import { ownLinks } from './ownLinks';
import type { Links } from './types';

const KEPT = 'stack';
// The stack leaves its mark on each page that it shows.
const placeInHistory = (): string | undefined => window.history.state?.id;

/** `at`: the place that shows the kept pages. */
const readKept = () => JSON.parse(sessionStorage.getItem(KEPT) ?? '{}');
const keep = (kept: object) => sessionStorage.setItem(KEPT, JSON.stringify(kept));

const pageAt = ({ url }: NavigationHistoryEntry) => url && new URL(url).pathname.split('/')[1];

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
      const pages = read();
      const place = placeInHistory();
      if (pages) keep({ pages, place, at: place });
    });
  },
  async leaveClosedPage() {
    const { pages, place, at } = readKept();
    // Not every browser tells what lies in its history.
    const history = window.navigation as Navigation | undefined;
    if (!history?.currentEntry || !at || at !== placeInHistory()) return;
    const shown = pages.routes.at(-1).name;
    if (pageAt(history.currentEntry) === shown) return;
    const beneath = history
      .entries()
      .slice(0, history.currentEntry.index)
      .findLast((entry) => entry.sameDocument && pageAt(entry) === shown);
    if (!beneath) return;
    await history.traverseTo(beneath.key).finished;
    keep({ pages, place, at: placeInHistory() });
  },
  takeKept() {
    const { at, ...kept } = readKept();
    sessionStorage.removeItem(KEPT);
    return at && at === placeInHistory() ? kept : undefined;
  },
  addLinkListener: ownLinks.listen,
} satisfies Links as Links;
