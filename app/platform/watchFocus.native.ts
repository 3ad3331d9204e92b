/** Screen readers of phones keep their place to themselves. */
export const watchFocus = () => () => false;
