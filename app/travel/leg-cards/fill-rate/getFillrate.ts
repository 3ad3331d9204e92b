import moment, { type Moment } from 'moment-timezone';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import type { TrainLeg } from '../../legs/Leg';
import type { FillrateResponse } from './FillrateResult';
import { fetchFillrate } from './fetchFillrate';

interface FillrateQuery {
  /** The stop at which the traveller gets on. */
  nsrStopPlaceId: string;
  date: Moment;
  trainNumbers: string[];
}

export const buildFillrateQueriesFromTrainLeg = ({
  from,
  departureScheduled,
  serviceJourney,
}: TrainLeg): FillrateQuery => ({
  nsrStopPlaceId: from.externalReferences.find(({ origin }) => origin === 'NSR')?.code ?? '',
  date: moment(departureScheduled),
  trainNumbers: [serviceJourney.privateCode ?? ''],
});

/** Undefined when the leg lacks a train number or stop code, or when the request fails. */
export async function getFillrate(leg: TrainLeg): Promise<FillrateResponse | undefined> {
  const { date, nsrStopPlaceId, trainNumbers } = buildFillrateQueriesFromTrainLeg(leg);
  if (!leg.serviceJourney.privateCode || !nsrStopPlaceId) return undefined;
  return fetchFillrate(date, nsrStopPlaceId, trainNumbers).catch(doNothingAndReturnUndefined);
}
