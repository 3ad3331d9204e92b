/** The spacing scale in dp, for what does not take its spacing from the theme. */
export const SIZES = { XS: 6, SM: 12, MD: 18, LG: 24, XLG: 30, XXLG: 36, XXXLG: 42 } as const;
