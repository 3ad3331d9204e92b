import moment, { type Moment } from 'moment-timezone';
import type { Decoder } from '../../../core/decoding/JsonDecoder';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import type { Database } from '../../../platform/types';
import { emptyTable, fillNewDatabase, withDatabase, writeToDatabase } from './ticketDatabase';

const STORED_DATE_FORMATS = [moment.ISO_8601, 'ddd MMM YY HH:mm:ss Z'];

/** A database table with the latest list of each user. The data may come from an earlier version of the app. */
export function createResponseTable<Item>(table: 'contracts' | 'tickets' | 'trips', listDecoder: Decoder<Item[]>) {
  const createIfMissing = (database: Database) =>
    database.execAsync(
      `CREATE TABLE IF NOT EXISTS ${table} (userId CHAR(50) PRIMARY KEY NOT NULL, value TEXT, fetchedAt TEXT)`,
    );

  const read = (userId: string): Promise<{ fetchedAt: Moment | null; list: Item[] }> =>
    withDatabase(async (database) => {
      await createIfMissing(database);
      const [row] = await database.getAllAsync<{ value: string; fetchedAt: string }>(
        `SELECT value, fetchedAt FROM ${table} WHERE userId = ?`,
        [userId],
      );
      if (!row) return { fetchedAt: null, list: [] };
      const list = await listDecoder.decodeToPromise(JSON.parse(row.value));
      return { fetchedAt: moment(row.fetchedAt, STORED_DATE_FORMATS), list };
    });

  /** Written since the app started. */
  const written = new Map<string, Item[]>();

  async function insert(database: Database, userId: string, list: Item[]): Promise<void> {
    await createIfMissing(database);
    await database.runAsync(`INSERT OR REPLACE INTO ${table} (userId, value, fetchedAt) VALUES (?, ?, ?)`, [
      userId,
      JSON.stringify(list),
      moment().toISOString(),
    ]);
  }

  function write(list: Item[], userId: string): Promise<void> {
    written.set(userId, list);
    return writeToDatabase((database) => insert(database, userId, list));
  }

  const fill = async (database: Database) => {
    for (const [userId, list] of written) await insert(database, userId, list);
  };
  fillNewDatabase(fill);

  /** For all users. */
  function empty(): Promise<void> {
    written.clear();
    return emptyTable(table, createIfMissing).catch(() => {});
  }

  /** For all users. If that fails, only the lists of this run are kept, so that removed items never show again. */
  function leaveOut(getRest: (list: Item[]) => Item[]): Promise<void> {
    for (const [userId, list] of written) written.set(userId, getRest(list));
    const change = withDatabase(async (database) => {
      await createIfMissing(database);
      const rows = await database.getAllAsync<{ userId: string; value: string }>(`SELECT userId, value FROM ${table}`);
      for (const { userId, value } of rows) {
        const list = getRest(await listDecoder.decodeToPromise(JSON.parse(value)));
        await database.runAsync(`UPDATE ${table} SET value = ? WHERE userId = ?`, [JSON.stringify(list), userId]);
      }
    });
    return change
      .catch(() => emptyTable(table, createIfMissing).then(() => writeToDatabase(fill)))
      .catch(doNothingAndReturnUndefined);
  }

  return { read, write, empty, leaveOut };
}
