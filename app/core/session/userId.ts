let currentUserId: string | null = null;

/**
 * The signed-in user's id, for addresses of backend calls. Features use `userIdAtom` or `createSameTravellerCheck`
 * instead, which the import check enforces: if the host fails to sign out, this id is still the previous user's.
 */
export const getUserId = (): string | null => currentUserId;

export function setUserId(id: string | number): string {
  currentUserId = String(id);
  return currentUserId;
}

export function clearUserId(): null {
  currentUserId = null;
  return null;
}
