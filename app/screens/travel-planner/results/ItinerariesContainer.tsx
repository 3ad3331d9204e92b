import { useIsFocused } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { memo, useEffect } from 'react';
import { RefreshControl, ScrollView } from 'react-native';
import { Box } from '../../../design-system/Box';
import { useTheme } from '../../../design-system/OrbelProvider';
import { StaticAlert } from '../../../design-system/StaticAlert';
import { useNonRideItineraries } from '../api/useNonRideItineraries';
import { isSameQuery, isSuccessItinerariesState } from '../itinerary-context/itineraryReducer';
import { useItineraries, useSearchTime } from '../itinerary-context/useItineraries';
import { roundTripItinerarySelectionsAtom } from '../roundTripItinerarySelectionsAtom';
import { getMomentForDepartureSelection } from '../search-state/departureSelection';
import { useForcedScrollViewMargin } from '../search-state/scrollValues';
import { useIsSingleTrip } from '../search-state/searchAtoms';
import type { SearchQuery } from '../search-state/searchQuery';
import { ItinerariesLoader } from './ItinerariesLoader';
import { ItineraryList } from './ItineraryList';
import { NonRideItinerariesContainer } from './non-ride/NonRideItinerariesContainer';
import { RoundTripDepartureSummary } from './RoundTripDepartureSummary';
import { travelPlannerTexts } from './travelPlannerTexts';

const FEWEST_ITINERARIES = 3;

/** Searches what the screen asks for and shows what is found. */
export const ItinerariesContainer = memo(function ItinerariesContainer({ searchQuery }: { searchQuery: SearchQuery }) {
  const { itineraryState, fetchInitialItineraries, fetchEarlierItineraries, fetchLaterItineraries } = useItineraries();
  // A second search screen may lie on top of this one, over the same search.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    if (itineraryState.type === 'not-asked' || !isSameQuery(itineraryState.currentQueryParams, searchQuery)) {
      fetchInitialItineraries(searchQuery);
    } else if (itineraryState.type === 'has-itineraries' && itineraryState.itineraries.length < FEWEST_ITINERARIES) {
      fetchLaterItineraries(searchQuery);
    }
  }, [isFocused, itineraryState, searchQuery, fetchInitialItineraries, fetchLaterItineraries]);

  const searchTime = getMomentForDepartureSelection(useSearchTime());
  const [margin] = useForcedScrollViewMargin();
  const nonRideItineraries = useNonRideItineraries(searchQuery.from, searchQuery.to);
  const offsetTop = margin?.top ?? 0;
  const refresh = () => fetchInitialItineraries(searchQuery, true);
  return (
    <Box flex={1} width="100%" backgroundColor="lightGrey">
      {isSuccessItinerariesState(itineraryState) && (
        <ItineraryList
          state={itineraryState}
          searchTime={searchTime}
          nonRideItineraries={nonRideItineraries}
          offsetTop={offsetTop}
          onFetchEarlierItineraries={() => fetchEarlierItineraries(searchQuery)}
          onFetchLaterItineraries={() => fetchLaterItineraries(searchQuery)}
          onRefresh={refresh}
        />
      )}
      {itineraryState.type === 'initial-error' && <FetchError offsetTop={offsetTop} onRefresh={refresh} />}
      {itineraryState.type === 'failed-to-get-current-location' && (
        <Box style={{ paddingTop: offsetTop }} padding={3}>
          <StaticAlert variant="warning">
            {`${travelPlannerTexts('location_error_header')}. ${travelPlannerTexts('location_error')}`}
          </StaticAlert>
        </Box>
      )}
      {['not-asked', 'initial-loading', 'refreshing-itineraries'].includes(itineraryState.type) && (
        <Searching searchQuery={searchQuery} nonRideItineraries={nonRideItineraries} offsetTop={offsetTop} />
      )}
    </Box>
  );
});

interface SearchingProps {
  searchQuery: SearchQuery;
  nonRideItineraries: ReturnType<typeof useNonRideItineraries>;
  offsetTop: number;
}

function Searching({ searchQuery, nonRideItineraries, offsetTop }: SearchingProps) {
  const { selectedOutbound } = useAtomValue(roundTripItinerarySelectionsAtom);
  const isSingleTrip = useIsSingleTrip();
  return (
    <Box flex={1} style={{ paddingTop: offsetTop }}>
      {isSingleTrip && <NonRideItinerariesContainer state={nonRideItineraries} />}
      {!isSingleTrip && selectedOutbound && <RoundTripDepartureSummary selectedOutbound={selectedOutbound.itinerary} />}
      <ItinerariesLoader searchQuery={searchQuery} />
    </Box>
  );
}

function FetchError({ offsetTop, onRefresh }: { offsetTop: number; onRefresh: () => void }) {
  const { spacing } = useTheme();
  return (
    <ScrollView
      refreshControl={<RefreshControl refreshing={false} onRefresh={onRefresh} progressViewOffset={offsetTop} />}
      contentContainerStyle={{ padding: spacing[3], paddingTop: offsetTop + spacing[3] }}
    >
      <StaticAlert variant="error">{travelPlannerTexts('fetch_itineraries_error')}</StaticAlert>
    </ScrollView>
  );
}
