import type { ConsentRecord } from './types';

let lastRecord: ConsentRecord | undefined;

/** Stores the consents, as the host's module would. */
export const keepConsents = (record: ConsentRecord): void => {
  lastRecord = record;
};

/** Whether the traveller has refused one of these consents. False if they haven't chosen yet. */
export const isRefused = (...names: (keyof ConsentRecord)[]): boolean =>
  names.some((name) => lastRecord?.[name] === false);
