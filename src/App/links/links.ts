import { CommonActions, type NavigationState, type PartialState } from '@react-navigation/native';

import { closeRoute, leaveFor, navigationRef, type RouteRow } from '@/platform/navigation';
import { settings } from '@/settings';

import { routes } from '../routes';

interface Link {
  names: string[];
  params: Record<string, string>;
}
type LinkState = PartialState<NavigationState>;

const decode = (text: string) => {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
};

/** Reads "MainPage/ChatTab?landing=chat_room": the names of nested routes and the last one's params. */
export function readLink(link: string): Link {
  const queryAt = link.indexOf('?');
  const path = queryAt < 0 ? link : link.slice(0, queryAt);
  const pairs =
    queryAt < 0
      ? []
      : link
          .slice(queryAt + 1)
          .split('&')
          .filter(Boolean);
  return {
    names: path.split('/').filter(Boolean).map(decode),
    params: Object.fromEntries(
      pairs.map((pair) => {
        const [key, ...value] = pair.split('=');
        return [decode(key), decode(value.join('='))];
      }),
    ),
  };
}

const ownHosts = () =>
  Object.values(settings.servers).flatMap((address) => {
    try {
      return [new URL(address).host];
    } catch {
      return [];
    }
  });

/** As it was read here: iOS reads some addresses otherwise, and would find another host in them. */
function ownPage(address: string | undefined) {
  try {
    const url = new URL(address ?? '');
    return url.protocol === 'https:' && ownHosts().includes(url.host) ? url.href : undefined;
  } catch {
    return undefined;
  }
}

/** Whether a page can be shown by its name and plain params alone, without the page before it. */
export function standsByItself(name: string) {
  const row: RouteRow = routes[name as keyof typeof routes];
  const { needsOpener = row.group === 'modal', closedToLinks } = row;
  return !needsOpener && !closedToLinks;
}

/** Words such as "constructor", under which every record of the script holds something. */
const isInherited = (word: string) => word in Object.prototype;

/** What only screens hand to one another: their own words, and what is to be called. */
const isOfScreens = (name: string) => name === 'toastMessage' || /^on[A-Z]/.test(name);

/**
 * A link may come from anyone: it shows no foreign pages in the app, and puts no words into a sheet
 * that says what its opener wants.
 */
function checked({ names, params: told }: Link): Link | undefined {
  const name = names[0] ?? '';
  if (!Object.hasOwn(routes, name) || !standsByItself(name)) return undefined;
  if (Object.values(told).some(isInherited)) return undefined;
  const params = Object.fromEntries(Object.entries(told).filter(([key]) => !isOfScreens(key)));
  if (name === 'CommonWebView' || name === 'ControlledWebView') {
    const { uri, ...others } = params;
    const own = ownPage(uri);
    return { names, params: own ? { ...others, uri: own } : others };
  }
  return { names, params };
}

/** The stack that a launch link starts with; nothing for a link that names no screen. */
export function stateOfLink(link: string): LinkState | undefined {
  const found = checked(readLink(link));
  return found?.names.reduceRight<LinkState | undefined>(
    (state, name) => ({
      routes: [state ? { name, state } : { name, params: found.params, path: link }],
    }),
    undefined,
  );
}

interface Level {
  index?: number;
  routes: readonly { name: string; state?: Level }[];
}

/**
 * The browser's address shows where one is, never what screens hand to each other. Pages of one kind
 * that lie on one another are numbered: after a reload only the address tells their places apart.
 */
export function pathOfState({ index, routes: open }: Level): string {
  const { name, state } = open[index ?? open.length - 1];
  const beneath = open.slice(0, index ?? -1).filter((route) => route.name === name).length;
  const path = `/${encodeURIComponent(name)}${state ? pathOfState(state) : ''}`;
  return beneath ? `${path}?${beneath + 1}` : path;
}

/** On iOS a new page would open beneath the sheets that lie over the last one. */
function closeSheets() {
  for (const { key, name } of [...(navigationRef.getRootState()?.routes ?? [])].reverse()) {
    if (routes[name as keyof typeof routes].group !== 'modal') return;
    closeRoute(key);
  }
}

/** Follows a link of the app's own scheme while it runs. */
export function openLink(url: string) {
  if (!url.startsWith(settings.scheme) || !navigationRef.isReady()) return;
  const found = checked(readLink(url.slice(settings.scheme.length)));
  if (!found) return;
  const [name, ...nested] = found.names;
  const params = nested.reduceRight<Record<string, unknown>>(
    (inner, screen) => ({ screen, params: inner, pop: true }),
    found.params,
  );
  const follow = CommonActions.navigate(name, params, { pop: true });
  leaveFor(name, () => {
    const isOpen = navigationRef.getRootState()?.routes.some((route) => route.name === name);
    if (!isOpen) closeSheets();
    navigationRef.dispatch(follow);
  });
}
