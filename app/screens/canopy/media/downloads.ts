import { getRequestHeaders } from '../../../core/http/requestHeaders';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { createAtom } from '../../../core/state/createAtom';
import { GlobalStateKeys } from '../../../core/state/GlobalStateKeys';
import { randomUuid } from '../../../platform/randomUuid';
import { mediaFiles } from '../../../platform/userFiles';
import { endpoints } from '../../../travel/canopy/loyaltyEndpoints';
import { keepContent } from './localContent';
import type { Media } from './loyaltyMedia';

/** A running download with its progress from 0 to 1, if known, or a failed one. */
export type DownloadState = { type: 'running'; share?: number | undefined } | { type: 'failed' };

/** Keyed by the id of the publication or recording. */
export const downloadsAtom = createAtom<Record<string, DownloadState>>({
  key: GlobalStateKeys.LocalMediaDownloading,
  owner: 'traveller',
  default: {},
});

/** Milliseconds without new data before a download is aborted. */
const PATIENCE = 30_000;
/**
 * A timer that is late by more than this many milliseconds means that the phone was asleep, so the wait starts again.
 */
const SLEPT = 1000;

const running = new Map<string, AbortController>();

const tell = (id: string, state: DownloadState) => appStore.set(downloadsAtom, (all) => ({ ...all, [id]: state }));
const forget = (id: string) => appStore.set(downloadsAtom, ({ [id]: _, ...others }) => others);

/** Afterwards the file is either complete or marked as failed, so that it can be retried. */
export async function download(media: Media): Promise<void> {
  const userId = appStore.get(userIdAtom);
  if (!userId || running.has(media.id)) return;
  const controller = new AbortController();
  const { signal } = controller;
  running.set(media.id, controller);
  tell(media.id, { type: 'running' });

  let timer: ReturnType<typeof setTimeout> | undefined;
  const stalled = new Promise<never>((_, reject) => {
    signal.addEventListener('abort', () => reject(new Error('The download was broken off')));
  });
  const waitOn = () => {
    clearTimeout(timer);
    const end = Date.now() + PATIENCE;
    timer = setTimeout(() => (Date.now() - end > SLEPT ? waitOn() : controller.abort()), PATIENCE);
  };
  const load = async () => {
    const headers = await getRequestHeaders();
    const fileName = await mediaFiles.download(endpoints.mediaFile(media.id), userId, randomUuid(), {
      headers,
      signal,
      onProgress: (share) => {
        if (signal.aborted) return;
        waitOn();
        tell(media.id, { type: 'running', share });
      },
    });
    // Finished although it had been cancelled.
    if (signal.aborted) await mediaFiles.remove(userId, fileName);
    return fileName;
  };

  waitOn();
  try {
    const fileName = await Promise.race([load(), stalled]);
    keepContent({ ...media, userId, fileName, lastUsed: Date.now() });
    forget(media.id);
  } catch (error) {
    // After a cancellation, the state is already up to date.
    if (running.get(media.id) !== controller) return;
    remoteLogger.warn(LogSource.LOYALTY_PROGRAM, 'Downloading media failed', { id: media.id, error: String(error) });
    tell(media.id, { type: 'failed' });
  } finally {
    clearTimeout(timer);
    if (running.get(media.id) === controller) running.delete(media.id);
  }
}

export function cancelDownload(id: string): void {
  const controller = running.get(id);
  running.delete(id);
  controller?.abort();
  forget(id);
}

/** Cancels all running downloads and clears the failed ones. */
export function cancelAllDownloads(): void {
  for (const id of [...running.keys()]) cancelDownload(id);
  appStore.set(downloadsAtom, {});
}
