import moment from 'moment-timezone';
import type {
  BookedStopPlace,
  OriginalItinerary,
  OriginalLeg,
  PublicTransportOriginalLeg,
} from '../legs/OriginalItinerary';
import { getFirstAndLastLeg, isPublicTransportOriginalLeg } from '../legs/originalLegs';
import { hasSeatMap } from '../offers/hasSeatMap';
import type { SegmentOffers } from '../offers/SegmentOffers';
import type { BookedLeg, BookedSegment } from './journeyRecords';
import { productIsZoneTicket } from './orderedProduct';
import type { BookingDetails } from './orderRecords';
import { orderTexts } from './orderTexts';

type OrderWithJourneys = Pick<BookingDetails, 'journeys'>;

/** Sorted by departure. */
export const getLegsFromLegIds = <Leg extends { id: string; departureScheduled: string }>(
  legIds: string[],
  legs: Leg[],
): Leg[] =>
  legs
    .filter(({ id }) => legIds.includes(id))
    .sort((one, other) => moment(one.departureScheduled).diff(other.departureScheduled));

/** Walks and transfers have no stops. */
export function getFromAndToStop({ originalLeg }: Pick<BookedLeg, 'originalLeg'>): {
  from?: BookedStopPlace;
  to?: BookedStopPlace;
} {
  return isPublicTransportOriginalLeg(originalLeg) ? { from: originalLeg.from, to: originalLeg.to } : {};
}

export function getTotalPriceWithFromString(showFrom: boolean, price?: string): string {
  if (!price) return '';
  return showFrom ? `${orderTexts('from').toLowerCase()} ${price}` : price;
}

/** Whether the traveller can choose anything for this segment. */
export function segmentIsActionable(
  offer?: Pick<SegmentOffers, 'priceConfigurations'>,
  segment?: Pick<BookedSegment, 'legs'>,
): boolean {
  if (!offer || !segment) return false;
  return (
    offer.priceConfigurations.length > 1 ||
    segment.legs.some(
      ({ availableAccommodations }) => availableAccommodations.length > 1 || availableAccommodations.some(hasSeatMap),
    )
  );
}

export const getPublicTransportLeg = ({ legs }: Pick<OriginalItinerary, 'legs'>): PublicTransportOriginalLeg[] =>
  legs.filter(isPublicTransportOriginalLeg);

export function getStationPairFromItinerary(itinerary?: Pick<OriginalItinerary, 'legs'>) {
  const { first, last } = getFirstAndLastLeg(itinerary ? getPublicTransportLeg(itinerary) : []);
  return { fromDisplayName: first?.from.displayName ?? '', toDisplayName: last?.to.displayName ?? '' };
}

export const getLegsOnOrder = ({ journeys }: OrderWithJourneys): BookedLeg[] =>
  journeys.flatMap(({ segments }) => segments).flatMap(({ legs }) => legs);

export const getLegsOnOptionalOrder = (order?: OrderWithJourneys): BookedLeg[] | undefined =>
  order && getLegsOnOrder(order);

export const hasAddonsOnOrder = (order: OrderWithJourneys): boolean =>
  getLegsOnOrder(order).some(({ availableLegAddons }) => availableLegAddons.length > 0);

export const getLegsForOutboundAndReturn = (order?: OrderWithJourneys): { journeyId: string; legs: OriginalLeg[] }[] =>
  (order?.journeys ?? []).map((journey) => ({
    journeyId: journey.id,
    legs: getLegsOnOrder({ journeys: [journey] }).map(({ originalLeg }) => originalLeg),
  }));

export function isSeasonTicketBookingDetails({ periodTickets }: Pick<BookingDetails, 'periodTickets'>): boolean {
  const [product] = periodTickets;
  return product !== undefined && !productIsZoneTicket(product);
}
