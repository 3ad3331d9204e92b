import type { Moment } from 'moment-timezone';
import { baseFetch } from '../../../core/http/baseFetch';
import { endpoints } from '../../../core/http/userServiceEndpoints';
import type { PhoneNumber, UserProfile } from '../../../core/session/UserProfile';

/** The profile in the user service's format. Missing names and postal codes are placeholders. */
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

/** The input of `updateUserWithMoreInfo`. Fields without a value aren't sent. */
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

/** Returns the updated profile. The caller stores it in the login state. */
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
  if (!user.userId) throw new Error('A profile that doesn’t say whose it is'); // it would sign the traveller out
  return {
    // Must be a string as everywhere else, or it would look like the id of another traveller.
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
