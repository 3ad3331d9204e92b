import type { SearchStation } from './SearchStation';

/** Created once, as that is slow on Android. */
const byName = new Intl.Collator('nb-NO');

/** Sorts in place: stations with priority first, each group by name. */
export const sortStations = (stations: SearchStation[]): SearchStation[] =>
  stations.sort((a, b) => Number(b.priority) - Number(a.priority) || byName.compare(a.name, b.name));

/** Puts the stations of one type before the others. */
export const sortByType = (a: SearchStation, b: SearchStation, type: string): number =>
  Number(b.type === type) - Number(a.type === type);
