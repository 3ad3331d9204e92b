import type { OperatorFilter } from '../../travel/operators/operatorFilter';
import type { AutosuggestPlace, NearbyPlace, SelectablePlace } from '../../travel/places/selectablePlace';
import { placeRules } from '../places/placeRules';
import { addRecentSearch } from './recentStops';
import { ShortcutSearchSuggestions } from './ShortcutSearchSuggestions';
import { StopSuggestionsContainer } from './StopSuggestionsContainer';
import type { TariffZone } from './tariffZones';

interface SearchResultsContainerProps<Field> {
  query: string;
  /** Passed back to `onPlaceSelected`. */
  currentField: Field;
  onPlaceSelected: (place: AutosuggestPlace, field: Field) => void;
  operatorFilter: OperatorFilter;
  nearbyPlaces: NearbyPlace[];
  zones: TariffZone[];
  alreadySelectedStop?: SelectablePlace | undefined;
  showMyPosition?: boolean | undefined;
}

/** The content below the fields: shortcuts first, then matching stops. */
export function SearchResultsContainer<Field>({
  query,
  currentField,
  onPlaceSelected,
  operatorFilter,
  nearbyPlaces,
  zones,
  alreadySelectedStop,
  showMyPosition,
}: SearchResultsContainerProps<Field>) {
  const select = (place: AutosuggestPlace) => {
    onPlaceSelected(place, currentField);
    addRecentSearch(place, operatorFilter);
  };
  const lists = { onPlaceSelected: select, operatorFilter, alreadySelectedStop };
  return query.length < placeRules.lettersUntilSuggestions ? (
    <ShortcutSearchSuggestions {...lists} nearbyPlaces={nearbyPlaces} zones={zones} showMyPosition={showMyPosition} />
  ) : (
    <StopSuggestionsContainer {...lists} query={query} />
  );
}
