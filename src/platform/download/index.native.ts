/*
 * Fetches PDFs on phones, either as a cached copy for the app or to a place of the member's
 * choice. `load` serves loadPdf and the iOS half of savePdf, and gives a path only once the file
 * has proved whole. On Android savePdf goes past it, since the system's download manager writes
 * straight into the folder of downloads.
 */
import { PermissionsAndroid, Platform, Share } from 'react-native';
import ReactNativeBlobUtil, { type ReactNativeBlobUtilConfig } from 'react-native-blob-util';

import { isSystemAtLeast } from '../device/systemVersion';
import type { LoadPdf, SavePdf, Taken } from './types';

const { fs } = ReactNativeBlobUtil;
type Options = Parameters<LoadPdf>[1];

/** Loads a file whole, and gives its path. */
async function load(
  url: string,
  target: ReactNativeBlobUtilConfig,
  { onProgress, signal }: Options = {},
): Promise<string> {
  const task = ReactNativeBlobUtil.config(target).fetch('GET', url);
  // Without a known total there is no share to tell, so the listener gets undefined instead of a
  // division by zero or less.
  void task.progress((received, total) => onProgress?.(total > 0 ? received / total : undefined));
  const cancel = () => void task.cancel();
  signal?.addEventListener('abort', cancel);
  // The listener goes whether the task succeeds or fails, so a signal that outlives this download
  // can't cancel a finished task.
  const answer = await task.finally(() => signal?.removeEventListener('abort', cancel));
  const path = answer.path();
  const { status, headers } = answer.info();
  // Content-Length counts packed bytes, but the disk holds them unpacked: 30 promised and 80
  // stored is no error. Zero, like the NaN of a missing header, switches the comparison off.
  const size = Number(headers['Content-Encoding'] ? 0 : headers['Content-Length']);
  const isWhole = status >= 200 && status < 300 && (!size || (await fs.stat(path)).size === size);
  if (isWhole) return path;
  // An error page is written to the path just like a PDF, so it has to be deleted before the
  // throw.
  await fs.unlink(path);
  throw new Error(`The file could not be loaded (${status}).`);
}

export const loadPdf = (async (url, options) => {
  // The cached copy stays on the disk until the caller runs `release`, which ignores a failed
  // deletion.
  const path = await load(url, { fileCache: true, appendExt: 'pdf' }, options);
  return { address: `file://${path}`, release: () => void fs.unlink(path).catch(() => {}) };
}) satisfies LoadPdf as LoadPdf;

const SAVED = 'com.apple.DocumentManagerUICore.SaveToFiles';
const SENT = 'com.iwilab.KakaoTalk.Share';

/** iOS has no folder for all: the member says where the file goes. */
async function share(path: string, title: string): Promise<Taken> {
  try {
    const { action, activityType } = await Share.share({ url: `file://${path}`, title });
    if (action === Share.dismissedAction) return 'dismissed';
    if (activityType === SAVED) return 'saved';
    // Any other activity, such as printing, gives undefined, because neither saving nor sending is
    // certain.
    return activityType === SENT ? 'shared' : undefined;
  } catch (error) {
    console.log('a file was not shared', error);
    return undefined;
  }
}

const { WRITE_EXTERNAL_STORAGE } = PermissionsAndroid.PERMISSIONS;
/** From here on every app may put files into the folder of downloads. */
const ANDROID_10 = 29;

export const savePdf = (async ({ url, title, fileName, description }, options) => {
  if (Platform.OS === 'ios') {
    const path = await load(url, { path: `${fs.dirs.DocumentDir}/${fileName}` }, options);
    // The file must last until the share sheet has closed. `share` catches its own errors, and the
    // result waits for the deletion.
    return share(path, title).finally(() => fs.unlink(path).catch(() => {}));
  }
  // From level 29 on the member isn't asked; below it a refusal throws before anything is fetched.
  if (!isSystemAtLeast('android', ANDROID_10)) {
    const answer = await PermissionsAndroid.request(WRITE_EXTERNAL_STORAGE);
    if (answer !== PermissionsAndroid.RESULTS.GRANTED) throw new Error('No file may be saved.');
  }
  // The system's own download manager shows the progress, and goes on without the app.
  const addAndroidDownloads = {
    useDownloadManager: true,
    notification: true,
    mediaScannable: true,
    mime: 'application/pdf',
    path: `${fs.dirs.LegacyDownloadDir}/${fileName}`,
    title,
    description,
  };
  const task = ReactNativeBlobUtil.config({ addAndroidDownloads }).fetch('GET', url);
  void task.progress((received, total) =>
    options?.onProgress?.(total > 0 ? received / total : undefined),
  );
  await task;
  return 'saved';
}) satisfies SavePdf as SavePdf;
