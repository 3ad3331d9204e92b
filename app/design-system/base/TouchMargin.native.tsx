/** Phones widen the touch area themselves. */
export const TouchMargin = (_props: { size: number }) => null;
