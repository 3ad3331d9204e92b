export const TripDirection = { OUTBOUND: 'OUTBOUND', RETURN: 'RETURN' } as const;
export type TripDirection = (typeof TripDirection)[keyof typeof TripDirection];
