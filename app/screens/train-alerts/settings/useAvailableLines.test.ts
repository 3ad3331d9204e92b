import { act, renderHook } from '@testing-library/react-native';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import { createDefaultSubscriptionV2, type SubscriptionV2 } from '../subscription/SubscriptionV2';
import { toWeekdays } from '../subscription/weekdays';
import { useAvailableLines } from './useAvailableLines';

const base = createDefaultSubscriptionV2({ code: '1', name: 'Oslo S' }, { code: '2', name: 'Hamar' });
const later = { ...base, startTime: '08:00' };

const toLine = (id: string) => ({ id, name: id, finalDestination: '', colors: { background: '' } });

/** Holds each response back until the test sends it. */
function holdAnswers() {
  const waiting: ((answer: Response | Promise<Response>) => void)[] = [];
  const network = fakeNetwork(() => new Promise<Response>((resolve) => waiting.push(resolve)));
  const answer = (index: number, ...ids: string[]) =>
    act(async () => {
      waiting[index]?.(jsonResponse(ids.map(toLine)));
      await network.settle();
      await jest.advanceTimersByTimeAsync(0);
    });
  return { network, waiting, answer };
}

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

async function open() {
  let lineIds = ['RE10', 'F6'];
  const setLineIds = (change: (former: string[]) => string[]) => {
    lineIds = change(lineIds);
  };
  const view = await renderHook((subscription: SubscriptionV2) => useAvailableLines(subscription, setLineIds), {
    initialProps: base,
  });
  await pass(0);
  return { ...view, getLineIds: () => lineIds };
}

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

test('loads the lines shortly after the last change of hours, and blocks saving until then', async () => {
  const { network, answer } = holdAnswers();
  const { result, rerender, getLineIds } = await open();
  await answer(0, 'RE10', 'F6');
  expect(result.current).toMatchObject({ type: 'success' });

  await rerender({ ...base, startTime: '07:30' });
  expect(result.current.type).toBe('loading');
  await pass(200);
  await rerender(later);
  await pass(299);
  expect(network.requests).toHaveLength(1);
  await pass(1);
  expect(network.requests[1]?.body).toMatchObject({ startTime: '0800' });
  expect(result.current.type).toBe('loading');
  await answer(1, 'F6');
  expect(result.current).toMatchObject({ type: 'success', body: [{ id: 'F6' }] });
  expect(getLineIds()).toEqual(['F6']);
});

test('ignores a late answer for earlier hours', async () => {
  const { answer } = holdAnswers();
  const { result, rerender, getLineIds } = await open();
  await rerender(later);
  await pass(300);
  await answer(1, 'RE10', 'F6');
  await answer(0);
  expect(result.current).toMatchObject({ body: [{ id: 'RE10' }, { id: 'F6' }] });
  expect(getLineIds()).toEqual(['RE10', 'F6']);
});

test('loads the lines of other days, and keeps the selected lines if no day is chosen', async () => {
  const { network, answer } = holdAnswers();
  const { result, rerender, getLineIds } = await open();
  await answer(0, 'RE10', 'F6');
  await rerender({ ...base, weekdays: toWeekdays([]) });
  await pass(300);
  expect(result.current).toEqual({ type: 'success', body: [] });
  expect(network.requests).toHaveLength(1);
  expect(getLineIds()).toEqual(['RE10', 'F6']);
  await rerender({ ...base, weekdays: toWeekdays(['SATURDAY']) });
  await pass(0);
  expect(network.requests[1]?.body).toMatchObject({ weekdays: { monday: false, saturday: true } });
  await answer(1, 'F6');
  expect(result.current).toMatchObject({ body: [{ id: 'F6' }] });
});

test('keeps the selected lines after a failure', async () => {
  fakeNetwork(networkFailure);
  const { result, getLineIds } = await open();
  await pass(0);
  expect(result.current.type).toBe('error');
  expect(getLineIds()).toEqual(['RE10', 'F6']);
});
