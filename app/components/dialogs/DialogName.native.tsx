/** Not needed on phones, where screen readers start with the dialog's first element. */
export const DialogName = (_props: { name: string | undefined; isClosing: boolean }) => null;
