export const DeparturesAndArrivalsStackRoute = {
  STOP_PLACE_SEARCH: 'StopPlaceSearch',
  MAP_SCREEN: 'MapScreen',
  TIMETABLE: 'Timetable',
  JOURNEY_DETAILS: 'JourneyDetails',
} as const;

export type DeparturesAndArrivalsStackRoute =
  (typeof DeparturesAndArrivalsStackRoute)[keyof typeof DeparturesAndArrivalsStackRoute];
