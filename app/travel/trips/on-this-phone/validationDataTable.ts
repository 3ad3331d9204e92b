import moment from 'moment-timezone';
import { getPhoneTime } from '../../../core/http/serverClock';
import type { Database } from '../../../platform/types';
import { normalizeTicketId, type ValidationData, ValidationDataDecoder } from '../ValidationData';
import { emptyTable, fillNewDatabase, inTransaction, withDatabase, writeToDatabase } from './ticketDatabase';

const TABLE = 'validationData';
const DAY = 'YYYY-MM-DD';

const createIfMissing = (database: Database) =>
  database.execAsync(
    `CREATE TABLE IF NOT EXISTS ${TABLE} (ticketId TEXT NOT NULL, validDate DATE NOT NULL, value TEXT NOT NULL, UNIQUE (ticketId, validDate) ON CONFLICT REPLACE)`,
  );

interface Row {
  ticketId: string;
  validDate: string;
  value: string;
}

/** Leaves out records from earlier versions of the app that can't be decoded. */
const readRecords = (rows: Pick<Row, 'value'>[]): ValidationData[] =>
  rows.flatMap(({ value }) => {
    const result = ValidationDataDecoder.decode(parseOrNothing(value));
    return result.isOk ? result.value : [];
  });

function parseOrNothing(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

const toKey = (ticketId: string, day: string) => `${normalizeTicketId(ticketId)} ${day}`;
const keyOf = (record: ValidationData) => toKey(record.ticketId, record.validationDataValidDate);

/** Records received since the app started. They are used even if the phone can't store or read them. */
const fresh = new Map<string, ValidationData>();

/** Reads from the database; if that fails, uses `instead` if there is one. */
async function readOr<Found>(read: () => Promise<Found>, instead: Found | undefined): Promise<Found> {
  try {
    return await read();
  } catch (error) {
    if (instead === undefined) throw error;
    return instead;
  }
}

/**
 * The ticket's record for the current operating day or else for the calendar date. For night trains the operating day
 * starts some minutes after midnight.
 */
export async function readSingleValidationDataFromDatabase(
  ticketId: string,
  operatingTimeOffsetInMinutes = 0,
): Promise<ValidationData | undefined> {
  const days = [moment().subtract(operatingTimeOffsetInMinutes, 'minutes').format(DAY), moment().format(DAY)];
  const [ofOperatingDay, ofDate] = days.map((day) => fresh.get(toKey(ticketId, day)));
  if (ofOperatingDay) return ofOperatingDay;
  const readRow = () =>
    withDatabase(async (database) => {
      if (!ticketId) throw new Error('You need to provide a ticketId');
      await createIfMissing(database);
      const rows = await database.getAllAsync<Row>(`SELECT * FROM ${TABLE} WHERE validDate IN (?, ?)`, days);
      const ofTicket = rows.filter((row) => normalizeTicketId(row.ticketId) === normalizeTicketId(ticketId));
      const found = ofTicket.find((row) => row.validDate === days[0]) ?? ofTicket[0];
      const [record] = found ? readRecords([found]) : [];
      return record;
    });
  return (await readOr(readRow, ofDate)) ?? ofDate;
}

export async function readAllValidationDataFromDatabase(): Promise<ValidationData[]> {
  const readRows = () =>
    withDatabase(async (database) => {
      await createIfMissing(database);
      const rows = await database.getAllAsync<Row>(`SELECT value FROM ${TABLE}`);
      return readRecords(rows);
    });
  const stored = await readOr(readRows, fresh.size > 0 ? [] : undefined);
  return [...stored.filter((record) => !fresh.has(keyOf(record))), ...fresh.values()];
}

async function insert(database: Database, records: ValidationData[]): Promise<void> {
  await createIfMissing(database);
  await inTransaction(database, async () => {
    for (const record of records) {
      await database.runAsync(`INSERT OR REPLACE INTO ${TABLE} (ticketId, validDate, value) VALUES (?, ?, ?)`, [
        String(record.ticketId),
        record.validationDataValidDate,
        JSON.stringify(record),
      ]);
    }
  });
}

export function writeValidationDataToDatabase(records: ValidationData[]): Promise<void> {
  for (const record of records) fresh.set(keyOf(record), record);
  return writeToDatabase((database) => insert(database, records));
}

fillNewDatabase((database) => insert(database, [...fresh.values()]));

/** Keeps yesterday's records, because that operating day may not be over. */
export function deleteInvalidValidationDataFromDatabase(): Promise<void> {
  const yesterday = moment.min(getPhoneTime(), moment()).subtract(1, 'day').format(DAY);
  for (const [key, { validationDataValidDate }] of fresh) if (validationDataValidDate < yesterday) fresh.delete(key);
  return withDatabase(async (database) => {
    await createIfMissing(database);
    await database.runAsync(`DELETE FROM ${TABLE} WHERE validDate < ?`, [yesterday]);
  }).catch(() => {});
}

export function emptyTicketValidationDataDatabase(): Promise<void> {
  fresh.clear();
  return emptyTable(TABLE, createIfMissing).catch(() => {});
}

export const getAllValidationDataFromDatabase = (): Promise<ValidationData[]> =>
  readAllValidationDataFromDatabase().catch(() => []);

export const saveTicketsWithValidationData = (records: ValidationData[]): Promise<void> =>
  writeValidationDataToDatabase(records).catch(() => {});

export const removeInvalidValidationData = deleteInvalidValidationDataFromDatabase;
