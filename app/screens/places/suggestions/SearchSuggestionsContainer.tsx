import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { LoadFailure } from '../../../components/messages/LoadFailure';
import { useSpokenResult } from '../../../components/useSpokenResult';
import { isError, isSuccess } from '../../../core/remoteData/FetchRequestState';
import { retryFailedReads } from '../../../core/remoteData/failedReads';
import { Box } from '../../../design-system/Box';
import { ColorSpinner } from '../../../design-system/Spinners';
import type { OperatorFilter } from '../../../travel/operators/operatorFilter';
import type { AutosuggestPlace, Position, SelectablePlace } from '../../../travel/places/selectablePlace';
import { placeSearchTexts } from '../placeSearchTexts';
import { getSearchSuggestionSections } from './getSearchSuggestionSections';
import { NoSearchResultComponent } from './NoSearchResultComponent';
import { SearchResultListItem } from './SearchResultListItem';
import { SuggestionSectionList } from './SuggestionSectionList';
import { usePlaceSuggestions } from './usePlaceSuggestions';

interface SearchSuggestionsContainerProps {
  /** At least two characters. */
  query: string;
  /** Used instead of the device's position. */
  searchPosition?: Position;
  operatorFilter?: OperatorFilter;
  onPlaceSelected: (place: AutosuggestPlace, sectionKey: string) => void;
  /** Style of the list. */
  style?: StyleProp<ViewStyle>;
  noSearchResultComponent?: ReactElement;
  /** The place in the other field, which isn't offered again. */
  alreadySelectedStop?: SelectablePlace;
}

/** Shows the places that match the typed text. */
export function SearchSuggestionsContainer({
  query,
  searchPosition,
  operatorFilter,
  onPlaceSelected,
  style,
  noSearchResultComponent = <NoSearchResultComponent />,
  alreadySelectedStop,
}: SearchSuggestionsContainerProps) {
  const suggestions = usePlaceSuggestions(query, searchPosition, operatorFilter);
  useSpokenResult(isSuccess(suggestions) ? placeSearchTexts('found')(suggestions.body.suggestions.length) : undefined);
  if (isError(suggestions)) {
    return (
      <LoadFailure
        message={placeSearchTexts('fetch_suggestions_error')}
        onRetry={retryFailedReads}
        paddingHorizontal={3}
        paddingVertical={2}
      />
    );
  }
  if (!isSuccess(suggestions)) {
    return (
      <Box alignItems="center" padding={3}>
        <ColorSpinner width={60} />
      </Box>
    );
  }
  return (
    <SuggestionSectionList
      sections={getSearchSuggestionSections(suggestions.body.suggestions, alreadySelectedStop)}
      renderItem={(place, sectionKey) => (
        <SearchResultListItem item={place} query={query} onPress={() => onPlaceSelected(place, sectionKey)} />
      )}
      listEmptyComponent={noSearchResultComponent}
      style={style}
    />
  );
}
