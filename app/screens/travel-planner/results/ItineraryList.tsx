import { useIsFocused } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import type { Moment } from 'moment-timezone';
import { useMemo } from 'react';
import { Animated, RefreshControl } from 'react-native';
import type { FetchRequestState } from '../../../core/remoteData/FetchRequestState';
import { Box } from '../../../design-system/Box';
import { useSuccessfullItineraryOffers } from '../../booking/offers/ItineraryOfferProvider';
import { useFetchOffers } from '../../booking/offers/useFetchOffers';
import { populateItinerariesWithTags } from '../../booking/summary/value-tags/populateItinerariesWithTags';
import type { ItineraryV2 } from '../api/itineraryV2';
import { createSections } from '../formatting/daySections';
import type { SuccessItinerariesState } from '../itinerary-context/itineraryReducer';
import { roundTripItinerarySelectionsAtom } from '../roundTripItinerarySelectionsAtom';
import { isArriveBeforeSelection } from '../search-state/departureSelection';
import { useIsSingleTrip } from '../search-state/searchAtoms';
import { ItineraryListItem } from './card/ItineraryListItem';
import { ItinerariesSectionHeader } from './ItinerariesSectionHeader';
import { FooterComponent, SectionFooter } from './ListFooter';
import { NonRideItinerariesContainer } from './non-ride/NonRideItinerariesContainer';
import { RoundTripDepartureSummary } from './RoundTripDepartureSummary';
import { ScrollToUpdateHeader } from './ScrollToUpdateHeader';
import { TrafficMessages } from './TrafficMessages';
import { useOpenItinerary } from './useOpenItinerary';
import { useScrollAnimationValueSetup } from './useScrollAnimationValueSetup';

export interface ItineraryListProps {
  state: SuccessItinerariesState;
  searchTime: Moment;
  nonRideItineraries: FetchRequestState<ItineraryV2[]>;
  offsetTop: number;
  onFetchEarlierItineraries: () => void;
  onFetchLaterItineraries: () => void;
  onRefresh: () => void;
}

/** The journeys, by day. */
export function ItineraryList({
  state,
  searchTime,
  nonRideItineraries,
  offsetTop,
  onFetchEarlierItineraries,
  onFetchLaterItineraries,
  onRefresh,
}: ItineraryListProps) {
  const { type, itineraries, permittedValueTags, currentQueryParams } = state;
  const { searchQuery } = currentQueryParams;
  const openItinerary = useOpenItinerary(searchQuery);
  const scroll = useScrollAnimationValueSetup();
  const ids = itineraries.map(({ id }) => id);
  // A second list may lie on top of this one.
  useFetchOffers(useIsFocused() ? ids : [], searchTime);
  const offers = useSuccessfullItineraryOffers(ids);
  const searchDay = searchTime.format('YYYY-MM-DD');
  // biome-ignore lint/correctness/useExhaustiveDependencies: "now" is another moment at each drawing, but the same day
  const sections = useMemo(
    () => createSections(populateItinerariesWithTags(itineraries, permittedValueTags, offers), searchTime),
    [itineraries, permittedValueTags, offers.length, searchDay],
  );
  return (
    <Animated.SectionList
      sections={sections}
      keyExtractor={({ itinerary }) => itinerary.id}
      stickySectionHeadersEnabled={false}
      // Earlier journeys are put above the first one, without moving what is in sight.
      maintainVisibleContentPosition={{ minIndexForVisible: 1 }}
      onScroll={Animated.event([scroll], { useNativeDriver: false })}
      scrollEventThrottle={16}
      refreshControl={<RefreshControl refreshing={false} onRefresh={onRefresh} progressViewOffset={offsetTop} />}
      contentContainerStyle={{ paddingTop: offsetTop }}
      ListHeaderComponent={
        <>
          <ScrollToUpdateHeader scrollAnimationValue={scroll.nativeEvent.contentOffset.y} />
          <ListHeader state={state} nonRideItineraries={nonRideItineraries} />
        </>
      }
      renderSectionHeader={({ section }) => (
        <ItinerariesSectionHeader
          title={section.title}
          arriveBy={isArriveBeforeSelection(searchQuery.searchTime)}
          sectionIndex={section.index}
          isFetchingEarlierItineraries={type === 'fetching-earlier'}
          onFetchEarlierItineraries={onFetchEarlierItineraries}
        />
      )}
      renderItem={({ item: { itinerary, valueTags } }) => (
        <ItineraryListItem
          itinerary={itinerary}
          valueTags={valueTags}
          onItinerarySelected={() => openItinerary(itinerary)}
        />
      )}
      renderSectionFooter={({ section }) => <SectionFooter isEmpty={section.data.length === 0} />}
      ListFooterComponent={
        <FooterComponent
          isFetchingLaterItineraries={type === 'fetching-later'}
          isFetchingLaterError={type === 'fetching-later-error'}
          onFetchLaterItineraries={onFetchLaterItineraries}
        />
      }
    />
  );
}

function ListHeader({ state, nonRideItineraries }: Pick<ItineraryListProps, 'state' | 'nonRideItineraries'>) {
  const { messages, plannedDeviationMessages, unexpectedDeviationMessages } = state;
  const { selectedOutbound } = useAtomValue(roundTripItinerarySelectionsAtom);
  const isSingleTrip = useIsSingleTrip();
  const hasMessages = messages.length + plannedDeviationMessages.length + unexpectedDeviationMessages.length > 0;
  return (
    <>
      {isSingleTrip && <NonRideItinerariesContainer state={nonRideItineraries} />}
      {!isSingleTrip && selectedOutbound && <RoundTripDepartureSummary selectedOutbound={selectedOutbound.itinerary} />}
      {hasMessages && (
        <Box paddingHorizontal={3}>
          <TrafficMessages
            travelAdvices={messages}
            plannedDeviationMessages={plannedDeviationMessages}
            unexpectedDeviationMessages={unexpectedDeviationMessages}
          />
        </Box>
      )}
    </>
  );
}
