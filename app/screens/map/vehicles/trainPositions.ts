import moment from 'moment-timezone';
import { type DecodedValue, JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { endpoints } from '../../../core/http/itineraryEndpoints';
import { baseFetchPost } from '../../../core/http/typedFetch';
import type { TrainLeg } from '../../../travel/legs/Leg';

const { array, failover, nullable, number, object, optional, string } = JsonDecoder;

const TrainLocationDecoder = object(
  {
    timestamp: optional(string),
    gps: object({ latitude: number, longitude: number, satelliteCount: number }, 'GpsDecoder'),
  },
  'TrainLocationDecoder',
);

/** Each item belongs to a train leg by its index, so an invalid item becomes null instead of being dropped. */
const TrainGpsResponseDecoder = object(
  { trainLocations: array(failover(null, nullable(TrainLocationDecoder)), 'TrainLocationsDecoder') },
  'TrainGpsResponseDecoder',
);

export type TrainLocation = DecodedValue<typeof TrainLocationDecoder>;
export type TrainGpsResponse = DecodedValue<typeof TrainGpsResponseDecoder>;

/** Includes the date, because a train has the same id every day. */
interface TrainRun {
  serviceJourneyId: string;
  date: string;
}

export const toTrainRun = ({ serviceJourney, departureScheduled }: TrainLeg): TrainRun => ({
  serviceJourneyId: serviceJourney.id,
  date: serviceJourney.startDate ?? moment(departureScheduled).format('YYYY-MM-DD'),
});

/** The current positions of the trains, in the order of the given runs. */
export const fetchTrainPositions = (serviceJourneys: TrainRun[]): Promise<TrainGpsResponse> =>
  baseFetchPost(endpoints.trainPositions(), { serviceJourneys }, TrainGpsResponseDecoder);

const MINUTES_UNTIL_UNCERTAIN = 5;
const FEWEST_SATELLITES = 3;

/** Whether the position is old or based on too few satellites. */
export const isUncertain = ({ timestamp, gps }: TrainLocation) =>
  gps.satelliteCount < FEWEST_SATELLITES ||
  (timestamp !== undefined && moment().diff(timestamp, 'minutes') >= MINUTES_UNTIL_UNCERTAIN);
