/** Does nothing: browsers close the keyboard by themselves and don't report it. */
export const closeKeyboard = (): boolean => false;
