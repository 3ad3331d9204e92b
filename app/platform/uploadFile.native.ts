import { Directory, File, Paths, UploadType } from 'expo-file-system';
import { AppState, Platform } from 'react-native';
import { followNetworkStatus } from './networkStatus';
import { randomUuid } from './randomUuid';
import type { UploadFile } from './types';

/** Milliseconds between two looks at an upload. */
const LOOK = 5000;
/** Looks that may see no progress. They are counted, not timed: none happens while the phone is locked. */
const PATIENCE = 12;
const PATIENCE_WITHOUT_NETWORK = 2;

/** The name in the form is that of the file, so a copy with the right name goes up. */
export const uploadFile: UploadFile = async (url, { uri, fileName, type }, signal) => {
  const folder = new Directory(Paths.cache, `upload-${randomUuid()}`);
  folder.create();
  const watch = watchUpload(signal);
  try {
    const copy = new File(folder, fileName.replace(/[/\\]/g, '_'));
    await new File(uri).copy(copy);
    const { status, body } = await copy.upload(url, {
      uploadType: UploadType.MULTIPART,
      fieldName: 'file',
      mimeType: type,
      // An iPhone that locks itself meanwhile goes on with it, and would break any other off.
      sessionType: 'background',
      onProgress: watch.noticeProgress,
      signal: watch.signal,
    });
    await comeToFront();
    return { status, body };
  } finally {
    watch.stop();
    try {
      folder.delete();
    } catch {
      // The phone empties its cache by itself.
    }
  }
};

/** Of all uploads together: a phone sends only a few at once, and those that wait their turn don't move. */
let moves = 0;

/** Breaks an upload off when told to, and when nothing moves any more: iPhones wait for a network without end. */
function watchUpload(signal: AbortSignal | undefined) {
  const upload = new AbortController();
  const end = () => upload.abort();
  if (signal?.aborted) end();
  signal?.addEventListener('abort', end);
  let isConnected = true;
  let looks = 0;
  let seen = moves;
  const stopFollowing = followNetworkStatus((isConnectedNow) => {
    isConnected = isConnectedNow;
    looks = 0;
  });
  const timer = setInterval(() => {
    looks = seen === moves ? looks + 1 : 1;
    seen = moves;
    if (looks >= (isConnected ? PATIENCE : PATIENCE_WITHOUT_NETWORK)) end();
  }, LOOK);
  return {
    signal: upload.signal,
    noticeProgress() {
      moves += 1;
    },
    stop() {
      clearInterval(timer);
      stopFollowing();
      signal?.removeEventListener('abort', end);
    },
  };
}

/** A locked iPhone wakes the app for a moment when its uploads have ended: what follows them would be broken off. */
const comeToFront = () =>
  new Promise<void>((resolve) => {
    if (Platform.OS !== 'ios' || AppState.currentState !== 'background') return resolve();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'background') return;
      subscription.remove();
      resolve();
    });
  });
