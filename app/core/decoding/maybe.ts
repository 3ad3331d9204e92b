import { type Decoder, JsonDecoder } from './JsonDecoder';

/** Of a member that can be done without: whatever is wrong with it, the record stays. */
export const maybe = <Value>(decoder: Decoder<Value>): Decoder<Value | undefined> =>
  JsonDecoder.failover(undefined, decoder);
