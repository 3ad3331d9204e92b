/** The list in which a card stands. */
export type TripStatus = 'ACTIVE' | 'COMPLETED' | 'CANCELLED';
