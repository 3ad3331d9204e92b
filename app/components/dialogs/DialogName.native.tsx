/** Phones read out a dialog's first element; it needs no name. */
export const DialogName = (_props: { name: string | undefined; isClosing: boolean }) => null;
