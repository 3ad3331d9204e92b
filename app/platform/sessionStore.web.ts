/** Texts kept until the browser tab closes. They survive a reload; other tabs don't see them. */
export const sessionStore = {
  get: (key: string): string | null => window.sessionStorage.getItem(key),
  set: (key: string, value: string): void => window.sessionStorage.setItem(key, value),
  remove: (key: string): void => window.sessionStorage.removeItem(key),
};
