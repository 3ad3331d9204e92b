import type { Database } from './types';

/** The engine is large, so it loads when it is first needed. Only one tab of a browser at a time gets the database. */
export async function openDatabase(name: string): Promise<Database> {
  const { openDatabaseAsync } = await import('expo-sqlite');
  return openDatabaseAsync(name);
}

export async function deleteDatabase(name: string): Promise<void> {
  const { deleteDatabaseAsync } = await import('expo-sqlite');
  return deleteDatabaseAsync(name);
}
