/** As the texts for prices take it: 45050 øre are "450.5". */
export const toKronerText = (ore: number): string => String(ore / 100);
