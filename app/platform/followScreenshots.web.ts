/** Browsers don't report screenshots. */
export const followScreenshots = (_report: () => void) => () => {};
