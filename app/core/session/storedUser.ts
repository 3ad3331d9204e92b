import { userStore } from '../../platform/userStore';
import { JsonDecoder } from '../decoding/JsonDecoder';
import { PhoneNumberDecoder } from '../decoding/PhoneNumberDecoder';
import { doNothingAndReturnUndefined } from '../storage/doNothingAndReturnUndefined';
import type { UserProfile } from './UserProfile';

/** Key of the signed-in user's profile. If there is one, somebody was signed in. */
const KEY = 'user.auth';

const { boolean, failover, number, object, oneOf, string } = JsonDecoder;
const text = failover('', string);

/** Earlier versions stored fewer fields, which become empty. Only the user's id is required. */
const StoredUserDecoder = object<UserProfile>(
  {
    userId: oneOf([string, number.map(String)], 'UserIdDecoder'),
    firstName: text,
    lastName: text,
    email: text,
    birthdate: text,
    cellphone: text,
    address: failover({}, object({}, 'AddressDecoder')),
    phoneNumber: failover(undefined, PhoneNumberDecoder),
    hasEmployeeTicketRights: failover(false, boolean),
  },
  'StoredUserDecoder',
);

/** Returns the profile, or null if there is none or it is damaged. Rejects when the phone can't read its storage. */
export async function readStoredUser(): Promise<UserProfile | null> {
  const stored = await userStore.getItem(KEY);
  try {
    return stored ? await StoredUserDecoder.decodeToPromise(JSON.parse(stored)) : null;
  } catch {
    return null;
  }
}

/** Like `readStoredUser`, but null when the storage can't be read. */
export const getUserStateFromAsyncStorage = (): Promise<UserProfile | null> => readStoredUser().catch(() => null);

export async function saveUserStateToAsyncStorage(profile: UserProfile): Promise<void> {
  await userStore.setItem(KEY, JSON.stringify(profile)).catch(doNothingAndReturnUndefined);
}

export function clearUserStateFromAsyncStorage(): Promise<void> {
  return userStore.removeItem(KEY);
}
