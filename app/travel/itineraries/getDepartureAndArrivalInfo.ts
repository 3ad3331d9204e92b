import { isPublicTransportLeg } from '../legs/legPredicates';
import { isDelayed } from './formatting/itineraryTimes';
import type { ItineraryV2 } from './itineraryV2';

export interface DepartureAndArrivalInfo {
  /** The scheduled time, like the arrival; empty when the journey has no ride. */
  departureScheduled: string;
  departureRealtime: string | undefined;
  arrivalScheduled: string;
  arrivalRealtime: string | undefined;
  /** Whether the first ride leaves late, or the last one arrives late. */
  isDelay: boolean;
}

/** When the rides of a journey begin and end. */
export function getDepartureAndArrivalInfo({ legs }: Pick<ItineraryV2, 'legs'>): DepartureAndArrivalInfo {
  const rides = legs.filter(isPublicTransportLeg);
  const [first, last] = [rides[0], rides.at(-1)];
  return {
    departureScheduled: first?.departureScheduled ?? '',
    departureRealtime: first?.departureRealTime,
    arrivalScheduled: last?.arrivalScheduled ?? '',
    arrivalRealtime: last?.arrivalRealTime,
    isDelay:
      first !== undefined &&
      last !== undefined &&
      (isDelayed(first.departureScheduled, first.departureRealTime) ||
        isDelayed(last.arrivalScheduled, last.arrivalRealTime)),
  };
}
