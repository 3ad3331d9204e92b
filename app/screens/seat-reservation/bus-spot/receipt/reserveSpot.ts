import type { Currency } from '../../../../core/formatting/Currency';
import { waitAtMost } from '../../../../core/lifecycle/waitAtMost';
import { createSameTravellerCheck } from '../../../../core/session/createSameTravellerCheck';
import type { ItineraryOffer } from '../../../../travel/offers/ItineraryOffer';
import { checkThatPriceConfigurationExistAndReturnCheapest } from '../../../../travel/orders/cheapestPriceConfiguration';
import { deleteUnpaidOrder, toJourneyOrder } from '../../../../travel/orders/keptOrders';
import { createBooking, setTravellerInformationInSpotReservation } from '../../../../travel/orders/orderApi';
import type { OrderUserInfo } from '../../../../travel/orders/orderRecords';
import { showPaidOrderAtHome } from '../../../../travel/trips/after-purchase/showPaidOrderAtHome';
import { confirmSpotReservation } from '../../../payment/api/paymentApi';
import { confirmFreeOrder } from '../../../payment/outcome/confirmFreeOrder';

const confirm = (orderId: string, orderUserInfo: OrderUserInfo) =>
  confirmSpotReservation(orderId, { pickupType: 'MOBILE', orderUserInfo });

async function order({ segmentOffers }: ItineraryOffer, currency: Currency): Promise<void> {
  const isStillThere = createSameTravellerCheck();
  const offerIds = segmentOffers.map((one) => checkThatPriceConfigurationExistAndReturnCheapest(one).id);
  const { id } = await createBooking(offerIds, currency);
  try {
    const details = await setTravellerInformationInSpotReservation(id);
    await confirmFreeOrder(toJourneyOrder(details), details.user, confirm);
  } catch (error) {
    deleteUnpaidOrder(id); // so that others can have the spot
    throw error;
  }
  if (isStillThere()) void showPaidOrderAtHome(id);
}

let current: Promise<void> = Promise.resolve();

/** Reservations by offer. A browser's "forward" button can reopen the receipt, which must not reserve again. */
const reservations = new WeakMap<ItineraryOffer, Promise<void>>();

/** Reserves a spot on each bus of the offer, only once. The ticket appears on the home screen. */
export function reserveSpot(offer: ItineraryOffer, currency: Currency): Promise<void> {
  current = reservations.get(offer) ?? order(offer, currency);
  reservations.set(offer, current);
  return current;
}

/** Milliseconds that the departures wait for a reservation. It continues after that. */
const PATIENCE = 10_000;

/** Wait for this before loading departures. Otherwise they could look free although a spot is just being reserved. */
export const whenSpotIsReserved = (): Promise<void> =>
  waitAtMost(
    current.catch(() => {}),
    PATIENCE,
  );
