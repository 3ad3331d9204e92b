import { getRequestHeaders } from '../../../core/http/requestHeaders';
import { withTimeout } from '../../../core/lifecycle/waitAtMost';
import { prepareRetryAfterReturn } from '../../../core/remoteData/failedReads';
import { buildSettings } from '../../../platform/buildSettings';
import { ownOrigin } from '../../../platform/ownOrigin';
import { ticketFiles } from '../../../platform/userFiles';

/** Folder for the ticket files; signing out deletes it. */
const HOLDER = 'holder';
const TIME_TO_LOAD = 30_000;
/** Maximum wait for a newer document if one is already stored, in milliseconds. */
const TIME_FOR_NEWER = 3000;

const originOf = (url: string) => /^https?:\/\/[^/?#]+/i.exec(url)?.[0].toLowerCase();

/** The traveller's credentials may only go to the backend, even if a ticket links elsewhere. */
const isOwnBackend = (url: string): boolean => {
  const own = originOf(buildSettings.BASE_URL) ?? originOf(ownOrigin);
  return own !== undefined && originOf(url) === own;
};

/** Returns the local address of a ticket's PDF: newly downloaded or, without a network, the stored one. */
export async function loadTicketDocument(ticketId: string, pdfUrl: string, signal: AbortSignal): Promise<string> {
  const retryIfReturned = prepareRetryAfterReturn();
  const name = `${ticketId.replace(/\W/g, '_')}.pdf`;
  const load = async () => {
    const headers = isOwnBackend(pdfUrl) ? await getRequestHeaders() : {};
    await ticketFiles.download(pdfUrl, HOLDER, name, { headers, signal, onProgress: () => {}, mark: '%PDF-' });
  };
  const kept = await ticketFiles.open(HOLDER, name);
  try {
    await withTimeout(load(), kept ? TIME_FOR_NEWER : TIME_TO_LOAD, 'The document is late');
  } catch (error) {
    if (kept) return kept;
    retryIfReturned();
    throw error;
  }
  if (kept) ticketFiles.release(kept);
  const loaded = await ticketFiles.open(HOLDER, name);
  if (!loaded) throw new Error('The document has gone');
  return loaded;
}
