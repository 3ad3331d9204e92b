export const DeveloperStackRoute = {
  DEVELOPER_SCREEN: 'DeveloperScreen',
  ABT_SCREEN: 'ABTScreen',
} as const;

export type DeveloperStackRoute = (typeof DeveloperStackRoute)[keyof typeof DeveloperStackRoute];
