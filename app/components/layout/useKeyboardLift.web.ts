/** Not needed: browsers keep the page clear of the keyboard. */
export const useKeyboardLift = (_bottom: number) => 0;
