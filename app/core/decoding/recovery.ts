import type { LogSource } from '../logging/LogSource';
import { logAndReturnResult, remoteLogger } from '../logging/remoteLogger';
import { Decoder, JsonDecoder } from './JsonDecoder';
import { notNull } from './objects';

/** An answer that doesn't decode is logged and passed on as it came. Calls that must fail use `decodeAndLogErrors`. */
export const orLogAndPassOn = <Value>(decoder: Decoder<Value>, logSource: LogSource): Decoder<Value> =>
  new Decoder((input) => {
    const result = decoder.decode(input);
    return result.isOk ? result.value : logAndReturnResult(result.error, logSource, input as Value);
  });

/** A list without the elements that don't decode. With a log source each of them is logged. */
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
