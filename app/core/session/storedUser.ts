import { userStore } from '../../platform/userStore';
import { JsonDecoder } from '../decoding/JsonDecoder';
import { PhoneNumberDecoder } from '../decoding/PhoneNumberDecoder';
import { doNothingAndReturnUndefined } from '../storage/doNothingAndReturnUndefined';
import type { UserProfile } from './UserProfile';

/** Holds the signed-in user's profile; its presence means that somebody was signed in. */
const KEY = 'user.auth';

const { boolean, failover, number, object, oneOf, string } = JsonDecoder;
const text = failover('', string);

/** What an earlier version of the app left out is empty; only who it is must be there. */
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

/** The profile, or null when there is none or it is damaged. Rejects when the phone can't read it, which isn't the same. */
export async function readStoredUser(): Promise<UserProfile | null> {
  const stored = await userStore.getItem(KEY);
  try {
    return stored ? await StoredUserDecoder.decodeToPromise(JSON.parse(stored)) : null;
  } catch {
    return null;
  }
}

/** For those to whom it makes no difference. */
export const getUserStateFromAsyncStorage = (): Promise<UserProfile | null> => readStoredUser().catch(() => null);

export async function saveUserStateToAsyncStorage(profile: UserProfile): Promise<void> {
  await userStore.setItem(KEY, JSON.stringify(profile)).catch(doNothingAndReturnUndefined);
}

export function clearUserStateFromAsyncStorage(): Promise<void> {
  return userStore.removeItem(KEY);
}
