import { baseFetch } from '../../../core/http/baseFetch';
import { endpoints } from '../../../core/http/pushServiceEndpoints';
import type { StationRef } from './StationRef';
import type { Weekdays } from './weekdays';

/** The older format of an alert, needed for requesting the available lines. */
export interface SubscriptionV1 {
  from: StationRef;
  to: StationRef;
  /** Four digits. */
  startTime: string;
  endTime: string;
  active: true;
  stationPairId: string;
  weekdays: Weekdays;
  lines: string[];
}

export interface AvailableLine {
  /** Lines without an id can't be selected. */
  id?: string;
  name: string;
  finalDestination: string;
  colors: { background: string };
}

/** The lines that run between the stations on the given days and hours. */
export const fetchAvailableLinesForSubscription = async (subscription: SubscriptionV1): Promise<AvailableLine[]> =>
  (await baseFetch(endpoints.availableLines(), {
    method: 'POST',
    body: JSON.stringify(subscription),
  })) as AvailableLine[];
