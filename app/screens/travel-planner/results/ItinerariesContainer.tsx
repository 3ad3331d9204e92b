import { useAtomValue } from 'jotai';
import type { Moment } from 'moment-timezone';
import { memo, useEffect, useMemo } from 'react';
import { ScrollView } from 'react-native';
import { RetryButton } from '../../../components/buttons/RetryButton';
import { contentWidth } from '../../../components/layout/contentWidth';
import { RefreshControl } from '../../../components/layout/RefreshControl';
import { LoadFailure } from '../../../components/messages/LoadFailure';
import { TickerMessageForDestination } from '../../../components/messages/TickerMessageForDestination';
import { useRerenderEvery } from '../../../core/lifecycle/useRerenderEvery';
import { retryFailedReads } from '../../../core/remoteData/failedReads';
import { Box } from '../../../design-system/Box';
import { useTheme } from '../../../design-system/OrbelProvider';
import { StaticAlert } from '../../../design-system/StaticAlert';
import { useLocationAuthorization } from '../../../travel/places/position/locationPermission';
import { useLocation } from '../../../travel/places/position/useLocation';
import { getMomentForDepartureSelection } from '../../../travel/search/departureSelection';
import {
  type ItineraryState,
  isSuccessItinerariesState,
} from '../../../travel/search/itinerary-context/itineraryReducer';
import { useSearchTime } from '../../../travel/search/itinerary-context/useItineraries';
import { isSingleTripType } from '../../../travel/search/journeyState';
import { roundTripItinerarySelectionsAtom } from '../../../travel/search/roundTripItinerarySelectionsAtom';
import { journeyStateAtom } from '../../../travel/search/searchAtoms';
import type { SearchQuery } from '../../../travel/search/searchQuery';
import { ItinerariesLoader } from './ItinerariesLoader';
import { ItineraryList } from './ItineraryList';
import { NonRideItinerariesContainer } from './non-ride/NonRideItinerariesContainer';
import { useNonRideItineraries } from './non-ride/useNonRideItineraries';
import { useTaxiPitchItinerary } from './non-ride/useTaxiPitchItinerary';
import { RoundTripDepartureSummary } from './RoundTripDepartureSummary';
import { useForcedScrollViewMargin } from './scrollValues';
import { searchResultTexts } from './searchResultTexts';
import { useJourneysOfSearch } from './useJourneysOfSearch';

interface ItinerariesContainerProps {
  searchQuery: SearchQuery;
  /** False while another screen covers this one, which may have a search of its own. */
  isInFront: boolean;
  onOpenSearchSettings: () => void;
}

const MINUTE = 60_000;

/** Searches what the screen asks for and shows what is found. */
export const ItinerariesContainer = memo(function ItinerariesContainer({
  searchQuery,
  isInFront,
  onOpenSearchSettings,
}: ItinerariesContainerProps) {
  const { itineraryState, refresh, fetchEarlier, fetchLater } = useJourneysOfSearch(searchQuery, isInFront);
  const [margin] = useForcedScrollViewMargin();
  const selection = useSearchTime();
  const minute = useRerenderEvery(MINUTE);
  // "Now" moves on once a minute, not at each render. Otherwise the list would re-render whenever a journey opens.
  const searchTime = useMemo(() => getMomentForDepartureSelection(selection), [selection, minute]);
  return (
    <ItinerariesComponent
      itineraryState={itineraryState}
      searchQuery={searchQuery}
      searchTime={searchTime}
      offsetTop={margin?.top ?? 0}
      onOpenSearchSettings={onOpenSearchSettings}
      onFetchEarlierItineraries={fetchEarlier}
      onFetchLaterItineraries={fetchLater}
      onRefresh={refresh}
    />
  );
});

interface ItinerariesComponentProps {
  itineraryState: ItineraryState;
  searchQuery: SearchQuery;
  searchTime: Moment;
  /** Height of the search form, which covers the top of the list. */
  offsetTop: number;
  onFetchEarlierItineraries: () => void;
  onFetchLaterItineraries: () => void;
  onRefresh: () => void;
  onOpenSearchSettings: () => void;
}

/** Shows the search results, the progress of the search, or its error. */
export function ItinerariesComponent({ itineraryState, ...props }: ItinerariesComponentProps) {
  const { searchQuery, offsetTop, onRefresh } = props;
  const nonRideItineraries = useNonRideItineraries(searchQuery.from, searchQuery.to);
  const taxiPitchItinerary = useTaxiPitchItinerary(searchQuery.from, searchQuery.to);
  const journeyState = useAtomValue(journeyStateAtom);
  const { selectedOutbound } = useAtomValue(roundTripItinerarySelectionsAtom);
  const isSingleTrip = isSingleTripType(journeyState);

  const getView = () => {
    if (isSuccessItinerariesState(itineraryState)) {
      const { type, messages, currentQueryParams, ...lists } = itineraryState;
      return (
        <ItineraryList
          {...props}
          itineraries={lists.itineraries}
          permittedValueTags={lists.permittedValueTags}
          travelPlannerMessages={messages}
          plannedDeviationMessages={lists.plannedDeviationMessages}
          unexpectedDeviationMessages={lists.unexpectedDeviationMessages}
          searchQuery={currentQueryParams.searchQuery}
          isFetchingEarlierItineraries={type === 'fetching-earlier'}
          isFetchingLaterItineraries={type === 'fetching-later'}
          isFetchingLaterError={type === 'fetching-later-error'}
          isFetchingEarlierError={type === 'fetching-earlier-error'}
          isRefreshingItineraries={false}
          nonRideItineraries={nonRideItineraries}
          taxiPitchItinerary={taxiPitchItinerary}
        />
      );
    }
    switch (itineraryState.type) {
      case 'initial-error':
        return <FetchError offsetTop={offsetTop} onRefresh={onRefresh} />;
      case 'failed-to-get-current-location':
        return <LocationError offsetTop={offsetTop} />;
      default:
        return (
          <Box flex={1} style={[contentWidth, { paddingTop: offsetTop }]}>
            {isSingleTrip && (
              <NonRideItinerariesContainer
                state={nonRideItineraries}
                taxiState={{ taxiPitchItinerary, shouldShowTaxiItinerary: true }}
              />
            )}
            {selectedOutbound && (
              <RoundTripDepartureSummary journeyState={journeyState} selectedOutbound={selectedOutbound.itinerary} />
            )}
            <ItinerariesLoader searchQuery={searchQuery} />
          </Box>
        );
    }
  };
  return (
    <Box flex={1} width="100%" backgroundColor="lightGrey">
      {getView()}
    </Box>
  );
}

type ErrorProps = Pick<ItinerariesComponentProps, 'offsetTop' | 'onRefresh'>;

/** Pulling down also searches again, on devices that support it. */
function FetchError({ offsetTop, onRefresh }: ErrorProps) {
  const { spacing } = useTheme();
  return (
    <ScrollView
      refreshControl={<RefreshControl refreshing={false} onRefresh={onRefresh} progressViewOffset={offsetTop} />}
      contentContainerStyle={{ paddingTop: offsetTop + spacing[3], gap: spacing[3] }}
    >
      <TickerMessageForDestination destination="departure" />
      <LoadFailure message={searchResultTexts('fetch_itineraries_error')} onRetry={onRefresh} paddingHorizontal={3} />
    </ScrollView>
  );
}

/**
 * A phone can take a while to find its position. Once it has, everything that failed for lack of a position is retried,
 * including walking routes and the taxi.
 */
function LocationError({ offsetTop }: Pick<ErrorProps, 'offsetTop'>) {
  const { status } = useLocationAuthorization();
  const isForbidden = status === 'denied' || status === 'notDetermined';
  const isFound = useLocation(true).status === 'success';
  useEffect(() => {
    if (isFound) retryFailedReads();
  }, [isFound]);
  const advice = searchResultTexts(isForbidden ? 'location_error' : 'location_comes_late');
  return (
    <ScrollView contentContainerStyle={{ paddingTop: offsetTop }}>
      <Box padding={3} gap={2} style={contentWidth}>
        <StaticAlert variant="warning">{`${searchResultTexts('location_error_header')}. ${advice}`}</StaticAlert>
        <RetryButton onRetry={retryFailedReads} />
      </Box>
    </ScrollView>
  );
}
