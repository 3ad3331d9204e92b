import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '../../../design-system/Box';
import { ColorSpinner } from '../../../design-system/Spinners';
import { StaticAlert } from '../../../design-system/StaticAlert';
import { Text } from '../../../design-system/Text';
import type { OperatorFilter } from '../autosuggest/operatorFilter';
import { PlaceCategoryId } from '../selectable-place/placeCategories';
import {
  type AutosuggestPlace,
  type Position,
  type SelectablePlace,
  selectablePlacesAreEqual,
} from '../selectable-place/selectablePlace';
import { placeSearchTexts } from './placeSearchTexts';
import { SearchResultListItem } from './SearchResultListItem';
import { SuggestionSectionList } from './SuggestionSectionList';
import { usePlaceSuggestions } from './usePlaceSuggestions';

const STOPS: readonly PlaceCategoryId[] = [
  PlaceCategoryId.RAILWAY_STATION,
  PlaceCategoryId.BUS_STATION,
  PlaceCategoryId.BUS_STOP,
  PlaceCategoryId.METRO_STATION,
  PlaceCategoryId.HARBOUR_PORT,
  PlaceCategoryId.FERRY_STOP,
  PlaceCategoryId.TRAM,
  PlaceCategoryId.PUBLIC_TRANSPORT,
];

export const isStopOrStation = ({ categories }: AutosuggestPlace): boolean =>
  categories.some(({ id }) => STOPS.includes(id));

/** Stops and stations before other places; without the place that the other field already holds. */
export function getSearchSuggestionSections(suggestions: AutosuggestPlace[], alreadySelectedStop?: SelectablePlace) {
  const offered = suggestions.filter(
    (place) => !alreadySelectedStop || !selectablePlacesAreEqual(place, alreadySelectedStop),
  );
  return [
    { title: placeSearchTexts('stations_and_bus_stops'), data: offered.filter(isStopOrStation) },
    { title: placeSearchTexts('places'), data: offered.filter((place) => !isStopOrStation(place)) },
  ].filter(({ data }) => data.length > 0);
}

interface SearchSuggestionsContainerProps {
  query: string;
  /** Searched around instead of the device. */
  searchPosition?: Position;
  operatorFilter?: OperatorFilter;
  onPlaceSelected: (place: AutosuggestPlace, sectionKey: string) => void;
  style?: StyleProp<ViewStyle>;
  noSearchResultComponent?: ReactElement;
  alreadySelectedStop?: SelectablePlace;
}

/** The places that match what is typed. */
export function SearchSuggestionsContainer({
  query,
  searchPosition,
  operatorFilter,
  onPlaceSelected,
  style,
  noSearchResultComponent = <NoSearchResultComponent />,
  alreadySelectedStop,
}: SearchSuggestionsContainerProps) {
  const state = usePlaceSuggestions(query, searchPosition, operatorFilter);
  if (state.type === 'error') {
    return (
      <StaticAlert variant="error" margin={3}>
        {placeSearchTexts('fetch_suggestions_error')}
      </StaticAlert>
    );
  }
  if (state.type !== 'success') {
    return (
      <Box alignItems="center" padding={4}>
        <ColorSpinner />
      </Box>
    );
  }
  return (
    <SuggestionSectionList
      sections={getSearchSuggestionSections(state.body.suggestions, alreadySelectedStop)}
      keyOf={({ id }) => id}
      renderItem={(place) => (
        <SearchResultListItem
          item={place}
          query={query}
          onPress={() => onPlaceSelected(place, 'autosuggest-results')}
        />
      )}
      listEmptyComponent={noSearchResultComponent}
      style={style}
    />
  );
}

const NoSearchResultComponent = () => (
  <Box alignItems="center" padding={4} gap={1}>
    <Text variant="md" fontWeight="bold" textAlign="center">
      {placeSearchTexts('no_suggestion_match_header')}
    </Text>
    <Text variant="sm" textAlign="center">
      {placeSearchTexts('no_suggestion_match_text')}
    </Text>
  </Box>
);
