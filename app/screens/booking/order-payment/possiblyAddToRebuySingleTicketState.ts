/*
 * Decides whether a paid order is worth offering again, and hands a ticket to the callback if so.
 * The conditions come first and return silently: one leg, one passenger, a search with itineraries
 * and public transport, then either a ladderfare purchase or a listed authority outside the
 * long-distance lines. After that, both stops become search queries, with names and references
 * from the booking. The caller gets no sign of whether a ticket was added.
 */
import moment from 'moment-timezone';
import type { AppRegion } from '../../../core/texts/AppRegion';
import type { LegMode } from '../../../travel/legs/LegMode';
import type { BookedStopPlace, OriginalLeg } from '../../../travel/legs/OriginalItinerary';
import { isPublicTransportOriginalLeg, mapOriginalLegModeToLegMode } from '../../../travel/legs/originalLegs';
import type { SearchQueryPlace } from '../../../travel/legs/SearchQueryDecoder';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import { getLegsOnOrder } from '../../../travel/orders/segments';
import type { Passenger } from '../../../travel/passengers/Passenger';
import { mapItineraryV2PlaceToSelectablePlace } from '../../../travel/places/mapItineraryV2PlaceToSelectablePlace';
import type { SelectablePlace } from '../../../travel/places/selectablePlace';
import type { ItineraryState } from '../../../travel/search/itinerary-context/itineraryReducer';
import { mapToSearchQuery } from './mapToSearchQuery';

/** A single ticket that the traveller may want again. */
export interface BoughtSingleTicket {
  from: SearchQueryPlace;
  to: SearchQueryPlace;
  passengers: Passenger[];
  region: AppRegion;
  wasLadderfarePurchase: boolean;
  /**
   * ISO 8601 in local time with its offset, without milliseconds.
   */
  timeOfPurchase: string;
  mode: LegMode;
}

/** Single tickets of these authorities can be bought again with one press. */
export const REBUY_SINGLE_TICKET_AUTHORITIES = [
  'QRG:Authority:QRT',
  'QRX:Authority:1',
  'GJB:Authority:GJB',
  'QRB:Authority:1',
  'FLB:Authority:FLB',
];

const LONG_DISTANCE_LINES = {
  Bergensbanen: 'QRG:Line:41',
  Sørlandsbanen: 'GOA:Line:50',
  SJNordOsloTrondheim: 'SJN:Line:21',
  SJNordTrondheimBodø: 'SJN:Line:71',
};

/**
 * A leg without a service line id doesn't count as long-distance.
 */
const isLongDistanceTrain = (leg: OriginalLeg): boolean =>
  isPublicTransportOriginalLeg(leg) && Object.values(LONG_DISTANCE_LINES).includes(leg.line.serviceLineId ?? '');

/** Remembers a paid journey of one ride and one traveller for another purchase, unless people rarely repeat it. */
export async function possiblyAddToRebuySingleTicketState(
  itineraryState: ItineraryState,
  bookingDetails: Pick<BookingDetails, 'journeys'>,
  passengers: Passenger[],
  addRebuySingleTicket: (ticket: BoughtSingleTicket) => void,
  region: AppRegion,
  wasLadderfarePurchase: boolean,
): Promise<void> {
  const [booked, ...others] = getLegsOnOrder(bookingDetails);
  if (!booked || others.length > 0 || passengers.length !== 1 || itineraryState.type !== 'has-itineraries') return;
  const leg = booked.originalLeg;
  if (!isPublicTransportOriginalLeg(leg)) return;
  // An 'QRG:Authority:QRT' leg on 'QRG:Line:10' passes, while one on 'QRG:Line:41' doesn't.
  const isOfAuthority = REBUY_SINGLE_TICKET_AUTHORITIES.includes(leg.authority?.id ?? '') && !isLongDistanceTrain(leg);
  if (!wasLadderfarePurchase && !isOfAuthority) return;
  // A journey opened from the home screen isn't in the last search.
  const wasSearched = itineraryState.itineraries.some(
    ({ id }) => id === bookingDetails.journeys[0]?.originalItinerary.id,
  );
  const { searchQuery } = itineraryState.currentQueryParams;
  // The searched place is preferred for its position, as it is where the traveller wanted to start
  // or end, which can be away from the stop.
  const toQuery = ({ displayName, externalReferences, location }: BookedStopPlace, searched: SelectablePlace) => {
    const place = wasSearched ? searched : mapItineraryV2PlaceToSelectablePlace({ displayName, location });
    return mapToSearchQuery(place, displayName, externalReferences);
  };
  try {
    // If either place has no position, the pair rejects and no ticket is added, so one with a
    // single end can't arise.
    const [from, to] = await Promise.all([toQuery(leg.from, searchQuery.from), toQuery(leg.to, searchQuery.to)]);
    const timeOfPurchase = moment().format();
    const mode = mapOriginalLegModeToLegMode(leg.mode);
    addRebuySingleTicket({ from, to, passengers, region, wasLadderfarePurchase, timeOfPurchase, mode });
  } catch {
    // The purchase is complete even if this fails.
  }
}
