/** Where a journey's details were opened from, if not from a search. */
export const NavigatedFrom = { FAVORITE: 'FAVORITE', BOOKMARKED_ITINERARY: 'BOOKMARKED_ITINERARY' } as const;

export type NavigatedFrom = (typeof NavigatedFrom)[keyof typeof NavigatedFrom];
