import moment from 'moment-timezone';
import { Currency } from '../../../core/formatting/Currency';
import type { UserProfile } from '../../../core/session/UserProfile';
import type { AppRegion } from '../../../core/texts/AppRegion';
import { isSweden } from '../../../core/texts/appRegionState';
import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';
import { isCancelled } from '../../../travel/legs/itineraryPredicates';
import { isPublicTransportLeg } from '../../../travel/legs/legPredicates';
import { fetchOffers, mapPassengerToBookingApiPassenger } from '../../../travel/offers/fetchOffers';
import { getBookableItineraryOffer, type ItineraryOffer } from '../../../travel/offers/ItineraryOffer';
import { checkThatPriceConfigurationExistAndReturnCheapest } from '../../../travel/orders/cheapestPriceConfiguration';
import { deleteUnpaidOrder } from '../../../travel/orders/keptOrders';
import { bookItinerary, createBooking, setTravellerInformation } from '../../../travel/orders/orderApi';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import type { RebuySingleTicket } from '../../../travel/recent-purchases/rebuySingleTickets';
import { fetchTravelSuggestions } from '../../../travel/search/api/fetchTravelSuggestions';
import { SearchContext } from '../../../travel/search/api/SearchContext';

export interface RebuyOrder {
  bookingDetails: BookingDetails;
  itinerary: ItineraryV2;
}

/** The only operator in Sweden whose trains give this discount. */
const OPERATOR_IN_SWEDEN = 'Tavo Norrtåg';

const getCurrency = (region: AppRegion): Currency => (isSweden(region) ? Currency.SEK : Currency.NOK);

const isOnlyByDiscountedTrain = ({ legs }: ItineraryV2): boolean =>
  legs.every((leg) => isPublicTransportLeg(leg) && leg.operator.name === OPERATOR_IN_SWEDEN);

async function findNextDeparture({ from, to, mode }: RebuySingleTicket, region: AppRegion): Promise<ItineraryV2> {
  const filter = { operatorQuery: 'TAVO_ONLY', includeModes: [mode] };
  const { suggestions } = await fetchTravelSuggestions(
    from,
    to,
    moment(),
    false,
    filter,
    SearchContext.REPEAT_PURCHASE,
  );
  const next = suggestions.find(
    (journey) => !isCancelled(journey) && (!isSweden(region) || isOnlyByDiscountedTrain(journey)),
  );
  if (!next) throw new Error('Rebuy single ticket: Failed to fetch travel suggestions');
  return next;
}

async function findOffer(
  { id }: ItineraryV2,
  { passengers, wasLadderfarePurchase }: RebuySingleTicket,
  region: AppRegion,
): Promise<ItineraryOffer> {
  const now = moment();
  const travellers = passengers.map((passenger) => mapPassengerToBookingApiPassenger(passenger, now));
  const answer = await fetchOffers([id], travellers, undefined, getCurrency(region), false, wasLadderfarePurchase);
  const [offer] = answer.itineraryOffers;
  // If a journey is sold out, the order would be empty and cost nothing.
  if (!offer || getBookableItineraryOffer(offer).segmentOffers.length === 0) {
    throw new Error('Rebuy single ticket: Failed to fetch offers');
  }
  return offer;
}

/** Adds the traveller's name and contact data, which the order requires. */
async function tellTraveller(
  { id, travellers }: BookingDetails,
  profile: UserProfile | undefined,
): Promise<BookingDetails> {
  const [traveller] = travellers ?? [];
  if (!profile || !traveller) throw new Error('Rebuy single ticket: Failed to create booking');
  const { firstName, lastName, email, phoneNumber } = profile;
  const fullName = `${firstName} ${lastName}`.trim();
  return setTravellerInformation(id, [
    {
      id: traveller.id,
      mainTraveller: true,
      ...(fullName && { fullName }),
      email,
      phoneNumber: { countryCode: phoneNumber?.countryCode, nationalNumber: phoneNumber?.nationalNumber },
    },
  ]);
}

/**
 * Orders the same ticket for the next departure, at the lowest price for each segment. Resolves with null, without an
 * order, if `mayOrder` says no. Deletes an order that can't be completed.
 */
export async function createRebuySingleTicketOrder(
  rebuyItem: RebuySingleTicket,
  region: AppRegion,
  profile: UserProfile | undefined,
  mayOrder: (itinerary: ItineraryV2, offer: ItineraryOffer) => Promise<boolean> = async () => true,
): Promise<RebuyOrder | null> {
  const itinerary = await findNextDeparture(rebuyItem, region);
  const offer = await findOffer(itinerary, rebuyItem, region);
  const priceIds = getBookableItineraryOffer(offer).segmentOffers.map(
    (segment) => checkThatPriceConfigurationExistAndReturnCheapest(segment).id,
  );
  if (!(await mayOrder(itinerary, offer))) return null;
  const { id } = await createBooking(priceIds, getCurrency(region));
  try {
    return { bookingDetails: await tellTraveller(await bookItinerary(id), profile), itinerary };
  } catch (error) {
    deleteUnpaidOrder(id);
    throw error;
  }
}
