import { inTime } from '../../../core/lifecycle/inTime';
import { openDatabase } from '../../../platform/openDatabase';
import type { Database } from '../../../platform/types';

const DATABASE_NAME = 'brenk-db.sqlite';

/** Milliseconds for which a failed opening stands: the statements of a start come in a burst, and each try is dear. */
const REST = 3000;
/** Milliseconds. A database that takes longer to open, or over one statement, is taken to hang. */
const PATIENCE = 10_000;

const NO_ANSWER = 'The database does not answer';

let opening: Promise<Database> | undefined;

const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));

/** The one handle that all share. A failed opening is tried again a little later. */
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

async function openInTime(): Promise<Database> {
  const database = await inTime(openDatabase(DATABASE_NAME), PATIENCE);
  if (!database) throw new Error(NO_ANSWER);
  return database;
}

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

/**
 * Runs a task when those before it are done, so that no other statement ends up inside its transaction. One that never
 * ends fails instead of blocking the others. Failures come with a text that tells where they happened.
 */
export function withDatabase<Value>(task: (database: Database) => Promise<Value>): Promise<Value> {
  const result = last.then(async () => {
    try {
      const done = await inTime(run(task), PATIENCE);
      if (!done) throw new Error(NO_ANSWER);
      return done.value;
    } catch (error) {
      throw new Error(`failed to perform DB operation: ${messageOf(error)}`);
    }
  });
  last = result.catch(() => {});
  return result;
}

const run = async <Value>(task: (database: Database) => Promise<Value>) => ({ value: await task(await getDatabase()) });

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
