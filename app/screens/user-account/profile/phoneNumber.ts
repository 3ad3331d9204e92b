import type { PhoneNumber } from '../../../core/session/UserProfile';
import { findCallingCode } from './country-picker/countries';

/** Countries where a leading zero is part of the number: Italy, San Marino, Norway, some in Africa, and Tajikistan. */
const CODES_BEFORE_ZERO = ['39', '378', '47', '225', '226', '227', '229', '242', '992'];

/** Prefixes for domestic calls in countries where it isn't a zero. */
const PREFIXES_AT_HOME: Readonly<Record<string, RegExp>> = {
  1: /^1(?=\d{10}$)/,
  7: /^8(?=\d{10}$)/,
  36: /^06/,
  370: /^[08](?=\d{8}$)/,
  375: /^80(?=\d{9}$)/,
};

/** Separators between digits, and invisible characters in numbers copied from the contacts on an iPhone. */
const NO_DIGITS = /[\s().\-\u2010-\u2015\u200b-\u200f\u202a-\u202e\u2060-\u2069]/g;

/** Removes the prefix for domestic calls, which is wrong after a calling code. */
const withoutPrefix = (national: string, callingCode: string): string =>
  CODES_BEFORE_ZERO.includes(callingCode) ? national : national.replace(PREFIXES_AT_HOME[callingCode] ?? /^0/, '');

/**
 * Parses a phone number as typed or autofilled: "912 34 567", "070-123 45 67" or "+47 912 34 567". Undefined if empty.
 */
export function toPhoneNumber(typed: string, callingCode: string): PhoneNumber | undefined {
  const number = typed.replace(NO_DIGITS, '');
  if (!number) return undefined;
  const international = /^(?:\+|00)(\d+)$/.exec(number)?.[1] ?? '';
  const ownCallingCode = findCallingCode(international);
  const countryCode = ownCallingCode ?? callingCode;
  const national = ownCallingCode ? international.slice(ownCallingCode.length) : number;
  return { nationalNumber: withoutPrefix(national, countryCode), countryCode };
}

/** Norwegian numbers have eight digits; other countries vary. */
export const isValidPhoneNumber = ({ countryCode, nationalNumber = '' }: PhoneNumber): boolean =>
  (countryCode === '47' ? /^\d{8}$/ : /^\d{4,14}$/).test(nationalNumber);
