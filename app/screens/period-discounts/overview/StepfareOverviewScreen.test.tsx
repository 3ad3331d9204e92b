import { act, screen } from '@testing-library/react-native';
import { useSWRConfig } from 'swr';
import { SWRConfigProvider } from '../../../core/remoteData/SWRConfigProvider';
import { setUserId } from '../../../core/session/userId';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { boughtTrip } from '../../../testing/boughtTrip';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import { settle } from '../../../testing/settle';
import { createStepfarePeriod } from '../../../testing/stepfarePeriods';
import { StepfareOverviewScreen } from './StepfareOverviewScreen';

const trip = (orderId: string, day: number) => {
  const { itinerary, ...others } = boughtTrip({ orderId });
  const departureTime = `2026-12-${day}T08:00:00+01:00`;
  return { ...others, itinerary: { ...itinerary, id: orderId, departureTime } };
};
const toStepfareTrip = (orderId: string) => ({ orderId, price: 1, departureTime: '', arrivalTime: '' });
const periodWith = (...orderIds: string[]) => ({
  ...createStepfarePeriod({ endDate: '2099-12-31T07:00:00Z' }),
  upcomingTrips: orderIds.map(toStepfareTrip),
});

let reload: () => Promise<unknown>;
function Screen() {
  const { mutate } = useSWRConfig();
  reload = () => mutate(() => true);
  return <StepfareOverviewScreen />;
}
const App = () => (
  <SWRConfigProvider>
    <Screen />
  </SWRConfigProvider>
);

test('updates the next trip while the overview stays open', async () => {
  setUserId('42');
  let period = periodWith('A', 'B');
  fakeNetwork(({ url }) =>
    /stepfare/i.test(url)
      ? jsonResponse([period])
      : jsonResponse({ trips: [trip('A', 22), trip('B', 23)], tickets: [] }),
  );
  await renderInStack({ App }, { period }, (store) => store.set(userIdAtom, '42'));
  await act(settle);
  expect(await screen.findByText(/ 22\. /)).toBeOnTheScreen();
  period = periodWith('B');
  await act(async () => void (await reload()));
  await act(settle);
  expect(await screen.findByText(/ 23\. /)).toBeOnTheScreen();
  expect(screen.queryByText(/ 22\. /)).toBeNull();
});

test('counts a trip once it has arrived while the overview stays open', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  setUserId('42');
  const arrivalTime = new Date(Date.now() + 90_000).toISOString();
  const upcoming = { ...toStepfareTrip('A'), arrivalTime };
  const before = { ...periodWith(), upcomingTrips: [upcoming] };
  const after = { ...periodWith(), countedTrips: [upcoming] };
  fakeNetwork(({ url }) =>
    /stepfare/i.test(url)
      ? jsonResponse([Date.now() < Date.parse(arrivalTime) ? before : after])
      : jsonResponse({ trips: [trip('A', 22)], tickets: [] }),
  );
  await renderInStack({ App }, { period: before }, (store) => store.set(userIdAtom, '42'));
  await screen.findByText('1 kommende reise');
  await act(() => jest.advanceTimersByTimeAsync(130_000));
  expect(screen.queryByText('1 kommende reise')).toBeNull();
  screen.getByText('1 fullført reise');
  jest.useRealTimers();
});

test('shows the way back as the next trip once the way there is over', async () => {
  setUserId('42');
  const [there, back] = [trip('A', 22), trip('A', 23)];
  back.itinerary.id = 'back';
  const upcomingTrips = [{ ...toStepfareTrip('A'), departureTime: back.itinerary.departureTime }];
  fakeNetwork(({ url }) => jsonResponse(/stepfare/i.test(url) ? [] : { trips: [there, back], tickets: [] }));
  await renderInStack({ App }, { period: { ...periodWith(), upcomingTrips } }, (store) => store.set(userIdAtom, '42'));
  await act(settle);
  expect(await screen.findByText(/ 23\. /)).toBeOnTheScreen();
});

test.each([
  ['is running', '2099-12-31T07:00:00Z', 1],
  ['has ended', '2026-02-01T07:00:00Z', 0],
])('a period on another phone can be moved here only before its end: the period %s', async (_name, endDate, count) => {
  fakeNetwork(() => jsonResponse({ availableTransfersLeft: 2 }));
  const period = createStepfarePeriod({ belongsToCurrentDevice: false, endDate });
  await renderInStack({ App }, { period });
  await act(settle);
  expect(screen.queryAllByRole('button', { name: 'Hent perioden hit' })).toHaveLength(count);
});
