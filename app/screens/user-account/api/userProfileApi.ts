import type { Moment } from 'moment-timezone';
import { baseFetch } from '../../../core/http/baseFetch';
import { endpoints } from '../../../core/http/userServiceEndpoints';
import type { PhoneNumber, UserProfile } from '../../../core/session/UserProfile';

/** The profile as the user service sends it. It fills names and postal codes that nobody has given with placeholders. */
interface ApiUserProfile {
  userId: string | number;
  firstName: string;
  lastName: string;
  email: string;
  birthdate: string;
  address: { zipCode?: string; [field: string]: unknown };
  phoneNumber?: PhoneNumber;
  hasEmployeeTicketRights: boolean;
}

/** What `updateUserWithMoreInfo` writes; a field without a value is not sent. */
export interface ProfileUpdate {
  userId: string;
  firstName: string;
  lastName: string;
  birthdate?: Moment | undefined;
  mobileNumber?: string | undefined;
  phoneNumber?: PhoneNumber | undefined;
  email: string;
  address: { zipCode?: string; [field: string]: unknown };
}

const NO_FIRST_NAME = 'Navn ikke oppgitt';
const NO_LAST_NAME = '.';
const NO_ZIP_CODE = '0000';

export async function getUserProfile(
  userId: string,
  returnEnturDataByDefault = false,
  patience?: number,
  retries?: number,
): Promise<UserProfile> {
  const user = await baseFetch(getProfileUrl(userId, returnEnturDataByDefault), { method: 'GET', patience }, retries);
  return mapApiUserProfileToUserProfile(user as ApiUserProfile);
}

/** Gives the profile as it is from now on; the caller puts it into the login store. */
export async function updateUserWithMoreInfo(
  { userId, firstName, lastName, birthdate, mobileNumber, phoneNumber, email, address }: ProfileUpdate,
  returnEnturDataByDefault = false,
): Promise<UserProfile> {
  const body = JSON.stringify({
    userId,
    firstName,
    lastName,
    birthdate: birthdate?.format('YYYY-MM-DD'),
    cellphone: mobileNumber,
    phoneNumber,
    email,
    address,
  });
  const user = await baseFetch(getProfileUrl(userId, returnEnturDataByDefault), { method: 'POST', body });
  return mapApiUserProfileToUserProfile(user as ApiUserProfile);
}

const getProfileUrl = (userId: string, returnEnturDataByDefault: boolean) =>
  `${endpoints.userDetails(userId)}?returnEnturDataByDefault=${returnEnturDataByDefault}`;

function mapApiUserProfileToUserProfile(user: ApiUserProfile): UserProfile {
  const { zipCode } = user.address;
  if (!user.userId) throw new Error('A profile that doesn’t say whose it is'); // it would sign its traveller out
  return {
    // Everywhere else it is a text: a number would be taken for the next traveller.
    userId: String(user.userId),
    firstName: user.firstName === NO_FIRST_NAME ? '' : user.firstName,
    lastName: user.lastName === NO_LAST_NAME ? '' : user.lastName,
    email: user.email,
    birthdate: user.birthdate,
    cellphone: getMobileNumberInput(user.phoneNumber),
    address: { ...user.address, ...(zipCode === NO_ZIP_CODE && { zipCode: '' }) },
    ...(user.phoneNumber && { phoneNumber: user.phoneNumber }),
    hasEmployeeTicketRights: user.hasEmployeeTicketRights,
  };
}

function getMobileNumberInput(phoneNumber?: PhoneNumber): string {
  const { countryCode, nationalNumber } = phoneNumber ?? {};
  return `${countryCode ? `+${countryCode}` : ''}${nationalNumber ?? ''}`;
}
