import { act, renderHook, waitFor } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import { createElement, type ReactNode } from 'react';
import { retryCountAtom } from '../../../core/remoteData/failedReads';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import {
  mapEmployeeTicketRightsToPassenger,
  personnelTicketRightsSelector,
  usePersonnelTicketRights,
} from './personnelTicketRights';
import { useLoadPersonnelTicketRights } from './personnelTicketRightsFetched';

const right = { name: 'Kari', typeOfContract: 'Ansatt', isUser: true, contractsForUser: [] };

test('loads rights only for a signed-in user, and again at most once a minute', async () => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.parse('2026-12-22T10:00:00Z'));
  const { requests } = fakeNetwork(() => jsonResponse([right]));
  const store = createStore();
  const wrapper = ({ children }: { children: ReactNode }) => createElement(Provider, { store }, children);
  const { result } = await renderHook(
    () => ({ state: usePersonnelTicketRights(), load: useLoadPersonnelTicketRights() }),
    { wrapper },
  );
  expect(result.current.state).toEqual({ state: 'hasValue', contents: [] });
  expect(requests).toHaveLength(0);

  await act(() => store.set(userIdAtom, '7'));
  expect(result.current.state).toEqual({ state: 'hasValue', contents: [right] });
  await act(() => result.current.load());
  expect(requests).toHaveLength(2);
  for (const [seconds, expected] of [
    [30, 2],
    [61, 3],
  ] as const) {
    now.mockReturnValue(Date.parse('2026-12-22T10:00:00Z') + seconds * 1000);
    await act(() => result.current.load());
    expect(requests).toHaveLength(expected);
  }
  now.mockRestore();
});

test('loads rights again when the network returns', async () => {
  const network = fakeNetwork(networkFailure);
  const store = createStore();
  store.set(userIdAtom, '7');
  const wrapper = ({ children }: { children: ReactNode }) => createElement(Provider, { store }, children);
  const { result } = await renderHook(usePersonnelTicketRights, { wrapper });
  await waitFor(() => expect(result.current).toEqual({ state: 'hasValue', contents: [] }));
  network.answer = () => jsonResponse([right]);
  await act(async () => store.set(retryCountAtom, (count) => count + 1));
  await waitFor(() => expect(result.current).toEqual({ state: 'hasValue', contents: [right] }));
});

test('returns no rights if one of them is unreadable', async () => {
  const { isUser: _, ...unreadable } = right;
  fakeNetwork(() => jsonResponse([right, unreadable]));
  const store = createStore();
  store.set(userIdAtom, '7');
  expect(await store.get(personnelTicketRightsSelector)).toEqual([]);
});

test('a right without contracts has no selected contract', () => {
  const [category] = mapEmployeeTicketRightsToPassenger(right).categories;
  expect(category).toMatchObject({ type: 'personnel_ticket', selectedContractUuid: '' });
});
