import moment, { type Moment } from 'moment-timezone';
import { createAnalyticsEvents } from '../../../../core/analytics/createAnalyticsEvents';
import { groupBy } from '../../../../core/decoding/groupBy';
import { getDayOrFormattedDate } from '../../../../core/formatting/days';
import type { ItineraryV2 } from '../../../../travel/itineraries/itineraryV2';
import type { PublicTransportLeg } from '../../../../travel/legs/Leg';
import type { ItineraryLegAlternative } from './legAlternativesApi';

const analyticsEvents = createAnalyticsEvents('TP_CHANGE_TO_ALTERNATIVE_DEPARTURE');

type Departure = Pick<PublicTransportLeg, 'departureScheduled' | 'departureRealTime'>;

export const getDepartureTimeOfLeg = ({ departureScheduled, departureRealTime }: Departure): Moment =>
  moment(departureRealTime || departureScheduled);

export const alternativeDepartureIsEarlierDepartureThanOriginal = (leg: Departure, alternative: Departure): boolean =>
  getDepartureTimeOfLeg(alternative).isBefore(getDepartureTimeOfLeg(leg));

/** The last departure before the leg's own, then the ones after it. */
export function getMinimizedListOfAlternatives(
  alternatives: ItineraryLegAlternative[],
  maxCount: number,
  leg: Departure,
): ItineraryLegAlternative[] {
  if (alternatives.length < maxCount) return alternatives;
  const isEarlier = (one: ItineraryLegAlternative) => alternativeDepartureIsEarlierDepartureThanOriginal(leg, one.leg);
  const latestEarlier = alternatives.findLast(isEarlier);
  const others = alternatives.filter((one) => !isEarlier(one));
  return latestEarlier ? [latestEarlier, ...others.slice(0, maxCount - 1)] : others.slice(0, maxCount);
}

export interface AlternativesSection {
  title: string;
  data: ItineraryLegAlternative[];
}

/** By day, according to the timetable. */
export function createSections(alternatives: ItineraryLegAlternative[]): AlternativesSection[] {
  const days = groupBy(alternatives, ({ leg }) => getDayOrFormattedDate(moment(leg.departureScheduled)));
  return [...days].map(([title, data]) => ({ title, data }));
}

export function trackAlternativeDepartureChosen(
  { legs }: ItineraryV2,
  leg: PublicTransportLeg,
  alternative: ItineraryLegAlternative,
): void {
  analyticsEvents.TP_CHANGE_TO_ALTERNATIVE_DEPARTURE({
    isEarlierDepartureThanOriginal: alternativeDepartureIsEarlierDepartureThanOriginal(leg, alternative.leg),
    legNumberInItinerary: `${legs.findIndex(({ id }) => id === leg.id) + 1}/${legs.length}`,
  });
}
