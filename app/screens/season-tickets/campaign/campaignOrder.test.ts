import { act, renderHook } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { seasonTicketOrder } from '../../../testing/seasonTicketOrder';
import { settle } from '../../../testing/settle';
import { isWithinCampaignPeriod } from './isWithinCampaignPeriod';
import { useOrder } from './useOrder';

beforeEach(() => {
  moment.tz.setDefault('Europe/Oslo');
  setLanguage('no');
});

test.each([
  ['2022-11-16T06:00:30', false],
  ['2022-11-16T06:01:00', true],
  ['2022-12-15T23:58:59', true],
  ['2022-12-15T23:59:00', false],
])('counts %s as within the campaign: %s', (time, expected) => {
  expect(isWithinCampaignPeriod(moment(time))).toBe(expected);
});

const toProduct = (passengerType: string, validFor: number) => ({
  ...{ id: `${passengerType}-${validFor}`, price: 90_000, description: `${validFor} dager`, passengerType },
  ...{ passengerTypeName: passengerType, passengerTypeDescription: '' },
  duration: { validFor, validForTimeUnit: 'DAYS' },
  operator: { id: 'VOVAV', name: 'Vovav', description: '' },
});
const products = [toProduct('ADULT', 7), toProduct('ADULT', 30), toProduct('STUDENT', 7)];

const use = (time: string, firstType: string) => {
  const start = moment(time);
  return renderHook(({ type }: { type: string }) => useOrder(start, type), { initialProps: { type: firstType } });
};

test('orders only the monthly ticket, and keeps the order for the newest choice of passenger', async () => {
  const orders: ((id: string) => void)[] = [];
  const { requests } = fakeNetwork(({ url }) => {
    if (url.endsWith('/search')) return jsonResponse({ products });
    if (url.endsWith('/create-order')) {
      return new Promise((resolve) => orders.push((id) => resolve(jsonResponse({ id }))));
    }
    return jsonResponse(seasonTicketOrder(url.split('/').at(-1) ?? ''));
  });
  const { result, rerender } = await use('2022-12-01T12:00:00', 'ADULT');
  await act(settle);
  await rerender({ type: 'STUDENT' });
  await act(settle);
  await act(async () => orders[0]?.('late'));
  await act(settle);
  expect(result.current.orderLoadable).toEqual({
    state: 'hasError',
    contents: expect.stringMatching(/^Vi finner ingen billetter/),
  });
  expect(result.current.availablePassengers.map(({ type }) => type)).toEqual(['ADULT', 'STUDENT']);

  await rerender({ type: 'ADULT' });
  await act(settle);
  await act(async () => orders[1]?.('new'));
  await act(settle);
  expect(result.current.orderLoadable).toMatchObject({ state: 'hasValue', contents: { id: 'new' } });
  expect(requests.filter(({ url }) => url.endsWith('/create-order'))).toHaveLength(2);
});

test.each([
  ['fails', () => jsonResponse({}, 500)],
  ['stays without an answer', () => new Promise<Response>(() => {})],
])('a search that %s counts as unanswered, not as one without tickets', async (_, getFirstAnswer) => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  let answer: () => Response | Promise<Response> = getFirstAnswer;
  fakeNetwork(() => answer());
  const { result } = await use('2022-12-01T12:00:00', 'ADULT');
  await act(() => jest.advanceTimersByTimeAsync(31_000));
  expect(result.current).toMatchObject({ orderLoadable: { state: 'hasError' }, isUnanswered: true });
  answer = () => jsonResponse({ products: [] });
  await act(async () => result.current.tryAgain());
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(result.current).toMatchObject({ orderLoadable: { state: 'hasError' }, isUnanswered: false });
  jest.useRealTimers();
});

test('sends no requests outside the campaign', async () => {
  const { requests } = fakeNetwork(() => jsonResponse({ products }));
  const { result } = await use('2022-12-16T12:00:00', 'ADULT');
  await act(settle);
  expect(result.current.orderLoadable).toMatchObject({ contents: expect.stringMatching(/^Kampanje gjelder ikke/) });
  expect(requests).toEqual([]);
});
