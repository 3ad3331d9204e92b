/** Not needed: phones enlarge the touch area themselves. */
export const TouchMargin = (_props: { size: number }) => null;
