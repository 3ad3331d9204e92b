/**
 * Puts one space before the text, even an empty one.
 */
export const addLeadingSpace = (text: string) => ` ${text}`;
