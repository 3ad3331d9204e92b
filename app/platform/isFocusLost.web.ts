/**
 * Whether the focused element has disappeared. False before the first interaction, when reading starts at the top
 * anyway.
 */
export const isFocusLost = () => document.activeElement === document.body && navigator.userActivation?.hasBeenActive;
