import type { ConsentRecord } from './types';

let lastRecord: ConsentRecord | undefined;

/** What the host's consent module would keep. */
export const keepConsents = (record: ConsentRecord): void => {
  lastRecord = record;
};

/** Whether the last choice refuses one of these. Who hasn't chosen yet has refused nothing. */
export const isRefused = (...names: (keyof ConsentRecord)[]): boolean =>
  names.some((name) => lastRecord?.[name] === false);
