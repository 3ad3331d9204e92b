import { useAtomValue } from 'jotai';
import { TickerMessageForDestination } from '../../../components/messages/TickerMessageForDestination';
import { Box } from '../../../design-system/Box';
import { useTheme } from '../../../design-system/OrbelProvider';
import { isSingleTripType } from '../../../travel/search/journeyState';
import { roundTripItinerarySelectionsAtom } from '../../../travel/search/roundTripItinerarySelectionsAtom';
import { journeyStateAtom } from '../../../travel/search/searchAtoms';
import type { ItineraryListProps } from './ItineraryList';
import { NonRideItinerariesContainer } from './non-ride/NonRideItinerariesContainer';
import { TaxiItineraryListItem } from './non-ride/TaxiItineraryListItem';
import { RoundTripDepartureSummary } from './RoundTripDepartureSummary';
import { TrafficMessages } from './TrafficMessages';

type ItineraryListHeaderProps = Pick<
  ItineraryListProps,
  | 'travelPlannerMessages'
  | 'plannedDeviationMessages'
  | 'unexpectedDeviationMessages'
  | 'nonRideItineraries'
  | 'taxiPitchItinerary'
  | 'searchQuery'
> & {
  shouldShowTaxiItinerary: boolean;
  /**
   * Reserves space for the taxi card while it loads. On phones, a card added later would end up under the search form.
   */
  isTaxiAwaited: boolean;
};

/** Other ways to travel and messages, above the journeys. */
export function ItineraryListHeader({
  travelPlannerMessages,
  plannedDeviationMessages,
  unexpectedDeviationMessages,
  nonRideItineraries,
  taxiPitchItinerary,
  searchQuery,
  shouldShowTaxiItinerary,
  isTaxiAwaited,
}: ItineraryListHeaderProps) {
  const { spacing } = useTheme();
  const journeyState = useAtomValue(journeyStateAtom);
  const { selectedOutbound } = useAtomValue(roundTripItinerarySelectionsAtom);
  const hasMessages = [travelPlannerMessages, plannedDeviationMessages, unexpectedDeviationMessages].some(
    (messages) => messages.length > 0,
  );
  return (
    <>
      {isSingleTripType(journeyState) && (
        <NonRideItinerariesContainer
          state={nonRideItineraries}
          taxiState={{ taxiPitchItinerary, shouldShowTaxiItinerary }}
        />
      )}
      {selectedOutbound && (
        <RoundTripDepartureSummary journeyState={journeyState} selectedOutbound={selectedOutbound.itinerary} />
      )}
      <TickerMessageForDestination destination="departure" containerStyle={{ marginTop: spacing[2] }} />
      {hasMessages && (
        <Box paddingHorizontal={3}>
          <TrafficMessages
            travelAdvices={travelPlannerMessages}
            plannedDeviationMessages={plannedDeviationMessages}
            unexpectedDeviationMessages={unexpectedDeviationMessages}
          />
        </Box>
      )}
      {(shouldShowTaxiItinerary || isTaxiAwaited) && (
        <TaxiItineraryListItem
          taxiPitchItinerary={taxiPitchItinerary}
          searchTime={searchQuery.searchTime}
          isHidden={isTaxiAwaited}
        />
      )}
    </>
  );
}
