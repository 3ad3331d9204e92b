import moment, { type Moment } from 'moment-timezone';
import { isSameDay } from '../../../../core/formatting/days';
import type { ItineraryV2 } from '../../../../travel/itineraries/itineraryV2';
import { isBusLeg } from '../../../../travel/legs/legPredicates';
import type { ItineraryOffer } from '../../../../travel/offers/ItineraryOffer';
import {
  type ItineraryState,
  isSuccessItinerariesState,
} from '../../../../travel/search/itinerary-context/itineraryReducer';
import { isAlreadyReserved, isReservable } from './findSpotDepartures';

/** Without a bus, or without an offer for any of them. */
export const hasNoValidDepartures = (offers: ItineraryOffer[], departures: ItineraryV2[]): boolean =>
  !departures.some(({ legs }) => legs.some(isBusLeg)) ||
  offers.every(({ bookability }) => bookability.type === 'NOT_BOOKABLE');

/** Whether the ticket has a spot on that day in this direction. */
export const hasAlreadyBookedByTravelPass = (
  offers: ItineraryOffer[],
  departures: ItineraryV2[],
  day: Moment,
): boolean =>
  offers
    .filter(isAlreadyReserved)
    .some((offer) =>
      departures.some(({ id, departure }) => id === offer.itineraryId && isSameDay(moment(departure), day)),
    );

export const getExistingItineraries = (state: ItineraryState): ItineraryV2[] =>
  isSuccessItinerariesState(state) ? state.itineraries : [];

/** Those on which a spot can be had, and that haven't left. */
export const getBookableDepartures = (offers: ItineraryOffer[], departures: ItineraryV2[]): ItineraryV2[] => {
  const reservable = new Set(offers.filter(isReservable).map(({ itineraryId }) => itineraryId));
  return departures.filter(
    ({ id, departure }) => reservable.has(id) && !moment(departure).isBefore(moment(), 'minute'),
  );
};

interface FoundDepartures {
  itineraryState: ItineraryState;
  offers: ItineraryOffer[];
  day: Moment;
  isDayOver: boolean;
}

/** What the season ticket gets on the buses of a day. */
export function getWhatIsBookable({ itineraryState, offers, day, isDayOver }: FoundDepartures) {
  const departures = getExistingItineraries(itineraryState);
  const bookableDepartures = getBookableDepartures(offers, departures);
  return {
    bookableDepartures,
    isAlreadyBooked: hasAlreadyBookedByTravelPass(offers, departures, day),
    hasNoBookableDepartures: hasNoValidDepartures(offers, departures) || (bookableDepartures.length === 0 && isDayOver),
  };
}
