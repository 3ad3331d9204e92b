/** For a screen with little on it. */
export const centred = { justifyContent: 'center', paddingHorizontal: 24 } as const;
