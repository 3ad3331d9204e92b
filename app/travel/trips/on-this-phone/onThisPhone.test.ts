import moment from 'moment-timezone';
import { boughtTrip } from '../../../testing/boughtTrip';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { damageDatabases, NativeDatabase } from '../../../testing/nativeDatabase';
import { TripDecoder } from '../tripDecoders';
import { fetchValidationDataForTokens } from './fetchValidationDataAhead';
import { getSingleValidationDataFromDatabase } from './getSingleValidationDataFromDatabase';
import { emptyTripsDatabase, getTicketsAndTripsFromLocalStorage } from './localTicketsAndTrips';
import { closeDatabase, getDatabase, withDatabase } from './ticketDatabase';
import { leaveOutOfStoredTrips, readTripsFromDatabase, writeTripsToDatabase } from './tripsTable';
import {
  deleteInvalidValidationDataFromDatabase,
  emptyTicketValidationDataDatabase,
  readAllValidationDataFromDatabase,
  readSingleValidationDataFromDatabase,
  saveTicketsWithValidationData,
  writeValidationDataToDatabase,
} from './validationDataTable';

const setTime = (time: string) => jest.setSystemTime(moment.tz(time, 'Europe/Oslo').toDate());
const record = (day: string, ticketId = '900123', qrCode = 'code') => ({
  ticketId,
  validationDataValidDate: `2026-03-${day}`,
  qrCode,
});
const decode = (more: object = {}) => {
  const result = TripDecoder.decode(boughtTrip(more));
  if (!result.isOk) throw new Error(result.error);
  return result.value;
};
const trip = decode();

beforeAll(() => {
  moment.tz.setDefault('Europe/Oslo');
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] });
});
afterAll(() => {
  moment.tz.setDefault();
  jest.useRealTimers();
});
beforeEach(async () => {
  setTime('2026-03-05T12:00');
  await emptyTicketValidationDataDatabase();
  await emptyTripsDatabase();
});

test('keeps one record a ticket and day, and those of yesterday until tomorrow', async () => {
  await writeValidationDataToDatabase([record('08'), record('09'), record('10'), record('10', '900123', 'newer')]);
  setTime('2026-03-10T12:00');
  await deleteInvalidValidationDataFromDatabase();
  const rows = await readAllValidationDataFromDatabase();
  expect(rows.map(({ validationDataValidDate, qrCode }) => [validationDataValidDate, qrCode])).toEqual([
    ['2026-03-09', 'code'],
    ['2026-03-10', 'newer'],
  ]);
  const written = await (await getDatabase()).getAllAsync('SELECT validDate FROM validationData ORDER BY validDate');
  expect(written).toEqual([{ validDate: '2026-03-09' }, { validDate: '2026-03-10' }]);
});

test.each([
  ['2026-03-06T03:59:59', '05'],
  ['2026-03-06T04:00:00', undefined],
])('the record of a night train at %s', async (time, day) => {
  await writeValidationDataToDatabase([record('05')]);
  setTime(time);
  const found = await readSingleValidationDataFromDatabase('900123', 240);
  expect(found?.validationDataValidDate).toBe(day && `2026-03-${day}`);
});

test('finds a ticket whatever blanks and zeros its number has, and tells what went wrong', async () => {
  await writeValidationDataToDatabase([record('05', '0900 123')]);
  expect(await readSingleValidationDataFromDatabase('900123')).toMatchObject({ qrCode: 'code' });
  const noId = 'failed to perform DB operation: You need to provide a ticketId';
  await expect(readSingleValidationDataFromDatabase('')).rejects.toThrow(noId);
});

test('yesterday’s record is none for today', async () => {
  await writeValidationDataToDatabase([record('04')]);
  const nothing = 'Failed to find validation data for 900123';
  await expect(getSingleValidationDataFromDatabase('900123')).rejects.toThrow(nothing);
});

test('an empty record takes no good one’s place, and leaves a missing one missing', async () => {
  await writeValidationDataToDatabase([record('05')]);
  fakeNetwork(() => jsonResponse(['900123', '7'].map((ticketId) => ({ ...record('05', ticketId), qrCode: '' }))));
  await fetchValidationDataForTokens(['token']);
  expect(await readAllValidationDataFromDatabase()).toEqual([record('05')]);
});

test('remembers the trips of each traveller, also after a restart', async () => {
  expect(await readTripsFromDatabase('42')).toEqual({ fetchedAt: null, trips: [] });
  await writeTripsToDatabase([trip], '42');
  await closeDatabase();
  const { fetchedAt, trips } = await readTripsFromDatabase('42');
  expect(trips).toEqual([trip]);
  expect(fetchedAt?.valueOf()).toBe(Date.now());
  expect((await getTicketsAndTripsFromLocalStorage('43')).trips).toEqual([]);
});

test('a damaged row reads as no trips, and is reported', async () => {
  const network = fakeNetwork();
  await writeTripsToDatabase([trip], '42');
  await (await getDatabase()).runAsync("UPDATE trips SET value = '{'");
  expect((await getTicketsAndTripsFromLocalStorage('42')).trips).toEqual([]);
  await network.settle();
  expect(network.logs).toMatchObject([{ level: 'ERROR', message: 'getActiveTripsFromCache() failed' }]);
});

test('of what an earlier version of the app wrote, all that can be shown stays', async () => {
  fakeNetwork();
  const earlier = [{ ...trip, itinerary: 'i1' }, { ...trip, validations: [{ ticketId: null }] }, trip];
  await writeTripsToDatabase(earlier as unknown as (typeof trip)[], '42');
  const { trips } = await getTicketsAndTripsFromLocalStorage('42');
  expect(trips).toEqual([{ ...trip, validations: [] }, trip]);

  const odd = { ...record('05'), ticketId: '7', validationImage: 7, qrCode: { text: 'code' } };
  const rows = "INSERT INTO validationData VALUES ('7', '2026-03-05', ?), ('900123', '2026-03-05', '{')";
  await (await getDatabase()).runAsync(rows, [JSON.stringify(odd)]);
  expect(await readAllValidationDataFromDatabase()).toEqual([{ ticketId: '7', validationDataValidDate: '2026-03-05' }]);
  expect(await readSingleValidationDataFromDatabase('900123')).toBeUndefined();
});

test('a burst of statements shares one failed opening, and the next one opens anew', async () => {
  await closeDatabase();
  const start = jest.spyOn(NativeDatabase.prototype, 'initAsync').mockRejectedValue(new Error('locked'));
  const read = () => readTripsFromDatabase('42').catch(({ message }) => message);
  const failure = expect.stringMatching(/^failed to perform DB operation: Unable to open .* locked$/);
  expect(await Promise.all([read(), read(), read()])).toEqual([failure, failure, failure]);
  expect(start).toHaveBeenCalledTimes(1);
  start.mockRestore();
  jest.advanceTimersByTime(3000);
  expect(await read()).toEqual({ fetchedAt: null, trips: [] });
});

test('an opening without an end is given up, and tried again', async () => {
  await closeDatabase();
  const start = jest.spyOn(NativeDatabase.prototype, 'initAsync').mockReturnValue(new Promise(() => {}));
  const failure = expect(readTripsFromDatabase('42')).rejects.toThrow('The database does not answer');
  await jest.advanceTimersByTimeAsync(13_000);
  await failure;
  start.mockRestore();
  expect(await readTripsFromDatabase('42')).toEqual({ fetchedAt: null, trips: [] });
});

test('a statement without an end leaves the others their turn', async () => {
  const endless = withDatabase(() => new Promise(() => {}));
  const next = readTripsFromDatabase('42');
  const failure = expect(endless).rejects.toThrow('failed to perform DB operation: The database does not answer');
  await jest.advanceTimersByTimeAsync(10_000);
  await failure;
  expect(await next).toEqual({ fetchedAt: null, trips: [] });
});

test('a phone that can’t write shows what came in this run', async () => {
  jest.spyOn(NativeDatabase.prototype, 'prepareAsync').mockRejectedValueOnce(new Error('full'));
  await saveTicketsWithValidationData([record('05')]);
  expect(await readSingleValidationDataFromDatabase('900123')).toEqual(record('05'));
  expect(await readAllValidationDataFromDatabase()).toEqual([record('05')]);
});

test('on a full phone, too, a cancelled trip is gone after a restart, and today’s codes stay', async () => {
  await writeTripsToDatabase([trip], '42');
  await writeValidationDataToDatabase([record('05')]);
  const execute = jest.spyOn(NativeDatabase.prototype, 'execAsync');
  const really = execute.getMockImplementation() ?? NativeDatabase.prototype.execAsync;
  execute.mockImplementation(function (this: NativeDatabase, sql: string) {
    return sql.startsWith('DELETE') ? Promise.reject(new Error('database or disk is full')) : really.call(this, sql);
  });
  await emptyTripsDatabase();
  execute.mockRestore();
  await closeDatabase();
  expect((await readTripsFromDatabase('42')).trips).toEqual([]);
  const rows = await (await getDatabase()).getAllAsync('SELECT ticketId FROM validationData');
  expect(rows).toEqual([{ ticketId: '900123' }]);
});

test('what is left out is gone also where the phone can’t change its lists, and the rest of this run stays', async () => {
  const other = decode({ orderId: 'other' });
  await writeTripsToDatabase([trip, other], '42');
  const change = jest.spyOn(NativeDatabase.prototype, 'prepareAsync').mockRejectedValueOnce(new Error('full'));
  await leaveOutOfStoredTrips((trips) => trips.filter(({ orderId }) => orderId !== trip.orderId));
  change.mockRestore();
  await closeDatabase();
  expect((await readTripsFromDatabase('42')).trips).toEqual([other]);
});

test('a damaged file is replaced when there is something to write, once, with all that came in this run', async () => {
  await writeValidationDataToDatabase([record('05')]);
  await writeTripsToDatabase([trip], '42');
  damageDatabases();
  await expect(readTripsFromDatabase('42')).rejects.toThrow('failed to perform DB operation');
  await writeTripsToDatabase([], '43');
  expect(await readTripsFromDatabase('42')).toMatchObject({ trips: [trip] });
  const rows = await (await getDatabase()).getAllAsync('SELECT ticketId FROM validationData');
  expect(rows).toEqual([{ ticketId: '900123' }]);
  damageDatabases();
  await expect(writeTripsToDatabase([], '43')).rejects.toThrow('failed to perform DB operation');
});
