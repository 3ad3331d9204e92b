import { JsonDecoder } from '../../../core/decoding/JsonDecoder';
import type { PhoneNumber } from '../../../core/session/UserProfile';

export const PhoneNumberDecoder = JsonDecoder.object<PhoneNumber>(
  {
    nationalNumber: JsonDecoder.optional(JsonDecoder.string),
    countryCode: JsonDecoder.optional(JsonDecoder.string),
  },
  'PhoneNumberDecoder',
);
