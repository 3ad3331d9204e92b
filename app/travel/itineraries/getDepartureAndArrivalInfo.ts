import type { Leg } from '../legs/Leg';
import { isPublicTransportLeg } from '../legs/legPredicates';
import { isDelayed } from './formatting/itineraryTimes';

export interface DepartureAndArrivalInfo {
  /** Empty when nothing is ridden. */
  departureScheduled: string;
  departureRealtime: string | undefined;
  arrivalScheduled: string;
  arrivalRealtime: string | undefined;
  isDelay: boolean;
}

/** When the first vehicle leaves and the last one arrives, and whether either is late. */
export function getDepartureAndArrivalInfo({ legs }: { legs: Leg[] }): DepartureAndArrivalInfo {
  const rides = legs.filter(isPublicTransportLeg);
  const [first, last] = [rides[0], rides.at(-1)];
  const departureScheduled = first?.departureScheduled ?? '';
  const arrivalScheduled = last?.arrivalScheduled ?? '';
  return {
    departureScheduled,
    departureRealtime: first?.departureRealTime,
    arrivalScheduled,
    arrivalRealtime: last?.arrivalRealTime,
    isDelay:
      isDelayed(departureScheduled, first?.departureRealTime) || isDelayed(arrivalScheduled, last?.arrivalRealTime),
  };
}
