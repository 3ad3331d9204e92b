import { Column } from '../../../../components/layout/Column';
import { Page } from '../../../../components/layout/Page';
import { useIsLandscape } from '../../../../components/layout/useOrientation';
import { TickerMessageForDestination } from '../../../../components/messages/TickerMessageForDestination';
import { MultiModalBookingStackRoute } from '../../../../core/navigation/routes/MultiModalBookingStackRoute';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../../core/navigation/useRouteParams';
import { Box } from '../../../../design-system/Box';
import { useIgnoreDoubleTap } from '../../../../design-system/base/isSecondTap';
import { Text } from '../../../../design-system/Text';
import type { ItineraryOffer } from '../../../../travel/offers/ItineraryOffer';
import { useBookingContext } from '../../../../travel/orders/BookingContextProvider';
import {
  type BookingStateWithDetails,
  hasMultiModalBookingDetails,
  isLoading,
} from '../../../../travel/orders/bookingState';
import type { Journeys } from '../../../../travel/orders/journeyRecords';
import { segmentIsActionable } from '../../../../travel/orders/segments';
import { useGoHomeOncePaid } from '../../order-payment/useGoHomeOncePaid';
import { bookingTexts as text } from '../bookingTexts';
import { MissingBooking } from '../MissingBooking';
import type { PriceConfigurationParams } from '../multiModalParams';
import { useFinishPurchase } from '../order-summary/useFinishPurchase';
import { BookedSegmentItem } from './BookedSegmentItem';
import { JourneySummaryBooking } from './JourneySummaryBooking';
import { PriceConfigurationFooter } from './PriceConfigurationFooter';
import { PriceConfigurationGroupsList } from './PriceConfigurationGroupsList';
import { PriceConfigurationHeader } from './PriceConfigurationHeader';
import { SegmentsOverviewList } from './SegmentsOverviewList';
import { useCurrentSegment } from './useCurrentSegment';
import { useSegmentChanges } from './useSegmentChanges';

/** One journey of the order, segment by segment. */
export function PriceConfigurationScreen() {
  const navigation = useNavigation();
  const { itineraryOffers = [], journeyIndex = 0 } = useRouteParams<PriceConfigurationParams>();
  const { bookingState } = useBookingContext();
  const itineraryOffer = itineraryOffers[journeyIndex];
  const singleJourney = hasMultiModalBookingDetails(bookingState)
    ? bookingState.bookingDetails.journeys[journeyIndex]
    : undefined;
  if (!hasMultiModalBookingDetails(bookingState) || !itineraryOffer || !singleJourney) return <MissingBooking />;
  return (
    <PriceConfigurationContainer
      bookingState={bookingState}
      itineraryOffer={itineraryOffer}
      singleJourney={singleJourney}
      onNavigateToOrderSummary={() =>
        navigation.navigate(MultiModalBookingStackRoute.ORDER_SUMMARY, { itineraryOffers })
      }
    />
  );
}

interface PriceConfigurationContainerProps {
  bookingState: BookingStateWithDetails;
  singleJourney: Journeys;
  /** The offer for this journey. */
  itineraryOffer: ItineraryOffer;
  onNavigateToOrderSummary: () => void;
}

export function PriceConfigurationContainer({
  bookingState,
  singleJourney,
  itineraryOffer,
  onNavigateToOrderSummary,
}: PriceConfigurationContainerProps) {
  const { bookingDetails } = bookingState;
  const { journeys } = bookingDetails;
  const { currentSegmentIndex, navigateToNextSegment, goBack } = useCurrentSegment({
    journeys,
    segmentCount: itineraryOffer.segmentOffers.length,
    onNavigateToOrderSummary,
  });
  useIgnoreDoubleTap(currentSegmentIndex);
  const changes = useSegmentChanges({ singleJourney, itineraryOffer, currentSegmentIndex });
  const finishPurchase = useFinishPurchase(bookingDetails.id);
  useGoHomeOncePaid(bookingDetails.id, () => finishPurchase(bookingDetails, () => {}));
  const segment = singleJourney.segments[currentSegmentIndex];
  const currentSegmentFromOffer = itineraryOffer.segmentOffers[currentSegmentIndex];
  const goOn = () => {
    if (changes.selectedPriceConfiguration && !isLoading(bookingState)) navigateToNextSegment();
  };

  const isLandscape = useIsLandscape(); // landscape leaves no room for fixed parts
  const summary = <JourneySummaryBooking journey={journeys} />;

  return (
    <Page
      isFullWidth
      header={
        <>
          <PriceConfigurationHeader
            currentSegmentIndex={currentSegmentIndex}
            bookingDetails={bookingDetails}
            singleJourney={singleJourney}
            onGoBack={goBack}
          />
          {isLandscape ? null : summary}
        </>
      }
      bar={
        <PriceConfigurationFooter
          bookingState={bookingState}
          buttonText={text('go_further')}
          onPress={goOn}
          currentSegmentIndex={currentSegmentIndex}
          continueShouldBeDisabled={!changes.selectedPriceConfiguration}
        />
      }
    >
      {isLandscape ? summary : null}
      <Box paddingVertical={3}>
        <SegmentsOverviewList currentSegmentIndex={currentSegmentIndex} singleJourney={singleJourney} />
      </Box>
      <TickerMessageForDestination destination="checkout" />
      <Column>
        {currentSegmentFromOffer && segmentIsActionable(currentSegmentFromOffer, segment) ? (
          <Box padding={3} paddingBottom={0}>
            <Text variant="md" fontWeight="bold" marginBottom={2} accessibilityRole="header">
              {text('choose_flexibility')}
            </Text>
            <PriceConfigurationGroupsList
              key={currentSegmentIndex}
              {...changes}
              bookingState={bookingState}
              singleJourney={singleJourney}
              itineraryOffer={itineraryOffer}
              currentSegmentIndex={currentSegmentIndex}
              currentSegmentFromOffer={currentSegmentFromOffer}
              navigateToNextSegment={goOn}
            />
          </Box>
        ) : null}
        {changes.selectedPriceConfiguration ? (
          segment && <BookedSegmentItem segment={segment} />
        ) : (
          <Text variant="sm" margin={3} accessibilityLiveRegion="polite">
            {text('choose_to_continue')}
          </Text>
        )}
      </Column>
    </Page>
  );
}
