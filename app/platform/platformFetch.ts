import { createAbortError } from './createAbortError';

/** Milliseconds. iPhones give up after as long by themselves, Android and browsers never do. */
const PATIENCE = 60_000;

/** Each phone and browser has its own words for a failure. The app knows two: broken off, and no network. */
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
