import type { SearchStation } from './SearchStation';

/** By name, in two groups: the stations with priority, then the others. Changes the list itself. */
export const sortStations = (stations: SearchStation[]): SearchStation[] =>
  stations.sort((a, b) => Number(b.priority) - Number(a.priority) || a.name.localeCompare(b.name, 'nb-NO'));

/** Puts the stations of one type before the others. */
export const sortByType = (a: SearchStation, b: SearchStation, type: string): number =>
  Number(b.type === type) - Number(a.type === type);
