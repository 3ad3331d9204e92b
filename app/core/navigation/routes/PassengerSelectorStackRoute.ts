export const PassengerSelectorStackRoute = {
  PASSENGER_SELECTOR_SCREEN: 'PassengerSelectorScreen',
} as const;

export type PassengerSelectorStackRoute =
  (typeof PassengerSelectorStackRoute)[keyof typeof PassengerSelectorStackRoute];
