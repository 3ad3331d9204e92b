import type { ChosenStation } from './SearchStation';

/** The station in the format of favourites, which use codes of the national register (NSR). */
export const mapStationToStopPlace = ({ nsrCode = '', name }: ChosenStation) => ({
  code: nsrCode,
  name,
});
