/** The country of a purchase. Maps names to numbers and back. */
export const Country = { NORWAY: 0, SWEDEN: 1, 0: 'NORWAY', 1: 'SWEDEN' } as const;

export type Country = typeof Country.NORWAY | typeof Country.SWEDEN;
