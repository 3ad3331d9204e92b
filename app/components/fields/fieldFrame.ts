/** The frame of every field in which travellers write or choose something about themselves, by names of the theme. */
export const fieldFrame = {
  borderWidth: 1,
  borderColor: 'dimGrey',
  borderRadius: 'md',
  paddingHorizontal: 3,
} as const;
