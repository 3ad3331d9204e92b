import AsyncStorage from '@react-native-async-storage/async-storage';
import { act } from '@testing-library/react-native';
import { Directory, type DownloadTask, File, Paths } from 'expo-file-system';
import { clearLoginState, setUserProfileState } from '../../../core/session/loginState';
import type { UserProfile } from '../../../core/session/UserProfile';
import { clearUserId, setUserId } from '../../../core/session/userId';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { fakeNetwork } from '../../../testing/fakeNetwork';
import { renderWithApp } from '../../../testing/renderWithApp';
import { settle } from '../../../testing/settle';
import { loyaltyConsentAtom } from '../../../travel/canopy/loyaltyConsent';
import { cancelDownload, download, downloadsAtom } from './downloads';
import { localContentAtom, openContent } from './localContent';
import type { Media } from './loyaltyMedia';
import { useDeleteDownloadsOfOthers } from './useDeleteDownloadsOfOthers';

const mockExclude = jest.fn(async (_path: string) => {});
jest.mock('react-native-blob-util', () => ({
  __esModule: true,
  default: { ios: { excludeFromBackupKey: (path: string) => mockExclude(path) } },
}));

const paper: Media = { id: 'p1', type: 'NEWSPAPER', title: 'Skinneposten', description: '' };
const folder = new Directory(Paths.document, 'canopy');
const listFiles = () => (folder.exists ? folder.list().flatMap((one) => (one as Directory).list()) : []);
const listParts = () => new Directory(Paths.cache).list().filter(({ name }) => name.endsWith('.part'));
const getContents = () => appStore.get(localContentAtom);

function Keeper() {
  useDeleteDownloadsOfOthers();
  return null;
}

async function signIn(userId: string): Promise<void> {
  setUserId(userId);
  await setUserProfileState({ userId } as UserProfile);
  appStore.set(userIdAtom, userId);
}

async function signOut(): Promise<void> {
  await clearLoginState();
  clearUserId();
  appStore.set(userIdAtom, null);
}

/** Like iOS, it names the file by its type. */
function writeInto(target: File | Directory, text: string): File {
  (target as Directory).create();
  const file = new File(target, 'file.pdf');
  file.write(text);
  return file;
}

/** Resolves when the phone has finished a download. */
const load = jest.fn<Promise<void>, []>();

beforeEach(async () => {
  load.mockReset().mockResolvedValue();
  jest.spyOn(File, 'createDownloadTask').mockImplementation((_url, target) => {
    const downloadAsync = async () => {
      await load();
      return writeInto(target, 'A paper');
    };
    return { downloadAsync } as DownloadTask;
  });
  await AsyncStorage.clear();
  fakeNetwork();
  if (folder.exists) folder.delete();
  appStore.set(localContentAtom, []);
  appStore.set(downloadsAtom, {});
  appStore.set(loyaltyConsentAtom, null);
  await signIn('kari');
});
afterEach(() => jest.restoreAllMocks());

test('a failed download leaves no file and can be tried again', async () => {
  load.mockRejectedValueOnce(new Error('The connection broke'));
  await download(paper);
  expect([appStore.get(downloadsAtom), getContents(), listFiles()]).toEqual([{ p1: { type: 'failed' } }, [], []]);
  await Promise.all([download(paper), download(paper)]);
  expect(load).toHaveBeenCalledTimes(2);
  expect([appStore.get(downloadsAtom), getContents().length, listFiles().length]).toEqual([{}, 1, 1]);
  expect(listParts()).toEqual([]);
  await settle();
  expect(`file://${mockExclude.mock.lastCall?.[0]}`).toBe(folder.uri); // downloads are excluded from backups on iOS
});

test('removes the entry of a file that the phone has deleted', async () => {
  await download(paper);
  const [content] = getContents();
  if (!content) throw new Error('Nothing was downloaded');
  expect(await openContent(content)).toContain(content.fileName);
  folder.delete();
  expect(await openContent(content)).toBeUndefined();
  expect(getContents()).toEqual([]);
});

test('a cancelled download leaves nothing, even if the phone finishes it', async () => {
  let finish = () => {};
  load.mockReturnValue(new Promise((resolve) => (finish = resolve)));
  const loading = download(paper);
  await settle();
  cancelDownload(paper.id);
  finish();
  await loading;
  await settle();
  expect([appStore.get(downloadsAtom), getContents(), listFiles()]).toEqual([{}, [], []]);
});

test('a cancelled download leaves no partial file, even if the phone never ends it', async () => {
  jest.spyOn(File, 'createDownloadTask').mockImplementation((_url, target) => {
    const downloadAsync = () => {
      writeInto(target, 'Half a');
      return new Promise<never>(() => {});
    };
    return { downloadAsync } as unknown as DownloadTask;
  });
  const loading = download(paper);
  await settle();
  expect(listParts()).toHaveLength(1);
  cancelDownload(paper.id);
  await loading;
  expect(listParts()).toEqual([]);
});

test('a download without progress fails', async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  load.mockReturnValue(new Promise(() => {}));
  const loading = download(paper);
  await jest.advanceTimersByTimeAsync(31_000);
  await loading;
  jest.useRealTimers();
  expect(appStore.get(downloadsAtom)).toEqual({ p1: { type: 'failed' } });
});

test('a download doesn’t fail because the phone was locked for a while', async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  let finish = () => {};
  load.mockReturnValue(new Promise((resolve) => (finish = resolve)));
  const loading = download(paper);
  await jest.advanceTimersByTimeAsync(10_000);
  jest.setSystemTime(Date.now() + 300_000);
  await jest.advanceTimersByTimeAsync(21_000);
  finish();
  await loading;
  jest.useRealTimers();
  expect([appStore.get(downloadsAtom), getContents().length]).toEqual([{}, 1]);
});

test.each([
  ['signs out', signOut],
  ['makes room for somebody else', () => signIn('sven')],
  ['leaves Canopy', async () => appStore.set(loyaltyConsentAtom, { userId: 'kari', isMember: false })],
])('deletes all downloads of a member who %s', async (_name, end) => {
  await renderWithApp(<Keeper />);
  await act(() => download(paper));
  expect(listFiles()).toHaveLength(1);
  await act(end);
  await act(settle);
  expect([getContents(), listFiles()]).toEqual([[], []]);
});

test.each([
  ['the same member', () => signIn('kari'), 1],
  ['nobody', async () => {}, 0],
])('after a restart, keeps downloads only if their member is signed in: %s', async (_name, restore, expected) => {
  await download(paper);
  clearUserId();
  appStore.set(userIdAtom, null);
  if (expected === 0) await clearLoginState();
  await renderWithApp(<Keeper />);
  await act(restore);
  await act(settle);
  expect([getContents().length, listFiles().length]).toEqual([expected, expected]);
});
