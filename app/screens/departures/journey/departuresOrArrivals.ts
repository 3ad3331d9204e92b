import moment from 'moment-timezone';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import type { ServiceJourneyStop } from '../../../travel/legs/ServiceJourney';

export const DeparturesOrArrivals = { DEPARTURES: 'DEPARTURES', ARRIVALS: 'ARRIVALS' } as const;

export type DeparturesOrArrivals = (typeof DeparturesOrArrivals)[keyof typeof DeparturesOrArrivals];

export const isDeparture = (side: DeparturesOrArrivals): boolean => side === DeparturesOrArrivals.DEPARTURES;

export const getScheduledTime = (side: DeparturesOrArrivals, stop: ServiceJourneyStop): string =>
  isDeparture(side) ? stop.departureScheduled : stop.arrivalScheduled;

export const getExpectedTime = (side: DeparturesOrArrivals, stop: ServiceJourneyStop): string | undefined =>
  isDeparture(side) ? stop.departureExpected : stop.arrivalExpected;

/** The index of the stop in the run, or -1. Circular lines stop there twice, so the time decides. */
export function findCall(
  stops: ServiceJourneyStop[],
  code: string,
  side: DeparturesOrArrivals,
  scheduledTime = '',
): number {
  const isAtStop = ({ id }: ServiceJourneyStop) => id === code;
  const time = Date.parse(scheduledTime);
  const meant = stops.findIndex((stop) => isAtStop(stop) && Date.parse(getScheduledTime(side, stop)) === time);
  return meant < 0 ? stops.findIndex(isAtStop) : meant;
}

export const getFormattedScheduledTime = (side: DeparturesOrArrivals, stop: ServiceJourneyStop): string =>
  getFormattedDate(moment(getScheduledTime(side, stop)), DateFormat.Time);
