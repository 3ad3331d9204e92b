/*
 * Turns offers into an order and navigates to the price configuration or, if needsConfiguration
 * finds nothing to ask, to the order summary. The ref `newest` holds a token for the running
 * attempt: it blocks a second press, and once the screen loses focus it no longer matches, which
 * marks the attempt as unwanted. The previous order is left before the new one is made, and the
 * new one enters the booking context before any navigation.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { MultiModalBookingStackRoute } from '../../../core/navigation/routes/MultiModalBookingStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useIsAppRegionSweden } from '../../../core/texts/appRegionState';
import type { ItineraryOffer } from '../../../travel/offers/ItineraryOffer';
import { useBookingContext } from '../../../travel/orders/BookingContextProvider';
import { checkThatPriceConfigurationExistAndReturnCheapest } from '../../../travel/orders/cheapestPriceConfiguration';
import { useTravelPlannerPassengers } from '../../../travel/passengers/planner-passengers/useTravelPlannerPassengers';
import { makeOrder } from '../makeOrder';
import { useShowOrderCreationFailure } from '../useShowOrderCreationFailure';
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
  const showOrderCreationFailure = useShowOrderCreationFailure();
  const [isBeginning, setIsBeginning] = useState(false);
  const newest = useRef<object>(undefined);
  // A traveller who leaves while the order is being made doesn't want it.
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
    // Only the identity of this object counts, so no two attempts are equal.
    const attempt = {};
    // Set in the same tick as the press; the state below takes effect only with the next render,
    // too late for a quick second press.
    newest.current = attempt;
    setIsBeginning(true);
    const isWanted = () => newest.current === attempt;
    leaveBooking(); // an earlier order holds the same seats
    try {
      const segmentOffers = itineraryOffers.flatMap((offer) => offer.segmentOffers);
      const offerIds = segmentOffers.map((one) => checkThatPriceConfigurationExistAndReturnCheapest(one).id);
      const booking = await makeOrder(offerIds, isSweden, isWanted);
      if (!booking) return;
      initiateBookingContext(booking, party);
      // Ends in the catch below, which also leaves the order that was just put in the context.
      if (booking.journeys.length === 0) throw new Error('Journey in BookingDetails is an empty array');
      if (needsConfiguration(booking, segmentOffers)) {
        const params = { itineraryOffers, initialSegmentIndex: 0, journeyIndex: 0 };
        open(MultiModalBookingStackRoute.PRICE_CONFIGURATION, params);
      } else {
        trackIfZoneTicketOrder(booking);
        open(MultiModalBookingStackRoute.ORDER_SUMMARY, { itineraryOffers });
      }
    } catch (error) {
      // An attempt that is no longer wanted must not touch the context, which a newer one may be
      // using.
      if (isWanted()) leaveBooking();
      showOrderCreationFailure(
        error,
        itineraryOffers,
        bookingTexts('initiate_order_failed_generic_message'),
        !isWanted(),
      );
    } finally {
      setTimeout(() => {
        // Within the delay the traveller may have left, come back and begun again; the token of
        // that newer attempt has to stay.
        if (isWanted()) newest.current = undefined;
        setIsBeginning(false);
      }, COVERED);
    }
  };
  const open = (screen: MultiModalBookingStackRoute, params: object) =>
    navigation.navigate(MainAppRoute.MULTIMODAL_BOOKING_STACK, { screen, params });
  return { beginBooking, isBeginning };
}
