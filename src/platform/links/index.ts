import { ownLinks } from './ownLinks';
import type { Links } from './types';

const KEPT = 'stack';
// The stack leaves its mark on each page that it shows.
const placeInHistory = (): string | undefined => window.history.state?.id;

/** `at`: the place that shows the kept pages; none while the browser is on its way there. */
const readKept = () => {
  const { at = placeInHistory(), ...kept } = JSON.parse(sessionStorage.getItem(KEPT) ?? '{}');
  return kept.pages && at && at === placeInHistory() ? kept : undefined;
};
const forget = () => sessionStorage.removeItem(KEPT);

/** A second reload may come before the first one shows any pages. */
let taken: object | undefined;

const isPhoto = (value?: { fileData?: string }) => !!value?.fileData;
const withoutPhotos = (_: string, value: { fileData?: string } | object[]) => {
  if (Array.isArray(value)) return value.filter((one) => !isPhoto(one));
  return isPhoto(value) ? undefined : value;
};

function keep(kept: object) {
  try {
    sessionStorage.setItem(KEPT, JSON.stringify(kept));
  } catch {
    // There is room for a few photos only.
    sessionStorage.setItem(KEPT, JSON.stringify(kept, withoutPhotos));
  }
}

const pageAt = ({ url }: NavigationHistoryEntry) => url && new URL(url).pathname.split('/')[1];

// Not every browser tells what lies in its history.
const browserHistory = () => window.navigation as Navigation | undefined;

/** Goes back to the nearest place of this page that will do, if there is one. */
async function returnTo(isWanted: (entry: NavigationHistoryEntry) => boolean) {
  const history = browserHistory();
  const beneath = history
    ?.entries()
    .slice(0, history.currentEntry?.index)
    .findLast((entry) => entry.sameDocument && isWanted(entry));
  // The member may be quicker.
  if (beneath) await history?.traverseTo(beneath.key).finished?.catch(() => {});
}

const isWeb = (url: string) => /^https?:/i.test(url);
/** Browsers open no new tab for a press that lies some seconds back. */
const isPressForgotten = () => navigator.userActivation?.isActive === false;
const hasApp = (url: string) => /^(tel|mailto):/i.test(url);

export const links = {
  async openUrl(url) {
    if (ownLinks.has(url)) ownLinks.open(url);
    else if (hasApp(url) || (isWeb(url) && isPressForgotten())) window.location.assign(url);
    else if (isWeb(url)) window.open(url, '_blank', 'noopener');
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
      const pages = read();
      const place = placeInHistory();
      if (pages) keep({ pages, place, at: place });
      else if (taken) keep(taken);
    });
    // The browser may bring back the page itself.
    window.addEventListener('pageshow', ({ persisted }) => persisted && forget());
  },
  async leaveClosedPage() {
    const kept = readKept();
    const current = browserHistory()?.currentEntry;
    if (!current || !kept) return;
    const shown = kept.pages.routes.at(-1).name;
    if (pageAt(current) === shown) return;
    keep(kept);
    await returnTo((entry) => pageAt(entry) === shown);
    keep({ ...kept, at: placeInHistory() });
  },
  followClosing() {
    const before = browserHistory()?.currentEntry;
    if (!before) return;
    const { key, url } = before;
    // By then the stack has given the place its new address, or has begun to go back by itself.
    setTimeout(() => {
      const now = browserHistory()?.currentEntry;
      if (now?.key === key && now.url !== url) void returnTo((entry) => entry.url === now.url);
    });
  },
  takeKept() {
    const kept = readKept();
    if (kept) taken = { ...kept, at: placeInHistory() };
    forget();
    return kept;
  },
  addLinkListener: ownLinks.listen,
} satisfies Links as Links;
