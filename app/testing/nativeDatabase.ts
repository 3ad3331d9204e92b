import { DatabaseSync, type SQLInputValue, type StatementSync } from 'node:sqlite';

const files = new Map<string, DatabaseSync>();

type Values = Record<string, SQLInputValue>;

/** The phone's half of expo-sqlite, played by Node's own engine. What is closed can be opened again with its contents. */
export class NativeDatabase {
  readonly engine: DatabaseSync;

  constructor(path: string) {
    this.engine = files.get(path) ?? new DatabaseSync(':memory:');
    files.set(path, this.engine);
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

export class NativeStatement {
  prepared: StatementSync | undefined;
  private rows: unknown[] = [];

  /** Binds and takes the first step, as the phone does. */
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
