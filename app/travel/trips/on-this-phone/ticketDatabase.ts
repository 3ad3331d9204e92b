import { openDatabase } from '../../../platform/openDatabase';
import type { Database } from '../../../platform/types';

export const DATABASE_NAME = 'brenk-db.sqlite';

let opening: Promise<Database> | undefined;

const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));

/** The one handle that all share. A failed opening is tried again by the next caller. */
export function getDatabase(): Promise<Database> {
  opening ??= openDatabase(DATABASE_NAME).catch((error) => {
    opening = undefined;
    throw `Unable to open database '${DATABASE_NAME}' with error: ${messageOf(error)}`;
  });
  return opening;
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
 * Runs a task when those before it are done, so that no other statement ends up inside its transaction. Failures come
 * with a text that tells where they happened.
 */
export function withDatabase<Value>(task: (database: Database) => Promise<Value>): Promise<Value> {
  const result = last.then(async () => {
    try {
      return await task(await getDatabase());
    } catch (error) {
      throw new Error(`failed to perform DB operation: ${messageOf(error)}`);
    }
  });
  last = result.catch(() => {});
  return result;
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
