/**
 * Language codes, which are also the keys of each translation.
 */
export const Language = { Norwegian: 'no', English: 'en', Swedish: 'sv' } as const;

export type Language = (typeof Language)[keyof typeof Language];
