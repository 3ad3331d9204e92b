import { Platform } from 'react-native';
import { hasMark } from './hasMark';
import { randomUuid } from './randomUuid';
import type { UserFiles } from './types';

/** Loaded when there is something to keep or to remove. */
const loadFileSystem = (): typeof import('expo-file-system') => require('expo-file-system');

/** An id is no path, whatever it says. */
const toFolderName = (userId: string) => userId.replace(/\W/g, '_');

/**
 * An iPhone goes on with downloads of the `background` while it is locked, and has them wait for a network; others end then.
 */
function keepFiles(topFolder: string, sessionType: 'background' | 'foreground'): UserFiles {
  const getFolder = (...names: string[]) => {
    const { Directory, Paths } = loadFileSystem();
    return new Directory(Paths.document, topFolder, ...names);
  };
  const getFile = (userId: string, name: string) => {
    const { File } = loadFileSystem();
    return new File(getFolder(toFolderName(userId)), name);
  };
  /** An iPhone's backup would fill with what can be downloaded again. */
  const keepOutOfBackup = async () => {
    if (Platform.OS !== 'ios') return;
    const { default: files }: typeof import('react-native-blob-util') = require('react-native-blob-util');
    await files.ios.excludeFromBackupKey(getFolder().uri.replace('file://', ''));
  };
  return {
    async download(url, userId, name, { headers, onProgress, signal, mark }) {
      const { Directory, File, Paths } = loadFileSystem();
      // In a folder, an iPhone gives the file the ending of its kind.
      const rest = new Directory(Paths.cache, `${randomUuid()}.part`);
      const removeRest = () => {
        if (rest.exists) rest.delete();
      };
      // Android may never tell that a download was broken off.
      signal.addEventListener('abort', removeRest);
      try {
        const task = File.createDownloadTask(url, rest, {
          headers,
          sessionType,
          signal,
          onProgress: ({ bytesWritten, totalBytes }) =>
            onProgress(totalBytes > 0 ? bytesWritten / totalBytes : undefined),
        });
        const part = await task.downloadAsync();
        if (!part) throw new Error('The download was paused');
        if (mark && !hasMark(await part.bytes(), mark)) throw new Error('Something else was sent');
        const folder = getFolder(toFolderName(userId));
        folder.create({ intermediates: true, idempotent: true });
        keepOutOfBackup().catch(() => {});
        const fullName = /\.\w+$/.test(name) ? name : name + part.extension;
        await part.move(getFile(userId, fullName), { overwrite: true });
        return fullName;
      } finally {
        signal.removeEventListener('abort', removeRest);
        removeRest();
      }
    },

    async open(userId, name) {
      const file = getFile(userId, name);
      return file.exists ? file.uri : undefined;
    },

    release() {},

    async remove(userId, name) {
      const file = getFile(userId, name);
      if (file.exists) file.delete();
    },

    async removeAllBut(userId) {
      const folder = getFolder();
      if (!folder.exists) return;
      const kept = userId === null ? undefined : toFolderName(userId);
      for (const one of folder.list()) if (one.name !== kept) one.delete();
    },
  };
}

export const mediaFiles = keepFiles('canopy', 'background');
/** Whoever shows a ticket in a tunnel has to know at once that there is no newer document. */
export const ticketFiles = keepFiles('tickets', 'foreground');
