import { act, screen } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { clearUserId, setUserId } from '../../../core/session/userId';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { boughtTrip } from '../../../testing/boughtTrip';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import { settle } from '../../../testing/settle';
import { NO_TICKETS_AND_TRIPS } from '../../../travel/trips/ticketListItem';
import type { Trip } from '../../../travel/trips/trip';
import { TripDecoder } from '../../../travel/trips/tripDecoders';
import { activeTripsAtom } from '../../../travel/trips/trips-state/activeTrips';
import { TripDetails } from './TripDetails';

const at = (minutes: number) => moment().add(minutes, 'minutes').format();

/** A trip whose scheduled arrival was 40 minutes ago. */
function tripWithDelay(delay: number) {
  const [departureScheduled, arrivalScheduled] = [at(-160), at(-40)];
  const leg = {
    ...{ id: '1', mode: 'TAXI', duration: { days: 0, hours: 2, minutes: 0 }, shape: '' },
    ...{ departureScheduled, arrivalScheduled },
  };
  const itinerary = { ...boughtTrip().itinerary, departureTime: at(-160), arrivalTime: at(delay - 40), legs: [leg] };
  return boughtTrip({ earliestValidFrom: departureScheduled, latestValidTo: arrivalScheduled, itinerary });
}

afterEach(() => {
  clearUserId();
  appStore.set(userIdAtom, null);
});

test.each([
  ['is still on its way', 90, 1],
  ['has arrived', 10, 0],
])('shows the ticket of a late, unlisted train until its arrival: the train %s', async (_name, delay, count) => {
  setUserId('42');
  appStore.set(userIdAtom, '42');
  appStore.set(activeTripsAtom, { state: 'hasValue', contents: NO_TICKETS_AND_TRIPS });
  fakeNetwork(({ url }) => jsonResponse(url.includes('/trips/') ? tripWithDelay(delay) : {}));
  await renderInStack({ TripDetails }, { trip: { ...tripWithDelay(0), type: 'trip' } });
  await act(settle);
  expect(screen.queryAllByRole('button', { name: 'Vis billett' })).toHaveLength(count);
});

test('shows the seat even if a message about the train is unreadable', async () => {
  fakeNetwork(() => jsonResponse({}));
  const [departureScheduled, arrivalScheduled] = [at(9000), at(9030)];
  const seats = [{ carNumber: '5', seats: ['42'] }];
  const train = { mode: 'TRAIN', departureScheduled, arrivalScheduled, situationMessages: [{}], seats };
  const decoded = TripDecoder.decode(boughtTrip({ itinerary: { ...boughtTrip().itinerary, legs: [train] } }));
  await renderInStack({ TripDetails }, { trip: decoded.isOk && decoded.value });
  await act(settle);
  screen.getByText('Vogn 5, sete 42');
});

test('hides the actions that a discount period excludes once the trip is marked as part of one', async () => {
  setUserId('42');
  appStore.set(userIdAtom, '42');
  fakeNetwork(() => jsonResponse({}));
  const itinerary = { ...boughtTrip().itinerary, departureTime: at(9000), arrivalTime: at(9030) };
  const trip = { ...boughtTrip({ earliestValidFrom: at(9000), latestValidTo: at(9030), itinerary }), type: 'trip' };
  const tell = (isStepfare?: boolean) => {
    const trips = [{ ...trip, isStepfare }] as unknown as Trip[];
    appStore.set(activeTripsAtom, { state: 'hasValue', contents: { ...NO_TICKETS_AND_TRIPS, trips } });
  };
  tell();
  await renderInStack({ TripDetails }, { trip });
  await act(settle);
  screen.getByText('Send billetten til en annen');
  await act(async () => tell(true));
  expect(screen.queryByText('Send billetten til en annen')).toBeNull();
});
