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

/** The phone reached nobody. */
export function isNetworkError(error: unknown): boolean {
  const cause = (error as Partial<TavoError> | null | undefined)?.error;
  return cause instanceof TypeError && cause.message === 'Network request failed';
}

/** The backend has said no; after any other failure nobody knows what it did, and the next try may go better. */
export function isRefusal(error: unknown): boolean {
  const status = (error as Partial<TavoError> | undefined)?.response?.status ?? 0;
  return status >= 400 && status < 500;
}
