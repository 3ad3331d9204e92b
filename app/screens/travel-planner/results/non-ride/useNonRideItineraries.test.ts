import { act, renderHook } from '@testing-library/react-native';
import { retryAfterReturn } from '../../../../core/remoteData/failedReads';
import { positionService } from '../../../../platform/positionService';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../../testing/fakeNetwork';
import { toPlace } from '../../../../testing/plannerService';
import { settle } from '../../../../testing/settle';
import { useNonRideItineraries } from './useNonRideItineraries';

jest.mock('../../../../platform/positionService', () => ({ positionService: {} }));

const here = { type: 'current-position' } as const;
const home = toPlace('OSL');

test('keeps the ways on foot and by bike while they reload, even if loading fails', async () => {
  positionService.watch = (_settings, onFix) => {
    Promise.resolve().then(() => onFix({ coords: { latitude: 59, longitude: 10 } }));
    return () => {};
  };
  const network = fakeNetwork(() => jsonResponse({ suggestions: [] }));
  const seen: string[] = [];
  await renderHook(() => seen.push(useNonRideItineraries(here, home).type));
  await act(settle);
  expect(seen.at(-1)).toBe('success');
  seen.length = 0;
  network.answer = networkFailure;
  await act(retryAfterReturn);
  await act(settle);
  expect(network.requests).toHaveLength(2);
  expect(new Set(seen)).toEqual(new Set(['success']));
});
