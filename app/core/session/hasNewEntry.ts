/** Whether the list has a matching entry that wasn't there before; an equal one may have been added long ago. */
export const hasNewEntry = <Entry extends { id?: string | number }>(
  now: Entry[],
  before: Entry[],
  isWanted: (entry: Entry) => boolean,
): boolean => now.some((entry) => isWanted(entry) && !before.some(({ id }) => id === entry.id));
