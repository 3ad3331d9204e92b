import { useAppRegionContext } from '../../../core/texts/appRegionState';
import { Box } from '../../../design-system/Box';
import type { SelectablePlace } from '../../../travel/places/selectablePlace';
import { placeRules } from '../placeRules';
import { addRecentPlace } from '../recent/recentPlaces';
import { SearchSuggestionsContainer } from '../suggestions/SearchSuggestionsContainer';
import { HorizontalShortcut } from './HorizontalShortcut';
import { ShortcutSuggestionsContainer } from './ShortcutSuggestionsContainer';

interface PlaceSearchContentProps<Field> {
  /** The text typed so far. */
  query: string;
  /** Passed back with each selected place. */
  currentField: Field;
  onPlaceSelected: (place: SelectablePlace, currentField: Field, source?: string) => void;
  onFromAndToSelected: (from: SelectablePlace, to: SelectablePlace) => void;
}

/** The content below a place field: shortcuts first, then search results. */
export function PlaceSearchContent<Field>({
  query,
  currentField,
  onPlaceSelected,
  onFromAndToSelected,
}: PlaceSearchContentProps<Field>) {
  const { appRegion } = useAppRegionContext();
  const select = (place: SelectablePlace, source?: string) => {
    if ('shortDescription' in place) addRecentPlace(place, appRegion);
    onPlaceSelected(place, currentField, source);
  };
  return (
    <Box flex={1}>
      {query.length < placeRules.lettersUntilSuggestions ? (
        <ShortcutSuggestionsContainer
          horizontalShortcuts={HorizontalShortcut.MyPlacesAndMyPosition}
          onPlaceSelected={select}
          onFromAndToSelected={onFromAndToSelected}
        />
      ) : (
        <SearchSuggestionsContainer query={query} onPlaceSelected={select} />
      )}
    </Box>
  );
}
