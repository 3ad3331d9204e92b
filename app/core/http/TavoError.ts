/** What every failed backend call is rejected with. */
export interface TavoError {
  /** The parsed body, or an empty record. */
  json: Record<string, unknown>;
  /** Null when no response arrived. */
  response: Response | null;
  /** The transport, abort or parse failure; null when the failure is the status. */
  error: Error | null;
}

/** Only a text can be shown, whatever else a service puts there. */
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

/** What may be logged of a value: of a failure only its kind, since services repeat names and numbers in their answers. */
export const withoutAnswer = (value: unknown): unknown =>
  isTavoError(value)
    ? { status: value.response?.status, code: getCodeFromErrorIfPresent(value), error: value.error?.name }
    : value;

/** The phone reached nobody. */
export function isNetworkError(error: unknown): boolean {
  const cause = (error as Partial<TavoError> | null | undefined)?.error;
  return cause instanceof TypeError && cause.message === 'Network request failed';
}

const TIMEOUTS = [408, 504];
const getStatus = (error: unknown): number => (error as Partial<TavoError> | undefined)?.response?.status ?? 0;

/** Somebody on the way has waited in vain: the backend may still be at it. */
export const isTimeout = (error: unknown): boolean => TIMEOUTS.includes(getStatus(error));

export const isNotFound = (error: unknown): boolean => getStatus(error) === 404;

/** It isn't there any more, such as an offer after some time. */
export const isGone = (error: unknown): boolean => isNotFound(error) || getStatus(error) === 410;

/** The backend has said no; after any other failure nobody knows what it did, and the next try may go better. */
export const isRefusal = (error: unknown): boolean =>
  getStatus(error) >= 400 && getStatus(error) < 500 && !isTimeout(error);

/** The backend does it only for somebody who is signed in. */
export const isSignInMissing = (error: unknown): boolean => getStatus(error) === 401;

const NOT_NOW = [401, 429];

/** A no to what was asked for. While the backend doesn't know who asks, or has too much to do, it hasn't looked at that yet. */
export const isFinalRefusal = (error: unknown): boolean => isRefusal(error) && !NOT_NOW.includes(getStatus(error));
