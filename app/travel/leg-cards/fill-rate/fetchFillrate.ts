import moment, { type Moment } from 'moment-timezone';
import { baseFetch } from '../../../core/http/baseFetch';
import { endpoints } from '../../../core/http/itineraryEndpoints';
import { type FillrateResponse, FillrateResponseDecoder } from './FillrateResult';

export const isValidTrainNumber = (value: unknown): boolean =>
  value !== undefined && value !== null && String(value).trim() !== '';

export const toISO8601DateString = (date: Moment | Date): string => moment(date).format('YYYY-MM-DD');

/** How full trains usually are when they leave a stop, which is given by its code in the national register. */
export async function fetchFillrate(
  date: Moment,
  nsrStopPlaceId: string,
  trainNumbers: string[],
): Promise<FillrateResponse> {
  if (!trainNumbers.some(isValidTrainNumber)) return { results: [] };
  const query = { localDate: toISO8601DateString(date), nsrStopPlaceId, trainNumbers };
  const json = await baseFetch(endpoints.fillrate(), { method: 'POST', body: JSON.stringify({ query }) });
  return FillrateResponseDecoder.decodeToPromise(json);
}
