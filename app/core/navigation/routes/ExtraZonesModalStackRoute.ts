export const ExtraZonesModalStackRoute = {
  EXTRA_ZONES_SCREEN: 'ExtraZonesScreen',
} as const;

export type ExtraZonesModalStackRoute = (typeof ExtraZonesModalStackRoute)[keyof typeof ExtraZonesModalStackRoute];
