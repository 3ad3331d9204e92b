import {
  convertStringToFormattedTime,
  getLegDurationInMinutes,
} from '../../../../travel/itineraries/formatting/itineraryTimes';
import type { ItineraryV2 } from '../../../../travel/itineraries/itineraryV2';
import type { Leg } from '../../../../travel/legs/Leg';
import { isPublicTransportLeg, isWalkLeg } from '../../../../travel/legs/legPredicates';
import { getModalityTextOrSubmodeText } from '../../../../travel/legs/modalityTexts';
import { calendarTexts as text } from './calendarTexts';

function describeLeg(leg: Leg): string {
  if (isWalkLeg(leg)) {
    const minutes = getLegDurationInMinutes(leg.duration);
    const words = [text('walk'), text('for'), text('circa'), minutes, text('minutes'), text('to'), leg.to.displayName];
    return `${words.join(' ')}\n\n`;
  }
  if (!isPublicTransportLeg(leg)) return '';
  const { from, to, line, branding, submode, mode } = leg;
  const vehicle = `${getModalityTextOrSubmodeText(mode, submode)}  '${line.name}'`;
  const places = [text('from'), from.displayName, text('to'), to.displayName];
  const [start, , end] = places.map((word, index) => (index % 2 ? word : word.toLowerCase()));
  const departure = convertStringToFormattedTime(leg.departureScheduled, from.timezone);
  const arrival = convertStringToFormattedTime(leg.arrivalScheduled, to.timezone);
  return (
    `${vehicle} ${text('with')} ${branding.name}, ${start} ${from.displayName} ${end} ${to.displayName}\n` +
    `${departure} - ${arrival}.\n\n`
  );
}

/** Describes the journey for the notes of a calendar event. */
export const constructTravelDescriptionForCalendar = ({ legs }: Pick<ItineraryV2, 'legs'>): string =>
  `${text('your_journey')}:\n${legs.map(describeLeg).join('')}${text('enjoy_your_ride')}`;
