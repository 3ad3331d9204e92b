import { type DecodedValue, JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { baseFetch } from '../../../core/http/baseFetch';
import { USER_SERVICE } from '../../../core/http/userServiceEndpoints';

const endpoints = { appRegion: () => `${USER_SERVICE}/app-region` };

const UserAppRegionDecoder = JsonDecoder.object({ country: JsonDecoder.string }, 'UserAppRegionDecoder');

/** Where the backend takes the traveller to be; nothing when it doesn't tell. */
export async function fetchUserAppRegion(): Promise<DecodedValue<typeof UserAppRegionDecoder> | undefined> {
  try {
    return await UserAppRegionDecoder.decodeToPromise(await baseFetch(endpoints.appRegion(), { method: 'GET' }));
  } catch {
    return undefined;
  }
}
