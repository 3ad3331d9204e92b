import type { PhoneNumber } from '../../core/session/UserProfile';
import { phoneNumberIsValid } from '../../core/texts/validators';
import { toPhoneNumber } from '../user-account/profile/phoneNumber';

interface TypedNumber {
  nationalNumber?: string | undefined;
  /** The calling code chosen next to the field. */
  countryCode?: string | undefined;
}

/** The phone number for an order, parsed from text such as "912-34-567" or "+47 912 34 567". Undefined if invalid. */
export function getUsableNumber({ nationalNumber = '', countryCode = '' }: TypedNumber): PhoneNumber | undefined {
  const number = toPhoneNumber(nationalNumber, countryCode);
  return phoneNumberIsValid(number) ? number : undefined;
}
