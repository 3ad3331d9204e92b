import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import { useTripStatus } from './useTripStatus';

const door = { street: 'Storgata', latitude: 59, longitude: 10 };
const Ride = () => <Text>{useTripStatus('t1')?.status ?? 'none'}</Text>;

afterEach(() => jest.useRealTimers());

test('shows that the taxi was cancelled although no ride is active any more', async () => {
  jest.useFakeTimers();
  const ride = {
    status: 'CANCELED',
    requestedPickUpTime: '2026-12-22T12:00:00+01:00',
    companyName: 'Byens Taxi',
    route: { from: door, to: door },
  };
  let active = () => jsonResponse({ status: 'HAS_NO_NAME_YET' });
  fakeNetwork(({ url }) => (url.includes('active-trip-status') ? active() : jsonResponse(ride)));
  await renderInStack({ Ride });
  await act(() => jest.advanceTimersByTimeAsync(0));
  active = () => jsonResponse({ status: 'ON_ITS_WAY' });
  await act(() => jest.advanceTimersByTimeAsync(5000));
  screen.getByText('ON_ITS_WAY');
  active = () => new Response(null, { status: 204 });
  await act(() => jest.advanceTimersByTimeAsync(5000));
  screen.getByText('CANCELED');
});
