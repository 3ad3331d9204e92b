import moment, { type Moment } from 'moment-timezone';
import { isSameDay } from '../../../../core/formatting/days';
import type { ItineraryV2 } from '../../../../travel/itineraries/itineraryV2';
import { isBusLeg } from '../../../../travel/legs/legPredicates';
import type { ItineraryOffer } from '../../../../travel/offers/ItineraryOffer';
import {
  type ItineraryState,
  isSuccessItinerariesState,
} from '../../../../travel/search/itinerary-context/itineraryReducer';
import { isAlreadyReserved, isReservable, type SpotDepartures } from './findSpotDepartures';

/** True if no departure uses a bus, or none of them can be booked. */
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

const hasLeft = ({ departure }: ItineraryV2): boolean => moment(departure).isBefore(moment(), 'minute');

/** Departures that have spots to reserve and haven't left yet. */
export const getBookableDepartures = (offers: ItineraryOffer[], departures: ItineraryV2[]): ItineraryV2[] => {
  const reservable = new Set(offers.filter(isReservable).map(({ itineraryId }) => itineraryId));
  return departures.filter((departure) => reservable.has(departure.id) && !hasLeft(departure));
};

interface FoundDepartures extends Pick<SpotDepartures, 'isDayOver' | 'isForOtherDay'> {
  itineraryState: ItineraryState;
  offers: ItineraryOffer[];
  day: Moment;
}

/** What a season ticket can reserve on the buses of a day. */
export function getWhatIsBookable({ itineraryState, offers, day, isDayOver, isForOtherDay }: FoundDepartures) {
  const departures = getExistingItineraries(itineraryState);
  const bookableDepartures = getBookableDepartures(offers, departures);
  return {
    bookableDepartures,
    isAlreadyBooked: hasAlreadyBookedByTravelPass(offers, departures, day),
    hasNoBookableDepartures: hasNoValidDepartures(offers, departures) || (bookableDepartures.length === 0 && isDayOver),
    /** The stops have buses, but none of them leaves any more on that day. */
    isAfterLastBus: isDayOver && departures.every(hasLeft) && (departures.length > 0 || isForOtherDay),
  };
}
