import type { LogSource } from '../logging/LogSource';
import { logAndReturnResult, remoteLogger } from '../logging/remoteLogger';
import { Decoder, JsonDecoder } from './JsonDecoder';
import { notNull } from './objects';

/** Logs an answer that doesn't decode and passes it on unchanged. Use `decodeAndLogErrors` for calls that must fail. */
export const withInputAsFallback = <Value>(decoder: Decoder<Value>, logSource: LogSource): Decoder<Value> =>
  new Decoder((input) => {
    const result = decoder.decode(input);
    return result.isOk ? result.value : logAndReturnResult(result.error, logSource, input as Value);
  });

/** Decodes a list and drops the elements that don't decode. With a log source, each dropped element is logged. */
export function lenientArray<Value>(
  element: Decoder<Value>,
  name: string,
  logSource?: LogSource,
): Decoder<NonNullable<Value>[]> {
  const elementOrNull = element.mapError((error) => {
    if (logSource) remoteLogger.error(logSource, error);
    return null;
  });
  return JsonDecoder.array(elementOrNull, name).map((list) => list.filter(notNull));
}
