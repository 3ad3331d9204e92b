import { useSetAtom } from 'jotai';
import { RESET } from 'jotai/utils';
import { useEffect } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useBookingContext } from '../../../travel/orders/BookingContextProvider';
import { multiModalContactAtom } from './contact/contactEntries';

/** Gives an unpaid order back when its stack goes away, by whatever road, and forgets what was typed. */
export function useLeaveBooking(): void {
  const navigation = useNavigation();
  const { leaveBooking, hasEnded } = useBookingContext();
  const setContact = useSetAtom(multiModalContactAtom);
  useEffect(() => navigation.addListener('beforeRemove' as never, leaveBooking), [navigation, leaveBooking]);
  useEffect(() => () => setContact(RESET), [setContact]);
  useEffect(() => {
    if (hasEnded) navigation.goBack();
  }, [hasEnded, navigation]);
}
