import { validateEmail, validateNorwegianZIPCode, validateSwedishZipCode } from '../../../core/texts/validators';

export const isValidName = (text: string): boolean => text.length > 0;

export const isValidZipCode = (zipCode: string, isSweden: boolean): boolean =>
  isSweden ? validateSwedishZipCode(zipCode) : validateNorwegianZIPCode(zipCode);

/** Removes spaces and limits the length, so that "111 22" becomes "11122". */
export const toZipCode = (text: string, isSweden: boolean): string =>
  text.replace(/\s/g, '').slice(0, isSweden ? 5 : 4);

export const isValidEmail = (text: string): boolean => validateEmail(text);
