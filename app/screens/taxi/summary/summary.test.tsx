import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { appStore } from '../../../core/state/appStore';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { recordedAnalytics } from '../../../platform/analytics';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import { renderWithApp } from '../../../testing/renderWithApp';
import { settle } from '../../../testing/settle';
import type { TaxiTrip } from '../../../travel/taxi/taxiTrip';
import { activeTaxiTrips } from '../../../travel/trips/trips-state/activeTaxiTrips';
import { PaymentComponent } from './PaymentComponent';
import { SendTaxiReceipt } from './SendTaxiReceipt';
import { TaxiSummaryScreen } from './TaxiSummaryScreen';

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
])('a ride with the status %s, wanted at %s, shows “%s”', async (status, requestedPickUpTime, label, amount) => {
  await renderWithApp(
    <PaymentComponent taxiTrip={{ status, requestedPickUpTime, finalPriceInOre: 32990, offerPriceInOre: 45000 }} />,
  );
  screen.getByText(label);
  if (amount) screen.getByText(amount.replace(' ', '\u00a0'));
  else expect(screen.queryByText(/kr$/)).toBeNull();
});

let rides = 0;

/** `status` is the status of the ride after the request to cancel it. */
async function cancelTrip(answer: () => Response | Promise<Response>, minutesAhead: number, status?: string) {
  // In UTC but without an offset, as the service may send it.
  const requestedPickUpTime = moment.utc().add(minutesAhead, 'minutes').format('YYYY-MM-DDTHH:mm:ss');
  const ride = { requestedPickUpTime, companyName: 'Byens Taxi', route: { from: door, to: door } };
  let isAskedFor = false;
  fakeNetwork(({ url }) => {
    if (url.includes('/active-trips')) return jsonResponse({ trips: [] });
    if (url.endsWith('/cancel')) {
      isAskedFor = true;
      return answer();
    }
    if (!isAskedFor) return jsonResponse({ ...ride, status: 'UNASSIGNED' });
    return status ? jsonResponse({ ...ride, status }) : networkFailure();
  });
  rides += 1;
  const tripId = `t${rides}`;
  appStore.set(activeTaxiTrips.loadableAtom, { state: 'hasValue', contents: [{ tripId } as TaxiTrip] });
  await renderInStack({ TaxiSummaryScreen }, { tripId, isFollowed: true });
  await fireEvent.press(await screen.findByText('Avbestill eller endre'));
  await fireEvent.press(screen.getByText('Avbestill turen'));
  await fireEvent.press(screen.getAllByText('Avbestill turen').at(-1) as never);
  await act(settle);
  return recordedAnalytics.map(({ name }) => name);
}

const door = { street: 'Storgata', latitude: 59, longitude: 10 };
const cancelled = (successfullyCancelled: boolean) => () => jsonResponse({ successfullyCancelled });

test.each([
  [16, ['TAXI_TRY_CANCEL_TRIP', 'TAXI_CANCEL_BOOKING', 'TAXI_CANCEL_TRIP_SUCCESS']],
  [15, ['TAXI_TRY_CANCEL_TRIP', 'TAXI_CANCEL_TRIP_SUCCESS']],
])('logs a cancellation %s minutes before the ride', async (minutes, expected) => {
  expect(await cancelTrip(cancelled(true), minutes)).toEqual(expected);
  screen.getByText('Avbestilt');
});

test.each([
  ['refused, since a car has just taken the ride', cancelled(false), 'ON_ITS_WAY', 'Turen ble ikke avbestilt'],
  ['refused, since it is cancelled already', cancelled(false), 'CANCELED_BY_USER', 'Avbestilt'],
  ['done, and only the answer is lost', networkFailure, 'CANCELED_BY_USER', 'Avbestilt'],
  ['without any answer', networkFailure, undefined, 'Vi vet ikke om turen ble avbestilt'],
])('tells the outcome of a cancellation that is %s', async (_name, answer, status, expected) => {
  await cancelTrip(answer, 60, status);
  const told = screen.queryAllByText(/^(Avbestilt|Turen ble ikke|Vi vet ikke)/).map(({ children }) => children[0]);
  expect(told).toEqual([expected]);
  const { contents } = appStore.get(activeTaxiTrips.loadableAtom) as { contents: TaxiTrip[] };
  expect(contents).toHaveLength(expected === 'Avbestilt' ? 0 : 1);
});

test('closes the dialog only once the receipt has been sent', async () => {
  const answers = [networkFailure, () => new Response(null, { status: 204 })];
  fakeNetwork(() => (answers.shift() ?? networkFailure)());
  await renderWithApp(<SendTaxiReceipt tripId="1" />);
  await fireEvent.press(screen.getByText('Send kvittering på nytt'));
  await fireEvent.press(screen.getByText('Ja'));
  await screen.findByText('Vi fikk ikke bekreftet at kvitteringen ble sendt. Prøv igjen.');
  await fireEvent.press(screen.getByText('Ja'));
  await waitFor(() => expect(screen.queryByText('Ja')).toBeNull());
});
