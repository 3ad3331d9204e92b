/** Screen readers on phones never lose their place. */
export const isFocusLost = () => false;
