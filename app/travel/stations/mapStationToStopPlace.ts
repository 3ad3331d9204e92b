import type { SearchStation } from './SearchStation';

/** The station as a favourite names it: by its code in the national stop-place registry. */
export const mapStationToStopPlace = ({ nsrCode = '', name }: Pick<SearchStation, 'nsrCode' | 'name'>) => ({
  code: nsrCode,
  name,
});
