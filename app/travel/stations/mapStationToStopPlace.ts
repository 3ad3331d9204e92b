import type { ChosenStation } from './SearchStation';

/** The station as a favourite names it: by its code in the national stop-place registry. */
export const mapStationToStopPlace = ({ nsrCode = '', name }: ChosenStation) => ({
  code: nsrCode,
  name,
});
