import { JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { baseFetch } from '../../../core/http/baseFetch';
import { urlPath } from '../../../core/http/urlPath';
import { USER_SERVICE } from '../../../core/http/userServiceEndpoints';

export interface UserPreferences {
  shouldSendReceipt: boolean;
}

export const UserPreferencesResponseDecoder = JsonDecoder.object<UserPreferences>(
  { shouldSendReceipt: JsonDecoder.boolean },
  'userPreferencesResponseDecoder',
);

const endpoints = {
  userPreferences: (userId: string) => urlPath`${USER_SERVICE}/users/${userId}/user-preferences`,
  updatePreferencesForUser: (userId: string) => urlPath`${USER_SERVICE}/users/${userId}/update-user-preferences`,
};

export const getPreferencesForUser = async (userId: string): Promise<UserPreferences> =>
  UserPreferencesResponseDecoder.decodeToPromise(await baseFetch(endpoints.userPreferences(userId), { method: 'GET' }));

export const updatePreferencesForUser = (userId: string, preferences: UserPreferences): Promise<unknown> =>
  baseFetch(endpoints.updatePreferencesForUser(userId), { method: 'POST', body: JSON.stringify(preferences) });
