/** Of the ids that an answer holds, those whose records couldn't be read. One id may stand for several records. */
export function findUnread(held: unknown[], read: string[]): string[] {
  const unread = [...held];
  for (const id of read) if (unread.includes(id)) unread.splice(unread.indexOf(id), 1);
  return unread.filter((id) => typeof id === 'string');
}
