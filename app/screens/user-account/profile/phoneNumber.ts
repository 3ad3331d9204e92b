import type { PhoneNumber } from '../../../core/session/UserProfile';
import { findCallingCode } from './country-picker/countries';

const SWEDEN = '46';

/** What people write between digits, and the unseen marks around a number that was copied from an iPhone's contacts. */
const NO_DIGITS = /[\s().\-\u2010-\u2015\u200b-\u200f\u202a-\u202e\u2060-\u2069]/g;

/**
 * Reads a number as people type it or their phone fills it in: "912 34 567", "070-123 45 67" or "+47 912 34 567". Gives
 * nothing for an empty field.
 */
export function toPhoneNumber(typed: string, callingCode: string): PhoneNumber | undefined {
  const number = typed.replace(NO_DIGITS, '');
  if (!number) return undefined;
  const international = /^(?:\+|00)(\d+)$/.exec(number)?.[1] ?? '';
  const ownCallingCode = findCallingCode(international);
  const countryCode = ownCallingCode ?? callingCode;
  const national = ownCallingCode ? international.slice(ownCallingCode.length) : number;
  // Swedes begin their numbers with a zero, which falls away behind the calling code.
  return { nationalNumber: countryCode === SWEDEN ? national.replace(/^0/, '') : national, countryCode };
}

/** Norwegian numbers have eight digits; those of other countries differ. */
export const isValidPhoneNumber = ({ countryCode, nationalNumber = '' }: PhoneNumber): boolean =>
  (countryCode === '47' ? /^\d{8}$/ : /^\d{4,14}$/).test(nationalNumber);
