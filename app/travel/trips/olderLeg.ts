import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';
import { maybe } from '../../core/decoding/maybe';
import { lenientArray } from '../../core/decoding/recovery';

const { number, object, oneOf, string } = JsonDecoder;

const maybeText = maybe(string);
const maybeTextOrNumber = maybe(oneOf([string, number.map(String)], 'TextOrNumberDecoder'));

const names = ['name', 'stopName'] as const;
/** The live time before the planned one, the departure before the arrival. */
const times = [
  'realTimeDepartureTime',
  'departureTime',
  'departureDateTime',
  'realTimeArrivalTime',
  'arrivalTime',
  'arrivalDateTime',
  'departureRealTime',
  'departureScheduled',
  'arrivalRealTime',
  'arrivalScheduled',
] as const;

const findText = (record: Record<string, unknown>, members: readonly string[]) =>
  members.map((member) => record[member]).find((value): value is string => typeof value === 'string' && value !== '');

/** The backend sends stops in two formats. */
const OlderStopDecoder = object({ boardingRuleDescription: maybeText }, 'OlderStopDecoder').map((stop) => {
  const record = stop as Record<string, unknown>;
  return {
    name: findText(record, names) ?? '',
    departureTime: findText(record, times),
    /** Only set when it differs from the scheduled time. */
    realTimeDepartureTime: findText(record, ['realTimeDepartureTime', 'departureRealTime']),
    boardingRuleDescription: stop.boardingRuleDescription,
  };
});
export type OlderStop = DecodedValue<typeof OlderStopDecoder>;

/** One ride of an older ticket, with its live data. */
export const OlderLegDecoder = object(
  {
    identifier: maybeTextOrNumber,
    departureTime: string,
    arrivalTime: string,
    realTimeDepartureTime: maybeText,
    realTimeArrivalTime: maybeText,
    /** If this is set, the ride is replaced by another vehicle. */
    alternativeTransport: maybe(
      object({ departureTime: maybeText, arrivalTime: maybeText, stationTo: maybeText }, 'AlternativeTransportDecoder'),
    ),
    cancellationInfo: maybeText,
    trainNumber: maybeTextOrNumber,
    transportType: maybeText,
    trainLineDetails: maybe(
      object(
        { name: maybeText, backgroundColor: maybeText, borderColor: maybeText, textColor: maybeText },
        'TrainLineDetailsDecoder',
      ),
    ),
    scheduledTrack: maybeTextOrNumber,
    currentTrack: maybeTextOrNumber,
    carNumber: maybeTextOrNumber,
    seatNumber: maybeTextOrNumber,
    accommodationDescription: maybeText,
    messages: maybe(lenientArray(object({ message: string }, 'LegMessageDecoder'), 'LegMessagesDecoder')),
    stops: maybe(lenientArray(OlderStopDecoder, 'OlderStopsDecoder')),
  },
  'OlderLegDecoder',
);
export type OlderLeg = DecodedValue<typeof OlderLegDecoder>;
