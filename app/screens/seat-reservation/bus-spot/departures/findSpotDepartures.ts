import moment, { type Moment } from 'moment-timezone';
import type { Currency } from '../../../../core/formatting/Currency';
import { isSameDay } from '../../../../core/formatting/days';
import type { ItineraryV2 } from '../../../../travel/itineraries/itineraryV2';
import { LegMode } from '../../../../travel/legs/LegMode';
import { fetchOffers, mapPassengerToBookingApiPassenger } from '../../../../travel/offers/fetchOffers';
import type { ItineraryOffer } from '../../../../travel/offers/ItineraryOffer';
import { UnSaveablePassengerCategoryType } from '../../../../travel/passengers/PassengerCategory';
import { mapItineraryV2PlaceToSelectablePlace } from '../../../../travel/places/mapItineraryV2PlaceToSelectablePlace';
import type { StationPlace } from '../../../../travel/places/selectablePlace';
import type { SearchContext } from '../../../../travel/search/api/SearchContext';
import { getMomentForDepartureSelection } from '../../../../travel/search/departureSelection';
import { type FetchedPage, fetchPage } from '../../../../travel/search/itinerary-context/fetchPage';
import type { SearchQuery } from '../../../../travel/search/searchQuery';
import { noPromoCode } from '../../../../travel/search-fields/promoCodeState';
import type { SpotReservationStation } from '../SpotReservationStation';

/** The maximum number of planner pages to search for a departure with spots. Enough for a whole day. */
const MOST_PAGES = 15;

export const mapToSelectablePlace = ({ name, location }: SpotReservationStation): StationPlace =>
  mapItineraryV2PlaceToSelectablePlace({ displayName: name, location });

/** The season ticket is only valid on the operator's own buses. */
export const createSpotQuery = (
  from: SpotReservationStation,
  to: SpotReservationStation,
  datetime: Moment,
): SearchQuery => ({
  from: mapToSelectablePlace(from),
  to: mapToSelectablePlace(to),
  searchTime: { type: 'departAfter', datetime },
  filterSelection: { includeModes: [LegMode.BUS], operatorQuery: 'TAVO_ONLY' },
  promoCodeState: noPromoCode,
});

export const isReservable = ({ bookability }: ItineraryOffer): boolean => bookability.type === 'BOOKABLE_TRAVEL_PASS';
export const isAlreadyReserved = ({ bookability }: ItineraryOffer): boolean =>
  bookability.type === 'ALREADY_BOOKED_BY_TRAVEL_PASS';

interface SpotSearch {
  searchQuery: SearchQuery;
  /** The earliest departure. */
  time: Moment;
  searchContext: SearchContext;
  travelPassNumber: string;
  currency: Currency;
}

export interface SpotDepartures {
  page: FetchedPage;
  offers: ItineraryOffer[];
  /** Nothing leaves any more on that day. */
  isDayOver: boolean;
  /** The stops have a bus, but the next one leaves on another day. */
  isForOtherDay: boolean;
}

const getOffers = async (itineraries: ItineraryV2[], { time, travelPassNumber, currency }: SpotSearch) => {
  if (itineraries.length === 0) return [];
  const category = { type: UnSaveablePassengerCategoryType.SpotReservationTicket, travelPassNumber };
  const holder = mapPassengerToBookingApiPassenger({ id: travelPassNumber, categories: [category] }, time);
  const ids = itineraries.map(({ id }) => id);
  return (await fetchOffers(ids, [holder], undefined, currency)).itineraryOffers;
};

const getLastDeparture = (itineraries: ItineraryV2[]): Moment =>
  moment.max(itineraries.map(({ departure }) => moment(departure)));

/** Loads the next departures of the day until one of them can be reserved or is already reserved. */
export async function findSpotDepartures(search: SpotSearch): Promise<SpotDepartures> {
  const { searchQuery, searchContext } = search;
  const itineraries: ItineraryV2[] = [];
  const offers: ItineraryOffer[] = [];
  const day = getMomentForDepartureSelection(searchQuery.searchTime);
  let { time } = search;
  for (let count = 1; ; count += 1) {
    const request = { searchQuery, time, arriveBy: false, searchContext, earliestDeparture: undefined };
    const page = await fetchPage(request);
    if (!page) throw new Error('The stops have no place');
    const ofDay = page.itineraries.filter(({ departure }) => isSameDay(moment(departure), day));
    const found = await getOffers(ofDay, search);
    itineraries.push(...ofDay);
    offers.push(...found);
    const isDayOver = ofDay.length === 0 || ofDay.length < page.itineraries.length;
    if (isDayOver || count === MOST_PAGES || found.some((offer) => isReservable(offer) || isAlreadyReserved(offer))) {
      const isForOtherDay = itineraries.length === 0 && page.itineraries.length > 0;
      return { page: { ...page, itineraries }, offers, isDayOver, isForOtherDay };
    }
    time = getLastDeparture(ofDay).add(1, 'minute');
  }
}
