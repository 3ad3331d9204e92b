/** Texts kept for as long as the browser tab lives: a reload finds them, another tab doesn't. */
export const sessionStore = {
  get: (key: string): string | null => window.sessionStorage.getItem(key),
  set: (key: string, value: string): void => window.sessionStorage.setItem(key, value),
  remove: (key: string): void => window.sessionStorage.removeItem(key),
};
