/** Includes an error's message and stack, which `JSON.stringify` leaves out. */
export function stringifyError(
  error: object,
  replacer?: (key: string, value: unknown) => unknown,
  indentation?: string | number,
): string {
  const fields = Object.getOwnPropertyNames(error).map((name) => [name, (error as Record<string, unknown>)[name]]);
  return JSON.stringify(Object.fromEntries(fields), replacer, indentation);
}
