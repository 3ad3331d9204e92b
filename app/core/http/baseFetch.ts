import { botProtection } from '../../platform/botProtection';
import { createAbortError } from '../../platform/createAbortError';
import { withRetries } from '../../platform/withRetries';
import { waitAtMost } from '../lifecycle/waitAtMost';
import { LogSource } from '../logging/LogSource';
import { maskCodes } from '../logging/maskCodes';
import { remoteLogger } from '../logging/remoteLogger';
import { prepareRetryAfterReturn } from '../remoteData/failedReads';
import { getRequestHeaders, type RequestHeaders, readHeader } from './requestHeaders';
import { followServerClock } from './serverClock';
import { isNetworkError, type TavoError } from './TavoError';

const NO_CONTENT = 204;
const NOT_MODIFIED = 304;
/** Milliseconds to receive a body after its headers. Photos, documents and sound don't use `baseFetch`. */
const PATIENCE = 60_000;

export interface RequestOptions {
  method?: string;
  body?: string | undefined;
  headers?: RequestHeaders;
  signal?: AbortSignal | undefined;
  /** Milliseconds for the whole call, retries included. After that it is aborted and fails like a lost connection. */
  patience?: number | undefined;
  /**
   * The answer depends on who asks, for example a personal price. If the signed-in user's token can't be had, the
   * request fails instead of being sent without it.
   */
  isPersonal?: boolean | undefined;
}

/**
 * Sends a request to the backend and returns the parsed body: an empty record if it isn't JSON, undefined for 204 and
 * 304. Rejects with a `TavoError`. Only network failures are retried, doubling the delay each time.
 */
export async function baseFetch(
  url: string,
  { patience, isPersonal, ...init }: RequestOptions = {},
  retries = 0,
  retryDelay = 500,
): Promise<unknown> {
  const retryIfReturned = prepareRetryAfterReturn();
  let headers: RequestHeaders = {};
  const ask = async (signal: AbortSignal | undefined) => {
    headers = await getRequestHeaders(init.headers, isPersonal);
    const request = { ...init, headers, signal, datadome: true } as RequestInit & { datadome: true };
    const askedAt = Date.now();
    const response = await processFetchRequest(() => botProtection.fetch(url, request), retries, retryDelay);
    if (init.method && init.method !== 'GET') followServerClock(response, askedAt);
    const json = await parseJsonIfPresent(response, signal);
    validateStatus(response, json);
    return response.status === NO_CONTENT || response.status === NOT_MODIFIED ? undefined : json;
  };
  try {
    return await (patience === undefined ? ask(init.signal) : askInTime(ask, patience, init.signal));
  } catch (failure) {
    if (isNetworkError(failure)) retryIfReturned();
    const { error } = failure as TavoError;
    if (error && error.name !== 'AbortError') {
      remoteLogger.info(
        LogSource.APP_GENERAL,
        'Fetch error',
        buildFetchErrorLogData(url, headers, failure as TavoError),
      );
    }
    throw failure;
  }
}

/** Used when the phone couldn't reach the backend or the answer took too long. */
const createNetworkFailure = () => new TypeError('Network request failed');

async function askInTime(
  ask: (signal: AbortSignal) => Promise<unknown>,
  patience: number,
  signal: AbortSignal | undefined,
): Promise<unknown> {
  const request = new AbortController();
  const end = () => request.abort();
  if (signal?.aborted) end();
  signal?.addEventListener('abort', end);
  const answer = await waitAtMost(
    ask(request.signal).then((json) => ({ json })),
    patience,
  );
  if (answer) return answer.json;
  end();
  throw { json: {}, response: null, error: createNetworkFailure() } satisfies TavoError;
}

const isLost = (error: unknown) => (error as Error).message === 'Network request failed';

async function processFetchRequest(send: () => Promise<Response>, retries: number, delay: number): Promise<Response> {
  try {
    return await withRetries(send, isLost, retries, delay);
  } catch (error) {
    throw { json: {}, response: null, error: error as Error } satisfies TavoError;
  }
}

async function parseJsonIfPresent(response: Response, signal?: AbortSignal): Promise<Record<string, unknown>> {
  if (!responseHasJSONContent(response)) return {};
  try {
    const json: Record<string, unknown> | undefined = await waitAtMost(response.json(), PATIENCE);
    if (json === undefined) throw new Error('The body takes too long');
    return json;
  } catch (error) {
    throw toBodyFailure(response, error as Error, signal);
  }
}

/** A complete body that isn't valid JSON is a bad answer; an incomplete one is a lost connection. */
function toBodyFailure(response: Response, error: Error, signal?: AbortSignal): TavoError {
  if (signal?.aborted) return { json: {}, response, error: createAbortError() };
  if (error.name === 'SyntaxError') return { json: {}, response, error };
  // If the body of a refusal is lost, the status still says that it was refused.
  return { json: {}, response: response.ok ? null : response, error: createNetworkFailure() };
}

function responseHasJSONContent({ status, headers }: Response): boolean {
  return (
    status !== NO_CONTENT && headers.get('content-length') !== '0' && headers.get('content-type') === 'application/json'
  );
}

function validateStatus(response: Response, json: Record<string, unknown>): void {
  const isAccepted = (response.status >= 200 && response.status <= 299) || response.status === NOT_MODIFIED;
  if (!isAccepted) throw { json, response, error: null } satisfies TavoError;
}

function buildFetchErrorLogData(url: string, headers: RequestHeaders, failure: TavoError) {
  const xUserIdHeader = readHeader(headers, 'x-user-id');
  return {
    url: maskCodes(xUserIdHeader ? url.replace(xUserIdHeader, '{userId}') : url),
    urlRaw: maskCodes(url),
    status: failure.response?.status,
    xUserIdHeader,
    hasLoginToken: Boolean(readHeader(headers, 'x-login-token')),
    correlationId: readHeader(headers, 'x-correlation-id'),
    error: getErrorObjectFromBrenkErrorOrError(failure),
  };
}

/** Returns name and message of an error, or of the error inside a `TavoError`. */
export function getErrorObjectFromBrenkErrorOrError(value: unknown): { name: string; message: string } | undefined {
  const given = value as (Partial<Error> & { error?: Partial<Error> | null }) | null | undefined;
  const found = given?.name ? given : given?.error;
  return found?.name ? { name: found.name, message: found.message ?? '' } : undefined;
}
