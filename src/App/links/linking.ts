import type { LinkingOptions } from '@react-navigation/native';

import { links } from '@/platform/links';
import { navigationRef } from '@/platform/navigation';
import { FirebaseHelper } from '@/platform/push';
import { settings } from '@/settings';
import { getNotificationLinkUrl } from '@/utils/notificationLink';

import { pathOfState, stateOfLink } from './links';
import { pagesToKeep, stateOfReturn } from './reload';

const whenStackIsReady = () =>
  new Promise<void>((resolve) => {
    if (navigationRef.isReady()) return resolve();
    const stop = navigationRef.addListener('ready', () => {
      stop();
      resolve();
    });
  });

/** The notification that launched the app comes back as a link event, once the stack has started. */
async function followLaunchNotification() {
  const notification = await FirebaseHelper.getInitialNotification();
  const link = notification && getNotificationLinkUrl(notification);
  if (!link) return;
  await whenStackIsReady();
  await links.openUrl(link);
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
    // Taken by every start: another one must not find what a member has left.
    const kept = links.takeKept();
    return place ? stateOfReturn({ path, place, kept, open: openStack() }) : stateOfLink(path);
  },
  getPathFromState: (state) => pathOfState(state),
};
