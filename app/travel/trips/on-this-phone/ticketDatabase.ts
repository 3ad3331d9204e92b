import { getAppState } from '../../../core/lifecycle/appState';
import { waitAtMost, withTimeout } from '../../../core/lifecycle/waitAtMost';
import { deleteDatabase, openDatabase } from '../../../platform/openDatabase';
import type { Database } from '../../../platform/types';

const DATABASE_NAME = 'brenk-db.sqlite';

/**
 * Milliseconds before a failed opening is repeated. Opening is slow, and many queries arrive at once when the app
 * starts.
 */
const REST = 3000;
/** Milliseconds after which an opening or a task counts as hanging. */
const PATIENCE = 10_000;

const NO_ANSWER = 'The database does not answer';

let opening: Promise<Database> | undefined;

const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));

/** The shared connection. After a failure it is opened again a little later. */
export function getDatabase(): Promise<Database> {
  opening ??= open();
  return opening;
}

function open(): Promise<Database> {
  const database = openInTime().catch((error) => {
    setTimeout(() => {
      if (opening === database) opening = undefined;
    }, REST);
    throw `Unable to open database '${DATABASE_NAME}' with error: ${messageOf(error)}`;
  });
  return database;
}

const openInTime = () => withTimeout(openDatabase(DATABASE_NAME), PATIENCE, NO_ANSWER);

export async function closeDatabase(): Promise<void> {
  const open = opening;
  if (!open) return;
  opening = undefined;
  try {
    await (await open).closeAsync();
  } catch (error) {
    throw `Unable to close database '${DATABASE_NAME}' with error: ${messageOf(error)}`;
  }
}

let last: Promise<unknown> = Promise.resolve();

type Task<Value> = (database: Database) => Promise<Value>;

/**
 * Runs a task after the earlier ones, so that its statements don't end up in another transaction. A task that hangs
 * fails after a while instead of blocking the rest.
 */
export const withDatabase = <Value>(task: Task<Value>): Promise<Value> =>
  inTurn(async () => {
    try {
      return await run(task);
    } catch (error) {
      await lookForDamage(error);
      throw error;
    }
  });

/** Like `withDatabase`, for new data from the backend: if the file is damaged, it is replaced first. */
export const writeToDatabase = (task: Task<void>): Promise<void> =>
  inTurn(async () => {
    if (file === 'damaged') await replaceDamagedFile();
    try {
      await run(task);
    } catch (error) {
      await lookForDamage(error);
      if (file !== 'damaged') throw error;
      await replaceDamagedFile();
      await run(task);
    }
  });

/** Deletes all rows of a table. If the phone's storage is too full even for that, the whole file is deleted. */
export const emptyTable = (table: string, createIfMissing: Task<void>): Promise<void> =>
  inTurn(async () => {
    try {
      await run(async (database) => {
        await createIfMissing(database);
        await database.execAsync(`DELETE FROM ${table}`);
      });
    } catch (error) {
      if (!/disk is full/i.test(messageOf(error))) throw error;
      await replaceFile();
    }
  });

function inTurn<Value>(act: () => Promise<Value>): Promise<Value> {
  const result = last.then(act).catch((error) => {
    throw new Error(`failed to perform DB operation: ${messageOf(error)}`);
  });
  last = result.catch(() => {});
  return result;
}

const run = <Value>(task: Task<Value>): Promise<Value> => withTimeout(getDatabase().then(task), PATIENCE, NO_ANSWER);

/** A file is only replaced once per run: if it fails again, something else is wrong. */
let file: 'sound' | 'damaged' | 'replaced' = 'sound';

/**
 * Checks the file with SQLite itself, because error messages differ between phones. Slow answers, and errors while the
 * app is in the background on a locked phone, don't mean that the file is damaged.
 */
async function lookForDamage(failure: unknown): Promise<void> {
  if (messageOf(failure) === NO_ANSWER || getAppState() !== 'active') return;
  const database = file === 'sound' && (await opening?.catch(() => {}));
  if (!database) return;
  const check = database.getAllAsync<{ quick_check: string }>('PRAGMA quick_check').then(
    ([row]) => row?.quick_check === 'ok',
    () => false,
  );
  if ((await waitAtMost(check, PATIENCE)) === false) file = 'damaged';
}

const fillings: Task<unknown>[] = [];

/** Registers a task that fills a new file with the data written since the app started. */
export function fillNewDatabase(fill: Task<unknown>): void {
  fillings.push(fill);
}

function replaceDamagedFile(): Promise<void> {
  file = 'replaced';
  return replaceFile();
}

async function replaceFile(): Promise<void> {
  await waitAtMost(closeDatabase(), PATIENCE).catch(() => {});
  await withTimeout(deleteDatabase(DATABASE_NAME), PATIENCE, NO_ANSWER);
  for (const fill of fillings) await run(fill).catch(() => {});
}

/** All statements of a batch, or none. */
export async function inTransaction(database: Database, task: () => Promise<void>): Promise<void> {
  await database.execAsync('BEGIN');
  try {
    await task();
    await database.execAsync('COMMIT');
  } catch (error) {
    await database.execAsync('ROLLBACK').catch(() => {});
    throw error;
  }
}
