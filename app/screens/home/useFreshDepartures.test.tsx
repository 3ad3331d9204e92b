import { act, screen } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { userIdAtom } from '../../core/session/userIdAtom';
import { appStore } from '../../core/state/appStore';
import { boughtTrip } from '../../testing/boughtTrip';
import { fakeNetwork, jsonResponse } from '../../testing/fakeNetwork';
import { renderInStack } from '../../testing/renderInStack';
import { ValidityTextComponent } from '../../travel/trips/card-parts/cardLines';
import { followActiveTrips, useActiveTrips } from '../../travel/trips/trips-state/activeTrips';
import { useFreshDepartures } from './useFreshDepartures';

function Home() {
  const activeTrips = useActiveTrips();
  const trips = activeTrips.state === 'hasValue' ? activeTrips.contents.trips : [];
  useFreshDepartures(trips);
  return trips.map((trip) => <ValidityTextComponent key={trip.orderId} trip={trip} />);
}

afterEach(() => {
  appStore.set(userIdAtom, null);
  jest.useRealTimers();
});

test.each([
  ['half an hour', 'is told', 1, '2026-12-22'],
  ['five hours', 'needn’t be asked for yet', 0, '2026-12-23'],
])('checks for delays only shortly before departure: %s before, a delay %s', async (before, _name, count, day) => {
  jest.useFakeTimers({ now: new Date(`${day}T11:00:00Z`) });
  const departure = moment().add(before === 'half an hour' ? 0.5 : 5, 'hours');
  const at = (minutes: number) => departure.clone().add(minutes, 'minutes').format();
  let delay = 0;
  fakeNetwork(({ url }) => {
    const legs = [{ mode: 'TAXI', departureScheduled: at(0), arrivalScheduled: at(60) }];
    const itinerary = { ...boughtTrip().itinerary, departureTime: at(delay), arrivalTime: at(60 + delay), legs };
    const trip = boughtTrip({ earliestValidFrom: at(0), latestValidTo: at(60), itinerary });
    return jsonResponse(url.endsWith('/trips') ? { tickets: [], trips: [trip] } : {});
  });
  appStore.set(userIdAtom, '42');
  const unfollow = followActiveTrips();
  const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
  await renderInStack({ Home });
  await wait(1000);
  delay = 20;
  await wait(61_000);
  expect(screen.queryAllByText(moment(at(20)).format('HH:mm'))).toHaveLength(count);
  unfollow();
});
