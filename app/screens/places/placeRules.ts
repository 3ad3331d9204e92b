/** Letters from which on places are suggested, in every field for a place. */
export const LETTERS_UNTIL_SUGGESTIONS = 2;
/** Places that are kept to be chosen again. */
export const RECENT_PLACES = 5;
/** The same for whole searches, from one place to another. */
export const RECENT_SEARCHES = 3;
