import type { PhoneNumber } from '../../../core/session/UserProfile';
import { validateNorwegianZIPCode, validateSwedishZipCode } from '../../../core/texts/validators';

export const isValidName = (text: string): boolean => text.length > 0;

export const isValidZipCode = (zipCode: string, isSweden: boolean): boolean =>
  isSweden ? validateSwedishZipCode(zipCode) : validateNorwegianZIPCode(zipCode);

/** What a postal code field keeps of a text: "111 22" is as good as "11122". */
export const toZipCode = (text: string, isSweden: boolean): string =>
  text.replace(/\s/g, '').slice(0, isSweden ? 5 : 4);

/** Norwegian numbers have eight digits; those of other countries differ. */
export const isValidPhoneNumber = ({ countryCode, nationalNumber = '' }: PhoneNumber): boolean =>
  (countryCode === '47' ? /^\d{8}$/ : /^\d{4,14}$/).test(nationalNumber);
