import { getAppState } from '../../../core/lifecycle/appState';
import { inTime, inTimeOrFail } from '../../../core/lifecycle/inTime';
import { deleteDatabase, openDatabase } from '../../../platform/openDatabase';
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

const openInTime = () => inTimeOrFail(openDatabase(DATABASE_NAME), PATIENCE, NO_ANSWER);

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
 * Runs a task when those before it are done, so that no other statement ends up inside its transaction. One that never
 * ends fails instead of blocking the others. Failures come with a text that tells where they happened.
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

/** The same for what has just come from the backend: a damaged file makes room for a new one first. */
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

/** Leaves no row of a table. A full phone can't even write that: then the whole file goes, which makes room. */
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

const run = <Value>(task: Task<Value>): Promise<Value> => inTimeOrFail(getDatabase().then(task), PATIENCE, NO_ANSWER);

/** One that was replaced in this run isn't replaced again: something else is wrong then. */
let file: 'sound' | 'damaged' | 'replaced' = 'sound';

/**
 * Asks the engine, since the texts of its failures differ from phone to phone. A file isn't damaged because it is slow, or
 * because a locked phone keeps it from an app in the background.
 */
async function lookForDamage(failure: unknown): Promise<void> {
  if (messageOf(failure) === NO_ANSWER || getAppState() !== 'active') return;
  const database = file === 'sound' && (await opening?.catch(() => {}));
  if (!database) return;
  const check = database.getAllAsync<{ quick_check: string }>('PRAGMA quick_check').then(
    ([row]) => row?.quick_check === 'ok',
    () => false,
  );
  if ((await inTime(check, PATIENCE)) === false) file = 'damaged';
}

const fillings: Task<unknown>[] = [];

/** What a new file gets of that which the damaged one held: whatever was written in this run. */
export function fillNewDatabase(fill: Task<unknown>): void {
  fillings.push(fill);
}

function replaceDamagedFile(): Promise<void> {
  file = 'replaced';
  return replaceFile();
}

async function replaceFile(): Promise<void> {
  await inTime(closeDatabase(), PATIENCE).catch(() => {});
  await inTimeOrFail(deleteDatabase(DATABASE_NAME), PATIENCE, NO_ANSWER);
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
