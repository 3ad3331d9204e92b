import {
  getDateHoursAndMinutesAccessibilityLabel,
  getDurationString,
} from '../../../../travel/itineraries/formatting/itineraryTimes';
import type { ItineraryV2 } from '../../../../travel/itineraries/itineraryV2';
import { getDisplayTextForDeparturePlatform } from '../../../../travel/legs/getDisplayTextForDeparturePlatform';
import { isFullyCancelled } from '../../../../travel/legs/itineraryPredicates';
import type { PublicTransportLeg } from '../../../../travel/legs/Leg';
import { isPublicTransportLeg, isWalkLeg } from '../../../../travel/legs/legPredicates';
import { getModalityTextOrSubmodeText } from '../../../../travel/legs/modalityTexts';
import { searchResultTexts as text } from '../searchResultTexts';

/** For example "Tog med Tavo fra Oslo S · Spor 4". */
export function getFirstLegDepartureText(leg: PublicTransportLeg): string {
  const { platform, description, displayName } = leg.from;
  const place = platform ? `· ${getDisplayTextForDeparturePlatform(leg.mode, platform)}` : (description ?? '');
  const mode = getModalityTextOrSubmodeText(leg.mode, leg.submode);
  return [mode, text('with'), leg.branding.name, text('from').toLowerCase(), displayName, place].join(' ');
}

/** The line of the first vehicle, which may come after a walk. */
export function getFirstTransportDepartureText({ legs }: ItineraryV2): string {
  const leg = legs.slice(0, 2).find((one) => !isWalkLeg(one));
  return leg && isPublicTransportLeg(leg) ? getFirstLegDepartureText(leg) : '';
}

export function getItineraryDetailsAccessibilityLabel(itinerary: ItineraryV2, price: string): string {
  const { days, hours, minutes } = itinerary.totalDuration;
  const departure = `${text('from')} ${getDateHoursAndMinutesAccessibilityLabel(itinerary.departure)}`;
  const arrival = `${text('to')} ${getDateHoursAndMinutesAccessibilityLabel(itinerary.arrival)}`;
  const duration = `${text('duration')} ${getDurationString(days, hours, minutes)}`;
  // Screen readers don't announce that a time is struck through.
  const cancelled = isFullyCancelled(itinerary) ? ` ${text('cancelled')}.` : '';
  return `${departure} ${arrival}.${cancelled} ${duration}. ${getFirstTransportDepartureText(itinerary)}. ${price}.`;
}
