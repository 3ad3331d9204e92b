import type { Decoder } from '../decoding/JsonDecoder';
import { LogSource } from '../logging/LogSource';
import { remoteLogger } from '../logging/remoteLogger';
import { baseFetch, type RequestOptions } from './baseFetch';

/** Decodes an answer. If that fails, the error is logged and thrown. */
export function decodeAndLogErrors<Value>(json: unknown, decoder: Decoder<Value>): Value {
  const result = decoder.decode(json);
  if (result.isOk) return result.value;
  remoteLogger.error(LogSource.APP_GENERAL, result.error);
  throw new Error(result.error);
}

type Waiting = Pick<RequestOptions, 'signal' | 'patience' | 'isPersonal'>;

export const baseFetchGet = <Value>(url: string, decoder: Decoder<Value>, waiting?: Waiting) =>
  fetchAndDecode(url, 'GET', decoder, undefined, waiting);

export const baseFetchPost = <Value>(url: string, body: unknown, decoder: Decoder<Value>, waiting?: Waiting) =>
  fetchAndDecode(url, 'POST', decoder, body, waiting);

export const baseFetchPut = <Value>(url: string, body: unknown, decoder: Decoder<Value>, waiting?: Waiting) =>
  fetchAndDecode(url, 'PUT', decoder, body, waiting);

async function fetchAndDecode<Value>(
  url: string,
  method: string,
  decoder: Decoder<Value>,
  body: unknown,
  waiting?: Waiting,
): Promise<Value> {
  const json = await baseFetch(url, { method, body: body ? JSON.stringify(body) : undefined, ...waiting });
  return decodeAndLogErrors(json, decoder);
}
