import type { SearchStation } from '../travel/stations/SearchStation';

/** A station in the backend's format. Pass only the fields that matter to the test. */
export const searchStation = (name: string, more: Partial<SearchStation> = {}): SearchStation => ({
  id: name,
  name,
  location: { latitude: 59.9, longitude: 10.7 },
  aliases: [],
  message: '',
  active: true,
  priority: false,
  type: 'Togstasjon',
  administrativePlace: {},
  ...more,
});
