import type { PhoneNumber } from '../session/UserProfile';
import { JsonDecoder } from './JsonDecoder';

export const PhoneNumberDecoder = JsonDecoder.object<PhoneNumber>(
  {
    nationalNumber: JsonDecoder.optional(JsonDecoder.string),
    countryCode: JsonDecoder.optional(JsonDecoder.string),
  },
  'PhoneNumberDecoder',
);
