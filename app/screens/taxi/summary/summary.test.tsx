import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { useState } from 'react';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { recordedAnalytics } from '../../../platform/analytics';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import { renderWithApp } from '../../../testing/renderWithApp';
import { settle } from '../../../testing/settle';
import { CancelTripComponent } from './CancelTripComponent';
import { PaymentComponent } from './PaymentComponent';
import { SendTaxiReceipt } from './SendTaxiReceipt';

beforeEach(() => {
  setLanguage('no');
  recordedAnalytics.length = 0;
});

const [later, earlier] = [moment().add(1, 'hour').format(), moment().subtract(1, 'hour').format()];

test.each([
  ['FINISHED', earlier, 'Du betalte', '329,90 kr'],
  ['FINISHED', later, 'Makspris', '450 kr'],
  ['NO_SHOW', earlier, 'Du betalte', '329,90 kr'],
  ['CANCELED', later, 'Avbestilt', undefined],
  ['BOOKING_SERVICE_FAILED', earlier, 'Avbestilt', undefined],
  ['ARRIVED', earlier, 'Makspris', '450 kr'],
])('%s, wanted at %s: %s', async (status, requestedPickUpTime, label, amount) => {
  await renderWithApp(
    <PaymentComponent taxiTrip={{ status, requestedPickUpTime, finalPriceInOre: 32990, offerPriceInOre: 45000 }} />,
  );
  screen.getByText(label);
  if (amount) screen.getByText(amount.replace(' ', '\u00a0'));
  else expect(screen.queryByText(/kr$/)).toBeNull();
});

async function cancelTrip(answer: () => Response | Promise<Response>, minutesAhead: number) {
  fakeNetwork(({ url }) => (url.endsWith('/cancel') ? answer() : jsonResponse({ trips: [] })));
  const onCancelled = jest.fn(async () => {});
  const requestedPickUpTime = moment().add(minutesAhead, 'minutes').format();
  await renderWithApp(<CancelTripComponent {...{ tripId: '1', requestedPickUpTime, onCancelled }} />);
  await fireEvent.press(screen.getByText('Avbestill eller endre'));
  await fireEvent.press(screen.getByText('Avbestill turen'));
  await fireEvent.press(screen.getAllByText('Avbestill turen').at(-1) as never);
  await act(settle);
  return { onCancelled, events: recordedAnalytics.map(({ name }) => name) };
}

const cancelled = (successfullyCancelled: boolean) => () => jsonResponse({ successfullyCancelled });

test.each([
  [16, ['TAXI_TRY_CANCEL_TRIP', 'TAXI_CANCEL_BOOKING', 'TAXI_CANCEL_TRIP_SUCCESS']],
  [15, ['TAXI_TRY_CANCEL_TRIP', 'TAXI_CANCEL_TRIP_SUCCESS']],
])('cancelled %s minutes before, the ride is fetched anew', async (minutes, expected) => {
  const { onCancelled, events } = await cancelTrip(cancelled(true), minutes);
  expect(events).toEqual(expected);
  expect(onCancelled).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Turen ble ikke avbestilt')).toBeNull();
});

test('a ride that goes on says so, whether refused or unanswered', async () => {
  await cancelTrip(cancelled(false), 60);
  screen.getByText('Turen ble ikke avbestilt');
  await screen.unmount();
  await cancelTrip(networkFailure, 60);
  screen.getByText('Turen ble ikke avbestilt');
  screen.getByText('Endre hentetid'); // the way to try again is still there
});

function Ride() {
  const [isBooked, setIsBooked] = useState(true);
  const reload = async () => setIsBooked(false);
  return isBooked ? <CancelTripComponent tripId="1" requestedPickUpTime={later} onCancelled={reload} /> : null;
}

test('a ride whose cancellation got no answer isn’t called booked when it is not', async () => {
  fakeNetwork(networkFailure);
  await renderWithApp(<Ride />);
  await fireEvent.press(screen.getByText('Avbestill eller endre'));
  await fireEvent.press(screen.getByText('Avbestill turen'));
  await fireEvent.press(screen.getAllByText('Avbestill turen').at(-1) as never);
  await act(settle);
  expect(screen.queryByText('Turen ble ikke avbestilt')).toBeNull();
  expect(screen.queryByText('Avbestill turen')).toBeNull();
});

test('the receipt’s dialog closes once it is sent, not before', async () => {
  const answers = [networkFailure, () => new Response(null, { status: 204 })];
  fakeNetwork(() => (answers.shift() ?? networkFailure)());
  await renderWithApp(<SendTaxiReceipt tripId="1" />);
  await fireEvent.press(screen.getByText('Send kvittering på nytt'));
  await fireEvent.press(screen.getByText('Ja'));
  await screen.findByText('Kvitteringen ble ikke sendt. Prøv igjen.');
  await fireEvent.press(screen.getByText('Ja'));
  await waitFor(() => expect(screen.queryByText('Ja')).toBeNull());
});
