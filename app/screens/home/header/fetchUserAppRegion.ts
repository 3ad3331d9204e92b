import { type DecodedValue, JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { baseFetch } from '../../../core/http/baseFetch';
import { USER_SERVICE } from '../../../core/http/userServiceEndpoints';

const endpoints = { appRegion: () => `${USER_SERVICE}/app-region` };

const UserAppRegionDecoder = JsonDecoder.object({ country: JsonDecoder.string }, 'UserAppRegionDecoder');

/** The region that the backend assigns to the traveller; undefined if it gives none. */
export async function fetchUserAppRegion(): Promise<DecodedValue<typeof UserAppRegionDecoder> | undefined> {
  try {
    return await UserAppRegionDecoder.decodeToPromise(await baseFetch(endpoints.appRegion(), { method: 'GET' }));
  } catch {
    return undefined;
  }
}
