/*
 * Ties the clean-up of a booking to the life of its stack: the `beforeRemove` event calls
 * leaveBooking, and unmounting resets the contact atom. In the meantime the id of the current
 * order feeds the hooks that handle replaced and ended purchases.
 */
import { useSetAtom } from 'jotai';
import { RESET } from 'jotai/utils';
import { useEffect } from 'react';
import { MultiModalBookingStackRoute } from '../../../core/navigation/routes/MultiModalBookingStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useBookingContext } from '../../../travel/orders/BookingContextProvider';
import { hasBookingDetails } from '../../../travel/orders/bookingState';
import { isOrderLeft } from '../../../travel/orders/keptOrders';
import { useCloseEndedPurchase } from '../useCloseEndedPurchase';
import { useLeaveReplacedPurchase } from '../useLeaveReplacedPurchase';
import { multiModalContactAtom } from './contact/contactEntries';

/** Deletes an unpaid order and what was typed, however the traveller leaves the stack. */
export function useLeaveBooking(): void {
  const navigation = useNavigation();
  const { bookingState, leaveBooking, hasEnded } = useBookingContext();
  const orderId = hasBookingDetails(bookingState) ? bookingState.bookingDetails.id : undefined;
  useLeaveReplacedPurchase(orderId);
  // False as long as there is no order.
  const isLeft = orderId !== undefined && isOrderLeft(orderId);
  useCloseEndedPurchase(hasEnded, isLeft, MultiModalBookingStackRoute.PERSONNEL_TICKET);
  const setContact = useSetAtom(multiModalContactAtom);
  // addListener returns the function that unsubscribes, which the effect hands on as its clean-up.
  useEffect(() => navigation.addListener('beforeRemove' as never, leaveBooking), [navigation, leaveBooking]);
  useEffect(() => () => setContact(RESET), [setContact]);
}
