import { useIsLandscape } from '../../components/layout/useOrientation';
import { LoadFailure } from '../../components/messages/LoadFailure';
import { useSpokenResult } from '../../components/useSpokenResult';
import { isError, isSuccess } from '../../core/remoteData/FetchRequestState';
import { retryFailedReads } from '../../core/remoteData/failedReads';
import { Box } from '../../design-system/Box';
import { ColorSpinner } from '../../design-system/Spinners';
import { Text } from '../../design-system/Text';
import type { OperatorFilter } from '../../travel/operators/operatorFilter';
import type { AutosuggestPlace, SelectablePlace } from '../../travel/places/selectablePlace';
import { EmptyStateIllustration } from '../places/illustrations/EmptyStateIllustration';
import { placeSearchTexts } from '../places/placeSearchTexts';
import { SearchResultListItem } from '../places/suggestions/SearchResultListItem';
import { SuggestionSectionList } from '../places/suggestions/SuggestionSectionList';
import { usePlaceSuggestions } from '../places/suggestions/usePlaceSuggestions';
import { filterAlreadySelectedStop } from './stopPlaces';
import { stopSearchTexts as text } from './stopSearchTexts';

interface StopSuggestionsContainerProps {
  /** At least two characters. */
  query: string;
  operatorFilter: OperatorFilter;
  onPlaceSelected: (place: AutosuggestPlace) => void;
  alreadySelectedStop?: SelectablePlace | undefined;
}

/** The operator's stops whose names match what the traveller types. */
export function StopSuggestionsContainer({
  query,
  operatorFilter,
  onPlaceSelected,
  alreadySelectedStop,
}: StopSuggestionsContainerProps) {
  const request = usePlaceSuggestions(query, undefined, operatorFilter);
  const places = isSuccess(request) ? filterAlreadySelectedStop(request.body.suggestions, alreadySelectedStop) : [];
  useSpokenResult(isSuccess(request) ? placeSearchTexts('found')(places.length) : undefined);
  if (isError(request)) {
    return (
      <LoadFailure
        message={text('fetch_suggestions_error')}
        onRetry={retryFailedReads}
        paddingHorizontal={3}
        paddingVertical={2}
      />
    );
  }
  if (!isSuccess(request)) {
    return (
      <Box alignItems="center" padding={3}>
        <ColorSpinner width={60} />
      </Box>
    );
  }
  if (places.length === 0) return <NoSearchResult emptyResultContent={request.body.message} />;
  return (
    <SuggestionSectionList
      sections={[
        {
          title: text('stations_and_bus_stops'),
          data: places.map((place) => ({ place, sectionKey: 'autosuggest-results' })),
        },
      ]}
      renderItem={(place) => <SearchResultListItem item={place} query={query} onPress={() => onPlaceSelected(place)} />}
    />
  );
}

/** Some operators provide their own explanation. */
export const NoSearchResult = ({
  emptyResultContent,
}: {
  emptyResultContent?: { header: string; text: string } | undefined;
}) => (
  <Box alignItems="center" padding={3}>
    <EmptyStateIllustration width={useIsLandscape() ? '20%' : '55%'} />
    <Text variant="md" fontWeight="bold" textAlign="center" marginTop={2}>
      {emptyResultContent?.header || text('no_suggestion_match_header')}
    </Text>
    <Text variant="sm" textAlign="center" marginTop={1}>
      {emptyResultContent?.text || text('no_suggestion_match_description')}
    </Text>
  </Box>
);
