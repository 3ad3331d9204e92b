import { isAtMostOneEditApart } from './levenshteinDistance';
import type { SearchStation } from './SearchStation';

interface SearchedNames {
  names: string[];
  municipality: string | undefined;
  words: string[];
}

const searchedNames = new WeakMap<SearchStation, SearchedNames>();

/** Cached for each station, because every key press searches all of them. */
function getSearchedNames(station: SearchStation): SearchedNames {
  const known = searchedNames.get(station);
  if (known) return known;
  const name = station.name.toLowerCase();
  const prepared = {
    names: [name, ...station.aliases.map((alias) => alias.toLowerCase())],
    municipality: station.administrativePlace.municipalityName?.toLowerCase(),
    words: name.split(' ').map((word) => word.replace(/[/()]/g, '')),
  };
  searchedNames.set(station, prepared);
  return prepared;
}

/** From this many typed characters on, one of them may be wrong. */
const ENOUGH_FOR_A_SLIP = 3;

/** The stations that match the query, in their original order. */
export function filterStationsByQuery(stations: SearchStation[] = [], query = ''): SearchStation[] {
  if (query === '') return [];
  const wanted = query.trim().toLowerCase();
  const isPrefix = (name: string) => name.startsWith(wanted);
  const isNearPrefix = (name: string) => isAtMostOneEditApart(wanted, name.slice(0, wanted.length));
  const matches = query.length < ENOUGH_FOR_A_SLIP ? isPrefix : isNearPrefix;
  return stations.filter((station) => {
    const { names, municipality, words } = getSearchedNames(station);
    return names.some(matches) || municipality === wanted || words.some(isPrefix);
  });
}
