import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'jotai';
import type { ReactNode } from 'react';
import { retryAfterReturn } from '../../../core/remoteData/failedReads';
import { SWRConfigProvider } from '../../../core/remoteData/SWRConfigProvider';
import * as userId from '../../../core/session/userId';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { fakeNetwork, jsonResponse, networkFailure, type SentRequest } from '../../../testing/fakeNetwork';
import { settle } from '../../../testing/settle';
import { createStepfarePeriod } from '../../../testing/stepfarePeriods';
import { useStepfarePeriods } from '../../../travel/period-discounts/useStepfarePeriods';
import { useTransferStepfarePeriod } from './useTransferStepfarePeriod';

const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={appStore}>
    <SWRConfigProvider>{children}</SWRConfigProvider>
  </Provider>
);
const signIn = (id: string | null) => act(async () => appStore.set(userIdAtom, id));
const isList = ({ url }: SentRequest) => url.includes('/periods?');
const getMessages = (logs: { message: string }[]) => logs.map(({ message }) => message);

beforeEach(() => jest.spyOn(userId, 'getUserId').mockReturnValue('1'));
afterEach(() => signIn(null));

test('moves only a period that is in the list', async () => {
  const periods = [createStepfarePeriod({ id: 3 }), createStepfarePeriod({ id: 5 })];
  const network = fakeNetwork((request) =>
    isList(request) ? jsonResponse(periods) : jsonResponse({ ...periods[0], availableTransfersLeft: 1 }),
  );
  await signIn('1');
  const { result, rerender } = await renderHook(({ id }: { id: number }) => useTransferStepfarePeriod(id), {
    wrapper,
    initialProps: { id: 9 },
  });
  await act(settle);
  const transfer = () => act(() => result.current.transferStepfarePeriodToThisDevice());
  const getMoves = () => network.requests.filter(({ method }) => method === 'POST');
  await transfer();
  await settle();
  expect(getMoves()).toEqual([]);
  expect(getMessages(network.logs)).toEqual([
    'Could not find period with id 9 among 2 number of periods, so was unable to transfer it',
  ]);
  await rerender({ id: 3 });
  await act(settle);
  await transfer();
  expect(getMoves()).toMatchObject([{ url: expect.stringMatching(/\/periods\/3\/transfer$/), body: { periodId: 3 } }]);
  expect(network.requests.filter(isList)).toHaveLength(2);
});

test('shows a moved period as moved even if the list fails to reload', async () => {
  const elsewhere = createStepfarePeriod({ belongsToCurrentDevice: false });
  const network = fakeNetwork((request) =>
    jsonResponse(isList(request) ? [elsewhere] : { ...createStepfarePeriod(), availableTransfersLeft: 1 }),
  );
  await signIn('3');
  const { result } = await renderHook(
    () => ({ ...useTransferStepfarePeriod(elsewhere.id), ...useStepfarePeriods('ACTIVE') }),
    { wrapper },
  );
  await act(settle);
  const { answer } = network;
  network.answer = (request) => (isList(request) ? networkFailure() : answer(request));
  await act(() => result.current.transferStepfarePeriodToThisDevice());
  expect(result.current.stepfarePeriods).toMatchObject([{ belongsToCurrentDevice: true }]);
});

test('asks again how often a period can be moved after a failure', async () => {
  const network = fakeNetwork(networkFailure);
  await signIn('4');
  const { result } = await renderHook(() => useTransferStepfarePeriod(3), { wrapper });
  await act(settle);
  network.answer = (request) => jsonResponse(isList(request) ? [] : { availableTransfersLeft: 1 });
  await act(async () => retryAfterReturn());
  await act(settle);
  expect(result.current.availableTransferesLeft).toBe(1);
});
