import { Linking, Platform } from 'react-native';

import { links } from '../links';
import { away } from '.';

const pages = { routes: [{ name: 'MainPage' }, { name: 'CommunityGalleryWrite' }] };
const isAndroid = Platform.OS === 'android';

const start = async () => {
  await links.getLaunchUrl();
  return links.takeKept()?.pages;
};

beforeEach(() => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(null);
  links.keepOverReload(() => pages);
});

test('a start after Android has ended the app behind its camera shows the same pages, once', async () => {
  void away.during(() => new Promise(() => {}));
  expect(await start()).toEqual(isAndroid ? pages : undefined);
  expect(await start()).toBeUndefined();
});

test('who comes back from the camera leaves nothing for the next start', async () => {
  expect(await away.during(async () => 'photo')).toBe('photo');
  expect(await start()).toBeUndefined();
});

test('new scripts that start the app anew show the same pages, once', async () => {
  await away.over(async () => {});
  expect(await start()).toEqual(pages);
  await expect(away.over(() => Promise.reject(new Error('no restart')))).rejects.toThrow();
  expect(await start()).toBeUndefined();
});
