import type { PhoneNumber } from '../../core/session/UserProfile';
import { phoneNumberIsValid } from '../../core/texts/validators';
import { toPhoneNumber } from '../user-account/profile/phoneNumber';

interface TypedNumber {
  nationalNumber?: string | undefined;
  /** Chosen before it. */
  countryCode?: string | undefined;
}

/** What an order gets of a number as it was typed, such as "912-34-567" or "+47 912 34 567"; nothing if it won't do. */
export function getUsableNumber({ nationalNumber = '', countryCode = '' }: TypedNumber): PhoneNumber | undefined {
  const number = toPhoneNumber(nationalNumber, countryCode);
  return phoneNumberIsValid(number) ? number : undefined;
}
