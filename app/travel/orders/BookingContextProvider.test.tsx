import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Alert } from '../../components/dialogs/Alert';
import { userIdAtom } from '../../core/session/userIdAtom';
import { appStore } from '../../core/state/appStore';
import { toOrderAnswer } from '../../testing/bookingOrders';
import { fakeNetwork, jsonResponse } from '../../testing/fakeNetwork';
import { renderWithApp } from '../../testing/renderWithApp';
import { noParty } from '../passengers/Party';
import { type BookingContext, BookingContextProvider, useBookingContext } from './BookingContextProvider';
import { isOrderFoundPaid, keepOrder, toJourneyOrder } from './keptOrders';
import type { BookingDetails } from './orderRecords';

let booking: BookingContext;
function Reader() {
  booking = useBookingContext();
  return null;
}
const App = ({ children }: { children?: ReactNode }) => (
  <BookingContextProvider>
    <Reader />
    {children}
  </BookingContextProvider>
);

async function begin(status: string) {
  fakeNetwork(({ url }) =>
    url.endsWith('/status') ? jsonResponse({ status }) : jsonResponse({ message: 'Nei' }, 410),
  );
  await renderWithApp(
    <App>
      <Alert />
    </App>,
  );
  await act(async () => booking.initiateBookingContext(toOrderAnswer(status) as unknown as BookingDetails, noParty));
  await act(async () => void (await booking.bookItinerary()));
  await fireEvent.press(await screen.findByText('OK'));
}

test('an expired order ends once the traveller has closed the message', async () => {
  await begin('EXPIRED');
  await waitFor(() => expect(booking.hasEnded).toBe(true));
  expect(booking.bookingState.type).toBe('getting-updated-booking-failed');
});

test('an order that turns out to be paid is marked as paid, not ended', async () => {
  const order = toOrderAnswer('PAID') as unknown as BookingDetails;
  keepOrder(toJourneyOrder(order));
  await begin('PAID');
  await waitFor(() => expect(isOrderFoundPaid(order.id)).toBe(true));
  expect(booking.hasEnded).toBe(false);
});

test('any other failure keeps the order open until another traveller signs in', async () => {
  await act(async () => appStore.set(userIdAtom, 'kari'));
  await begin('NEW');
  expect(booking.hasEnded).toBe(false);
  await act(async () => appStore.set(userIdAtom, 'sven'));
  expect(booking.bookingState).toEqual({ type: 'not-asked' });
});

test('useBookingContext throws outside of its provider', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  await expect(renderHook(useBookingContext)).rejects.toThrow(
    'useBookingContext must be used within an BookingContextProvider',
  );
});
