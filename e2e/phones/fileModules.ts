import { readFileSync } from 'node:fs';
import { basename, dirname, extname } from 'node:path';
import type { Engine } from './engine.ts';
import type { Outside } from './expoModules.ts';
import type { Memory } from './memory.ts';
import type { System } from './specs.ts';

/** The only photo on the phone. */
export const PHOTO = 'app/images/appIcon.png';

/** The phone's files: the app's own, and the photo. */
export function createFileModules(
  system: System,
  { bring }: Engine,
  { id, files, folders }: Memory,
  send: Outside['fetch'],
): Record<string, object> {
  const inPhone = (name: string) => `file:///${id}/${name}`;
  const [photo, documents, cache] = [inPhone('photos/1.png'), inPhone('documents'), inPhone('cache')];
  files.set(photo, readFileSync(PHOTO));
  for (const folder of [documents, cache]) folders.add(folder);
  const read = (uri: string) => {
    const file = files.get(uri);
    if (!file) throw new Error(`There is no ${uri}`);
    return file;
  };

  class FileSystemFile {
    uri: string;

    constructor(uri: string) {
      this.uri = uri;
    }

    validatePath() {}

    get exists() {
      return files.has(this.uri);
    }

    get size() {
      return files.get(this.uri)?.length ?? null;
    }

    bytes() {
      return bring(Promise.resolve(new Uint8Array(read(this.uri))));
    }

    copy({ uri }: FileSystemFile) {
      const copy = async () => {
        if (!folders.has(dirname(uri))) throw new Error(`There is no folder for ${uri}`);
        files.set(uri, read(this.uri));
      };
      return bring(copy());
    }

    move(target: FileSystemFile) {
      const move = async () => {
        files.set(target.uri, read(this.uri));
        files.delete(this.uri);
        this.uri = target.uri;
      };
      return bring(move());
    }

    delete() {
      files.delete(this.uri);
    }
  }

  class FileSystemDirectory {
    uri: string;

    constructor(uri: string) {
      this.uri = uri;
    }

    validatePath() {}

    get exists() {
      return folders.has(this.uri);
    }

    create() {
      folders.add(this.uri);
    }

    listAsRecords() {
      const within = (uri: string) => dirname(uri) === this.uri;
      return [
        ...[...files.keys()].filter(within).map((uri) => ({ uri, isDirectory: false })),
        ...[...folders].filter(within).map((uri) => ({ uri, isDirectory: true })),
      ];
    }

    delete() {
      folders.delete(this.uri);
      for (const uri of files.keys()) if (dirname(uri) === this.uri) files.delete(uri);
    }
  }

  class NetworkTask {
    addListener() {
      return { remove() {} };
    }

    cancel() {}
  }

  class FileSystemDownloadTask extends NetworkTask {
    start(url: string, target: FileSystemFile | FileSystemDirectory, { headers }: RequestInit) {
      const download = async () => {
        const answer = await send(url, { headers });
        if (!answer.ok) throw new Error(`HTTP ${answer.status}`);
        const uri = target instanceof FileSystemFile ? target.uri : `${target.uri}/${nameFile(url, answer)}`;
        folders.add(dirname(uri));
        files.set(uri, Buffer.from(await answer.arrayBuffer()));
        return uri;
      };
      return bring(download());
    }
  }

  class FileSystemUploadTask extends NetworkTask {
    start(url: string, { uri }: FileSystemFile, { httpMethod: method, fieldName, mimeType: type }: UploadOptions) {
      const upload = async () => {
        const body = new FormData();
        body.append(fieldName, new Blob([read(uri)], { type }), basename(uri));
        const answer = await send(url, { method, body });
        return { status: answer.status, headers: {}, body: await answer.text() };
      };
      return bring(upload());
    }
  }

  /**
   * The name of a file downloaded into a folder. Android takes it from the address; iPhones add the extension of the
   * file's type.
   */
  const nameFile = (url: string, { headers }: Response) => {
    const name = basename(new URL(url).pathname);
    return system === 'android' || extname(name) ? name : `${name}.${headers.get('Content-Type')?.split('/')[1]}`;
  };

  const asset = { uri: photo, fileName: basename(PHOTO), mimeType: 'image/png', type: 'image', width: 1, height: 1 };
  return {
    FileSystem: {
      documentDirectory: documents,
      cacheDirectory: cache,
      FileSystemFile,
      FileSystemDirectory,
      FileSystemDownloadTask,
      FileSystemUploadTask,
    },
    ExponentImagePicker: { launchImageLibraryAsync: async () => ({ canceled: false, assets: [asset] }) },
  };
}

interface UploadOptions {
  httpMethod: string;
  fieldName: string;
  mimeType: string;
}
