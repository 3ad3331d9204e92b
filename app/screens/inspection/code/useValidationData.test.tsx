import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'jotai';
import moment from 'moment-timezone';
import type { ReactNode } from 'react';
import { hasUserInternetAtom } from '../../../core/lifecycle/networkState';
import { appStore } from '../../../core/state/appStore';
import { validation } from '../../../testing/boughtTrip';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import * as table from '../../../travel/trips/on-this-phone/validationDataTable';
import type { TicketValidation } from '../../../travel/trips/trip';
import { useValidationData } from './useValidationData';

const today = moment().format('YYYY-MM-DD');
const record = { ticketId: '900123', validationDataValidDate: today, qrCode: 'code' };
const info = { token: 't1', fetchFrom: '', fetchTo: '', operatingTimeOffsetInMinutes: 0 };
const ticket = validation({ validationFetchInfo: info }) as TicketValidation;
const App = ({ children }: { children: ReactNode }) => <Provider store={appStore}>{children}</Provider>;
const show = (codeWithoutPicture?: 'base64' | 'plain') =>
  renderHook(() => useValidationData(ticket, undefined, codeWithoutPicture).loadable, { wrapper: App });
const setInternet = (hasInternet: boolean) => act(async () => appStore.set(hasUserInternetAtom, hasInternet));

beforeEach(() => table.emptyTicketValidationDataDatabase());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('shows today’s code from the phone without asking the backend', async () => {
  const network = fakeNetwork();
  await table.writeValidationDataToDatabase([record]);
  const { result } = await show();
  await waitFor(() => expect(result.current).toEqual({ state: 'hasValue', content: record }));
  expect(network.requests).toEqual([]);
});

test('loads the code once with the ticket’s token if the phone has none or can’t read its own', async () => {
  const network = fakeNetwork(() => jsonResponse([{ ...record, ticketId: '7' }, record]));
  jest.spyOn(table, 'readSingleValidationDataFromDatabase').mockRejectedValue(new Error('disk'));
  const { result } = await show();
  await waitFor(() => expect(result.current).toEqual({ state: 'hasValue', content: record }));
  expect(network.requests.map(({ body }) => body)).toEqual([{ tokens: ['t1'], fetchReason: 'ukjent' }]);
});

test('shows the ticket even if the phone’s database never answers', async () => {
  jest.useFakeTimers();
  fakeNetwork(() => jsonResponse([record]));
  jest.spyOn(table, 'readSingleValidationDataFromDatabase').mockReturnValue(new Promise(() => {}));
  const { result } = await show();
  await waitFor(() => expect(result.current.state).toBe('hasValue'));
});

test('loads the code once the network is back, and keeps the code if the network goes again', async () => {
  const network = fakeNetwork(networkFailure);
  const { result } = await show();
  await waitFor(() => expect(result.current.state).toBe('hasError'));
  network.answer = () => new Promise(() => {});
  await setInternet(false);
  expect(result.current.state).toBe('hasError'); // no loader, which would close the ticket's PDF
  network.answer = () => jsonResponse([record]);
  await setInternet(true);
  await waitFor(() => expect(result.current.state).toBe('hasValue'));
  await table.emptyTicketValidationDataDatabase();
  network.answer = networkFailure;
  await setInternet(false);
  await setInternet(true);
  expect(result.current.state).toBe('hasValue');
});

test.each([
  ['base64', btoa('code')],
  ['plain', 'code'],
] as const)(
  'offline, a phone whose clock is a day behind shows the code (%s) without the picture',
  async (codeWithoutPicture, qrCode) => {
    fakeNetwork(networkFailure);
    const tomorrow = moment().add(1, 'day').format('YYYY-MM-DD');
    await table.writeValidationDataToDatabase([
      { ...record, validationDataValidDate: tomorrow, validationImage: 'picture' },
    ]);
    const { result } = await show(codeWithoutPicture);
    const content = { ...record, validationDataValidDate: tomorrow, qrCode };
    await waitFor(() => expect(result.current).toEqual({ state: 'hasValue', content }));
  },
);

test('offline, shows today’s picture, but the code in place of yesterday’s', async () => {
  fakeNetwork(networkFailure);
  await table.writeValidationDataToDatabase([{ ...record, validationImage: 'picture' }]);
  const { result } = await show();
  await waitFor(() => expect(result.current).toMatchObject({ content: { validationImage: 'picture' } }));
  const lookAgain = async () => {
    for (const hasInternet of [false, true]) await setInternet(hasInternet);
  };
  const reading = jest.spyOn(table, 'readSingleValidationDataFromDatabase').mockRejectedValue(new Error('disk'));
  await lookAgain();
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(result.current).toMatchObject({ content: { validationImage: 'picture' } });
  reading.mockRestore();
  const tomorrow = Date.now() + 24 * 3_600_000;
  jest.spyOn(Date, 'now').mockReturnValue(tomorrow);
  await lookAgain();
  await waitFor(() =>
    expect(result.current).toEqual({ state: 'hasValue', content: { ...record, qrCode: btoa('code') } }),
  );
});
