import { readFileSync } from 'node:fs';
import { NativeModules, Platform } from 'react-native';

import { boxOf, type Component } from './components';
import { allIn } from './screen';

// What the native halves of packages do, as far as the flows of tests need it.
jest.mock('expo-image-picker', () => ({
  launchImageLibraryAsync: async () => ({ canceled: false, assets: [mockPhoto] }),
  requestCameraPermissionsAsync: async () => ({ granted: true }),
  // Nobody comes back from the camera: the phone ends the app behind it.
  launchCameraAsync: () => new Promise(() => {}),
}));
jest.mock('react-native-view-shot', () => ({
  captureRef: (view: { current: Component }) => mockCapture(view.current),
}));
jest.mock('react-native-blob-util', () => ({ __esModule: true, default: mockFiles }));

const mockPhoto = {
  uri: 'file:///photo.png',
  width: 1080,
  height: 720,
  mimeType: 'image/png',
  base64: readFileSync('server/files/note.png', 'base64'),
};

/** Android can't draw what lies in the memory of the graphics, as the pictures of this view do. */
async function mockCapture(view: Component) {
  const isOutOfReach = allIn(boxOf(view)!).some(({ view: { type } }) => /ExpoImage/.test(type));
  if (Platform.OS === 'android' && isOutOfReach) {
    throw new Error("Software rendering doesn't support hardware bitmaps");
  }
  return mockPhoto.base64;
}

/** The path goes into an address, and Android's folder for all refuses some names. */
function isSaved(path: string) {
  const isBarred = Platform.OS === 'android' && /[:?*"<>|]/.test(path);
  return !isBarred && decodeURIComponent(new URL(`file://${path}`).pathname) === path;
}

interface Target {
  path?: string;
  addAndroidDownloads?: { path: string };
}
const mockFiles = {
  fs: {
    dirs: { DocumentDir: '/documents', LegacyDownloadDir: '/downloads' },
    unlink: async () => {},
  },
  config: ({ path, addAndroidDownloads }: Target) => ({
    fetch() {
      const place = addAndroidDownloads?.path ?? path ?? '/cache/1.pdf';
      const answer = { path: () => place, info: () => ({ status: 200, headers: {} }) };
      const load = async () => {
        if (!isSaved(place)) throw new Error(`Nothing can be saved as ${place}`);
        return answer;
      };
      return Object.assign(load(), { progress() {}, cancel() {} });
    },
  }),
};

type Choose = (index: number) => void;
let opened: { options: string[]; choose: Choose } | undefined;
NativeModules.ActionSheetManager = {
  showActionSheetWithOptions({ options }: { options: string[] }, choose: Choose) {
    opened = { options, choose };
  },
  /** The member keeps what is offered. */
  showShareActionSheetWithOptions(_: object, _fail: object, end: (...result: unknown[]) => void) {
    end(true, 'com.apple.DocumentManagerUICore.SaveToFiles');
  },
};

/** The menu of an iPhone's own, which takes every touch while it is open. */
export const menu = {
  isOpen: () => !!opened,
  find(name: string | RegExp) {
    const { options, choose } = opened!;
    const index = options.findIndex((option) => option === name);
    if (index < 0) throw new Error(`"${name}" lies behind a menu with ${options}`);
    return () => {
      opened = undefined;
      choose(index);
    };
  },
};
