import type { Decoder } from '../decoding/JsonDecoder';
import { LogSource } from '../logging/LogSource';
import { remoteLogger } from '../logging/remoteLogger';
import { baseFetch } from './baseFetch';

/** An answer that doesn't decode is logged and fails the call. */
export function decodeAndLogErrors<Value>(json: unknown, decoder: Decoder<Value>): Value {
  const result = decoder.decode(json);
  if (result.isOk) return result.value;
  remoteLogger.error(LogSource.APP_GENERAL, result.error);
  throw new Error(result.error);
}

export const baseFetchGet = <Value>(url: string, decoder: Decoder<Value>) => fetchAndDecode(url, 'GET', decoder);

export const baseFetchPost = <Value>(url: string, body: unknown, decoder: Decoder<Value>, signal?: AbortSignal) =>
  fetchAndDecode(url, 'POST', decoder, body, signal);

export const baseFetchPut = <Value>(url: string, body: unknown, decoder: Decoder<Value>, signal?: AbortSignal) =>
  fetchAndDecode(url, 'PUT', decoder, body, signal);

async function fetchAndDecode<Value>(
  url: string,
  method: string,
  decoder: Decoder<Value>,
  body?: unknown,
  signal?: AbortSignal,
): Promise<Value> {
  const json = await baseFetch(url, { method, body: body ? JSON.stringify(body) : undefined, signal });
  return decodeAndLogErrors(json, decoder);
}
