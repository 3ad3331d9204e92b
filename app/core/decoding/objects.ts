export const values = <Table extends object>(table: Table) => Object.values(table) as Table[keyof Table][];

export const entries = <Table extends object>(table: Table) =>
  Object.entries(table) as { [Key in keyof Table]: [Key, Table[Key]] }[keyof Table][];

export const isNull = (value: unknown): value is null | undefined => value === null || value === undefined;
export const notNull = <Value>(value: Value): value is NonNullable<Value> => !isNull(value);

/** Keeps the first of equal elements, or of elements with the same `member`. */
export function removeDuplicates<Value>(list: Value[], member?: keyof Value): Value[] {
  const seen = new Set<unknown>();
  return list.filter((element) => {
    const mark = member === undefined ? element : element[member];
    if (seen.has(mark)) return false;
    seen.add(mark);
    return true;
  });
}
