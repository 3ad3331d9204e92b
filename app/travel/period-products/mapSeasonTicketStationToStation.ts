import type { SearchStation } from '../stations/SearchStation';

/** Adapts a season ticket's station for the station search, which expects more fields. */
export const mapSeasonTicketStationToStation = ({ id, name }: { id: string; name: string }): SearchStation => ({
  id,
  name,
  code: id,
  country: '',
  message: '',
  type: '',
  location: { latitude: 0, longitude: 0 },
  aliases: [],
  active: true,
  priority: true,
  administrativePlace: {},
});
