/** For phone numbers and codes, which people type in groups. */
export const removeBlanks = (text: string): string => text.replace(/\s/g, '');
