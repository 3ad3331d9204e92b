import moment from 'moment-timezone';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { convertStringToFormattedTime } from '../../../travel/itineraries/formatting/itineraryTimes';
import { isDelayedAtLeastOneMinute } from '../../../travel/legs/delays';
import type { Line } from '../../../travel/legs/Line';
import { getModalityText } from '../../../travel/legs/modalityTexts';
import type { ServiceJourneyStop } from '../../../travel/legs/ServiceJourney';
import { getModeOrSubmode } from '../../../travel/legs/Submode';
import { departuresTexts as text } from '../departuresTexts';
import type { StopPlaceJourney } from './stopPlaceJourney';

/** Which side of a stop is looked at. */
export const DeparturesOrArrivals = { DEPARTURES: 'DEPARTURES', ARRIVALS: 'ARRIVALS' } as const;

export type DeparturesOrArrivals = (typeof DeparturesOrArrivals)[keyof typeof DeparturesOrArrivals];

export const isDeparture = (side: DeparturesOrArrivals): boolean => side === DeparturesOrArrivals.DEPARTURES;

export const getScheduledTime = (side: DeparturesOrArrivals, stop: ServiceJourneyStop): string =>
  isDeparture(side) ? stop.departureScheduled : stop.arrivalScheduled;

export const getExpectedTime = (side: DeparturesOrArrivals, stop: ServiceJourneyStop): string | undefined =>
  isDeparture(side) ? stop.departureExpected : stop.arrivalExpected;

/** Where a run calls at a stop, or -1. A line that goes in a circle comes by twice: then the time tells which call is meant. */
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

export const getMode = ({ transportMode, transportSubmode }: StopPlaceJourney) =>
  getModeOrSubmode(transportMode, transportSubmode);

export function getStopPlaceItemLabel(line: Line, isDepartureSide: boolean): string {
  const { name, serviceDestination, serviceDeparture } = line;
  if (isDepartureSide) return serviceDestination ? text('towards')(name, serviceDestination) : name;
  return serviceDeparture ? text('from')(name, serviceDeparture) : name;
}

/** Four lines, each a sentence or empty. */
export function getAccessibilityLabel(
  journey: StopPlaceJourney,
  side: DeparturesOrArrivals,
  platform?: string,
  hasDetails = false,
): string {
  const { scheduledTime, realTime, timezone, line } = journey;
  const time = isDelayedAtLeastOneMinute(scheduledTime, realTime) ? realTime : scheduledTime;
  return [
    `${getModalityText(getMode(journey))} ${text('with')} ${getStopPlaceItemLabel(line, isDeparture(side))}.`,
    platform ? `${platform}.` : '',
    `${text(isDeparture(side) ? 'departure_at' : 'arrival_at')} ${convertStringToFormattedTime(time, timezone)}.`,
    hasDetails ? `${text('show_details')}.` : '',
  ].join('\n');
}
