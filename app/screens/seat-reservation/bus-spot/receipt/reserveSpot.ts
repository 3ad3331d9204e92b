import type { Currency } from '../../../../core/formatting/Currency';
import { inTime } from '../../../../core/lifecycle/inTime';
import { rememberTraveller } from '../../../../core/session/rememberTraveller';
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
  const isStillThere = rememberTraveller();
  const offerIds = segmentOffers.map((one) => checkThatPriceConfigurationExistAndReturnCheapest(one).id);
  const { id } = await createBooking(offerIds, currency);
  try {
    const details = await setTravellerInformationInSpotReservation(id);
    await confirmFreeOrder(toJourneyOrder(details), details.user, confirm);
  } catch (error) {
    deleteUnpaidOrder(id); // others can have the spot
    throw error;
  }
  if (isStillThere()) void showPaidOrderAtHome(id);
}

let current: Promise<void> = Promise.resolve();

/** Each search makes new offers. A browser's forward button leads back to the receipt of an old one. */
const reservations = new WeakMap<ItineraryOffer, Promise<void>>();

/** Takes a spot on each bus of the offer, once; the ticket for it comes to the home screen. */
export function reserveSpot(offer: ItineraryOffer, currency: Currency): Promise<void> {
  current = reservations.get(offer) ?? order(offer, currency);
  reservations.set(offer, current);
  return current;
}

/** Milliseconds that the departures wait for a reservation, which goes on. */
const PATIENCE = 10_000;

/** Whoever leaves while a spot is being reserved would see departures on which they have one already. */
export const whenSpotIsReserved = (): Promise<void> =>
  inTime(
    current.catch(() => {}),
    PATIENCE,
  );
