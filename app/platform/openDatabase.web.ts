import type { Database } from './types';

/** Loads the database engine on first use, as it is large. Only one browser tab at a time can open the database. */
export async function openDatabase(name: string): Promise<Database> {
  const { openDatabaseAsync } = await import('expo-sqlite');
  return openDatabaseAsync(name);
}

export async function deleteDatabase(name: string): Promise<void> {
  const { deleteDatabaseAsync } = await import('expo-sqlite');
  return deleteDatabaseAsync(name);
}
