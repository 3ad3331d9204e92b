import moment, { type Moment } from 'moment-timezone';
import { getNumberError } from '../../../components/fields/getNumberError';
import type { PhoneNumber, UserProfile } from '../../../core/session/UserProfile';
import type { ProfileUpdate } from '../api/userProfileApi';
import { isKnownBirthdate } from './birthdate';
import { getDefaultCallingCode } from './getDefaultCallingCode';
import { isValidPhoneNumber, toPhoneNumber } from './phoneNumber';
import { profileDetailsTexts } from './profileDetailsTexts';
import { isValidName, isValidZipCode } from './profileValidators';

export interface ProfileFields {
  firstName: string;
  lastName: string;
  phoneNumber: PhoneNumber;
  zipCode: string;
  birthdate: Moment;
}

export type ProfileFieldErrors = { [Field in keyof ProfileFields]?: string | undefined };

export const getProfileFields = (user: UserProfile): ProfileFields => ({
  firstName: user.firstName,
  lastName: user.lastName,
  phoneNumber: user.phoneNumber ?? {},
  zipCode: user.address.zipCode ?? '',
  birthdate: moment(user.birthdate || null),
});

/**
 * Unchanged values are never errors. For example, a Norwegian postal code may stay after switching the app to Sweden.
 */
export function getProfileErrors(fields: ProfileFields, user: UserProfile, isSweden: boolean): ProfileFieldErrors {
  const stored = getProfileFields(user);
  const nameError = (name: string) => (isValidName(name) ? undefined : profileDetailsTexts('name_message'));
  const phoneNumber = readPhoneNumber(fields, isSweden);
  const isStoredNumber = isSameNumber(phoneNumber, readPhoneNumber(stored, isSweden));
  const hasWrongNumber = phoneNumber !== undefined && !isStoredNumber && !isValidPhoneNumber(phoneNumber);
  const hasWrongZipCode = fields.zipCode !== stored.zipCode && !isValidZipCode(fields.zipCode, isSweden);
  const zipCodeMessage = isSweden ? 'zip_code_message_swedish' : 'zip_code_message_norwegian';
  return {
    firstName: nameError(fields.firstName),
    lastName: nameError(fields.lastName),
    phoneNumber: hasWrongNumber ? getNumberError(phoneNumber.countryCode) : undefined,
    zipCode: hasWrongZipCode ? profileDetailsTexts(zipCodeMessage) : undefined,
  };
}

/** The update also contains profile data that isn't in the form. */
export function toProfileUpdate(fields: ProfileFields, user: UserProfile, isSweden: boolean): ProfileUpdate {
  const { firstName, lastName, zipCode, birthdate } = fields;
  const hadNumber = !!user.phoneNumber?.nationalNumber;
  // A deleted number is sent as an empty string. If there never was one, the field is left out.
  const phoneNumber = readPhoneNumber(fields, isSweden) ?? (hadNumber ? { nationalNumber: '' } : undefined);
  return {
    userId: user.userId,
    firstName,
    lastName,
    birthdate: isKnownBirthdate(birthdate) ? birthdate : undefined,
    mobileNumber: phoneNumber?.nationalNumber,
    phoneNumber,
    email: user.email,
    address: toAddress(zipCode, user.address, isSweden),
  };
}

/** Without a postal code, the field is left out. A new postal code gets the country of the app's region. */
function toAddress(zipCode: string, stored: UserProfile['address'], isSweden: boolean): UserProfile['address'] {
  const { zipCode: storedZipCode, ...others } = stored;
  if (!zipCode && !storedZipCode) return others;
  if (!zipCode || zipCode === storedZipCode) return { ...others, zipCode };
  return { ...others, zipCode, countryCode: isSweden ? 'SWE' : 'NOR' };
}

const isSameNumber = (a?: PhoneNumber, b?: PhoneNumber): boolean =>
  a?.nationalNumber === b?.nationalNumber && a?.countryCode === b?.countryCode;

/** The phone number with the calling code shown in the field, even if that is only the default. */
const readPhoneNumber = ({ phoneNumber }: ProfileFields, isSweden: boolean): PhoneNumber | undefined =>
  toPhoneNumber(phoneNumber.nationalNumber ?? '', phoneNumber.countryCode || getDefaultCallingCode(isSweden));
