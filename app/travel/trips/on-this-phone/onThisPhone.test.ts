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

test('keeps one record for each ticket and day, and deletes those from before yesterday', async () => {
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
])('finds yesterday’s record of a night train until 04:00: %s', async (time, day) => {
  await writeValidationDataToDatabase([record('05')]);
  setTime(time);
  const found = await readSingleValidationDataFromDatabase('900123', 240);
  expect(found?.validationDataValidDate).toBe(day && `2026-03-${day}`);
});

test('finds a ticket despite blanks and zeros in its number, and rejects a missing number', async () => {
  await writeValidationDataToDatabase([record('05', '0900 123')]);
  expect(await readSingleValidationDataFromDatabase('900123')).toMatchObject({ qrCode: 'code' });
  const noId = 'failed to perform DB operation: You need to provide a ticketId';
  await expect(readSingleValidationDataFromDatabase('')).rejects.toThrow(noId);
});

test('rejects if there is only yesterday’s record', async () => {
  await writeValidationDataToDatabase([record('04')]);
  const nothing = 'Failed to find validation data for 900123';
  await expect(getSingleValidationDataFromDatabase('900123')).rejects.toThrow(nothing);
});

test('an empty record doesn’t replace a good one and isn’t stored', async () => {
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

test('reads a damaged row as no trips and logs it', async () => {
  const network = fakeNetwork();
  await writeTripsToDatabase([trip], '42');
  await (await getDatabase()).runAsync("UPDATE trips SET value = '{'");
  expect((await getTicketsAndTripsFromLocalStorage('42')).trips).toEqual([]);
  await network.settle();
  expect(network.logs).toMatchObject([{ level: 'ERROR', message: 'getActiveTripsFromCache() failed' }]);
});

test('keeps all usable data that an earlier version of the app has stored', async () => {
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

test('several statements share one failed opening of the database; the next one tries again', async () => {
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

test('gives up opening a database that doesn’t answer, and tries again', async () => {
  await closeDatabase();
  const start = jest.spyOn(NativeDatabase.prototype, 'initAsync').mockReturnValue(new Promise(() => {}));
  const failure = expect(readTripsFromDatabase('42')).rejects.toThrow('The database does not answer');
  await jest.advanceTimersByTimeAsync(13_000);
  await failure;
  start.mockRestore();
  expect(await readTripsFromDatabase('42')).toEqual({ fetchedAt: null, trips: [] });
});

test('a statement that never ends doesn’t block the others', async () => {
  const endless = withDatabase(() => new Promise(() => {}));
  const next = readTripsFromDatabase('42');
  const failure = expect(endless).rejects.toThrow('failed to perform DB operation: The database does not answer');
  await jest.advanceTimersByTimeAsync(10_000);
  await failure;
  expect(await next).toEqual({ fetchedAt: null, trips: [] });
});

test('uses records from memory if the phone can’t store them', async () => {
  jest.spyOn(NativeDatabase.prototype, 'prepareAsync').mockRejectedValueOnce(new Error('full'));
  await saveTicketsWithValidationData([record('05')]);
  expect(await readSingleValidationDataFromDatabase('900123')).toEqual(record('05'));
  expect(await readAllValidationDataFromDatabase()).toEqual([record('05')]);
});

test('on a full phone, removes a cancelled trip for good and keeps today’s codes', async () => {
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

test('removes one trip for good and keeps the others even if the list can’t be changed', async () => {
  const other = decode({ orderId: 'other' });
  await writeTripsToDatabase([trip, other], '42');
  const change = jest.spyOn(NativeDatabase.prototype, 'prepareAsync').mockRejectedValueOnce(new Error('full'));
  await leaveOutOfStoredTrips((trips) => trips.filter(({ orderId }) => orderId !== trip.orderId));
  change.mockRestore();
  await closeDatabase();
  expect((await readTripsFromDatabase('42')).trips).toEqual([other]);
});

test('replaces a damaged database once, at the next write, with all data of this run', async () => {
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
