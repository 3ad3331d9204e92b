/** Phones don't reveal where the screen reader is, so the focus never counts as moved. */
export const watchFocus = () => () => false;
