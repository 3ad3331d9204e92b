import { baseFetch } from '../../../core/http/baseFetch';
import { endpoints } from '../../../core/http/pushServiceEndpoints';
import type { StationRef } from './StationRef';
import type { Weekdays } from './weekdays';

/** The older form of an alert, by which the lines are asked for. */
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
  /** A line without it can't be chosen. */
  id?: string;
  name: string;
  finalDestination: string;
  colors: { background: string };
}

/** The lines that run between the stations on those days and in those hours. */
export const fetchAvailableLinesForSubscription = async (subscription: SubscriptionV1): Promise<AvailableLine[]> =>
  (await baseFetch(endpoints.availableLines(), {
    method: 'POST',
    body: JSON.stringify(subscription),
  })) as AvailableLine[];
