import { act, renderHook } from '@testing-library/react-native';
import { retryAfterReturn } from '../../../../core/remoteData/failedReads';
import { positionService } from '../../../../platform/positionService';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../../testing/fakeNetwork';
import { toPlace } from '../../../../testing/plannerService';
import { settle } from '../../../../testing/settle';
import type { SelectablePlace } from '../../../../travel/places/selectablePlace';
import { useTaxiPitchItinerary } from './useTaxiPitchItinerary';

jest.mock('../../../../platform/positionService', () => ({ positionService: {} }));

const home = toPlace('OSL');
const work = toPlace('SKI');

test.each<[name: string, from: SelectablePlace, starts: string[]]>([
  ['whoever comes back to the app is picked up where they are now', { type: 'current-position' }, ['59,10', '60,10']],
  ['a chosen place stays where it is', work, ['59.7']],
])('updates the taxi’s start only for the traveller’s own position: %s', async (_name, from, starts) => {
  let latitude = 59;
  positionService.watch = (_settings, onFix) => {
    Promise.resolve().then(() => onFix({ coords: { latitude, longitude: 10 } }));
    return () => {};
  };
  const network = fakeNetwork(() => jsonResponse({ showTaxiPitch: true }));
  await renderHook(() => useTaxiPitchItinerary(from, home));
  await act(settle);
  latitude = 60;
  await act(retryAfterReturn);
  await act(settle);
  const asked = network.requests.map(({ url }) => new URL(url).searchParams.get('from'));
  expect(asked).toEqual(starts.map((start) => expect.stringContaining(start)));
});

test('finds the taxi once the network is back', async () => {
  const network = fakeNetwork(networkFailure);
  const { result } = await renderHook(() => useTaxiPitchItinerary(home, work));
  await act(settle);
  network.answer = () => jsonResponse({ showTaxiPitch: true });
  await act(retryAfterReturn);
  await act(settle);
  expect(result.current).toMatchObject({ body: { showTaxiPitch: true } });
});
