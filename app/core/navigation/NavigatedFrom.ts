/** Where the details of a journey were opened from, when not from a search. */
export const NavigatedFrom = { FAVORITE: 'FAVORITE', BOOKMARKED_ITINERARY: 'BOOKMARKED_ITINERARY' } as const;

export type NavigatedFrom = (typeof NavigatedFrom)[keyof typeof NavigatedFrom];
