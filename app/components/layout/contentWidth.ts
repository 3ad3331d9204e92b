/** Keeps lines readable and buttons near the thumb on wide screens, such as a phone held sideways. */
export const contentWidth = { width: '100%', maxWidth: 640, alignSelf: 'center' } as const;
