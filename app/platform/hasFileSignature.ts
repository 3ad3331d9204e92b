/** Bytes to search, as some files have a few bytes before their mark. */
const BEGINNING = 1024;

export const hasFileSignature = (file: Uint8Array, mark: string): boolean =>
  String.fromCharCode(...file.subarray(0, BEGINNING)).includes(mark);
