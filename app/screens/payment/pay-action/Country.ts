/** Where a purchase is made; its names can be read back from the numbers. */
export const Country = { NORWAY: 0, SWEDEN: 1, 0: 'NORWAY', 1: 'SWEDEN' } as const;

export type Country = typeof Country.NORWAY | typeof Country.SWEDEN;
