import moment from 'moment-timezone';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import type { Line } from '../../../core/travel/Line';
import type { ServiceJourneyStop } from '../../../core/travel/ServiceJourney';
import { Submode } from '../../../core/travel/Submode';
import { departuresTexts as text } from '../../departures/departuresTexts';
import { isDelayedAtLeastOneMinute } from '../../travel-planner/api/delays';
import { convertStringToFormattedTime } from '../../travel-planner/formatting/itineraryTimes';
import { getModalityText } from '../../travel-planner/formatting/modalityText';
import type { StopPlaceJourney } from './stopPlaceJourney';

/** Which side of a stop is looked at. */
export const DeparturesOrArrivals = { DEPARTURES: 'DEPARTURES', ARRIVALS: 'ARRIVALS' } as const;

export type DeparturesOrArrivals = (typeof DeparturesOrArrivals)[keyof typeof DeparturesOrArrivals];

export const isDeparture = (side: DeparturesOrArrivals): boolean => side === DeparturesOrArrivals.DEPARTURES;

export const getScheduledTime = (side: DeparturesOrArrivals, stop: ServiceJourneyStop): string =>
  isDeparture(side) ? stop.departureScheduled : stop.arrivalScheduled;

export const getExpectedTime = (side: DeparturesOrArrivals, stop: ServiceJourneyStop): string | undefined =>
  isDeparture(side) ? stop.departureExpected : stop.arrivalExpected;

export const getFormattedScheduledTime = (side: DeparturesOrArrivals, stop: ServiceJourneyStop): string =>
  getFormattedDate(moment(getScheduledTime(side, stop)), DateFormat.Time);

export const getMode = ({ transportMode, transportSubmode }: StopPlaceJourney) =>
  transportSubmode && transportSubmode !== Submode.NONE ? transportSubmode : transportMode;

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
