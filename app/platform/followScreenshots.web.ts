/** A browser doesn't tell. */
export const followScreenshots = (_report: () => void) => () => {};
