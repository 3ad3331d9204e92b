import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'jotai';
import type { ReactNode } from 'react';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { DEFAULT_TOGGLES, featureFlags } from '../../../core/toggles/featureToggles';
import { keyValueStore } from '../../../platform/keyValueStore';
import { boughtTrip } from '../../../testing/boughtTrip';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { settle } from '../../../testing/settle';
import { followActiveTrips, removeActiveTrip } from '../../../travel/trips/trips-state/activeTrips';
import { useAuthMigrationPrompt } from './useAuthMigrationPrompt';

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={appStore}>{children}</Provider>;
const start = () => renderHook(useAuthMigrationPrompt, { wrapper });
const HOUR = 3_600_000;

afterEach(() => {
  jest.restoreAllMocks();
  appStore.set(featureFlags, DEFAULT_TOGGLES);
});

test('asks again a day after the question was put off', async () => {
  const now = Date.now();
  const first = await start();
  await waitFor(() => expect(first.result.current.isWanted).toBe(true));
  await act(async () => first.result.current.putOff());
  expect(first.result.current.isWanted).toBe(false);
  for (const [hours, isWanted] of [
    [23, false],
    [25, true],
  ] as const) {
    jest.spyOn(Date, 'now').mockReturnValue(now + hours * HOUR);
    const { result } = await start();
    await act(settle);
    expect(result.current.isWanted).toBe(isWanted);
  }
});

test('the backend can turn the question off, for everybody or for travellers with a ticket', async () => {
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 48 * HOUR);
  fakeNetwork(({ url }) => jsonResponse(url.endsWith('/trips') ? { tickets: [], trips: [boughtTrip()] } : []));
  const stop = followActiveTrips();
  const { result } = await start();
  await act(async () => {
    appStore.set(userIdAtom, '42');
    await settle();
  });
  const isWantedWith = async (toggles: Partial<typeof DEFAULT_TOGGLES>) => {
    await act(async () => appStore.set(featureFlags, { ...DEFAULT_TOGGLES, ...toggles }));
    return result.current.isWanted;
  };
  expect(await isWantedWith({})).toBe(true);
  expect(await isWantedWith({ 'auth-migration-modal-enabled': false })).toBe(false);
  expect(await isWantedWith({ 'auth-migration-modal-with-ticket-check-enabled': true })).toBe(false);
  await act(async () => removeActiveTrip(boughtTrip().orderId, undefined));
  expect(result.current.isWanted).toBe(true);
  await act(async () => appStore.set(userIdAtom, null));
  stop();
});

test('a question that was put off stays away, even if the phone can’t store that', async () => {
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 96 * HOUR);
  jest.spyOn(keyValueStore, 'setItem').mockRejectedValue('The storage is full');
  const first = await start();
  await waitFor(() => expect(first.result.current.isWanted).toBe(true));
  await act(async () => first.result.current.putOff());
  // The question is drawn anew when a sheet opens or closes.
  const { result } = await start();
  await act(settle);
  expect(result.current.isWanted).toBe(false);
});
