import { act, renderHook } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import { createElement, type ReactNode } from 'react';
import { retryFailedReads } from '../../core/remoteData/failedReads';
import { userIdAtom } from '../../core/session/userIdAtom';
import { fakeNetwork, jsonResponse, networkFailure } from '../../testing/fakeNetwork';
import { settle } from '../../testing/settle';
import { useReisStatus, useSkyssDiscountStatus } from './rollingDiscountState';

const status = {
  ...{ discountType: 'REIS', numberOfTrips: 6, moneySpent: 252, discountPercentage: 20, isPaused: false },
  ...{ minDiscountPercentage: 5, maxDiscountPercentage: 40 },
  ...{ tripsRequiredForMaxDiscount: 10, tripsRequiredBeforeDiscount: 2 },
};

test('a discount that a tunnel has hidden comes back with the network, by one request', async () => {
  const network = fakeNetwork(networkFailure);
  const store = createStore();
  store.set(userIdAtom, '1');
  const wrapper = ({ children }: { children: ReactNode }) => createElement(Provider, { store }, children);
  const { result } = await renderHook(() => ({ ...useReisStatus(), ...useSkyssDiscountStatus() }), { wrapper });
  await act(settle);
  expect(result.current.reisStatusLoadable.state).toBe('hasError');
  network.answer = () => jsonResponse([status]);
  for (const _ of ['the network', 'the app']) {
    await act(async () => retryFailedReads());
    await act(settle);
  }
  expect(result.current.hasReisInSession).toBe(true);
  expect(network.requests).toHaveLength(2);
});
