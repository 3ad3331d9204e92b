/** Other schemes, above all "javascript:", could run code inside the app. */
export const isWebAddress = (address: string): boolean => /^https?:\/\//i.test(address);
