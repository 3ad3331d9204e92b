import { useIsFocused } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import moment, { type Moment } from 'moment-timezone';
import { memo, useCallback, useMemo } from 'react';
import { Animated, Platform } from 'react-native';
import { contentWidth } from '../../../components/layout/contentWidth';
import { RefreshControl } from '../../../components/layout/RefreshControl';
import { type FetchRequestState, isLoading, SuccessResponse } from '../../../core/remoteData/FetchRequestState';
import { hasOnlyWalkSuggestions, type ItineraryV2 } from '../../../travel/itineraries/itineraryV2';
import type { TravelPlannerDeviationMessage, TravelPlannerMessage } from '../../../travel/itineraries/plannerMessages';
import { populateItinerariesWithTags } from '../../../travel/itineraries/value-tags/populateItinerariesWithTags';
import { useSuccessfullItineraryOffers } from '../../../travel/offers/ItineraryOfferProvider';
import type { ValueTag } from '../../../travel/offers/ValueTag';
import { selectablePlacesAreEqual } from '../../../travel/places/selectablePlace';
import { isArriveBeforeSelection, isDepartNowSelection } from '../../../travel/search/departureSelection';
import { earliestReturnSelector } from '../../../travel/search/roundTripSelections';
import type { SearchQuery } from '../../../travel/search/searchQuery';
import { useFetchOffers } from '../../../travel/search/useFetchOffers';
import { useOpenItinerary } from '../../../travel/search/useOpenItinerary';
import { ItineraryListItem } from './card/ItineraryListItem';
import { createSections } from './daySections';
import { ItinerariesSectionHeader } from './ItinerariesSectionHeader';
import { ItineraryListHeader } from './ItineraryListHeader';
import { KeepInSight } from './KeepInSight';
import { FooterComponent, SectionFooter } from './ListFooter';
import { shouldShowTaxiItineraryBasedOnSearch } from './non-ride/shouldShowTaxiItineraryBasedOnSearch';
import type { TaxiPitchItinerary } from './non-ride/useTaxiPitchItinerary';
import { ScrollToUpdateHeader } from './ScrollToUpdateHeader';
import { useEarlierPageMessage } from './useEarlierPageMessage';
import { useIneffectivePromoCodeMessage } from './useIneffectivePromoCodeMessage';
import { useScrollAnimationValueSetup } from './useScrollAnimationValueSetup';
import { useSpokenCount } from './useSpokenCount';

export interface ItineraryListProps {
  itineraries: ItineraryV2[];
  permittedValueTags: (ValueTag | null)[];
  travelPlannerMessages: TravelPlannerMessage[];
  plannedDeviationMessages: TravelPlannerDeviationMessage[];
  unexpectedDeviationMessages: TravelPlannerMessage[];
  /** The search that the itineraries belong to. */
  searchQuery: SearchQuery;
  searchTime: Moment;
  isFetchingEarlierItineraries: boolean;
  isFetchingLaterItineraries: boolean;
  isFetchingLaterError: boolean;
  isFetchingEarlierError: boolean;
  isRefreshingItineraries: boolean;
  nonRideItineraries: FetchRequestState<ItineraryV2[]>;
  taxiPitchItinerary: FetchRequestState<TaxiPitchItinerary>;
  offsetTop: number;
  onFetchEarlierItineraries: () => void;
  onFetchLaterItineraries: () => void;
  onRefresh: () => void;
  onOpenSearchSettings: () => void;
}

/** How many screen heights of cards stay rendered around the visible part. */
const SCREENS_DRAWN = 7;
/** Small batches keep scrolling smooth. */
const CARDS_DRAWN_AT_ONCE = 3;

/** The journeys with their value tags, grouped by day. */
function useSections({ itineraries, permittedValueTags, searchQuery, searchTime }: ItineraryListProps) {
  const ids = useMemo(() => itineraries.map(({ id }) => id), [itineraries]);
  // Only the visible list needs prices: another one may be open on top.
  useFetchOffers(useIsFocused() ? itineraries : []);
  const offers = useSuccessfullItineraryOffers(ids);
  useIneffectivePromoCodeMessage(offers);
  // "Now" changes with each render. After midnight, the list still belongs to the evening before.
  const asked = isDepartNowSelection(searchQuery.searchTime)
    ? moment.min(searchTime, moment(itineraries[0]?.departure))
    : searchTime;
  // `today` is a dependency, because headings like "tomorrow" need it.
  const [searchDay, today] = [asked, moment()].map((time) => time.format('YYYY-MM-DD'));
  return useMemo(
    () =>
      createSections(populateItinerariesWithTags(itineraries, permittedValueTags, offers), moment(searchDay)).map(
        // Keyed by day, so that cards aren't remounted when an earlier day is added above them.
        (section) => ({ ...section, key: section.title }),
      ),
    [itineraries, permittedValueTags, offers, searchDay, today],
  );
}

/** There are no earlier returns to fetch before the arrival of the way out. */
function useHasEarlier({ searchTime: selection }: SearchQuery, searchTime: Moment): boolean {
  const earliestReturn = useAtomValue(earliestReturnSelector);
  return (
    !earliestReturn || isArriveBeforeSelection(selection) || searchTime.diff(moment(earliestReturn), 'minutes') > 1
  );
}

/** Whether a taxi is shown above the journeys, or may be once its details have loaded. */
function getPlaceOfTaxi(
  sections: ReturnType<typeof useSections>,
  searchQuery: SearchQuery,
  taxi: ItineraryListProps['taxiPitchItinerary'],
) {
  const entries = sections.flatMap(({ data }) => data);
  const isWanted = (state: typeof taxi) => shouldShowTaxiItineraryBasedOnSearch(entries, searchQuery, state);
  return {
    shouldShowTaxiItinerary: isWanted(taxi),
    isTaxiAwaited: isLoading(taxi) && isWanted(SuccessResponse({ showTaxiPitch: true })),
  };
}

export function ItineraryList(props: ItineraryListProps) {
  useSpokenCount(props.itineraries.length);
  return <JourneysByDay {...props} sections={useSections(props)} />;
}

type JourneysByDayProps = ItineraryListProps & { sections: ReturnType<typeof useSections> };

/** Memoised, so that it doesn't re-render when prices are requested or a journey opens over it. */
const JourneysByDay = memo(function JourneysByDay({ sections, ...props }: JourneysByDayProps) {
  const { itineraries, searchQuery, taxiPitchItinerary, offsetTop } = props;
  const openItinerary = useOpenItinerary(searchQuery);
  const { nativeEvent, list } = useScrollAnimationValueSetup();
  const onScroll = useMemo(
    () => Animated.event([{ nativeEvent }], { useNativeDriver: Platform.OS !== 'web' }),
    [nativeEvent],
  );
  useEarlierPageMessage(props.isFetchingEarlierError, searchQuery.searchTime);
  // Walking suggestions have no departure to search on from.
  const hasPages = !hasOnlyWalkSuggestions(itineraries);
  const isSamePlace = selectablePlacesAreEqual(searchQuery.from, searchQuery.to);
  const arriveBy = isArriveBeforeSelection(searchQuery.searchTime);
  const hasEarlier = useHasEarlier(searchQuery, props.searchTime);
  return (
    <KeepInSight entries={itineraries} getScroller={useCallback(() => list.current?.getScrollableNode(), [list])}>
      <Animated.SectionList
        ref={list}
        sections={sections}
        keyExtractor={({ itinerary }) => itinerary.id}
        stickySectionHeadersEnabled={false}
        maintainVisibleContentPosition={{ minIndexForVisible: 1 }}
        windowSize={SCREENS_DRAWN}
        maxToRenderPerBatch={CARDS_DRAWN_AT_ONCE}
        onScroll={onScroll}
        scrollEventThrottle={16}
        refreshControl={
          <RefreshControl
            refreshing={props.isRefreshingItineraries}
            onRefresh={props.onRefresh}
            progressViewOffset={offsetTop}
          />
        }
        contentContainerStyle={[contentWidth, { paddingTop: offsetTop }]}
        ListHeaderComponent={
          <>
            <ScrollToUpdateHeader scrollAnimationValue={nativeEvent.contentOffset.y} />
            <ItineraryListHeader {...props} {...getPlaceOfTaxi(sections, searchQuery, taxiPitchItinerary)} />
          </>
        }
        renderSectionHeader={({ section }) => (
          <ItinerariesSectionHeader
            title={section.title}
            arriveBy={arriveBy}
            sectionIndex={section.index}
            isFetchingEarlierItineraries={props.isFetchingEarlierItineraries}
            onFetchEarlierItineraries={hasPages && hasEarlier ? props.onFetchEarlierItineraries : undefined}
          />
        )}
        renderItem={({ item, index, section }) => (
          <ItineraryListItem
            itineraryWithValueTagAndSectionIndex={item}
            index={index}
            sectionIndex={section.index}
            onItinerarySelected={openItinerary}
          />
        )}
        renderSectionFooter={({ section }) => (
          <SectionFooter section={section} isSamePlace={isSamePlace} arriveBy={arriveBy} />
        )}
        ListFooterComponent={
          <FooterComponent
            isFetchingLaterItineraries={props.isFetchingLaterItineraries}
            isFetchingLaterError={props.isFetchingLaterError}
            isFetchingEarlierError={props.isFetchingEarlierError}
            onFetchLaterItineraries={hasPages ? props.onFetchLaterItineraries : undefined}
            onRefresh={props.onRefresh}
            onOpenSearchSettings={props.onOpenSearchSettings}
          />
        }
      />
    </KeepInSight>
  );
});
