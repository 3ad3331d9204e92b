import { useSetAtom } from 'jotai';
import { RESET } from 'jotai/utils';
import { useEffect } from 'react';
import { closeScreen } from '../../../core/navigation/stackHelpers';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useBookingContext } from '../../../travel/orders/BookingContextProvider';
import { hasBookingDetails } from '../../../travel/orders/bookingState';
import { useLeaveReplacedPurchase } from '../useLeaveReplacedPurchase';
import { multiModalContactAtom } from './contact/contactEntries';

/** Gives an unpaid order back when its stack goes away, by whatever road, and forgets what was typed. */
export function useLeaveBooking(): void {
  const navigation = useNavigation();
  const { bookingState, leaveBooking, hasEnded } = useBookingContext();
  useLeaveReplacedPurchase(hasBookingDetails(bookingState) ? bookingState.bookingDetails.id : undefined);
  const setContact = useSetAtom(multiModalContactAtom);
  useEffect(() => navigation.addListener('beforeRemove' as never, leaveBooking), [navigation, leaveBooking]);
  useEffect(() => () => setContact(RESET), [setContact]);
  useEffect(() => {
    if (hasEnded) closeScreen(navigation);
  }, [hasEnded, navigation]);
}
