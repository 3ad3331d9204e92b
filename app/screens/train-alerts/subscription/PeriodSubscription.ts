/*
 * Describes an alert as the backend returns it, once for run time and once for the compiler: the
 * type is derived from the decoder, so the two can't drift apart.
 */
import { type DecodedValue, JsonDecoder } from '../../../core/decoding/JsonDecoder';

const { array, number, object, string } = JsonDecoder;

/** An alert in the backend's format. */
export const PeriodSubscriptionDecoder = object(
  {
    id: number,
    fromStationName: string,
    toStationName: string,
    fromNsrCode: string,
    toNsrCode: string,
    startTime: string,
    endTime: string,
    weekdays: array(string, 'weekdaysDecoder'),
    lineIds: array(string, 'lineIdsDecoder'),
  },
  'PeriodSubscriptionDecoder',
);

export type PeriodSubscription = DecodedValue<typeof PeriodSubscriptionDecoder>;
