import type { PhoneNumber } from '../../../core/session/UserProfile';
import { validateEmail, validateNorwegianZIPCode, validateSwedishZipCode } from '../../../core/texts/validators';

export const isValidName = (text: string): boolean => text.length > 0;

export const isValidZipCode = (zipCode: string, isSweden: boolean): boolean =>
  isSweden ? validateSwedishZipCode(zipCode) : validateNorwegianZIPCode(zipCode);

export const isValidEmail = (text: string): boolean => validateEmail(text);

/** Norwegian numbers have eight digits; those of other countries differ. */
export const isValidPhoneNumber = ({ countryCode, nationalNumber = '' }: PhoneNumber): boolean =>
  (countryCode === '47' ? /^\d{8}$/ : /^\d{4,14}$/).test(nationalNumber);
