import { createAbortError } from './createAbortError';

/** Timeout in milliseconds. iPhones have the same one built in, Android and browsers have none. */
const PATIENCE = 60_000;

/** Reduces all errors, whose texts differ by platform, to two: aborted, and no network. */
export async function platformFetch(url: string, init: RequestInit = {}): Promise<Response> {
  const request = new AbortController();
  const end = () => request.abort();
  if (init.signal?.aborted) end();
  init.signal?.addEventListener('abort', end);
  const timer = setTimeout(end, PATIENCE);
  try {
    return await fetch(url, { ...init, signal: request.signal });
  } catch {
    if (init.signal?.aborted) throw createAbortError();
    throw new TypeError('Network request failed');
  } finally {
    clearTimeout(timer);
  }
}
