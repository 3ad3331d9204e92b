import { useIsFocused } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { contentWidth } from '../../../components/layout/contentWidth';
import { RevealingScrollView } from '../../../components/layout/RevealingScrollView';
import type { NavigatedFrom } from '../../../core/navigation/NavigatedFrom';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { Box } from '../../../design-system/Box';
import { type ItineraryV2, isBikeSuggestion, isWalkSuggestion } from '../../../travel/itineraries/itineraryV2';
import { useItineraryOfferRemoteData } from '../../../travel/offers/ItineraryOfferProvider';
import { isSingleTripType, singleTripNow } from '../../../travel/search/journeyState';
import { journeyStateAtom } from '../../../travel/search/searchAtoms';
import { useFetchOffers } from '../../../travel/search/useFetchOffers';
import type { RoundTripDirection } from '../../../travel/search/useOpenItinerary';
import { ItineraryDetailsFooter } from '../../booking/entry/ItineraryDetailsFooter';
import { useSelectedOutbound } from '../../booking/entry/useSelectedOutbound';
import { ItineraryDetailsContent } from './ItineraryDetailsContent';
import type { ItineraryDetailsState } from './ItineraryDetailsState';
import { ItineraryNavigationTopBar } from './ItineraryNavigationTopBar';
import { useFreshItinerary } from './useFreshItinerary';

export function TravelPlannerItineraryDetailsScreen() {
  const { bottom } = useSafeAreaInsets();
  const params = useRouteParams<{
    itinerary: ItineraryV2;
    roundTripDirection: RoundTripDirection;
    navigatedFrom: NavigatedFrom;
  }>();
  const [itineraryState, setItineraryState] = useState<ItineraryDetailsState>({
    type: 'has-itinerary',
    itinerary: params.itinerary as ItineraryV2,
    showErrorMessage: false,
  });
  const { itinerary } = itineraryState;
  useFreshItinerary(itineraryState, setItineraryState);
  const isOwnWay = isWalkSuggestion(itinerary) || isBikeSuggestion(itinerary);
  const knownOffer = useItineraryOfferRemoteData(itinerary.id);
  // While the departure is being changed, the known price belongs to the old departure.
  const itineraryOfferRemoteData = itineraryState.isChangingDeparture ? ({ type: 'loading' } as const) : knownOffer;
  const isForSale = useIsFocused() && !isOwnWay;
  const journeyState = useAtomValue(journeyStateAtom);
  // The traveller may have dropped the return journey in the meantime, on the search screen. The end of a login only puts
  // the search back to its default, which says nothing about the return journey.
  const [isSingleTrip, setIsSingleTrip] = useState(false);
  if (journeyState !== singleTripNow && isSingleTripType(journeyState) !== isSingleTrip) setIsSingleTrip(!isSingleTrip);
  const isReturnDropped = isSingleTrip && params.roundTripDirection?.type === 'outward';
  const roundTripDirection = isReturnDropped ? undefined : params.roundTripDirection;
  const selectedOutbound = useSelectedOutbound(roundTripDirection?.type);
  const bought = selectedOutbound ? [selectedOutbound.itinerary, itinerary] : [itinerary];
  useFetchOffers(isForSale ? bought : []);
  return (
    <Box flex={1} backgroundColor="white">
      <ItineraryNavigationTopBar />
      <RevealingScrollView
        style={{ flex: 1 }}
        contentContainerStyle={[contentWidth, { paddingBottom: isOwnWay ? bottom : 0 }]}
      >
        <ItineraryDetailsContent
          itineraryState={itineraryState}
          setItineraryState={setItineraryState}
          itineraryOfferRemoteData={itineraryOfferRemoteData}
        />
      </RevealingScrollView>
      {isOwnWay ? null : (
        <ItineraryDetailsFooter
          itinerary={itinerary}
          itineraryOfferRemoteData={itineraryOfferRemoteData}
          selectedOutbound={selectedOutbound}
          roundTripDirection={roundTripDirection}
          navigatedFrom={params.navigatedFrom}
        />
      )}
    </Box>
  );
}
