import { convertStringToFormattedTime } from '../../../travel/itineraries/formatting/itineraryTimes';
import { isDelayedAtLeastOneMinute } from '../../../travel/legs/delays';
import type { Line } from '../../../travel/legs/Line';
import { getModalityText } from '../../../travel/legs/modalityTexts';
import { getModeOrSubmode } from '../../../travel/legs/Submode';
import { departuresTexts as text } from '../departuresTexts';
import { type DeparturesOrArrivals, isDeparture } from './departuresOrArrivals';
import type { StopPlaceJourney } from './stopPlaceJourney';

export const getMode = ({ transportMode, transportSubmode }: StopPlaceJourney) =>
  getModeOrSubmode(transportMode, transportSubmode);

export function getStopPlaceItemLabel(line: Line, isDepartureSide: boolean): string {
  const { name, serviceDestination, serviceDeparture } = line;
  if (isDepartureSide) return serviceDestination ? text('towards')(name, serviceDestination) : name;
  return serviceDeparture ? text('from')(name, serviceDeparture) : name;
}

/** Four lines; each is a sentence or empty. */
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
