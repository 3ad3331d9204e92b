import { isString } from '../../../core/texts/isString';

/** The ids in `held` that aren't in `read`: their records couldn't be decoded. An id can occur more than once. */
export function findUndecodedIds(held: unknown[], read: string[]): string[] {
  const undecoded = [...held];
  for (const id of read) if (undecoded.includes(id)) undecoded.splice(undecoded.indexOf(id), 1);
  return undecoded.filter(isString);
}
