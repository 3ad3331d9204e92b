/** Screen readers of phones always have a place. */
export const isFocusLost = () => false;
