import moment from 'moment-timezone';
import { JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { keyValueStore } from '../../../platform/keyValueStore';
import { surveyRules } from '../surveyRules';

const STORAGE_KEY = '@StoredCSAT:key';

const { boolean, object, string } = JsonDecoder;
const CSATDecoder = object({ date: string, hasClosedCSAT: boolean }, 'CSATDecoder');

export async function getHasClosedCSAT(): Promise<boolean> {
  try {
    const stored = await keyValueStore.getItem(STORAGE_KEY);
    if (stored === null) return false;
    const { date, hasClosedCSAT } = await CSATDecoder.decodeToPromise(JSON.parse(stored));
    return hasClosedCSAT && moment().diff(moment(date), 'months') < surveyRules.monthsWithoutCSAT;
  } catch {
    return false;
  }
}

const store = (date: moment.Moment, hasClosedCSAT: boolean) =>
  keyValueStore.setItem(STORAGE_KEY, JSON.stringify({ date: date.format(), hasClosedCSAT }));

export const setHasClosedCSAT = (hasClosedCSAT: boolean): Promise<void> =>
  store(moment(), hasClosedCSAT).catch(doNothingAndReturnUndefined);

export const clearHasClosedCSATAsyncStorage = (): Promise<void> => store(moment().subtract(1, 'year'), false);
