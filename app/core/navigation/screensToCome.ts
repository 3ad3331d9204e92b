/**
 * Screens that are still to come. Their doors ask here and stay away, and links to them lead home. Whoever builds one takes
 * its name out, and the doors are there.
 */
export const screensToCome = ['LoyaltyProgramStack', 'PDFView'] as const;

export type ScreenToCome = (typeof screensToCome)[number];

export const isToCome = (screen: string): boolean => (screensToCome as readonly string[]).includes(screen);
