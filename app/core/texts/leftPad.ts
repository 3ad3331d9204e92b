/** Pads to two digits, as in "07". */
export const leftPad = (number: number) => (number < 10 ? `0${number}` : String(number));
