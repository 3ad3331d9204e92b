/** Limits the width on wide screens and in landscape, for readable lines and buttons within reach. */
export const contentWidth = { width: '100%', maxWidth: 640, alignSelf: 'center' } as const;
