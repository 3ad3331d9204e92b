/** Spacing in dp, for styles that don't use the theme. */
export const SIZES = { XS: 6, SM: 12, MD: 18, LG: 24, XLG: 30, XXLG: 36, XXXLG: 42 } as const;
