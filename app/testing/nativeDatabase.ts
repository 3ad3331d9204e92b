import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { DatabaseSync, type SQLInputValue, type StatementSync } from 'node:sqlite';

const files = new Map<string, DatabaseSync>();

type Values = Record<string, SQLInputValue>;

/**
 * Mocks the native part of expo-sqlite with Node's SQLite. A closed database keeps its contents and can be reopened.
 */
export class NativeDatabase {
  readonly path: string;

  constructor(path: string) {
    this.path = path;
  }

  get engine(): DatabaseSync {
    const engine = files.get(this.path) ?? new DatabaseSync(':memory:');
    files.set(this.path, engine);
    return engine;
  }

  async initAsync(): Promise<void> {}
  async closeAsync(): Promise<void> {}

  async execAsync(source: string): Promise<void> {
    this.engine.exec(source);
  }

  async prepareAsync(statement: NativeStatement, source: string): Promise<void> {
    statement.prepared = this.engine.prepare(source);
    statement.prepared.setReturnArrays(true);
  }
}

export async function deleteDatabaseAsync(path: string): Promise<void> {
  files.delete(path);
}

/** Simulates a file that was damaged while the phone was writing: every statement fails. */
export function damageDatabases(): void {
  const file = join(mkdtempSync(join(tmpdir(), 'tavo-')), 'damaged.sqlite');
  writeFileSync(file, 'SQLite format 3\0'.padEnd(4096, 'x'));
  for (const path of files.keys()) files.set(path, new DatabaseSync(file));
}

export class NativeStatement {
  prepared: StatementSync | undefined;
  private rows: unknown[] = [];

  /** Binds the values and fetches the first row, like the native module. */
  async runAsync(_database: NativeDatabase, values: Values) {
    const [first = [], ...rows] = this.prepared?.all(...Object.values(values)) ?? [];
    this.rows = rows;
    return { lastInsertRowId: 0, changes: 0, firstRowValues: first };
  }

  async getAllAsync() {
    return this.rows;
  }

  async getColumnNamesAsync() {
    return this.prepared?.columns().map(({ name }) => name);
  }

  async finalizeAsync(): Promise<void> {}
}
