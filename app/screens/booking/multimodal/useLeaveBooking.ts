import { useSetAtom } from 'jotai';
import { RESET } from 'jotai/utils';
import { useEffect } from 'react';
import { MultiModalBookingStackRoute } from '../../../core/navigation/routes/MultiModalBookingStackRoute';
import { closeScreen } from '../../../core/navigation/stackHelpers';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useBookingContext } from '../../../travel/orders/BookingContextProvider';
import { hasBookingDetails } from '../../../travel/orders/bookingState';
import { isOrderLeft } from '../../../travel/orders/keptOrders';
import { useCloseIfLeft } from '../useCloseIfLeft';
import { useLeaveReplacedPurchase } from '../useLeaveReplacedPurchase';
import { multiModalContactAtom } from './contact/contactEntries';

/** Gives an unpaid order back when its stack goes away, by whatever road, and forgets what was typed. */
export function useLeaveBooking(): void {
  const navigation = useNavigation();
  const { bookingState, leaveBooking, hasEnded } = useBookingContext();
  const orderId = hasBookingDetails(bookingState) ? bookingState.bookingDetails.id : undefined;
  useLeaveReplacedPurchase(orderId);
  useCloseIfLeft(orderId !== undefined && isOrderLeft(orderId), MultiModalBookingStackRoute.PERSONNEL_TICKET);
  const setContact = useSetAtom(multiModalContactAtom);
  useEffect(() => navigation.addListener('beforeRemove' as never, leaveBooking), [navigation, leaveBooking]);
  useEffect(() => () => setContact(RESET), [setContact]);
  useEffect(() => {
    if (hasEnded) closeScreen(navigation);
  }, [hasEnded, navigation]);
}
