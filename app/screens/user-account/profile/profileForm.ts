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

/** What is stored already is never an error: a Norwegian postal code may stay while the app is set to Sweden. */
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

/** The update also carries what the form doesn't show. */
export function toProfileUpdate(fields: ProfileFields, user: UserProfile, isSweden: boolean): ProfileUpdate {
  const { firstName, lastName, zipCode, birthdate } = fields;
  const hadNumber = !!user.phoneNumber?.nationalNumber;
  // An emptied number is sent as such; one that never was is left out.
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

/** A postal code that nobody has given is left out, as a number is; a new one belongs to the app's region. */
function toAddress(zipCode: string, stored: UserProfile['address'], isSweden: boolean): UserProfile['address'] {
  const { zipCode: storedZipCode, ...others } = stored;
  if (!zipCode && !storedZipCode) return others;
  if (!zipCode || zipCode === storedZipCode) return { ...others, zipCode };
  return { ...others, zipCode, countryCode: isSweden ? 'SWE' : 'NOR' };
}

const isSameNumber = (a?: PhoneNumber, b?: PhoneNumber): boolean =>
  a?.nationalNumber === b?.nationalNumber && a?.countryCode === b?.countryCode;

/** The number with the calling code that the field shows, chosen or not. */
const readPhoneNumber = ({ phoneNumber }: ProfileFields, isSweden: boolean): PhoneNumber | undefined =>
  toPhoneNumber(phoneNumber.nationalNumber ?? '', phoneNumber.countryCode || getDefaultCallingCode(isSweden));
