export const DeviationSwedenStackRoute = {
  DEVIATION_SWEDEN: 'DeviationInfoSwedenScreen',
} as const;

export type DeviationSwedenStackRoute = (typeof DeviationSwedenStackRoute)[keyof typeof DeviationSwedenStackRoute];
