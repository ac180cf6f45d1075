import type { LinkingOptions } from '@react-navigation/native';

import { followNotice } from '@/contexts/NotificationContext';
import { links } from '@/platform/links';
import { navigationRef } from '@/platform/navigation';
import { FirebaseHelper } from '@/platform/push';
import { settings } from '@/settings';

import { pathOfState, stateOfLink } from './links';
import { pagesToKeep, stateOfReturn } from './reload';

/** The notice whose tap has started the app. */
async function followLaunchNotification() {
  const notification = await FirebaseHelper.getInitialNotification();
  if (notification) await followNotice(notification);
}

const openStack = () => (navigationRef.isReady() ? navigationRef.getRootState() : undefined);

links.keepOverReload(() => {
  const open = openStack();
  return open && pagesToKeep(open);
});

let depth = 0;
function followPages() {
  const { length } = openStack()?.routes ?? [];
  if (length < depth) links.followClosing();
  depth = length;
}
navigationRef.addListener('ready', followPages);
navigationRef.addListener('state', followPages);

export const linking: LinkingOptions<ReactNavigation.RootParamList> = {
  prefixes: [settings.scheme],
  getInitialURL() {
    followLaunchNotification().catch(() => {});
    return links.getLaunchUrl();
  },
  // Link events are followed by `useLinkEvents`, alike on phones and in the browser.
  subscribe: () => () => {},
  getStateFromPath(path) {
    const place = links.placeInHistory();
    const open = openStack();
    // Taken by every start: another one must not find what a member has left. The open stack asks
    // for the address of a page, too, even while the browser leaves it.
    const kept = open ? undefined : links.takeKept();
    return place ? stateOfReturn({ path, place, kept, open }) : stateOfLink(path);
  },
  getPathFromState: (state) => pathOfState(state),
};
