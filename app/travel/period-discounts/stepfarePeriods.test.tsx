/*
 * Checks the period requests directly and through the hooks that show and reload periods. The hook
 * tests render with the app's own store, so user and region would carry over from test to test:
 * the user is cleared after each one, and the region test puts Norway back itself. `getUserId` is
 * mocked apart from that store, so setting `userIdAtom` doesn't change what it returns.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'jotai';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { SWRConfigProvider } from '../../core/remoteData/SWRConfigProvider';
import * as userId from '../../core/session/userId';
import { userIdAtom } from '../../core/session/userIdAtom';
import { appStore } from '../../core/state/appStore';
import { AppRegion } from '../../core/texts/AppRegion';
import { appRegionAtom } from '../../core/texts/appRegionState';
import { fakeNetwork, jsonResponse, networkFailure } from '../../testing/fakeNetwork';
import { settle } from '../../testing/settle';
import { createStepfarePeriod } from '../../testing/stepfarePeriods';
import { getStepfarePeriods, getStepfareTrips } from './stepfareApi';
import { useReloadStepfarePeriods, useStepfarePeriods } from './useStepfarePeriods';

/**
 * Uses `appStore` and not a fresh store, because the tests change the user and the region there
 * and expect the hooks to notice.
 */
const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={appStore}>
    <SWRConfigProvider>{children}</SWRConfigProvider>
  </Provider>
);
/**
 * Wrapped in `act` so that the renders it causes are done before the test goes on.
 */
const signIn = (id: string | null) => act(async () => appStore.set(userIdAtom, id));

// `getStepfarePeriods` sends nothing without a user id, so being signed in is the starting point
// and one test overrides it.
beforeEach(() => jest.spyOn(userId, 'getUserId').mockReturnValue('1'));
afterEach(() => signIn(null));

test('returns no periods if one is unreadable, and sends no request if nobody is signed in', async () => {
  // Takes one required field out of an otherwise valid period. The list is decoded strictly, so
  // the readable period beside it is lost as well.
  const { belongsToCurrentDevice: _, ...broken } = createStepfarePeriod();
  const network = fakeNetwork(() => jsonResponse([createStepfarePeriod(), broken]));
  expect(await getStepfarePeriods('NORWAY', 'ACTIVE')).toEqual([]);
  await settle();
  // The second entry is the one that `loadStepfarePeriods` logs; the first is written earlier by
  // the code it calls.
  expect(network.logs).toMatchObject([
    { level: 'ERROR', source: 'App generelt' },
    { level: 'ERROR', source: 'Stepfare', message: 'Error fetching stepfare periods' },
  ]);
  jest.mocked(userId.getUserId).mockReturnValue(null);
  expect(await getStepfarePeriods('NORWAY', 'ACTIVE')).toEqual([]);
  // Still the one request of the first call, as the signed-out call returned its empty list
  // without asking.
  expect(network.requests).toHaveLength(1);
});

test('asks for the trips of several orders in one request', async () => {
  const network = fakeNetwork(() => jsonResponse([]));
  await getStepfareTrips(['A-1', 'B-2']);
  expect(network.requests[0]?.url).toMatch(/\/stepfare\/trips\?orderIds=A-1,B-2$/);
});

test('sorts periods by use, keeps them without a network, and hides them from the next traveller', async () => {
  // The answer has the period with 3 counted trips first and the one with 7 second, so the
  // expected order 2, 1 proves the sorting.
  const periods = [createStepfarePeriod({ id: 1, counted: 3 }), createStepfarePeriod({ id: 2, counted: 7 })];
  const network = fakeNetwork(() => jsonResponse(periods));
  await signIn('1');
  const { result } = await renderHook(
    () => ({ ...useStepfarePeriods('ACTIVE'), reloadAll: useReloadStepfarePeriods() }),
    { wrapper },
  );
  const getIds = () => result.current.stepfarePeriods.map(({ id }) => id);
  await act(settle);
  expect(getIds()).toEqual([2, 1]);

  // From here on every request fails. Both ways of reloading have to resolve and leave the list as
  // it was.
  network.answer = networkFailure;
  await act(async () => void (await result.current.reloadPeriods()));
  await act(async () => void (await result.current.reloadAll()));
  expect(getIds()).toEqual([2, 1]);
  // The error shows beside the old list and doesn't replace it.
  expect(result.current.hasErrorFetchingPeriods).toBe(true);

  // The second traveller has no periods, so an id that still appears could only come from the
  // first one.
  network.answer = () => jsonResponse([]);
  await signIn('2');
  expect(getIds()).toEqual([]);
});

test('loads the periods of the new region when the region changes', async () => {
  const sweden = createStepfarePeriod({ id: 1 });
  // The answer depends on the region in the URL, so the id tells which request the list came from:
  // 1 for Sweden, 2 for Norway.
  fakeNetwork(({ url }) => jsonResponse(url.includes('region=SWEDEN') ? [sweden] : [createStepfarePeriod({ id: 2 })]));
  await signIn('1');
  const { result } = await renderHook(() => useStepfarePeriods('ACTIVE'), { wrapper });
  await act(settle);
  expect(result.current.stepfarePeriods).toMatchObject([{ id: 2 }]);
  await act(async () => appStore.set(appRegionAtom, AppRegion.Sweden));
  await act(settle);
  expect(result.current.stepfarePeriods).toMatchObject([{ id: 1 }]);
  // The store outlives the test, and later tests would otherwise start in Sweden.
  await act(async () => appStore.set(appRegionAtom, AppRegion.Norway));
});

test('stays loading, not empty, if a reload before the first answer fails', async () => {
  // Only the second request fails, which is the reload sent while the first is still unanswered.
  // The callback can refer to `network` because it runs only after the assignment.
  const network = fakeNetwork(() =>
    network.requests.length === 2 ? jsonResponse({}, 500) : jsonResponse([createStepfarePeriod({ id: 1 })]),
  );
  await signIn('1');
  // Collects the state of every render, since a list that is empty for a moment wouldn't show in
  // the final result.
  const seen: string[] = [];
  await renderHook(
    () => {
      const { stepfarePeriods, isStepfarePreiodsLoading } = useStepfarePeriods('ACTIVE');
      seen.push(isStepfarePreiodsLoading ? 'loading' : `${stepfarePeriods.length} known`);
      // `useEffectEvent` lets the effect call the reload function without listing it as a
      // dependency, so it runs once, on mounting.
      const reload = useEffectEvent(useReloadStepfarePeriods());
      useEffect(() => void reload(), []);
    },
    { wrapper },
  );
  await act(settle);
  // The set drops repeats but keeps the order of first appearance. A '0 known' in between would
  // make the comparison fail.
  expect([...new Set(seen)]).toEqual(['loading', '1 known']);
});

test('two reloads at once can fail without throwing', async () => {
  fakeNetwork(() => jsonResponse({}, 401));
  await signIn('1');
  const { result } = await renderHook(useReloadStepfarePeriods, { wrapper });
  // Both calls start before either is awaited, so they overlap. `Promise.all` would reject if one
  // of them did, so two results mean that both resolved despite the 401.
  const reloads = Promise.all([result.current(), result.current()]);
  await act(async () => expect(await reloads).toHaveLength(2));
});
