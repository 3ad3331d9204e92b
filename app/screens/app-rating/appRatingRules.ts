import moment from 'moment-timezone';
import { JsonDecoder } from '../../core/decoding/JsonDecoder';
import { doNothingAndReturnUndefined } from '../../core/storage/doNothingAndReturnUndefined';
import { keyValueStore } from '../../platform/keyValueStore';

const STORAGE_KEY = 'AppRatingAsyncStorage';

/** One occasion on which the traveller was asked for a rating. */
export interface AppRatingObject {
  date: string;
  /** Whether the store's own dialog was shown. */
  didShowNativeModule: boolean;
}

const { array, boolean, object, string } = JsonDecoder;
const AppRatingDecoder = object<AppRatingObject>({ date: string, didShowNativeModule: boolean }, 'AppRatingDecoder');
const AppRatingsDecoder = array(AppRatingDecoder, 'AppRatingObject[]');

/** Undefined if the stored data can't be read. The traveller then isn't asked again. */
export async function getStoredAppRatingImpressions(): Promise<AppRatingObject[] | undefined> {
  const stored = await keyValueStore.getItem(STORAGE_KEY);
  if (stored === null) return [];
  try {
    return await AppRatingsDecoder.decodeToPromise(JSON.parse(stored));
  } catch {
    return undefined;
  }
}

const isRecent = ({ date }: AppRatingObject) => moment().diff(moment(date), 'years') <= 1;

/** Allows one question every two years, and the store's own dialog only once. */
export async function canAskForAppRating(): Promise<boolean> {
  const impressions = await getStoredAppRatingImpressions();
  return impressions?.every((one) => !isRecent(one) && !one.didShowNativeModule) ?? false;
}

/** Returns whether the occasion will be stored. */
export async function storeNewAppRatingImpression(didShowNativeModule: boolean): Promise<boolean> {
  const impressions = await getStoredAppRatingImpressions();
  if (!impressions) return false;
  const all = [...impressions, { date: moment().format(), didShowNativeModule }];
  keyValueStore.setItem(STORAGE_KEY, JSON.stringify(all)).catch(doNothingAndReturnUndefined);
  return true;
}
