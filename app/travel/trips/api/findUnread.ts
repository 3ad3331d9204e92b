import { isString } from '../../../core/texts/isString';

/** The ids in `held` that aren't in `read`: their records couldn't be decoded. An id can occur more than once. */
export function findUnread(held: unknown[], read: string[]): string[] {
  const unread = [...held];
  for (const id of read) if (unread.includes(id)) unread.splice(unread.indexOf(id), 1);
  return unread.filter(isString);
}
