import { type Decoder, JsonDecoder } from './JsonDecoder';

/** For members that the app can do without: an invalid value becomes undefined and the record stays valid. */
export const maybe = <Value>(decoder: Decoder<Value>): Decoder<Value | undefined> =>
  JsonDecoder.failover(undefined, decoder);
