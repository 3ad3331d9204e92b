import { createContext, type ReactNode, useContext, useMemo, useState } from 'react';
import { useWhenTravellerLeaves } from '../../core/session/useWhenTravellerLeaves';
import { noParty, type Party } from '../passengers/Party';
import { type BookingState, hasBookingDetails } from './bookingState';
import { type BookingOperations, createBookingOperations } from './createBookingOperations';
import type { BookingDetails } from './orderRecords';
import { orderTexts } from './orderTexts';
import { useTellOrderFailure } from './useTellOrderFailure';

export interface BookingContext extends Omit<BookingOperations, 'initiateBookingContext'> {
  bookingState: BookingState;
  /** The travellers for whom the order was priced. The current search may be for others. */
  party: Party;
  initiateBookingContext: (bookingDetails: BookingDetails, party: Party) => void;
  /** Whether the backend has cancelled the order and the traveller has been told. */
  hasEnded: boolean;
  /** Shows that a change failed. Closing the message sets `hasEnded` if the order has ended. */
  showFailure: (error: unknown, orderId: string, defaultText?: string) => void;
}

const Context = createContext<BookingContext | undefined>(undefined);

/** Holds the order of the older way of buying, until another order replaces it or the traveller signs out. */
export function BookingContextProvider({ children }: { children: ReactNode }) {
  const [bookingState, setBookingState] = useState<BookingState>({ type: 'not-asked' });
  const [endedOrderId, setEndedOrderId] = useState<string>();
  const [party, setParty] = useState(noParty);
  const tellOrderFailure = useTellOrderFailure();
  const [operations] = useState(() => {
    const showFailure: BookingContext['showFailure'] = (
      error,
      orderId,
      defaultText = orderTexts('get_order_failed_generic_message'),
    ) => tellOrderFailure({ orderId, error, defaultText, onEnded: () => setEndedOrderId(orderId) });
    const all = createBookingOperations({ onChange: setBookingState, onFailure: showFailure });
    const initiateBookingContext: BookingContext['initiateBookingContext'] = (bookingDetails, travelling) => {
      setParty(travelling);
      all.initiateBookingContext(bookingDetails);
    };
    return { ...all, initiateBookingContext, showFailure };
  });

  useWhenTravellerLeaves(operations.forgetBooking);

  const hasEnded = hasBookingDetails(bookingState) && bookingState.bookingDetails.id === endedOrderId;
  const value = useMemo(
    () => ({ bookingState, party, hasEnded, ...operations }),
    [bookingState, party, hasEnded, operations],
  );
  return <Context value={value}>{children}</Context>;
}

export function useBookingContext(): BookingContext {
  const context = useContext(Context);
  if (!context) throw new Error('useBookingContext must be used within an BookingContextProvider');
  return context;
}
