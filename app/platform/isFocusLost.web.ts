/** Whether what had the keyboard's focus is gone. Before the first press, reading begins at the top by itself. */
export const isFocusLost = () => document.activeElement === document.body && navigator.userActivation?.hasBeenActive;
