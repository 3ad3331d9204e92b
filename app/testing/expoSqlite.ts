import { DatabaseSync, type SQLInputValue } from 'node:sqlite';

const files = new Map<string, DatabaseSync>();

/** Plays expo-sqlite with Node's own engine. What is closed can be opened again with its contents. */
export async function openDatabaseAsync(name: string) {
  const database = files.get(name) ?? new DatabaseSync(':memory:');
  files.set(name, database);
  return {
    execAsync: async (source: string) => database.exec(source),
    runAsync: async (source: string, values: SQLInputValue[] = []) => database.prepare(source).run(...values),
    getAllAsync: async (source: string, values: SQLInputValue[] = []) => database.prepare(source).all(...values),
    closeAsync: async () => {},
  };
}
