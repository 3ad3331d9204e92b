/** The format that price texts expect: 45050 øre becomes "450.5". */
export const toKronerText = (ore: number): string => String(ore / 100);
