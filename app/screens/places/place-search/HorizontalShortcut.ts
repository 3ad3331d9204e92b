/** The row of one-tap places above the shortcut lists. */
export const HorizontalShortcut = {
  MyPlacesAndMyPosition: 'MyPlacesAndMyPosition',
  MyPublicTransportPlaces: 'MyPublicTransportPlaces',
  None: 'None',
} as const;

export type HorizontalShortcut = (typeof HorizontalShortcut)[keyof typeof HorizontalShortcut];
