import { Directory, File, Paths, UploadType } from 'expo-file-system';
import { AppState, Platform } from 'react-native';
import { followNetworkStatus } from './networkStatus';
import { randomUuid } from './randomUuid';
import type { UploadFile } from './types';

/** Milliseconds between checks of an upload. */
const LOOK = 5000;
/**
 * Checks without progress before an upload is aborted. Counted rather than timed, as no checks run while the phone is
 * locked.
 */
const PATIENCE = 12;
const PATIENCE_WITHOUT_NETWORK = 2;

/** Uploads a copy named `fileName`, because the form sends the name of the file itself. */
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
      // A locked iPhone continues background uploads and aborts all others.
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
      // The phone clears its cache by itself.
    }
  }
};

/** Progress of all uploads together. A phone only sends a few at once, and the waiting ones make no progress. */
let moves = 0;

/** Aborts an upload when told to, or when no upload makes progress: iPhones wait for a network for ever. */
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

/**
 * Waits until the app is in front. A locked iPhone only wakes it briefly when uploads end, too short for further
 * requests.
 */
const comeToFront = () =>
  new Promise<void>((resolve) => {
    if (Platform.OS !== 'ios' || AppState.currentState !== 'background') return resolve();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'background') return;
      subscription.remove();
      resolve();
    });
  });
