import { levenshteinDistance } from './levenshteinDistance';
import type { SearchStation } from './SearchStation';

interface Relevance {
  name: string;
  /** Lower ranks come first. */
  rank: number;
  isOfMunicipality: boolean;
  /** From the query to the closest of the station's names. */
  distance: number;
}

function getRelevance({ name, aliases, priority, administrativePlace }: SearchStation, query: string): Relevance {
  const lowerName = name.toLowerCase();
  const isPrefix = lowerName.startsWith(query);
  const hasAlias = !isPrefix && aliases.some((alias) => alias.toLowerCase().startsWith(query));
  const isOfMunicipality = administrativePlace.municipalityName?.toLowerCase() === query;
  let distance = levenshteinDistance(query, name);
  for (const alias of aliases) distance = Math.min(distance, levenshteinDistance(query, alias));
  return {
    name: lowerName,
    // Each criterion outweighs all those after it.
    rank:
      (lowerName === query ? 0 : 16) +
      (isPrefix ? 0 : 8) +
      (hasAlias ? 0 : 4) +
      (priority ? 0 : 2) +
      (isOfMunicipality ? 0 : 1),
    isOfMunicipality,
    distance,
  };
}

function compare(a: Relevance, b: Relevance): number {
  if (a.rank !== b.rank) return a.rank - b.rank;
  if (a.isOfMunicipality && a.name !== b.name) return a.name < b.name ? -1 : 1;
  return a.distance - b.distance;
}

/** Sorts in place, with the most likely match first. */
export function sortStationsByQuery(stations: SearchStation[], query: string): SearchStation[] {
  const lowerQuery = query.toLowerCase();
  const found = stations.map((station) => ({ station, relevance: getRelevance(station, lowerQuery) }));
  found.sort((a, b) => compare(a.relevance, b.relevance));
  for (const [index, { station }] of found.entries()) stations[index] = station;
  return stations;
}
