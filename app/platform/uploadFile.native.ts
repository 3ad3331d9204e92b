import { Directory, File, Paths, UploadType } from 'expo-file-system';
import { randomUuid } from './randomUuid';
import type { UploadFile } from './types';

/** The name in the form is that of the file, so a copy with the right name goes up. */
export const uploadFile: UploadFile = async (url, { uri, fileName, type }, signal) => {
  const folder = new Directory(Paths.cache, `upload-${randomUuid()}`);
  folder.create();
  try {
    const copy = new File(folder, fileName.replace(/[/\\]/g, '_'));
    await new File(uri).copy(copy);
    const { status, body } = await copy.upload(url, {
      uploadType: UploadType.MULTIPART,
      fieldName: 'file',
      mimeType: type,
      sessionType: 'foreground',
      signal,
    });
    return { status, body };
  } finally {
    try {
      folder.delete();
    } catch {
      // The phone empties its cache by itself.
    }
  }
};
