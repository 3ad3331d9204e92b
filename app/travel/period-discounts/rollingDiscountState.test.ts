/*
 * Checks when the discount hooks send a new request and when they keep what they have. Each test
 * mounts both hooks over a fresh store with a signed-in traveller, then calls `comeBack` to set
 * off a retry and count the requests. Both hooks read the same loader, so the counts also show
 * that they share its requests.
 */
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

async function open(network: ReturnType<typeof fakeNetwork>) {
  const store = createStore();
  // Set before rendering, since the loader returns an empty list without a request when there is
  // no user id.
  store.set(userIdAtom, '1');
  const wrapper = ({ children }: { children: ReactNode }) => createElement(Provider, { store }, children);
  const { result } = await renderHook(() => ({ ...useReisStatus(), ...useSkyssDiscountStatus() }), { wrapper });
  await act(settle);
  // Returns the total number of requests since the start, not those of this one return.
  const comeBack = async () => {
    await act(async () => retryFailedReads());
    await act(settle);
    return network.requests.length;
  };
  return { result, comeBack };
}

test('loads discounts again with one request when the network returns', async () => {
  const network = fakeNetwork(networkFailure);
  const { result, comeBack } = await open(network);
  expect(result.current.reisStatusLoadable.state).toBe('hasError');
  network.answer = () => jsonResponse([status]);
  // The first request failed and the retry made the second. The next return adds none, because the
  // last load succeeded and is from today.
  expect(await comeBack()).toBe(2);
  expect(await comeBack()).toBe(2);
  expect(result.current.hasReisInSession).toBe(true);
});

test('loads the discount again when the traveller returns on another day', async () => {
  const network = fakeNetwork(() => jsonResponse([status]));
  const { result, comeBack } = await open(network);
  expect(await comeBack()).toBe(1);
  network.answer = () => jsonResponse([{ ...status, discountPercentage: 0 }]);
  // Adding 26 hours reaches a later date from any time of day, even on the 25-hour day when the
  // clocks go back.
  const tomorrow = Date.now() + 26 * 3_600_000;
  jest.spyOn(Date, 'now').mockReturnValue(tomorrow);
  // Nothing has failed here, so the new date alone causes the second request. That load is then of
  // the mocked day, so the next return sends nothing.
  expect(await comeBack()).toBe(2);
  expect(await comeBack()).toBe(2);
  expect(result.current.reisStatus?.discountPercentage).toBe(0);
});
