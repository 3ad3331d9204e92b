/** A stop's code in the national register. */
export const getNsrCode = (references?: { origin: string; code: string }[]): string | undefined =>
  references?.find(({ origin }) => origin === 'NSR')?.code;
