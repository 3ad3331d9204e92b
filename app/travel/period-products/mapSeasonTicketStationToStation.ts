import type { SearchStation } from '../stations/SearchStation';

/** For the station search, which knows more of a station than season tickets do. */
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
