/** Every failed backend call rejects with this. */
export interface TavoError {
  /** The parsed body; empty if there was none. */
  json: Record<string, unknown>;
  /** Null when no response arrived. */
  response: Response | null;
  /** The network, abort or parse error; null when the call failed because of its status. */
  error: Error | null;
}

/** Ignores values that aren't text, as they can't be shown. */
function field(error: unknown, name: string): string | undefined {
  const value = (error as Partial<TavoError> | null | undefined)?.json?.[name];
  return typeof value === 'string' ? value : undefined;
}

export const getMessageFromErrorIfPresent = (error: unknown) => field(error, 'message') || field(error, 'errorMessage');
export const getTitleFromErrorIfPresent = (error: unknown) => field(error, 'title');
export const getCodeFromErrorIfPresent = (error: unknown) => field(error, 'code');
export const getRedirectUrlFromErrorIfPresent = (error: unknown) => field(error, 'redirectUrl');

export const getTavoErrorMessageOrDefaultText = (defaultText: string, error: unknown): string =>
  getMessageFromErrorIfPresent(error) || defaultText;

const isTavoError = (value: unknown): value is TavoError =>
  typeof value === 'object' && value !== null && 'json' in value && 'response' in value;

/** Reduces a failed call to its status and kind for the log: the answer may contain names and numbers. */
export const toLoggableError = (value: unknown): unknown =>
  isTavoError(value)
    ? { status: value.response?.status, code: getCodeFromErrorIfPresent(value), error: value.error?.name }
    : value;

/** The phone couldn't reach the backend, or the connection broke. */
export function isNetworkError(error: unknown): boolean {
  const cause = (error as Partial<TavoError> | null | undefined)?.error;
  return cause instanceof TypeError && cause.message === 'Network request failed';
}

const TIMEOUTS = [408, 504];
const getStatus = (error: unknown): number => (error as Partial<TavoError> | undefined)?.response?.status ?? 0;

/** A gateway gave up waiting; the backend may still be working on the request. */
export const isTimeout = (error: unknown): boolean => TIMEOUTS.includes(getStatus(error));

export const isNotFound = (error: unknown): boolean => getStatus(error) === 404;

/** The resource no longer exists, for example an expired offer. */
export const isGone = (error: unknown): boolean => isNotFound(error) || getStatus(error) === 410;

/** The backend refused the request. After any other failure it may have been carried out, or work at the next try. */
export const isRefusal = (error: unknown): boolean =>
  getStatus(error) >= 400 && getStatus(error) < 500 && !isTimeout(error);

/** The request needs a signed-in user. */
export const isSignInMissing = (error: unknown): boolean => getStatus(error) === 401;

const NOT_NOW = [401, 429];

/** Whether trying again is pointless. After 401 and 429 it isn't: the backend hasn't looked at the request. */
export const isFinalRefusal = (error: unknown): boolean => isRefusal(error) && !NOT_NOW.includes(getStatus(error));
