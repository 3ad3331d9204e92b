import { JsonDecoder } from '../../core/decoding/JsonDecoder';
import { type PassengerCategory, PassengerCategoryDecoder } from './PassengerCategory';

/** One traveller of a search, an offer request or a booking. */
export interface Passenger {
  id: string;
  displayName?: string | undefined;
  /** In whole years. A passenger has an age or a birth date, not both. */
  age?: number | undefined;
  birthdate?: string | undefined;
  /** Exactly one in practice: every rule looks at the first. */
  categories: PassengerCategory[];
  isUser?: boolean | undefined;
  isSavedTraveller?: boolean | undefined;
}

const { string, number, boolean, optional } = JsonDecoder;

export const PassengerDecoder = JsonDecoder.object<Passenger>(
  {
    id: string,
    displayName: optional(string),
    age: optional(number),
    birthdate: optional(string),
    categories: JsonDecoder.array(PassengerCategoryDecoder, 'categories'),
    isUser: optional(boolean),
    isSavedTraveller: optional(boolean),
  },
  'PassengerDecoder',
);
