import { getRequestHeaders } from '../../../core/http/requestHeaders';
import { inTimeOrFail } from '../../../core/lifecycle/inTime';
import { rememberReturns } from '../../../core/remoteData/failedReads';
import { buildSettings } from '../../../platform/buildSettings';
import { ownOrigin } from '../../../platform/ownOrigin';
import { ticketFiles } from '../../../platform/userFiles';

/** Whoever holds the ticket: the files go with whoever signs out. */
const HOLDER = 'holder';
const TIME_TO_LOAD = 30_000;
/** Milliseconds for a newer document, when the phone has one already. */
const TIME_FOR_NEWER = 3000;

const originOf = (url: string) => /^https?:\/\/[^/?#]+/i.exec(url)?.[0].toLowerCase();

/** The traveller's credentials go to the backend alone, whatever address a ticket names. */
const isOwnBackend = (url: string): boolean => {
  const own = originOf(buildSettings.BASE_URL) ?? originOf(ownOrigin);
  return own !== undefined && originOf(url) === own;
};

/** The address on this phone of a ticket's PDF: the newest one, or in a tunnel that which was loaded before. */
export async function loadTicketDocument(ticketId: string, pdfUrl: string, signal: AbortSignal): Promise<string> {
  const makeUpForReturn = rememberReturns();
  const name = `${ticketId.replace(/\W/g, '_')}.pdf`;
  const load = async () => {
    const headers = isOwnBackend(pdfUrl) ? await getRequestHeaders() : {};
    await ticketFiles.download(pdfUrl, HOLDER, name, { headers, signal, onProgress: () => {}, mark: '%PDF-' });
  };
  const kept = await ticketFiles.open(HOLDER, name);
  try {
    await inTimeOrFail(load(), kept ? TIME_FOR_NEWER : TIME_TO_LOAD, 'The document is late');
  } catch (error) {
    if (kept) return kept;
    makeUpForReturn();
    throw error;
  }
  if (kept) ticketFiles.release(kept);
  const loaded = await ticketFiles.open(HOLDER, name);
  if (!loaded) throw new Error('The document has gone');
  return loaded;
}
