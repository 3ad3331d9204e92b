import moment from 'moment-timezone';
import { openDatabaseAsync } from '../../../testing/expoSqlite';
import { fakeNetwork } from '../../../testing/fakeNetwork';
import type { Trip } from '../trip';
import { emptyTripsDatabase, getTicketsAndTripsFromLocalStorage } from './localTicketsAndTrips';
import { closeDatabase, DATABASE_NAME } from './ticketDatabase';
import { readTripsFromDatabase, writeTripsToDatabase } from './tripsTable';
import {
  deleteInvalidValidationDataFromDatabase,
  emptyTicketValidationDataDatabase,
  getSingleValidationDataFromDatabase,
  readAllValidationDataFromDatabase,
  readSingleValidationDataFromDatabase,
  writeValidationDataToDatabase,
} from './validationDataTable';

const setTime = (time: string) => jest.setSystemTime(moment.tz(time, 'Europe/Oslo').toDate());
const record = (day: string, ticketId = '900123', qrCode = 'code') => ({
  ticketId,
  validationDataValidDate: `2026-03-${day}`,
  qrCode,
});
const trip = { type: 'trip', orderId: 'ABC-123-DEF' } as Trip;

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
  await expect(getSingleValidationDataFromDatabase('7')).rejects.toThrow('Failed to find validation data for 7');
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
  await (await openDatabaseAsync(DATABASE_NAME)).runAsync("UPDATE trips SET value = '{'");
  expect((await getTicketsAndTripsFromLocalStorage('42')).trips).toEqual([]);
  await network.settle();
  expect(network.logs).toMatchObject([{ level: 'ERROR', message: 'getActiveTripsFromCache() failed' }]);
});
