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

/** Each place of the list belongs to a train leg: one that can't be read is as good as unknown. */
const TrainGpsResponseDecoder = object(
  { trainLocations: array(failover(null, nullable(TrainLocationDecoder)), 'TrainLocationsDecoder') },
  'TrainGpsResponseDecoder',
);

export type TrainLocation = DecodedValue<typeof TrainLocationDecoder>;
export type TrainGpsResponse = DecodedValue<typeof TrainGpsResponseDecoder>;

/** One day's run of a train: the next day it has the same id. */
interface TrainRun {
  serviceJourneyId: string;
  date: string;
}

export const toTrainRun = ({ serviceJourney, departureScheduled }: TrainLeg): TrainRun => ({
  serviceJourneyId: serviceJourney.id,
  date: serviceJourney.startDate ?? moment(departureScheduled).format('YYYY-MM-DD'),
});

/** Where the trains are now, in the order of their runs. */
export const fetchTrainPositions = (serviceJourneys: TrainRun[]): Promise<TrainGpsResponse> =>
  baseFetchPost(endpoints.trainPositions(), { serviceJourneys }, TrainGpsResponseDecoder);

const MINUTES_UNTIL_UNCERTAIN = 5;
const FEWEST_SATELLITES = 3;

/** Old, or told by too few satellites. */
export const isUncertain = ({ timestamp, gps }: TrainLocation) =>
  gps.satelliteCount < FEWEST_SATELLITES ||
  (timestamp !== undefined && moment().diff(timestamp, 'minutes') >= MINUTES_UNTIL_UNCERTAIN);
