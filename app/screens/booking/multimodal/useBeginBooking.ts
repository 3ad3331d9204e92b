import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { useAlertState } from '../../../components/dialogs/useAlertState';
import { Currency } from '../../../core/formatting/Currency';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { MultiModalBookingStackRoute } from '../../../core/navigation/routes/MultiModalBookingStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useIsAppRegionSweden } from '../../../core/texts/appRegionState';
import type { ItineraryOffer } from '../../../travel/offers/ItineraryOffer';
import { useBookingContext } from '../../../travel/orders/BookingContextProvider';
import { checkThatPriceConfigurationExistAndReturnCheapest } from '../../../travel/orders/cheapestPriceConfiguration';
import { deleteUnpaidOrder } from '../../../travel/orders/keptOrders';
import { createBooking, getBookingDetails } from '../../../travel/orders/orderApi';
import { useTravelPlannerPassengers } from '../../../travel/passengers/planner-passengers/useTravelPlannerPassengers';
import { useOfferRefusal } from '../useOfferRefusal';
import { bookingTexts } from './bookingTexts';
import { needsConfiguration } from './needsConfiguration';
import { trackIfZoneTicketOrder } from './trackIfZoneTicketOrder';

/** Milliseconds in which the next screen covers the button. */
const COVERED = 1000;

/** Orders the cheapest tickets of some offers, and opens the first step that has something to ask. */
export function useBeginBooking() {
  const navigation = useNavigation();
  const isSweden = useIsAppRegionSweden();
  const party = useTravelPlannerPassengers();
  const { initiateBookingContext, leaveBooking } = useBookingContext();
  const { showAlert } = useAlertState();
  const forgetRefused = useOfferRefusal();
  const [isBeginning, setIsBeginning] = useState(false);
  const newest = useRef<object>(undefined);
  // Whoever leaves while the order is being made doesn't want it.
  useFocusEffect(
    useCallback(
      () => () => {
        newest.current = undefined;
      },
      [],
    ),
  );

  const beginBooking = async (itineraryOffers: ItineraryOffer[]): Promise<void> => {
    if (newest.current) return;
    const attempt = {};
    newest.current = attempt;
    setIsBeginning(true);
    leaveBooking(); // an earlier order holds the same seats
    let id: string | undefined;
    try {
      const segmentOffers = itineraryOffers.flatMap((offer) => offer.segmentOffers);
      const offerIds = segmentOffers.map((one) => checkThatPriceConfigurationExistAndReturnCheapest(one).id);
      id = (await createBooking(offerIds, isSweden ? Currency.SEK : Currency.NOK)).id;
      const booking = newest.current === attempt ? await getBookingDetails(id) : undefined;
      if (!booking || newest.current !== attempt) {
        deleteUnpaidOrder(id);
        return;
      }
      if (booking.journeys.length === 0) throw new Error('Journey in BookingDetails is an empty array');
      initiateBookingContext(booking, party);
      if (needsConfiguration(booking, segmentOffers)) {
        const params = { itineraryOffers, initialSegmentIndex: 0, journeyIndex: 0 };
        open(MultiModalBookingStackRoute.PRICE_CONFIGURATION, params);
      } else {
        trackIfZoneTicketOrder(booking);
        open(MultiModalBookingStackRoute.ORDER_SUMMARY, { itineraryOffers });
      }
    } catch (error) {
      forgetRefused(error, itineraryOffers);
      if (id !== undefined) deleteUnpaidOrder(id);
      if (newest.current === attempt) {
        showAlert({ defaultText: bookingTexts('initiate_order_failed_generic_message'), error });
      }
    } finally {
      setTimeout(() => {
        if (newest.current === attempt) newest.current = undefined;
        setIsBeginning(false);
      }, COVERED);
    }
  };
  const open = (screen: MultiModalBookingStackRoute, params: object) =>
    navigation.navigate(MainAppRoute.MULTIMODAL_BOOKING_STACK, { screen, params });
  return { beginBooking, isBeginning };
}
