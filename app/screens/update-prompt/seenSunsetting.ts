import moment from 'moment-timezone';
import { JsonDecoder } from '../../core/decoding/JsonDecoder';
import { doNothingAndReturnUndefined } from '../../core/storage/doNothingAndReturnUndefined';
import { keyValueStore } from '../../platform/keyValueStore';
import { type VersionStatusResults, VersionStatusResultsDecoder } from './VersionStatusResults';

const STORAGE_KEY = 'SunsettingAsyncStorage';

/** The last prompt: when it was shown, and for which status. */
export interface SunsettingImpression {
  date: string;
  versionStatus: VersionStatusResults;
}

const SunsettingDecoder = JsonDecoder.object<SunsettingImpression>(
  { date: JsonDecoder.string, versionStatus: VersionStatusResultsDecoder },
  'SunsettingDecoder',
);

export async function getStoredSunsettingImpression(): Promise<SunsettingImpression | null> {
  try {
    return await SunsettingDecoder.decodeToPromise(JSON.parse((await keyValueStore.getItem(STORAGE_KEY)) ?? 'null'));
  } catch {
    return null;
  }
}

export async function storeNewSunsettingImpression(versionStatus: VersionStatusResults): Promise<boolean> {
  const impression: SunsettingImpression = { date: moment().format(), versionStatus };
  keyValueStore.setItem(STORAGE_KEY, JSON.stringify(impression)).catch(doNothingAndReturnUndefined);
  return true;
}
