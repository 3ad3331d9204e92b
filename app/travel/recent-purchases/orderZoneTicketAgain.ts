import moment from 'moment-timezone';
import type { BookingDetails } from '../orders/orderRecords';
import { orderZoneTicket } from '../period-products/orderZoneTicket';
import type { PassengerType } from '../period-products/zonePassengers';
import { fetchZoneTicketOffer } from '../period-products/zoneTicketApi';
import type { ExpressPurchaseZoneTicket } from './expressPurchaseZoneTickets';

const mapPassengerTypesToPassenger = (types: PassengerType[]) =>
  types.map((type) => ({ type, extras: [], discount: 'NONE', customerNumber: '' }));

/** A new order of the same ticket, valid from now on. */
export async function orderZoneTicketAgain({
  localOperatorPlaceData: { from, to },
  operatorId,
  passengers,
  selectedViaZoneIds = [],
}: ExpressPurchaseZoneTicket): Promise<BookingDetails> {
  const { products } = await fetchZoneTicketOffer({
    fromPlace: from,
    toPlace: to,
    operatorId,
    validFrom: moment(),
    passengers: mapPassengerTypesToPassenger(passengers),
    // The backend expects this field to be missing, not empty.
    selectedViaZoneIds: selectedViaZoneIds.length > 0 ? selectedViaZoneIds : undefined,
  });
  const [product] = products;
  if (!product) throw new Error('The ticket is no longer sold');
  return orderZoneTicket(product.id, selectedViaZoneIds);
}
