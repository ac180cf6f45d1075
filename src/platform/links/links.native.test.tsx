/*
 * Checks that own links stay inside the app unchanged, and that other addresses reach the system
 * properly escaped.
 */
import { Linking } from 'react-native';

import { settings } from '@/settings';

import { links } from '.';

const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue();
beforeEach(() => openURL.mockClear());

test('a link of the app opens in it as it stands', async () => {
  const listener = jest.fn();
  const stop = links.addLinkListener(listener);
  const link = `${settings.scheme}MainPage/CommunityTab?themeTitle=수학 100%25 A%26B`;
  await expect(links.openUrl(link)).resolves.toBe(true);
  stop();
  // After `stop` the link still counts as the app's own, so neither the listener nor the system
  // hears of it.
  await links.openUrl(link);
  expect(listener.mock.calls).toEqual([[link]]);
  expect(openURL).not.toHaveBeenCalled();
});

// encodeURI alone would turn "%26" into "%2526"; putting "%25" back to "%" restores "%26".
test.each([
  ['https://h/a?b=수학&c=%26%20#d', 'https://h/a?b=%EC%88%98%ED%95%99&c=%26%20#d'],
  ['https://h/?b=%EC%88%98&c=100%25', 'https://h/?b=%EC%88%98&c=100%25'],
  ['tel:010-1234-5678', 'tel:010-1234-5678'],
])('the system gets %s with every sign escaped once', async (url, handed) => {
  await links.openUrl(url);
  expect(openURL).toHaveBeenCalledWith(handed);
});
