let currentUserId: string | null = null;

/**
 * The signed-in user's id, for addresses of backend calls. Features ask `userIdAtom`, or `rememberTraveller`: after a sign-out that the
 * phone's host refuses, this one still holds who was there. The import check tells them apart.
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
