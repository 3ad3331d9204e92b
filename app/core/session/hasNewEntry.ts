/** Whether a list holds an entry as wanted that wasn't there before: the same may have been added long ago. */
export const hasNewEntry = <Entry extends { id?: string | number }>(
  now: Entry[],
  before: Entry[],
  isWanted: (entry: Entry) => boolean,
): boolean => now.some((entry) => isWanted(entry) && !before.some(({ id }) => id === entry.id));
