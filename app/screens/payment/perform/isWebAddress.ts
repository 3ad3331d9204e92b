/** Anything else, "javascript:" first of all, could reach into the app. */
export const isWebAddress = (address: string): boolean => /^https?:\/\//i.test(address);
