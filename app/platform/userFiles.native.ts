import { Platform } from 'react-native';
import { hasFileSignature } from './hasFileSignature';
import { randomUuid } from './randomUuid';
import type { UserFiles } from './types';

/** Only loaded when a file is stored or removed. */
const loadFileSystem = (): typeof import('expo-file-system') => require('expo-file-system');

/** Makes sure that an id can't lead to another folder. */
const toFolderName = (userId: string) => userId.replace(/\W/g, '_');

/**
 * iPhones continue "background" downloads while locked and let them wait for a network. "foreground" downloads fail
 * instead.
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
  /** Excludes the files from an iPhone's backup, since they can be downloaded again. */
  const keepOutOfBackup = async () => {
    if (Platform.OS !== 'ios') return;
    const { default: files }: typeof import('react-native-blob-util') = require('react-native-blob-util');
    await files.ios.excludeFromBackupKey(getFolder().uri.replace('file://', ''));
  };
  return {
    async download(url, userId, name, { headers, onProgress, signal, mark }) {
      const { Directory, File, Paths } = loadFileSystem();
      // Downloaded into a folder, because iPhones then add the extension of the file's type.
      const rest = new Directory(Paths.cache, `${randomUuid()}.part`);
      const removeRest = () => {
        if (rest.exists) rest.delete();
      };
      // Android may not report an aborted download.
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
        if (mark && !hasFileSignature(await part.bytes(), mark)) throw new Error('Something else was sent');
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
/** In the foreground, so that a traveller in a tunnel learns at once that no newer document can be had. */
export const ticketFiles = keepFiles('tickets', 'foreground');
