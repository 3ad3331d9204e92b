import { isNonEmptyArray } from '../../../core/decoding/lists';
import { PlaceCategoryId } from '../../../travel/places/placeCategories';
import {
  type AutosuggestPlace,
  type SelectablePlace,
  selectablePlacesAreEqual,
} from '../../../travel/places/selectablePlace';
import { placeSearchTexts } from '../placeSearchTexts';
import type { SearchSection } from './SearchSectionList';
import type { SuggestionEntry } from './SuggestionSectionList';

const STOP_OR_STATION_CATEGORIES: readonly string[] = [
  PlaceCategoryId.RAILWAY_STATION,
  PlaceCategoryId.BUS_STATION,
  PlaceCategoryId.BUS_STOP,
  PlaceCategoryId.METRO_STATION,
  PlaceCategoryId.HARBOUR_PORT,
  PlaceCategoryId.FERRY_STOP,
  PlaceCategoryId.TRAM,
  PlaceCategoryId.PUBLIC_TRANSPORT,
];

const isStopOrStation = ({ categories }: AutosuggestPlace) =>
  categories.some(({ id }) => STOP_OR_STATION_CATEGORIES.includes(id));

/** Stations and stops first, then other places. Leaves out the place that is already selected. */
export function getSearchSuggestionSections(
  suggestions: AutosuggestPlace[],
  alreadySelectedStop?: SelectablePlace,
): SearchSection<SuggestionEntry>[] {
  const entries = suggestions
    .filter((place) => !alreadySelectedStop || !selectablePlacesAreEqual(place, alreadySelectedStop))
    .map((place) => ({ place, sectionKey: 'autosuggest-results' }));
  const sections = [
    { title: placeSearchTexts('stations_and_bus_stops'), data: entries.filter(({ place }) => isStopOrStation(place)) },
    { title: placeSearchTexts('places'), data: entries.filter(({ place }) => !isStopOrStation(place)) },
  ];
  return sections.filter(({ data }) => isNonEmptyArray(data));
}
