/**
 * The regions; their lowercase strings are what gets stored.
 */
export const AppRegion = { Norway: 'norway', Sweden: 'sweden' } as const;

export type AppRegion = (typeof AppRegion)[keyof typeof AppRegion];
