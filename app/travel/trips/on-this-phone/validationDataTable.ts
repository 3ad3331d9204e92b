import moment from 'moment-timezone';
import type { Database } from '../../../platform/types';
import { normalizeTicketId, type ValidationData, ValidationDataDecoder } from '../ValidationData';
import { inTransaction, withDatabase } from './ticketDatabase';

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

/** Of what an earlier version of the app has written, only what can still be shown. */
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

/**
 * The record of a ticket for the running operating day, which begins some minutes after midnight for night trains; else
 * the one of the calendar date.
 */
export const readSingleValidationDataFromDatabase = (
  ticketId: string,
  operatingTimeOffsetInMinutes = 0,
): Promise<ValidationData | undefined> =>
  withDatabase(async (database) => {
    if (!ticketId) throw new Error('You need to provide a ticketId');
    await createIfMissing(database);
    const calendarDate = moment().format(DAY);
    const operatingDay = moment().subtract(operatingTimeOffsetInMinutes, 'minutes').format(DAY);
    const rows = await database.getAllAsync<Row>(`SELECT * FROM ${TABLE} WHERE validDate IN (?, ?)`, [
      operatingDay,
      calendarDate,
    ]);
    const ofTicket = rows.filter((row) => normalizeTicketId(row.ticketId) === normalizeTicketId(ticketId));
    const found = ofTicket.find((row) => row.validDate === operatingDay) ?? ofTicket[0];
    const [record] = found ? readRecords([found]) : [];
    return record;
  });

export const readAllValidationDataFromDatabase = (): Promise<ValidationData[]> =>
  withDatabase(async (database) => {
    await createIfMissing(database);
    const rows = await database.getAllAsync<Row>(`SELECT value FROM ${TABLE}`);
    return readRecords(rows);
  });

export const writeValidationDataToDatabase = (records: ValidationData[]): Promise<void> =>
  withDatabase(async (database) => {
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
  });

/** Yesterday's records stay: its operating day may still run. */
export const deleteInvalidValidationDataFromDatabase = (): Promise<void> =>
  withDatabase(async (database) => {
    await createIfMissing(database);
    const yesterday = moment().subtract(1, 'day').format(DAY);
    await database.runAsync(`DELETE FROM ${TABLE} WHERE validDate < ?`, [yesterday]);
  }).catch(() => {});

export const emptyTicketValidationDataDatabase = (): Promise<void> =>
  withDatabase((database) => database.execAsync(`DELETE FROM ${TABLE}`)).catch(() => {});

export const getAllValidationDataFromDatabase = (): Promise<ValidationData[]> =>
  readAllValidationDataFromDatabase().catch(() => []);

export const saveTicketsWithValidationData = (records: ValidationData[]): Promise<void> =>
  writeValidationDataToDatabase(records).catch(() => {});

export const removeInvalidValidationData = deleteInvalidValidationDataFromDatabase;
