/** The row of buttons above the suggestions. */
export const HorizontalShortcut = {
  MyPlacesAndMyPosition: 'MyPlacesAndMyPosition',
  MyPublicTransportPlaces: 'MyPublicTransportPlaces',
  None: 'None',
} as const;

export type HorizontalShortcut = (typeof HorizontalShortcut)[keyof typeof HorizontalShortcut];
