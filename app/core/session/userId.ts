let currentUserId: string | null = null;

/** The signed-in user's id, for addresses of backend calls. Screens follow `useUserId` instead. */
export const getUserId = (): string | null => currentUserId;

export function setUserId(id: string | number): string {
  currentUserId = String(id);
  return currentUserId;
}

export function clearUserId(): null {
  currentUserId = null;
  return null;
}
