import type { SearchStation } from './SearchStation';

/** One for all pairs: Android takes long to make it. */
const byName = new Intl.Collator('nb-NO');

/** By name, in two groups: the stations with priority, then the others. Changes the list itself. */
export const sortStations = (stations: SearchStation[]): SearchStation[] =>
  stations.sort((a, b) => Number(b.priority) - Number(a.priority) || byName.compare(a.name, b.name));

/** Puts the stations of one type before the others. */
export const sortByType = (a: SearchStation, b: SearchStation, type: string): number =>
  Number(b.type === type) - Number(a.type === type);
