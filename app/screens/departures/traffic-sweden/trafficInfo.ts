import { type DecodedValue, JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { baseFetchGet } from '../../../core/http/typedFetch';
import { buildSettings } from '../../../platform/buildSettings';

const { array, enumeration, nullable, object, string } = JsonDecoder;

const byName = <const Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { [Key in Name]: Key };

export const EventType = byName(
  'TRAIN_STOPPED',
  'TRAIN_CANCELLED',
  'TRAIN_DELAYED',
  'TRAIN_DELAY_EXPECTED',
  'TRAIN_STOPPING_AND_WAITING_AT_STATION',
  'TRAIN_NOT_STOPPING_AT_STATION',
  'TRAIN_STOPPING_EXTRA_AT_STATION',
  'TRAIN_CHANGED_ROUTE',
  'TRAIN_GENERAL_WARNING',
  'UNSUPPORTED',
);

const TravelTagType = byName('LONG_DISTANCE_TRAIN', 'REGION_EXPRESS_TRAIN', 'REGION_TRAIN', 'LOCAL_TRAIN');

const TrafficInfoDecoder = object(
  {
    uuid: string,
    /** The day on which the train runs, as YYYY-MM-DD. */
    nominalDate: string,
    createdAt: string,
    updatedAt: string,
    /** Names of the stops, in the order of the route. */
    allStops: array(string, 'allStopsDecoder'),
    firstAffectedStopName: nullable(string),
    lastAffectedStopName: nullable(string),
    firstRouteStopTime: string,
    lastRouteStopTime: string,
    message: object({ description: nullable(string), cause: nullable(string) }, 'messageDecoder'),
    trainCode: string,
    eventType: enumeration(EventType, 'eventTypeDecoder'),
    lineTag: object(
      {
        type: enumeration(TravelTagType, 'travelTagTypeDecoder'),
        description: string,
        color: string,
        backgroundColor: string,
      },
      'lineTagDecoder',
    ),
  },
  'TrafficInfoDecoder',
);

/** The disruption of one train. */
export type TrafficInfo = DecodedValue<typeof TrafficInfoDecoder>;

export const getDeviationSweden = (): Promise<TrafficInfo[]> =>
  baseFetchGet(
    `${buildSettings.BASE_URL}/deviation/operational-information/train/se`,
    array(TrafficInfoDecoder, 'TrafficInfoDecoder'),
  );
