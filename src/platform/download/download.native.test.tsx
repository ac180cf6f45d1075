/*
 * Checks loading and saving of PDFs on phones against a faked download library. `answer` sets the
 * reply that the next fetch gives, and the deletions counted on `fs.unlink` show whether a file
 * was left behind. Which of the saving tests exist depends on the platform that the suite runs as.
 */
import { Platform, Share } from 'react-native';
import ReactNativeBlobUtil from 'react-native-blob-util';

import { loadPdf, savePdf } from '.';

jest.mock('react-native-blob-util', () => ({
  __esModule: true,
  default: {
    config: jest.fn(),
    fs: {
      dirs: { DocumentDir: '/documents', LegacyDownloadDir: '/downloads' },
      // Each file on the disk measures 80 bytes, so a promised length of 160 means that half is
      // missing.
      stat: async () => ({ size: 80 }),
      unlink: jest.fn(async () => {}),
    },
  },
}));
const { config, fs } = jest.mocked(ReactNativeBlobUtil);
const url = 'https://files.example/1.pdf';

/**
 * The library's task is a promise that also has `progress` and `cancel`, and the code under test
 * calls `progress` before it awaits the reply.
 */
function answer(status: number, headers: object) {
  const reply = { path: () => '/cache/1.pdf', info: () => ({ status, headers }) };
  const task = Object.assign(Promise.resolve(reply), { progress: jest.fn(), cancel: jest.fn() });
  config.mockReturnValue({ fetch: () => task } as never);
}
// This clears the recorded calls but keeps the implementations, so `unlink` still returns a
// promise.
beforeEach(() => jest.clearAllMocks());

test.each([
  ['the whole file', 200, { 'Content-Length': '80' }, true],
  ['a packed file', 200, { 'Content-Length': '30', 'Content-Encoding': 'gzip' }, true],
  ['half a file', 200, { 'Content-Length': '160' }, false],
  ['an error page', 404, { 'Content-Length': '80' }, false],
])('%s', async (_, status, headers, isWhole) => {
  answer(status, headers);
  const file = loadPdf(url);
  if (isWhole) expect((await file).address).toBe('file:///cache/1.pdf');
  else await expect(file).rejects.toThrow();
  // A rejected file must be gone from the disk, while a whole one is left for the caller to
  // release.
  expect(fs.unlink).toHaveBeenCalledTimes(isWhole ? 0 : 1);
});

const wanted = { url, title: '수열', fileName: '수열.pdf', description: '학습자료 다운로드' };

if (Platform.OS === 'ios') {
  test.each([
    [
      { action: 'sharedAction', activityType: 'com.apple.DocumentManagerUICore.SaveToFiles' },
      'saved',
    ],
    [{ action: 'sharedAction', activityType: 'com.iwilab.KakaoTalk.Share' }, 'shared'],
    [{ action: 'sharedAction', activityType: 'com.apple.UIKit.activity.Print' }, undefined],
    [{ action: 'dismissedAction' }, 'dismissed'],
  ])('iOS asks where to: %j', async (result, taken) => {
    answer(200, {});
    jest.spyOn(Share, 'share').mockResolvedValue(result as never);
    expect(await savePdf(wanted)).toBe(taken);
    expect(config).toHaveBeenCalledWith({ path: '/documents/수열.pdf' });
    // The copy in the documents folder is deleted whatever the member chose, even after a
    // dismissal.
    expect(fs.unlink).toHaveBeenCalledTimes(1);
  });
} else {
  test('Android hands the file over to its download manager', async () => {
    answer(200, {});
    // Level 34 lies above 29, so no permission is asked for on the way.
    jest.spyOn(Platform, 'Version', 'get').mockReturnValue(34);
    expect(await savePdf(wanted)).toBe('saved');
    const { title, description } = wanted;
    expect(config).toHaveBeenCalledWith({
      addAndroidDownloads: expect.objectContaining({
        useDownloadManager: true,
        path: '/downloads/수열.pdf',
        title,
        description,
      }),
    });
  });
}
