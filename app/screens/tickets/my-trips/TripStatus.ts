/** The list that a card is in. */
export type TripStatus = 'ACTIVE' | 'COMPLETED' | 'CANCELLED';
