/** The frame of fields for personal details, with names from the theme. */
export const fieldFrame = {
  borderWidth: 1,
  borderColor: 'dimGrey',
  borderRadius: 'md',
  paddingHorizontal: 3,
} as const;
