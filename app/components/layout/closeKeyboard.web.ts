/** Browsers close theirs by themselves, and don't tell. */
export const closeKeyboard = (): boolean => false;
