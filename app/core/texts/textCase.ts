type MaybeText = string | null | undefined;

export const capitalize = (text: MaybeText) => (text ? text.charAt(0).toUpperCase() + text.slice(1).toLowerCase() : '');

/** Changes only the first letter. */
export const capitalizeFirstLetter = (text: MaybeText) => (text ? text.charAt(0).toUpperCase() + text.slice(1) : '');

export const capitalizeFirstLetterInEachWord = (text: MaybeText) => (text ?? '').split(' ').map(capitalize).join(' ');
