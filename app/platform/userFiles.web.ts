import { hasFileSignature } from './hasFileSignature';
import { platformFetch } from './platformFetch';
import type { UserFiles } from './types';

/** The browser's cache needs an address as key. Nothing is ever requested from it. */
const toKey = (name: string) => `/canopy-media/${encodeURIComponent(name)}`;

async function readAll(response: Response, onProgress: (share: number | undefined) => void): Promise<Blob> {
  const length = Number(response.headers.get('Content-Length'));
  const parts: Uint8Array<ArrayBuffer>[] = [];
  let read = 0;
  const reader = response.body?.getReader();
  for (let part = await reader?.read(); part?.value; part = await reader?.read()) {
    parts.push(part.value as Uint8Array<ArrayBuffer>);
    read += part.value.length;
    onProgress(length > 0 ? Math.min(1, read / length) : undefined);
  }
  return new Blob(parts, { type: response.headers.get('Content-Type') ?? '' });
}

/** Stores files in the browser's cache storage, which survives a reload. */
function keepFiles(prefix: string): UserFiles {
  const openCache = (userId: string) => caches.open(prefix + userId);
  return {
    async download(url, userId, name, { headers, onProgress, signal, mark }) {
      const response = await platformFetch(url, { headers, signal });
      if (!response.ok) throw new Error(`The file was not sent: ${response.status}`);
      const file = await readAll(response, onProgress);
      if (mark && !hasFileSignature(new Uint8Array(await file.arrayBuffer()), mark))
        throw new Error('Something else was sent');
      const cache = await openCache(userId);
      signal.throwIfAborted();
      await cache.put(toKey(name), new Response(file));
      return name;
    },

    async open(userId, name) {
      const file = await (await openCache(userId)).match(toKey(name));
      return file && URL.createObjectURL(await file.blob());
    },

    release: (address) => URL.revokeObjectURL(address),

    async remove(userId, name) {
      await (await openCache(userId)).delete(toKey(name));
    },

    async removeAllBut(userId) {
      // Browsers only offer cache storage on secure pages.
      if (!('caches' in globalThis)) return;
      for (const name of await caches.keys()) {
        if (name.startsWith(prefix) && name !== prefix + userId) await caches.delete(name);
      }
    },
  };
}

export const mediaFiles = keepFiles('canopy-media-');
export const ticketFiles = keepFiles('tickets-');
