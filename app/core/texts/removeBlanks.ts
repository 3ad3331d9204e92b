/** People write phone numbers and codes in groups. */
export const removeBlanks = (text: string): string => text.replace(/\s/g, '');
