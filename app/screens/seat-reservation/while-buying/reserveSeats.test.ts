import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import type { BookedLeg } from '../../../travel/orders/journeyRecords';
import { reserveSeats } from './reserveSeats';

const stop = (code: string) => ({ externalReferences: [{ origin: 'NSR', code }] });
const leg = { originalLeg: { mode: 'TRAIN', from: stop('1'), to: stop('2') } } as unknown as BookedLeg;
const seat = (seatNumber: number) => [{ carNumber: 3, seatNumber, carType: '', compartmentNumber: 0 }];

afterEach(() => jest.useRealTimers());

test('replaces a seat that was reserved late with the one chosen since', async () => {
  jest.useFakeTimers();
  let answerFirst = () => {};
  const network = fakeNetwork(() => new Promise((resolve) => (answerFirst = () => resolve(jsonResponse({})))));
  const onLateSuccess = jest.fn();
  const first = reserveSeats({ id: 'N1' }, leg, seat(12), onLateSuccess).catch(() => 'too long');
  await jest.advanceTimersByTimeAsync(30_000);
  expect(await first).toBe('too long');

  const carryOutFirst = answerFirst;
  network.answer = () => jsonResponse({});
  const second = reserveSeats({ id: 'N1' }, leg, seat(13), jest.fn()).catch(() => 'too long');
  await jest.advanceTimersByTimeAsync(30_000);
  await second;
  carryOutFirst();
  await jest.advanceTimersByTimeAsync(0);
  const getSeats = () =>
    network.requests.map(({ body }) => (body as { seats: { seatNumber: number }[] }).seats[0]?.seatNumber);
  expect(getSeats()).toEqual([12, 13, 13]);
  expect(onLateSuccess).toHaveBeenCalledTimes(1);
});
